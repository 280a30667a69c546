/*
 * Ties the routes of the full lists to their pages. The contacted and saved pages load their homes
 * through a hook, while the curated and unlocked ones read what the store already holds. Each row
 * gives the component, not an element.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import type { HomesRoutes } from './homesRoutes';
import { ViewAllContactedProperty } from './ViewAllContactedProperty';
import { ViewAllCuratedProperty } from './ViewAllCuratedProperty';
import { ViewAllSavedProperty } from './ViewAllSavedProperty';
import { ViewAllUnlockedProperty } from './ViewAllUnlockedProperty';

export const homesScreens: ScreenRows<HomesRoutes> = {
  VIEW_ALL_CURATED_PROPERTY: { getComponent: () => ViewAllCuratedProperty },
  VIEW_ALL_CONTACTED_PROPERTY: { getComponent: () => ViewAllContactedProperty },
  VIEW_ALL_SAVED_PROPERTY: { getComponent: () => ViewAllSavedProperty },
  VIEW_ALL_UNLOCKED_PROPERTY: { getComponent: () => ViewAllUnlockedProperty },
};
