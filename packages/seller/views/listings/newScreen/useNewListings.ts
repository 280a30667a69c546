import { useEffect, useEffectEvent } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { useStore } from 'react-redux';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { fetchListings } from '../listingActions';
import { REVAMP_LIST } from '../listingKeys';
import { getListingList, listingListActions } from '../lists/listingLists';

/** The list of all services. It opens when it is first seen, and anew when its filter has changed meanwhile. */
export const useNewListings = () => {
  const { dispatch, getState } = useStore<SellerState>();
  const isSeen = useIsFocused();
  const list = useSellerSelector((state) => getListingList(state, REVAMP_LIST));
  const profile = useSellerSelector(UserSelectors.getProfileUuid);
  const wanted = useSellerSelector((state) => state.filters.listingRevamp);
  const follow = useEffectEvent((filters: typeof wanted): void => {
    // Whoever has changed the filter may have asked already.
    const asked = getListingList(getState(), REVAMP_LIST).filter?.filters;
    if (JSON.stringify(asked) !== JSON.stringify(filters)) dispatch(fetchListings());
  });
  useEffect(() => {
    if (isSeen && profile) follow(wanted);
  }, [isSeen, profile, wanted]);
  return {
    // Nobody has asked yet, but somebody is about to.
    list: list.state === 'closed' ? { ...list, state: 'loading' as const } : list,
    more: (): void => void dispatch(listingListActions.more(REVAMP_LIST)),
    tryAgain: (): void => void dispatch(listingListActions.tryAgain(REVAMP_LIST)),
  };
};
