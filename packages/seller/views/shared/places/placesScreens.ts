import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { CitySelectionScreen } from './CitySelectionScreen';
import { LocalitySelectionScreen } from './LocalitySelectionScreen';
import type { PlacesRoutes } from './placesRoutes';

export const placesScreens: ScreenRows<PlacesRoutes> = {
  GENERAL_CITY_SELECTION: { getComponent: () => CitySelectionScreen },
  LOCALITY_SELECTION_SCREEN: { getComponent: () => LocalitySelectionScreen },
};
