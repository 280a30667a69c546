import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import type { ListingTarget } from '../actions/ListingAction';
import { serviceOfListing } from '../card/listingFacts';
import type { ListingRecord } from '../ListingRecord';
import { getSheetListing } from '../lists/sheetListing';
import type { PromotedListing } from './promotionRoutes';

/** Wherever it is kept up to date: in a list, or on the sheet or page that a link has opened. */
const findKept = (
  state: SellerState,
  { flatId, service, isCommercial }: PromotedListing,
): ListingRecord | undefined => {
  const isIt = (listing: ListingRecord): boolean =>
    listing.id === flatId &&
    Boolean(listing.is_commercial) === isCommercial &&
    serviceOfListing(listing) === service;
  const shown = getSheetListing(state);
  const listed = Object.values(state.listingLists).flatMap(({ items }) => items);
  return [...listed, ...(shown ? [shown] : [])].find(isIt);
};

/** The listing that is to stand out, as it is now. */
export const usePromotedTarget = ({
  listing: given,
  ...promoted
}: PromotedListing & { listing: ListingRecord }): ListingTarget => {
  const kept = useSellerSelector((state) => findKept(state, promoted));
  const { service, isCommercial, isCalledFromDetailPage } = promoted;
  return { listing: kept ?? given, service, isCommercial, isCalledFromDetailPage };
};
