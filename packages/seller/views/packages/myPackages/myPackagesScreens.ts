/*
 * Ties the route's name to its screen, handed over through a function that returns the component.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { MyPackagesScreen } from './MyPackagesScreen';
import type { MyPackagesRoutes } from './myPackagesRoutes';

export const myPackagesScreens: ScreenRows<MyPackagesRoutes> = {
  MY_PACKAGES_SCREEN: { getComponent: () => MyPackagesScreen },
};
