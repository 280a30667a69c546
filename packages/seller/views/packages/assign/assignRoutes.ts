import type { ListingRecord } from '../../listings/ListingRecord';

export interface AssignRoutes {
  /** `isPaidFlow`: the listing goes live only with a package. */
  OWNER_ASSIGN_PKG_SCREEN: {
    listingId: number | string;
    service: string;
    listingInfo?: Partial<ListingRecord>;
    isPaidFlow?: boolean;
  };
}
