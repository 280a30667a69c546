/*
 * Draws the title row of the listings tab with the number of filters in force, and opens the
 * filter screen. The filters are read from the list of the given service and sector, not from the
 * draft that the filter screen edits. A press copies them into that draft first and then
 * navigates.
 */
import { useStore } from 'react-redux';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { FilterHeader } from '../../shared/tabs/FilterHeader';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { defaultListingsFilterOf } from '../filters/defaultFilters';
import { FilterSelectors } from '../filters/filters';
import { getFiltersArray } from '../filters/getFiltersArray';
import { updateListingFilters } from '../listingActions';
import type { ListingFilters } from '../ListingFilters';
import { listingKey, type ListingService } from '../listingKeys';
import { getListingList } from '../lists/listingLists';

const { FILTERS_SOURCE_LISTINGS, TITLE_LISTINGS } = SELLER_CONSTANTS;

interface ListingsHeaderProps {
  service: ListingService;
  isCommercial: boolean;
}

/** The tab’s title, and the way to the filter of the list below. */
export const ListingsHeader = ({ service, isCommercial }: ListingsHeaderProps) => {
  const { dispatch } = useStore<SellerState>();
  const navigation = useSellerNavigation();
  // Undefined as long as the list has no filter of its own; the count is then 0, and a press falls
  // back on the service’s defaults.
  const filters = useSellerSelector(
    (state) =>
      getListingList(state, listingKey(service, isCommercial)).filter?.filters as ListingFilters | undefined,
  );
  const bounds = useSellerSelector(FilterSelectors.getDefaultValuesListings);
  // The service is spread last, so the prop wins over a service that the stored filters may name.
  const count = filters ? getFiltersArray({ ...filters, service }, bounds).length : 0;
  const openFilters = (): void => {
    // The filter screen begins with what the list shows.
    dispatch(updateListingFilters({ ...(filters ?? defaultListingsFilterOf(service)), service }));
    // Navigation comes after the dispatch, so the draft is already in the store when the screen
    // first reads it.
    navigation.navigate('FILTERS', {
      source: FILTERS_SOURCE_LISTINGS,
      service,
      screenName: 'listing filters',
      isCommercial,
    });
  };
  return (
    <FilterHeader count={count} onPressFilter={openFilters} testID="listingFilters" title={TITLE_LISTINGS} />
  );
};
