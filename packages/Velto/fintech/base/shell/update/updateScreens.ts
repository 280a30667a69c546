/*
 * Ties the update route to its screen, which getComponent hands out only when called.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { ForceUpdateScreen } from './ForceUpdateScreen';
import type { UpdateRoutes } from './updateRoutes';

export const updateScreens: ScreenRows<UpdateRoutes> = {
  FORCE_UPDATE_SCREEN: { getComponent: () => ForceUpdateScreen },
};
