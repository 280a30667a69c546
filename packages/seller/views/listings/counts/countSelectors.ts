/*
 * Reads the numbers of live listings per service from the metadata of residential and commercial
 * listings. One factory makes the single-number selectors, and two memoised selectors gather them
 * into objects.
 */
import { createSelector } from '@reduxjs/toolkit';
import { HomeSelectors, type ListingsMeta } from '../../shared/home';
import type { PartialSellerState as State } from '../../shared/state/SellerState';

export const getResidentialListingsMeta = HomeSelectors.getListingsMeta;
export const getCommercialListingsMeta = HomeSelectors.getCommercialsListingsMeta;

/**
 * The service becomes part of the key, so 'Buy' reads `listingsBuyActiveCount`. A count that
 * hasn't been stored yet reads as 0.
 */
const active =
  (getMeta: (state: State) => ListingsMeta, service: 'Buy' | 'Rent' | 'Pg') =>
  (state: State): number =>
    getMeta(state)[`listings${service}ActiveCount`] ?? 0;

/** How many listings are live. */
export const getBuyActiveListingCount = active(getResidentialListingsMeta, 'Buy');
export const getRentActiveListingCount = active(getResidentialListingsMeta, 'Rent');
export const getPGActiveListingCount = active(getResidentialListingsMeta, 'Pg');
/**
 * Memoised because it builds an object: callers get the same reference until one of the three
 * numbers changes.
 */
export const getResidentialActiveListingCounts = createSelector(
  [getBuyActiveListingCount, getRentActiveListingCount, getPGActiveListingCount],
  (buy, rent, pg) => ({ buy, rent, pg }),
);

export const getCommercialBuyActiveListingCount = active(getCommercialListingsMeta, 'Buy');
export const getCommercialRentActiveListingCount = active(getCommercialListingsMeta, 'Rent');
export const getCommercialActiveListingCounts = createSelector(
  [getCommercialBuyActiveListingCount, getCommercialRentActiveListingCount],
  (buy, rent) => ({ buy, rent }),
);
