import { createAction } from '@reduxjs/toolkit';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import { fetchCommercialAdProductListingCounts } from '../listingActions';
import type { ListingService } from '../listingKeys';
import { readAdProductCounts, type AdProductListingCounts, type CertifiedCounts } from './countsAnswers';

/** All listings of a service, whatever its list shows. */
type Totals = Readonly<Record<ListingService, number>>;

interface ListingCountsState {
  totals: Totals;
  adProductListingCounts: AdProductListingCounts;
  totalCertifiedListing: CertifiedCounts;
}

export const setAdProductListingCounts = createAction<{
  adProductListingCounts: AdProductListingCounts;
  totals: Totals;
}>('SET_AD_PRODUCT_LISTINGS_COUNTS');
const certifiedCame = createAction<CertifiedCounts>(fetchCommercialAdProductListingCounts.type.SUCCESS ?? '');

const NONE: AdProductListingCounts = readAdProductCounts({});
const start: ListingCountsState = {
  totals: { buy: 0, rent: 0, pg: 0 },
  adProductListingCounts: NONE,
  totalCertifiedListing: NONE,
};

/** How many listings there are in all, and how many have which mark. */
export const listingCounts: Slice<ListingCountsState> = {
  reducer: createImmutableReducer<ListingCountsState>(start, (on) => {
    on(setAdProductListingCounts, (state, counts) => ({ ...state, ...counts }));
    on(certifiedCame, (state, totalCertifiedListing) => ({ ...state, totalCertifiedListing }));
  }),
  onSignOut: 'clear',
};

export const getTotalListings = (state: State): Totals => state?.listingCounts?.totals ?? start.totals;
/** Of homes and PGs … */
export const getAdProductListingCounts = (state: State): AdProductListingCounts =>
  state?.listingCounts?.adProductListingCounts ?? NONE;
/** … and of commercial listings. */
export const getTotalCertifiedListing = (state: State): CertifiedCounts =>
  state?.listingCounts?.totalCertifiedListing ?? NONE;
