/*
 * Keeps the totals, the verified counts and the marks of a seller's listings, with the status of
 * the two counting requests. The epics dispatch the actions made here, the reducer replaces the
 * matching part of the state, and the selectors read it back with a fallback. The per-status
 * counts aren't kept here: the actions that carry them belong to the shared home state and serve
 * this slice only as the sign that a request was answered. The state is cleared on sign-out.
 */
import { createAction } from '@reduxjs/toolkit';
import { keepRequests, NOT_ASKED, type Asked } from '@tavreno/common/frame/network/requestStatus';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { getListingsMetaInStore, setCommercialListingMetaInStore } from '../../shared/home';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import {
  fetchCommercialAdProductListingCounts,
  fetchCommercialListingsCounts,
  fetchListingsCounts,
} from '../listingActions';
import type { ListingService } from '../listingKeys';
import { readAdProductCounts, type AdProductListingCounts, type CertifiedCounts } from './countsAnswers';

/** All listings of a service, whatever its list shows. */
type Totals = Readonly<Record<ListingService, number>>;

/** How many of the active homes are verified. */
export type VerifiedCounts = Readonly<Record<'buy' | 'rent', { readonly active: number }>>;

interface ListingCountsState {
  totals: Totals;
  verifiedCounts: VerifiedCounts;
  adProductListingCounts: AdProductListingCounts;
  /**
   * Of commercial listings; the certified counts of homes are part of `adProductListingCounts`.
   */
  totalCertifiedListing: CertifiedCounts;
  /** Of what stands where: homes and PGs, and commercial listings. */
  requests: { residential: Asked; commercial: Asked };
}

/**
 * Despite its name it is an action that stores the counts; `getVerifiedCounts` below reads them.
 */
export const getVerifiedCountsInStore = createAction<VerifiedCounts>('GET_VERIFIED_COUNTS_IN_STORE');
export const listingsCountsFailed = createAction('LISTINGS_COUNTS_FAILED');
export const commercialCountsFailed = createAction('COMMERCIAL_LISTINGS_COUNTS_FAILED');
export const setAdProductListingCounts = createAction<{
  adProductListingCounts: AdProductListingCounts;
  totals: Totals;
}>('SET_AD_PRODUCT_LISTINGS_COUNTS');
/**
 * The success action of the request for commercial marks, which the commercial epic dispatches for
 * either of its triggers.
 */
const certifiedCame = createAction<CertifiedCounts>(fetchCommercialAdProductListingCounts.type.SUCCESS ?? '');

/**
 * Reading an empty answer gives the same shape as a real one, so a new field in the reader appears
 * here by itself. It also fits `CertifiedCounts`, which the type extends.
 */
const NONE: AdProductListingCounts = readAdProductCounts({});
const start: ListingCountsState = {
  totals: { buy: 0, rent: 0, pg: 0 },
  verifiedCounts: { buy: { active: 0 }, rent: { active: 0 } },
  adProductListingCounts: NONE,
  totalCertifiedListing: NONE,
  requests: { residential: NOT_ASKED, commercial: NOT_ASKED },
};

/** How many listings there are in all, and how many have which mark. */
export const listingCounts: Slice<ListingCountsState> = {
  reducer: keepRequests(
    createImmutableReducer<ListingCountsState>(start, (on) => {
      on(getVerifiedCountsInStore, (state, verifiedCounts) => ({ ...state, verifiedCounts }));
      // The payload has exactly the keys `adProductListingCounts` and `totals`, so one spread
      // replaces both.
      on(setAdProductListingCounts, (state, counts) => ({ ...state, ...counts }));
      on(certifiedCame, (state, totalCertifiedListing) => ({ ...state, totalCertifiedListing }));
    }),
    {
      residential: { asked: fetchListingsCounts, came: getListingsMetaInStore, failed: listingsCountsFailed },
      commercial: {
        asked: fetchCommercialListingsCounts,
        came: setCommercialListingMetaInStore,
        failed: commercialCountsFailed,
      },
    },
  ),
  onSignOut: 'clear',
};

/**
 * The fallback is a shared constant and not a new object, so callers see the same reference while
 * the slice isn't there.
 */
export const getTotalListings = (state: State): Totals => state?.listingCounts?.totals ?? start.totals;
/** Of homes and PGs … */
export const getAdProductListingCounts = (state: State): AdProductListingCounts =>
  state?.listingCounts?.adProductListingCounts ?? NONE;
/** … and of commercial listings. */
export const getTotalCertifiedListing = (state: State): CertifiedCounts =>
  state?.listingCounts?.totalCertifiedListing ?? NONE;
export const getVerifiedCounts = (state: State): VerifiedCounts =>
  state?.listingCounts?.verifiedCounts ?? start.verifiedCounts;
/**
 * True only for a request that ended in an error. One that is running or was never made gives
 * false, so false doesn't mean that the counts are there.
 */
export const hasCountingFailed = (state: State, isCommercial: boolean): boolean =>
  state?.listingCounts?.requests?.[isCommercial ? 'commercial' : 'residential']?.status === 'error';
