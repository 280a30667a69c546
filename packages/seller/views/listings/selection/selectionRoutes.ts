import type { ReviewedListing } from './reviewedListings';
import type { SelectionFlow } from './selectionFlows';

export interface SelectionRoutes {
  /** `previousStatus`: of the listings from which the seller comes. */
  LISTINGS_SELECTION_SCREEN: { flow: SelectionFlow; service: string; previousStatus?: string };
  listingReview: { listings: readonly ReviewedListing[] };
  listingsSupport: { service?: string } | undefined;
}
