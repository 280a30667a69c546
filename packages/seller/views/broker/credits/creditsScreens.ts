/*
 * Ties the credits route to its screen; the type demands rows that match `CreditsRoutes`.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import type { CreditsRoutes } from './creditsRoutes';
import { EarnCreditsScreen } from './EarnCreditsScreen';

export const creditsScreens: ScreenRows<CreditsRoutes> = {
  EARN_CREDITS_CARD_INFO_SCREEN: { getComponent: () => EarnCreditsScreen },
};
