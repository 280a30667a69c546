/*
 * Ties each route name of `LocationRoutes` to the component that shows it. Four routes are plain
 * screens; the nudge sheet and the map pin share the options of a transparent modal.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { transparentModalScreenOption } from '../../shared/screenOptions';
import { BuildingSearchScreen } from './BuildingSearchScreen';
import { LandmarkSearchScreen } from './LandmarkSearchScreen';
import { LocalitySelectionV2Screen } from './LocalitySelectionV2Screen';
import { LocationNudgeSheet } from './LocationNudgeSheet';
import type { LocationRoutes } from './locationRoutes';
import { MapPinScreen } from './MapPinScreen';
import { SearchInLocalityScreen } from './SearchInLocalityScreen';

/**
 * A function, as the rows take it, though it gives the same object each time.
 */
const options = () => transparentModalScreenOption;

/**
 * `getComponent` returns the component itself, not an element, and runs only when it is called.
 */
export const locationScreens: ScreenRows<LocationRoutes> = {
  buildingProjectSocietyScreen: { getComponent: () => BuildingSearchScreen },
  LOCALITY_SELECTION_SCREEN_V2: { getComponent: () => LocalitySelectionV2Screen },
  SEARCH_IN_LOCALITY: { getComponent: () => SearchInLocalityScreen },
  SEARCH_LANDMARK: { getComponent: () => LandmarkSearchScreen },
  LOCATION_NUDGE_SHEET: { getComponent: () => LocationNudgeSheet, options },
  MAP_PIN_SCREEN: { getComponent: () => MapPinScreen, options },
};
