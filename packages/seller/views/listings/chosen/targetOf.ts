import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { ListingTarget } from '../actions/ListingAction';
import { isCommercial, type ListingToChoose } from './ownerListingChoice';

/** One of an owner’s listings, as the functions of a listing ask for it. */
export const targetOf = (listing: ListingToChoose): ListingTarget => ({
  listing,
  service: listing.serviceKey,
  isCommercial: isCommercial(listing),
  screen: SELLER_CONSTANTS.OWNER_DASHBOARD,
});
