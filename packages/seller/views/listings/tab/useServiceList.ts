/*
 * Ties one list of the store to the filter that the seller has stored, and hands the screen the
 * list together with the means to narrow, extend or retry it. A change goes one way: it is stored,
 * the followed filter notices that it asks something else, and page 1 is fetched anew.
 */
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useFollowedFilter } from '../../shared/useFollowedFilter';
import { defaultListingsFilterOf } from '../filters/defaultFilters';
import { FilterSelectors } from '../filters/filters';
import { fetchCommercialSellerListing, fetchSellerListings, updateListingFilters } from '../listingActions';
import type { ListingFilters } from '../ListingFilters';
import { listingKey, type ListingService } from '../listingKeys';
import { getListingList, listingListActions } from '../lists/listingLists';
import { questionOf } from './listingTags';

/** The list of a service. It is asked for when it is first seen, and again whenever its filter is another one. */
export const useServiceList = (service: ListingService, isCommercial: boolean) => {
  const dispatch = useSellerDispatch();
  const key = listingKey(service, isCommercial);
  const list = useSellerSelector((state) => getListingList(state, key));
  const stored = useSellerSelector(FilterSelectors.getListingFilters);
  // What the list was last asked with, which may differ from what is stored at the moment. It is
  // undefined until the first request.
  const asked = list.filter?.filters as ListingFilters | undefined;
  useFollowedFilter({
    key,
    isClosed: list.state === 'closed',
    asked,
    service,
    stored,
    // Filters are compared by the question they put for this service, not as objects.
    questionOf: (filters) => questionOf(filters, service),
    ask: (filters) => {
      const fetch = isCommercial ? fetchCommercialSellerListing : fetchSellerListings;
      dispatch(fetch(1, service, filters));
    },
  });

  return {
    key,
    list,
    /** What the list shows, and not what somebody is about to choose. */
    filters: asked ?? defaultListingsFilterOf(service),
    // Only stores the filter and fetches nothing itself. The change goes on top of what the list
    // shows, and the service comes last so that it can't be changed.
    narrow: (change: Partial<ListingFilters>): void =>
      void dispatch(
        updateListingFilters({ ...defaultListingsFilterOf(service), ...asked, ...change, service }),
      ),
    more: (): void => void dispatch(listingListActions.more(key)),
    tryAgain: (): void => void dispatch(listingListActions.tryAgain(key)),
  };
};
