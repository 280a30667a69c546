import type { ListingFilters, ListingFiltersRevamp } from '../ListingFilters';
import type { ListingService, REVAMP_LIST } from '../listingKeys';

interface AnyAsked {
  isCommercial?: boolean;
  /** Only listings without a package. */
  isAssignPackage?: boolean;
  /** The counts are asked for beside it. */
  fromSync?: boolean;
  source?: string;
  /** Over all screens, until the first page has come. */
  showLoader?: boolean;
}

export interface AskedServiceListings extends AnyAsked {
  service: ListingService;
  filters: ListingFilters;
}

/** For the new screen, whose list has all services. */
export interface AskedRevampListings extends AnyAsked {
  service: typeof REVAMP_LIST;
  filters: ListingFiltersRevamp;
}

/** What a list of listings was asked with: the service tells which generation of filter it has. */
export type AskedListings = AskedServiceListings | AskedRevampListings;
