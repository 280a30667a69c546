import { getChosen } from '../../listings/chosen/chosenListing';
import { isCommercial } from '../../listings/chosen/ownerListingChoice';
import { getShownListing, isListingPaidWithMb } from '../../listings/chosen/shownListing';
import type { ListingService } from '../../listings/listingKeys';
import { isListActive, isListUnderReview } from '../../packages/listingPackage';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { getEnquiries } from '../ofListing/listingEnquiries';
import { askedOf, OwnerLeadSelectors } from '../owner/ownerListingLeads';

/** Fewer make no row of their own. */
const ENOUGH = 5;

/** Many would like the listing on show, and nobody has paid for them yet. */
export const hasPotentialBuyers = (state: SellerState): boolean =>
  isListActive(getShownListing(state)) &&
  !isListingPaidWithMb(state) &&
  OwnerLeadSelectors.getPotentailMyLeads(state).myLeads.length >= ENOUGH;

/** It isn’t known yet whether there are many. */
const areBuyersOnTheirWay = (state: SellerState): boolean => {
  const asked = askedOf(getChosen(state));
  if (!asked) return false;
  const { items, state: step } = getEnquiries(state, { ...asked, filter: 'matching_buyers' });
  const isLooking = state.ownerListingLeads.requests.buyers.status === 'pending';
  return items.length === 0 && (step === 'loading' || (step === 'closed' && isLooking));
};

/** Buyers are looked for only for homes, and not for paying guests. */
export const showsMatchingBuyers = (state: SellerState): boolean => {
  if (isListingPaidWithMb(state)) return true;
  const listing = getShownListing(state);
  return (
    listing !== undefined &&
    !isCommercial(listing) &&
    listing.serviceKey !== SELLER_CONSTANTS.SERVICE_PG &&
    (isListUnderReview(listing) || (isListActive(listing) && !areBuyersOnTheirWay(state)))
  );
};

/** How many leads each service has brought, once they have been counted. */
export type ServiceCounts = Readonly<Partial<Record<ListingService, number>>>;

/** Unless nobody has asked about anything. */
export const shouldShowLeadsSummaryCard = (counts: ServiceCounts): boolean =>
  Object.values(counts).some((count) => count > 0);
