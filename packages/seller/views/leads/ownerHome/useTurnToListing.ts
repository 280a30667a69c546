/*
 * Gives a component a function that dispatches fetchSelectListingData for a listing, with its
 * serviceKey as the type. What the dispatch returns is dropped, so a caller can't wait for the
 * outcome.
 */
import { isCommercial, type ListingToChoose } from '../../listings/chosen/ownerListingChoice';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { fetchSelectListingData } from '../leadActions';

/** Brings another of an owner’s listings to the front. */
export const useTurnToListing = () => {
  const dispatch = useSellerDispatch();
  return (listing: ListingToChoose): void =>
    void dispatch(
      fetchSelectListingData({
        listingId: listing.id,
        type: listing.serviceKey,
        isCommercial: isCommercial(listing),
      }),
    );
};
