import { createAction } from '@reduxjs/toolkit';

/** How many listings stand where. */
export const fetchListingsCounts = createAction('FETCH_LISTINGS_COUNTS');

/** A page of a service's listings. */
export const fetchListings = createAction<{ service: string; page: number; fromSync?: boolean }>(
  'FETCH_LISTINGS',
);
export const fetchCommercialSellerListing = createAction(
  'FETCH_COMMERCIAL_SELLER_LISTING',
  (page: number, service: string) => ({ payload: { page, service } }),
);

/** Where a service's listings are, for its filter. */
export const fetchListingLocalities = createAction<{ service: string }>('FETCH_LISTING_LOCALITIES');

/** Which of the listings the tab shows. */
export interface ListingsTabRequest {
  service?: string;
  listingType?: string;
  isCommercial?: boolean;
  /** Laid over the filter that the rest makes. */
  addOnFilters?: object;
  showLoader?: boolean;
  /** The tab takes the place of all that is open. */
  resetTabAction?: boolean;
  source?: string;
}

/** Opens the listings tab … */
export const preSelectListingTab = createAction<ListingsTabRequest>('UPDATE_LISTINGS_INITIAL_TAB');
/** … and the one that brokers have with the new listings screen. */
export const updateListingsInitialTabRevamp = createAction<ListingsTabRequest>(
  'UPDATE_LISTING_REVAMP_INITIAL_TAB',
);

/** The cards of the listings on the seller home. */
export const fetchDashboardProperties = createAction('FETCH_DASHBOARD_PROPERTIES');

/** What it takes to activate the listings that nobody has paid for. */
export const getUnpaidListingsActivationInfo = createAction('GET_UNPAID_LISTINGS_ACTIVATION_INFO');
