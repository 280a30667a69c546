/*
 * Maps the route of the insights page to its component, handed out by a function.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { InsightsScreen } from './InsightsScreen';
import type { InsightsRoutes } from './insightsRoutes';

export const insightsScreens: ScreenRows<InsightsRoutes> = {
  INSIGHTS_SCREEN: { getComponent: () => InsightsScreen },
};
