/*
 * Keeps a sheet on its own listing although the store has room for just one. On focus it puts the
 * listing into the store or fetches it by id, and what it returns is taken from the store only if
 * the ids match.
 */
import { useCallback, useRef } from 'react';
import { useFocusEffect } from '@react-navigation/native';
import { useStore } from 'react-redux';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { fetchSingleListingData, setSingleListingData } from '../listingActions';
import type { ListingRecord } from '../ListingRecord';
import { getSheetListing } from '../lists/sheetListing';
import type { SheetsRoutes } from './sheetsRoutes';

interface SheetListing {
  listing: ListingRecord | undefined;
  isMissing: boolean;
  load: () => void;
}

/** The listing with which a sheet was opened, as it is now. The store keeps one, which may be another sheet’s. */
export const useSheetListing = ({
  listing: given,
  propertyId,
  service,
}: SheetsRoutes['LISTING_DETAILS_MODAL']): SheetListing => {
  const { dispatch, getState } = useStore<SellerState>();
  const id = given?.id ?? propertyId;
  const isOpened = useRef(false);
  const load = useCallback((): void => {
    // The empty record clears the listing of an earlier sheet while the fetch runs.
    dispatch(setSingleListingData(given ?? {}));
    if (!given) dispatch(fetchSingleListingData({ listingId: id, service }));
  }, [dispatch, given, id, service]);
  useFocusEffect(
    useCallback(() => {
      // The first focus always loads. Later ones load only if another sheet has replaced the
      // listing.
      if (isOpened.current && getSheetListing(getState())?.id === id) return;
      isOpened.current = true;
      load();
    }, [getState, id, load]),
  );
  const shown = useSellerSelector(getSheetListing);
  const isMissing = useSellerSelector((state) => state.listings.sheetState === 'missing');
  // Falls back to the listing from the route while the store holds another.
  const listing = shown?.id === id ? shown : given;
  return { listing, isMissing: isMissing && !listing, load };
};
