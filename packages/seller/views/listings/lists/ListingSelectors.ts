/*
 * Turns the stored lists and counts into the records that the listing screens read, one for each
 * service, homes and commercial apart. A list is found by its listingKey, its counts come from the
 * home's meta, and compose joins the two. The selectors are built in layers, each remembering its
 * last result, so a change in one list leaves the records of the others as they were.
 * ListingSelectors, at the end, holds plain reads beside them.
 */
import { createSelector } from '@reduxjs/toolkit';
import { HomeSelectors, type ListingsMeta } from '../../shared/home';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { getTotalListings } from '../counts/listingCounts';
import { ListingExtraSelectors } from '../extras/listingExtras';
import { listingKey, REVAMP_LIST, type ListingService } from '../listingKeys';
import type { ListingRecord } from '../ListingRecord';
import { ListingPhotoSelectors } from '../photos/listingPhotos';
import { getListingList, type ListingList } from './listingLists';

const { SERVICE_BUY, SERVICE_RENT, SERVICE_PG } = SELLER_CONSTANTS;

export interface ListingCounts {
  /** What the list shows … */
  readonly total: number;
  /** … and what the seller has in this service. */
  readonly totalListingsCount: number;
  readonly active: number;
  readonly inactive: number;
  readonly underreview: number;
  readonly rejected: number;
  readonly deleted: number;
  readonly expiringSoon: number;
}

/** A list of listings as the tab's screens read it. */
export interface ServiceListings {
  readonly service: string;
  readonly fetching: boolean;
  /**
   * Becomes true only once the list's state is 'complete'; during loading it is false.
   */
  readonly isLastPage: boolean;
  /**
   * Holds the order of the list, while listingsData finds a listing by its id.
   */
  readonly listings: readonly { readonly id: number }[];
  readonly listingsData: Readonly<Record<string, ListingRecord>>;
  readonly counts: ListingCounts;
}

/**
 * The service as it is spelled within the meta's keys; a wrong capital here would turn the counts
 * to 0.
 */
const NAMES: Readonly<Record<ListingService, string>> = { buy: 'Buy', rent: 'Rent', pg: 'Pg' };

/**
 * The total of all listings comes in from outside because homes and commercial listings get it
 * from different places.
 */
const countsOf = (
  service: ListingService,
  meta: ListingsMeta,
  shown: number | undefined,
  all: number,
): ListingCounts => {
  const name = NAMES[service];
  // For 'rent' and 'Active' it reads listingsRentActiveCount; a count that hasn't come is 0.
  const count = (status: string): number => meta[`listings${name}${status}Count`] ?? 0;
  // The key for expiringSoon starts with "listing", not "listings", so count can't build it.
  return {
    total: shown ?? 0,
    totalListingsCount: all,
    active: count('Active'),
    inactive: count('Inactive'),
    underreview: count('UnderReview'),
    rejected: count('Rejected'),
    deleted: count('Deleted'),
    expiringSoon: meta[`listing${name}ExpiringSoonCount`] ?? 0,
  };
};

/**
 * Makes new objects at every call, so it belongs inside a memoized selector: called straight from
 * a screen, it would look like a change each time. If an id came twice, listingsData would keep
 * the later record.
 */
const compose = (service: string, { items, state }: ListingList, counts: ListingCounts): ServiceListings => ({
  service,
  fetching: state === 'loading',
  isLastPage: state === 'complete',
  listings: items.map(({ id }) => ({ id })),
  listingsData: Object.fromEntries(items.map((listing) => [listing.id, listing])),
  counts,
});

/** Each stays the same record for as long as nothing of it changes. */
const homesOf = (service: ListingService) =>
  createSelector(
    [
      (state: SellerState) => getListingList(state, listingKey(service)),
      HomeSelectors.getListingsMeta,
      (state: SellerState) => getTotalListings(state)[service],
    ],
    (list, meta, all) => compose(service, list, countsOf(service, meta, list.total, all)),
  );

const commercialOf = (service: ListingService) =>
  createSelector(
    [
      (state: SellerState) => getListingList(state, listingKey(service, true)),
      HomeSelectors.getCommercialsListingsMeta,
    ],
    (list, meta) => {
      // Here the total comes from the commercial meta, whereas homes take theirs from
      // getTotalListings.
      const all = meta[`listings${NAMES[service]}TotalCount`] ?? 0;
      return compose(service, list, countsOf(service, meta, list.total, all));
    },
  );

/**
 * Built once and shared by the single views and getListings, so they hand out the same record.
 * Calling homesOf again would start a separate memory.
 */
const getBuy = homesOf(SERVICE_BUY);
const getRent = homesOf(SERVICE_RENT);
const getPg = homesOf(SERVICE_PG);

/**
 * The wrapper is memoized too, or { buy } would be a new object at every read.
 */
export const getResidentialBuyListings = createSelector([getBuy], (buy) => ({ buy }));
export const getResidentialRentListings = createSelector([getRent], (rent) => ({ rent }));
export const getPGListings = createSelector([getPg], (pg) => ({ pg }));
export const getCommercialBuyListings = createSelector([commercialOf(SERVICE_BUY)], (buy) => ({ buy }));
export const getCommercialRentListings = createSelector([commercialOf(SERVICE_RENT)], (rent) => ({ rent }));
export const getCommercialListings = createSelector(
  [getCommercialBuyListings, getCommercialRentListings],
  ({ buy }, { rent }) => ({ buy, rent }),
);
/**
 * When only the rent list changes, buy, pg and commercial keep their identity inside the new
 * result.
 */
export const getListings = createSelector(
  [getBuy, getRent, getPg, getCommercialListings],
  (buy, rent, pg, commercial) => ({ buy, rent, pg, commercial }),
);

/** Of the brokers' new screen, and of what stands beside the lists. */
export const ListingSelectors = {
  ...ListingExtraSelectors,
  ...ListingPhotoSelectors,
  // Standing after the two spreads, the names from here on win over equal names in them.
  getSingleListingData: (state: SellerState) => state.listings.singleListingData,
  getListingForReportModal: (state: SellerState) => state.listings.listingForReportModal,
  getPropertyCategoryTypeId: (state: SellerState) => state.listings.propertyCategoryTypeId,
  getFreemiumListingData: (state: SellerState) => state.listings.freemiumProperties,
  // Gives 0 until the list has a total, so 0 doesn't prove that there are no listings.
  getListingsCount: (state: SellerState): number => getListingList(state, REVAMP_LIST).total ?? 0,
  getQuickFilters: (state: SellerState) => state.listings.revamp.quickFilterCounts,
  getFilterAggregations: (state: SellerState) => state.listings.revamp.aggregations,
  // What is chosen lies in the filters' state, while the counts and aggregations above lie with
  // the listings.
  getQuickFilter: (state: SellerState) => state.filters.listingRevamp.quickFilter,
  getSectorSelected: (state: SellerState) => state.filters.listingRevamp.sector,
  getServiceTypes: (state: SellerState) => state.filters.listingRevamp.serviceTypes,
};
