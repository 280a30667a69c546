/*
 * Ties both routes of SavedRoutes to their screens, each handed over by a function that returns
 * the component.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { SavedHomesScreen } from './SavedHomesScreen';
import type { SavedRoutes } from './savedRoutes';
import { SharedHomesScreen } from './SharedHomesScreen';

export const savedScreens: ScreenRows<SavedRoutes> = {
  savedHomes: { getComponent: () => SavedHomesScreen },
  sharedHomes: { getComponent: () => SharedHomesScreen },
};
