import type { BoughtPackage } from '../../packages/owner/BoughtPackage';
import type { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { ReviewedListing } from './reviewedListings';
import type { SelectionFlow } from './selectionFlows';

/** `previousStatus`: of the listings from which the seller comes. */
export interface BulkSelection {
  flow: SelectionFlow;
  service: string;
  previousStatus?: string;
}

/** An owner chooses the listing for a package that they have bought. */
export interface PackageSelection {
  flow: typeof SELLER_CONSTANTS.ASSIGN_PACKAGE_FLOW;
  packageInfo: BoughtPackage;
}

export interface SelectionRoutes {
  LISTINGS_SELECTION_SCREEN: BulkSelection | PackageSelection;
  listingReview: { listings: readonly ReviewedListing[] };
  listingsSupport: { service?: string } | undefined;
}
