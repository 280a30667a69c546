/*
 * Ties both lending routes to their screen components, which the getters hand out when called; the
 * LendingRoutes type keeps names and table together.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { HomeLoanLandingScreen } from './homeLoan/HomeLoanLandingScreen';
import { HomeLoanSuccessScreen } from './homeLoan/HomeLoanSuccessScreen';
import type { LendingRoutes } from './lendingRoutes';

export const lendingScreens: ScreenRows<LendingRoutes> = {
  HOME_LOAN_LANDING_SCREEN: { getComponent: () => HomeLoanLandingScreen },
  HOME_LOANS_SUCCESS_SCREEN: { getComponent: () => HomeLoanSuccessScreen },
};
