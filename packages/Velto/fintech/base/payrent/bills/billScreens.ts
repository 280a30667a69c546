/*
 * Ties the bills route to its screen, which the navigator gets through a function.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import type { BillRoutes } from '../payrentRoutes';
import { SetuLandingScreen } from './SetuLandingScreen';

export const billScreens: ScreenRows<BillRoutes> = {
  SETU_LANDING_SCREEN: { getComponent: () => SetuLandingScreen },
};
