/*
 * Registers the referral form under its route; the type argument ties the keys to ReferralRoutes.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { ReferralFormScreen } from './ReferralFormScreen';
import type { ReferralRoutes } from './referralRoutes';

export const referralScreens: ScreenRows<ReferralRoutes> = {
  REFERRAL_FORM_SCREEN: { getComponent: () => ReferralFormScreen },
};
