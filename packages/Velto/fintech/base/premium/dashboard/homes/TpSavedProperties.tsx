/*
 * Shows the saved homes straight from the store and asks for them again each time the screen gains
 * focus, so that a home saved elsewhere turns up on return.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { fetchUserFavourites } from '@tavreno/common/domain/accounts/accountActions';
import { getUserUuid } from '@tavreno/common/domain/accounts/UserSelectors';
import type { ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import { useSuiteDispatch } from '../../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { HomeCarousel } from './HomeCarousel';

/** The homes that the buyer has saved, wherever they did. */
export const TpSavedProperties = () => {
  const dispatch = useSuiteDispatch();
  const uuid = useSuiteSelector(getUserUuid);
  const homes = useSuiteSelector(({ favouritesDetails }) => favouritesDetails.data);
  // `void` drops what `dispatch` returns, as a focus effect may return only a cleanup function or
  // nothing. A new `uuid` while in focus fetches again.
  useFocusEffect(useCallback(() => void dispatch(fetchUserFavourites({ uuid })), [dispatch, uuid]));
  return <HomeCarousel homes={homes as unknown as readonly ListingHit[]} testID="tpSavedHomes" />;
};
