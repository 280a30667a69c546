import type { ListingRecord } from '../ListingRecord';

export interface ListingSheetParams {
  listing: ListingRecord;
  service: string;
  isCommercial: boolean;
}

export interface SheetsRoutes {
  /** The listing, or the number of one that nobody has fetched. */
  LISTING_DETAILS_MODAL: {
    listing?: ListingRecord;
    propertyId?: number;
    /** As what the listing of that number is offered. */
    service?: string;
    fromDeeplink?: boolean;
  };
  LISTING_REPORT_SHEET: ListingSheetParams;
  LISTING_REPOST_SHEET: ListingSheetParams;
  LISTING_VERIFY_SHEET: ListingSheetParams;
}
