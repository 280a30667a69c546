import { createAction } from '@reduxjs/toolkit';
import type { LeadFilters, LeadFiltersRevamp } from '../listings/ListingFilters';

interface LeadsRequest {
  pageNumber: number;
  service: string;
  source?: string;
}

/** A page of the enquiries about a service's listings. */
export const fetchLeads = createAction<LeadsRequest>('FETCH_LEADS');
export const fetchLeadCommercial = createAction<LeadsRequest>('FETCH_LEADS_COMMERCIAL');

/** A page of a builder's projects. */
export const fetchNewProjectListings = createAction<{ page: number; source?: string }>(
  'FETCH_NEW_PROJECT_LISTINGS',
);

/** Shows the enquiries of one of an owner's listings. */
export const fetchSelectListingData = createAction<{ listingId: number | string }>(
  'FETCH_SELECT_LISTING_DATA',
);

/** Which of the enquiries the tab shows. */
export interface LeadsTabRequest {
  service?: string;
  isCommercial?: boolean;
  shouldShowChatLeads?: boolean | string;
  /** The tab takes the place of all that is open. */
  resetTabAction?: boolean;
}

/** Opens the leads tab: an owner’s, and everybody else’s. */
export const updateLeadsInitialTab = createAction<LeadsTabRequest>('UPDATE_LEADS_INITIAL_TAB');
export const updateLeadsInitialTabRevamp = createAction<LeadsTabRequest>('UPDATE_LEADS_INITIAL_TAB_REVAMP');

/** The filter of a service’s enquiries, and that of all services at once. */
export const updateLeadsFilters = createAction<LeadFilters>('UPDATE_LEADS_FILTERS');
export const updateLeadsFilterRevamp = createAction<LeadFiltersRevamp>('UPDATE_LEADS_FILTERS_REVAMP');
/** Whose enquiries they are: of homes or commercial, and of which services. */
export const updateLeadsRevampState = createAction<{
  sectorSelected: string;
  serviceSelected: readonly string[];
}>('UPDATE_LEADS_REVAMP_STATE');
/** Between which budgets the enquiries lie. */
export const storeLatestBudgetLimitsLeadsRevamp = createAction<{ minPrice: number; maxPrice: number }>(
  'STORE_LATEST_BUDGET_LIMITS_LEADS_REVAMP',
);
