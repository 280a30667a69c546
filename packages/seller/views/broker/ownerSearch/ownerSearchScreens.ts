/*
 * Ties each route of the owner search to the component that draws it. The route names can mislead:
 * `BROKER_CITY_SELECT_SCREEN` shows the homes found, while the city is chosen on
 * `OWNER_SEARCH_CITY`.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { OwnerCityScreen } from './filters/OwnerCityScreen';
import { OwnerFilterScreen } from './filters/OwnerFilterScreen';
import { OwnerPlacesScreen } from './filters/OwnerPlacesScreen';
import type { OwnerSearchRoutes } from './ownerSearchRoutes';
import { ContactedOwnersScreen } from './results/ContactedOwnersScreen';
import { OwnerHomesScreen } from './results/OwnerHomesScreen';

export const ownerSearchScreens: ScreenRows<OwnerSearchRoutes> = {
  BROKER_OWNER_FILTER_SCREEN: { getComponent: () => OwnerFilterScreen },
  BROKER_CITY_SELECT_SCREEN: { getComponent: () => OwnerHomesScreen },
  BROKER_SUBSCRIPTION_LISTINGS: { getComponent: () => ContactedOwnersScreen },
  OWNER_SEARCH_CITY: { getComponent: () => OwnerCityScreen },
  OWNER_SEARCH_PLACES: { getComponent: () => OwnerPlacesScreen },
};
