/*
 * Narrows the listings to the active and pending ones, then derives both results from that same
 * selection.
 */
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import type { ListingRecord } from '../listings/ListingRecord';
import { SELLER_CONSTANTS } from '../shared/SELLER_CONSTANTS';

const { LISTING_TYPE_ACTIVE, LISTING_TYPE_PENDING } = SELLER_CONSTANTS;
/**
 * Compared after Number(), so a category that comes as the text '3' is left out too.
 */
const PG = 3;

/** The homes that can get leads for free: without a package, and live or soon to be. */
export const parseFreeListingsData = (
  listings: readonly ListingRecord[] = [],
): { parsedListings: ListingRecord[]; isFMPVisible: boolean } => {
  const current = listings.filter(
    ({ status }) => status === LISTING_TYPE_ACTIVE || status === LISTING_TYPE_PENDING,
  );
  const parsedListings = current.filter(
    (listing) =>
      !listing.is_commercial &&
      Number(listing.property_category_id) !== PG &&
      isEmpty(listing.flat_slot_details),
  );
  // One commercial listing alone gives an empty list and false; no current listings at all give an
  // empty list and true.
  const hasCommercial = current.some((listing) => listing.is_commercial);
  return { parsedListings, isFMPVisible: parsedListings.length > 0 || !hasCommercial };
};
