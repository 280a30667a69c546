/*
 * Breaks a seller's listings down into five counts by status for one service, and supplies the
 * titles and the picture size that go with them. The counts are looked up in the meta record that
 * the caller passes in, under keys put together from service and status.
 */
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import type { ListingsMeta } from '../../shared/home';
import type { ListingService } from '../listingKeys';

/** How many listings of a service stand where. */
export interface SummaryCounts {
  readonly listingsActiveCount: number;
  readonly listingsInactiveCount: number;
  readonly listingsUnderReviewCount: number;
  readonly listingsRejectedCount: number;
  readonly listingsDeletedCount: number;
}

/**
 * These spellings are part of the keys that countsOf builds, so they have to match the fields of
 * ListingsMeta.
 */
const NAMES: Readonly<Record<ListingService, string>> = { buy: 'Buy', rent: 'Rent', pg: 'Pg' };

const countsOf = (service: ListingService, meta: ListingsMeta): SummaryCounts => {
  // For rent and UnderReview the key is listingsRentUnderReviewCount. A count that is absent
  // becomes 0.
  const count = (status: string): number => meta[`listings${NAMES[service]}${status}Count`] ?? 0;
  return {
    listingsActiveCount: count('Active'),
    listingsInactiveCount: count('Inactive'),
    listingsUnderReviewCount: count('UnderReview'),
    listingsRejectedCount: count('Rejected'),
    listingsDeletedCount: count('Deleted'),
  };
};

/** Of homes and PGs … */
export const getListingCounts = countsOf;
/** … and of commercial listings. */
export const getCommercialListingCounts = countsOf;

export const getListingSummaryTitle = (service: ListingService): string =>
  ({ buy: 'Homes for sale', rent: 'Homes for rent', pg: 'PGs' })[service];
export const getCommericalSummaryTitle = (service: ListingService): string =>
  ({ buy: 'Commercial for sale', rent: 'Commercial for lease', pg: '' })[service];

/** The picture about rent agreements is as wide as the page lets it. */
export const raHookWidth = (): number => Math.min(WINDOW_WIDTH - 32, 400);
/**
 * A quarter of the width: a window of 360 gives 328 by 82, and from 432 on it stays at 400 by 100.
 */
export const raHookHeight = (): number => Math.round(raHookWidth() / 4);
