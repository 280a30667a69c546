/*
 * Connects one service's list in the store to the screen that shows it. The service and the sector
 * together make the key under which the list is read, continued and tried again. A followed filter
 * decides when to ask, using the filter in the store and the one the list was last asked with, and
 * every request made here starts at page one.
 */
import { defaultLeadsFilterOf } from '../../listings/filters/defaultFilters';
import { getLeadsFilters } from '../../listings/filters/filters';
import { getLeadsFilterParams } from '../../listings/filters/leadQueryBuilders';
import { listingKey, type ListingService } from '../../listings/listingKeys';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useFollowedFilter } from '../../shared/useFollowedFilter';
import {
  fetchLead,
  fetchLeadCommercial,
  fetchLeadCounts,
  fetchLeadCountsForCommercial,
} from '../leadActions';
import type { LeadFilters } from '../../listings/ListingFilters';
import { getLeadList, leadListActions } from '../lists/leadLists';

/** The leads of a service: asked for when they are first seen, and again whenever their filter is another one. */
export const useServiceLeads = (service: ListingService, isCommercial: boolean) => {
  const dispatch = useSellerDispatch();
  const key = listingKey(service, isCommercial);
  const list = useSellerSelector((state) => getLeadList(state, key));
  // Undefined as long as the list has no filter of its own, and then the service's default is
  // shown instead.
  const asked = list.filter?.filters;
  const ask = (filters?: LeadFilters): void => {
    const fetch = isCommercial ? fetchLeadCommercial : fetchLead;
    dispatch(fetch({ pageNumber: 1, service, filters }));
  };
  useFollowedFilter({
    key,
    isClosed: list.state === 'closed',
    asked,
    service,
    stored: useSellerSelector(getLeadsFilters),
    questionOf: (filters) => getLeadsFilterParams(filters, isCommercial),
    ask,
  });
  return {
    key,
    list,
    /** What the list shows, and not what somebody is about to choose. */
    filters: asked ?? defaultLeadsFilterOf(service),
    more: (): void => void dispatch(leadListActions.more(key)),
    /** Somebody may have asked meanwhile. */
    refresh: (): void => {
      // No filter is passed, yet the list keeps the one it has: after a choice of b1, a pull asks
      // for b1 again.
      ask();
      dispatch(isCommercial ? fetchLeadCountsForCommercial() : fetchLeadCounts());
    },
    tryAgain: (): void => void dispatch(leadListActions.tryAgain(key)),
  };
};
