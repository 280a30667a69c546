/*
 * Shows the title of the leads tab, the switch beside it and a filter button with the number of
 * filters in use. The filters are read from the list of the given service and sector, so the count
 * tells what that list shows. Pressing the button copies them into the store and then opens the
 * filter screen.
 */
import { useStore } from 'react-redux';
import { defaultLeadsFilterOf, defaultValuesLeads } from '../../listings/filters/defaultFilters';
import { getFilters } from '../../listings/filters/filters';
import { getFiltersArray, type AnyFilters } from '../../listings/filters/getFiltersArray';
import { listingKey, type ListingService } from '../../listings/listingKeys';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { FilterHeader } from '../../shared/tabs/FilterHeader';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { LeadsSwitch } from '../all/list/LeadsSwitch';
import { updateLeadsFilters } from '../leadActions';
import { getLeadList } from '../lists/leadLists';

const { FILTERS_SOURCE_LEADS, LEADS_PC } = SELLER_CONSTANTS;

interface LeadsHeaderProps {
  service: ListingService;
  isCommercial: boolean;
}

/** The tab’s title, and the way to the filter of the leads below. */
export const LeadsHeader = ({ service, isCommercial }: LeadsHeaderProps) => {
  const { dispatch } = useStore<SellerState>();
  const navigation = useSellerNavigation();
  // Undefined as long as the list has no filter; the count is then 0 and the button starts from
  // the defaults of the service.
  const filters = useSellerSelector(
    (state) => getLeadList(state, listingKey(service, isCommercial)).filter?.filters,
  );
  // Values held in the store go before the built-in ones. Chosen projects add one to the count
  // however many they are: two entries from getFiltersArray and three projects make 3.
  const bounds = useSellerSelector((state) => getFilters(state).defaultValuesLeads ?? defaultValuesLeads);
  // Analytics don’t know a filter by projects.
  const count = filters
    ? getFiltersArray({ ...filters, service } as AnyFilters, bounds).length +
      Number(filters.projects.length > 0)
    : 0;
  // The dispatch has to come before the navigation, so that the store is ready when the screen
  // opens. The service is spread last and so wins over one among the filters.
  const openFilters = (): void => {
    // The filter screen begins with what the list shows.
    dispatch(updateLeadsFilters({ ...(filters ?? defaultLeadsFilterOf(service)), service }));
    navigation.navigate('FILTERS', {
      source: FILTERS_SOURCE_LEADS,
      service,
      screenName: 'lead filters',
      isCommercial,
    });
  };
  return (
    <FilterHeader count={count} onPressFilter={openFilters} testID="leadFilters" title={LEADS_PC}>
      <LeadsSwitch />
    </FilterHeader>
  );
};
