/*
 * Ties the insight route to the listing and service it must be given.
 */
import type { ListingRecord } from '../ListingRecord';

export interface PropertyInsightRoutes {
  PROPERTY_INSIGHT: { listing: ListingRecord; service: string };
}
