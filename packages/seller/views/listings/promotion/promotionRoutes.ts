import type { AdProduct, AdProductPlace } from '../../packages/broker/adProducts';
import type { ListingRecord } from '../ListingRecord';
import type { ListingSheetParams } from '../sheets/sheetsRoutes';

/** Which listing is to stand out. */
export interface PromotedListing {
  flatId: number;
  service: string;
  isCommercial: boolean;
  /** The listing's own page loads anew after a change. */
  isCalledFromDetailPage?: boolean;
}

/** A mark that comes with highlights: whose it is to be, and where it is written. */
export interface MarkToSet {
  flatID: number;
  service: string;
  /** Those that the listing has so far. */
  zireruziHighlights: readonly unknown[];
  /** The listing's entry for this mark, if it has one, and the seller's slot that it comes from. */
  id?: number;
  slotId: number;
  isTEPro?: boolean;
  isCalledFromDetailPage?: boolean;
}

export interface PromotionRoutes {
  /** `listing`: as it was where the seller comes from. Nobody else may have it. */
  AVAILABLE_PACKAGE: PromotedListing & { listing: ListingRecord };
  zireruziHighlight: MarkToSet;
  SELECT_LOCALITIES: PromotedListing & {
    listing: ListingRecord;
    localities: readonly AdProductPlace[];
    product: AdProduct;
  };
  LISTING_CONTENT_SHEET: ListingSheetParams;
}
