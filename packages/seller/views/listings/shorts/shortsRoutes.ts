import type { ListingRecord } from '../ListingRecord';

export interface ShortsRoutes {
  LISTING_SHORTS_SHEET: {
    listing: ListingRecord;
    service: string;
    isCommercial: boolean;
    /** The listing's own page has a bar at its end. */
    fromDetailScreen?: boolean;
  };
}
