import { getAdProducts } from '../../packages/broker/adProducts';
import type { ListingTarget } from '../actions/ListingAction';
import { useListingStore } from '../actions/useListingStore';
import { changeMark, LISTING_MARKS } from './listingMarks';
import { useCanBoostListing } from './useCanBoostListing';

/** Makes a listing an Expert one. Whether the seller has such a mark left, the back end says. */
export const useMarkExpert = (target: ListingTarget) => {
  const { dispatch, getState } = useListingStore();
  const canBoostListing = useCanBoostListing(target);
  const change = (isOn: boolean) => (): void =>
    void dispatch(changeMark(target, LISTING_MARKS.expert, isOn, getAdProducts(getState())));
  return { onMarkExpertClick: () => canBoostListing(change(true)), onUnmarkExpertClick: change(false) };
};
