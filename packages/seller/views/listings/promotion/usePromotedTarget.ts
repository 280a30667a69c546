import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import type { ListingTarget } from '../actions/ListingAction';
import { serviceOfListing } from '../card/listingFacts';
import type { ListingRecord } from '../ListingRecord';
import { getSheetListing } from '../lists/sheetListing';
import { PropDetailsSelectors } from '../ownPage/propDetails';
import type { PromotedListing } from './promotionRoutes';

/** Wherever it is kept up to date: in a list, on a sheet, or on its own page, which a link may have opened. */
const findKept = (
  state: SellerState,
  { flatId: id, service: type, isCommercial }: PromotedListing,
): ListingRecord | undefined => {
  const isIt = (listing: ListingRecord): boolean =>
    listing.id === id &&
    Boolean(listing.is_commercial) === isCommercial &&
    serviceOfListing(listing) === type;
  const shown = getSheetListing(state);
  return (
    Object.values(state.listingLists)
      .flatMap(({ items }) => items)
      .find(isIt) ??
    (shown && isIt(shown) ? shown : undefined) ??
    PropDetailsSelectors.getPropertyObject(state, { id, type, isCommercial }).propertyData
  );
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
