/*
 * Registers the assign page under its route name, for the seller's joined table of screens.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { AssignPackageScreen } from './AssignPackageScreen';
import type { AssignRoutes } from './assignRoutes';

export const assignScreens: ScreenRows<AssignRoutes> = {
  OWNER_ASSIGN_PKG_SCREEN: { getComponent: () => AssignPackageScreen },
};
