/*
 * Joins two requests into one state for the screen: the person's own list of favourites, and the
 * details of those homes. The homes and both statuses come from favouritesDetails in the store.
 */
import { useDispatch } from 'react-redux';
import { fetchUserFavourites, initFetchFavourites } from '@tavreno/common/domain/accounts/accountActions';
import { getUserUuid } from '@tavreno/common/domain/accounts/UserSelectors';
import type { ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';

/** The homes that a person has saved. Which ones they are, a person's own list tells first. */
export const useSavedHomes = () => {
  const dispatch = useDispatch();
  const uuid = useSuiteSelector(getUserUuid);
  const { data, status, listStatus } = useSuiteSelector(({ favouritesDetails }) => favouritesDetails);
  const steps = [listStatus, status];

  const stateOf = () => {
    // An error in either step outweighs a pending one. 'init' counts as loading, so that nobody is
    // told too early that nothing is saved.
    if (steps.includes('error')) return 'failed';
    return steps.includes('pending') || status === 'init' ? 'loading' : 'here';
  };
  // The step that failed decides: without the list, it is asked for again; otherwise the details
  // are.
  const reload = (): void => {
    if (listStatus === 'error') dispatch(fetchUserFavourites({ uuid, isQuiet: true }));
    else dispatch(initFetchFavourites(undefined));
  };
  return { homes: data as unknown as readonly ListingHit[], state: stateOf(), reload } as const;
};
