/*
 * Turns the counts that the back end sends into numbers for the tabs and the tags. Totals per
 * service keep unknown apart from zero by giving -1, while the count for a tag falls back to 0.
 * Both build the name of the field from the service, so the spellings in the two tables must match
 * those in the meta data.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { ListingsMeta } from '../../shared/home';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import { getCommercialListingsMeta, getResidentialListingsMeta } from '../counts/countSelectors';
import type { ListingService } from '../listingKeys';

const {
  LISTING_FILTER_ALL,
  LISTING_FILTER_REPORTED,
  LISTING_FILTER_ACTIVE,
  LISTING_FILTER_EXPIRED,
  LISTING_FILTER_UNDERREVIEW,
  LISTING_FILTER_REJECTED,
  LISTING_FILTER_DELETED,
  LISTING_FILTER_EXPIRING_SOON,
} = SELLER_CONSTANTS;

const NAMES: Readonly<Record<ListingService, string>> = { buy: 'Buy', rent: 'Rent', pg: 'Pg' };

/** Nobody has counted yet. */
export const NOT_COUNTED = -1;

/**
 * Only a missing number becomes -1; a counted zero stays 0.
 */
const total =
  (getMeta: (state: State) => ListingsMeta, service: ListingService) =>
  (state: State): number =>
    getMeta(state)[`listings${NAMES[service]}TotalCount`] ?? NOT_COUNTED;

export const getBuyResidentialListingsCount = total(getResidentialListingsMeta, 'buy');
export const getRentResidentialListingsCount = total(getResidentialListingsMeta, 'rent');
export const getPGResidentialListingsCount = total(getResidentialListingsMeta, 'pg');
export const getBuyCommercialListingsCount = total(getCommercialListingsMeta, 'buy');
export const getRentCommercialListingsCount = total(getCommercialListingsMeta, 'rent');

/** How many there are of each service, in whatever status. */
export const getResidentialListingsCount = createSelector(
  [getBuyResidentialListingsCount, getRentResidentialListingsCount, getPGResidentialListingsCount],
  (buy, rent, pg) => ({ buy, rent, pg }),
);
/**
 * Commercial listings have no PG, so that place carries the residential number and both selectors
 * give the same shape.
 */
export const getCommercialListingsCount = createSelector(
  [getBuyCommercialListingsCount, getRentCommercialListingsCount, getPGResidentialListingsCount],
  (buy, rent, pg) => ({ buy, rent, pg }),
);

/**
 * The star gives way to the name of the service: for buy, the pattern of the active ones becomes
 * listingsBuyActiveCount.
 */
const META_NAMES: Readonly<Record<string, string>> = {
  [LISTING_FILTER_ALL]: 'listings*TotalCount',
  [LISTING_FILTER_ACTIVE]: 'listings*ActiveCount',
  [LISTING_FILTER_EXPIRED]: 'listings*InactiveCount',
  [LISTING_FILTER_UNDERREVIEW]: 'listings*UnderReviewCount',
  [LISTING_FILTER_REJECTED]: 'listings*RejectedCount',
  [LISTING_FILTER_DELETED]: 'listings*DeletedCount',
  [LISTING_FILTER_EXPIRING_SOON]: 'listing*ExpiringSoonCount',
};

/** How many listings of a service a tag stands for. Nobody counts the reports of commercial ones. */
export const countOfTag = (
  state: State,
  tag: string,
  service: ListingService,
  isCommercial: boolean,
): number => {
  // Reports are not in the meta data but in a part of the state of their own, so this tag has to
  // be settled before the table is read.
  if (tag === LISTING_FILTER_REPORTED) {
    const { buyPropertyCount = 0, rentPropertyCount = 0 } = state?.sellerReports ?? {};
    return isCommercial ? 0 : Math.max(0, service === 'buy' ? buyPropertyCount : rentPropertyCount);
  }
  const meta = (isCommercial ? getCommercialListingsMeta : getResidentialListingsMeta)(state);
  // A missing number gives 0, and so does a negative one, so no tag can show -1.
  return Math.max(0, meta[META_NAMES[tag]?.replace('*', NAMES[service]) ?? ''] ?? 0);
};
