/*
 * Ties the filter route to its screen, through a function that returns the component when it is
 * called.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import type { ListingFiltersRoutes } from './listingFiltersRoutes';
import { ListingFiltersScreen } from './ListingFiltersScreen';

export const listingFiltersScreens: ScreenRows<ListingFiltersRoutes> = {
  LISTING_FILTERS: { getComponent: () => ListingFiltersScreen },
};
