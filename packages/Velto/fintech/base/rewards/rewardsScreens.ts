/*
 * Ties each rewards route to the screen that shows it. The keys are the route names of
 * RewardsRoutes, and each row hands over its component through a function, so the component is
 * looked up only when getComponent is called.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { PassbookScreen } from './referral/PassbookScreen';
import { ReferralCodeScreen } from './referral/ReferralCodeScreen';
import { ReferralInviteScreen } from './referral/ReferralInviteScreen';
import type { RewardsRoutes } from './rewardsRoutes';
import { CashbackRewardsScreen } from './tab/CashbackRewardsScreen';
import { RewardsTabScreen } from './tab/RewardsTabScreen';
import { WalletScreen } from './wallet/WalletScreen';

export const rewardsScreens: ScreenRows<RewardsRoutes> = {
  FENDLOW_REWARDS: { getComponent: () => RewardsTabScreen },
  CASHBACK_REWARDS: { getComponent: () => CashbackRewardsScreen },
  FENDLOW_WALLET: { getComponent: () => WalletScreen },
  REFERRAL_INVITE: { getComponent: () => ReferralInviteScreen },
  REFERRAL_CODE: { getComponent: () => ReferralCodeScreen },
  REFERRAL_PASSBOOK: { getComponent: () => PassbookScreen },
};
