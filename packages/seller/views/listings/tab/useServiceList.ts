import { useEffect, useEffectEvent, useRef } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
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
  const isSeen = useIsFocused();
  const key = listingKey(service, isCommercial);
  const list = useSellerSelector((state) => getListingList(state, key));
  const profile = useSellerSelector(UserSelectors.getProfileUuid);
  const stored = useSellerSelector(FilterSelectors.getListingFilters);
  const asked = list.filter?.filters as ListingFilters | undefined;

  const ask = useEffectEvent((filters?: ListingFilters) => {
    const fetch = isCommercial ? fetchCommercialSellerListing : fetchSellerListings;
    dispatch(fetch(1, service, filters));
  });
  const unasked = isSeen && profile && list.state === 'closed' ? key : undefined;
  useEffect(() => {
    if (unasked) ask();
  }, [unasked]);

  // A filter that was chosen for this list elsewhere. It may have been asked for already.
  const followed = useRef(stored);
  const follow = useEffectEvent((chosen: ListingFilters) => {
    if (followed.current === chosen) return;
    followed.current = chosen;
    const isOther = asked && questionOf(asked, service) !== questionOf(chosen, service);
    if (chosen.service === service && isOther) ask(chosen);
  });
  useEffect(() => {
    if (isSeen) follow(stored);
  }, [isSeen, stored]);

  return {
    key,
    list,
    /** What the list shows, and not what somebody is about to choose. */
    filters: asked ?? defaultListingsFilterOf(service),
    narrow: (change: Partial<ListingFilters>): void =>
      void dispatch(
        updateListingFilters({ ...defaultListingsFilterOf(service), ...asked, ...change, service }),
      ),
    more: (): void => void dispatch(listingListActions.more(key)),
    tryAgain: (): void => void dispatch(listingListActions.tryAgain(key)),
  };
};
