import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { OwnerCityScreen } from './filters/OwnerCityScreen';
import { OwnerFilterScreen } from './filters/OwnerFilterScreen';
import { OwnerPlacesScreen } from './filters/OwnerPlacesScreen';
import type { OwnerSearchRoutes } from './ownerSearchRoutes';

export const ownerSearchScreens: ScreenRows<OwnerSearchRoutes> = {
  BROKER_OWNER_FILTER_SCREEN: { getComponent: () => OwnerFilterScreen },
  OWNER_SEARCH_CITY: { getComponent: () => OwnerCityScreen },
  OWNER_SEARCH_PLACES: { getComponent: () => OwnerPlacesScreen },
};
