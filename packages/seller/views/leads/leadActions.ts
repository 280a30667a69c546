import { createAction } from '@reduxjs/toolkit';
import type { LeadFilters, LeadFiltersRevamp } from '../listings/ListingFilters';
import { listingKey, type ListingService } from '../listings/listingKeys';
import type { SuggestedLead, SuggestedLeadCard } from './suggested/SuggestedLead';

export interface LeadsRequest {
  /** The first opens the list anew, any other goes on with it. */
  pageNumber: number;
  service: string;
  source?: string;
  /** As the list was opened last, if not told. */
  filters?: Partial<LeadFilters>;
  /** Over all screens, until the first page has come. */
  showLoader?: boolean;
}

/** A page of the enquiries about a service's listings. */
export const fetchLead = createAction<LeadsRequest>('FETCH_LEADS');
export const fetchLeadCommercial = createAction<LeadsRequest>('FETCH_LEADS_COMMERCIAL');
export const sendViewLeadsGaEvent = createAction<{ service: ListingService }>('SEND_VIEW_LEADS_GA_EVENT');

/** How many enquiries there are about the listings of each service. */
export const fetchLeadCounts = createAction('FETCH_LEADS_COUNTS');
export const fetchLeadCountsForCommercial = createAction('FETCH_LEADS_COUNTS_COMMERCIAL');
/** How many there are of a span of days. The key "NEW" counts only new ones. */
export const fetchCountDateRange = createAction<{
  key: string;
  service: string;
  propertyCategoryType: string;
  /** In seconds. */
  startTime: number;
  endTime: number;
  propertyId?: number | string;
}>('FETCH_COUNT_DATE_RANGE');
/** How many a filter would show that is still being chosen. */
export const getCountLeadsWithFilters = createAction<{
  service?: string;
  propertyCategoryType: string;
  filters?: Partial<LeadFiltersRevamp>;
}>('GET_COUNT_LEADS_WITH_FILTERS');

/** What the filter of a service's enquiries has to offer, and that of all services at once. */
export const fetchLeadsFilters = createAction<{ service: ListingService; isCommercial?: boolean }>(
  'FETCH_LEADS_FILTERS',
);
export const fetchLeadsFiltersRevamp = createAction<{ service: string; propertyCategoryId: string }>(
  'FETCH_LEADS_FILTERS_REVAMP',
);
/** How far a seller can get with a lead. */
export const fetchLeadStatusMasterList = createAction('FETCH_LEAD_STATUS_MASTER_LIST');

/** A listing or project, by its number and service, or kind. A home and a commercial listing may have one number. */
export interface AskedEnquiries {
  id: number | string;
  type: string;
  isCommercial?: boolean;
  /** Not those who asked, but others whom it would suit: all of them, or whose number the owner has. */
  filter?: 'matching_buyers' | 'viewed';
}
export const enquiriesKey = ({ id, type, isCommercial, filter }: AskedEnquiries): string =>
  [listingKey(type, isCommercial), id, filter].filter((part) => part !== undefined).join('/');
/** Who has asked about it: the first page anew, or the next one. */
export const readPropertyLeads = createAction<AskedEnquiries & { page?: number }>('READ_PROPERTY_LEADS');

/** Bonus leads for a service's listings, or for one of them … */
export const fetchSuggestedLeads = createAction<{ service: ListingService; propertyId?: number | string }>(
  'FETCH_SUGGESTED_LEADS',
);
/** … and those that came: none, if there is nobody to offer, or nobody knows. */
export const saveSuggestedLead = createAction<{
  serviceName: ListingService;
  data: readonly SuggestedLeadCard[];
  hasFailed?: boolean;
  /** The listing that was asked for, and all who were offered for it. */
  propertyId?: number | string;
  allLeadIds?: Readonly<Record<string, true>>;
}>('SAVE_SUGGESTED_LEAD');

/** What a seller wants of a bonus lead: "interested", if not told. */
export const setSuggestedLeadsInterest = createAction<{ id: number | string; status?: string }>(
  'SET_SUGGESTED_LEADS_INTEREST',
);

/** Bonus leads for the list of all services … */
export const fetchSuggestedLeadsRevamp = createAction('FETCH_SUGGESTED_LEADS_REVAMP');
/** … and those that came. */
export const saveSuggestedLeadsRevamp = createAction<readonly SuggestedLead[]>('SAVE_SUGGESTED_LEADS_REVAMP');

/** Asks for small pictures of listings … */
export const getThumbImageForListing = createAction<{ body: { listing_ids: readonly (string | number)[] } }>(
  'GET_THUMB_IMAGE_LSITING',
);
/** … which come by the ids of those that have one. */
export const setThumbImageListing = createAction<Readonly<Record<string, string>>>('SET_THUMB_IMAGE_LISTING');

/** What a seller has noted on leads, and when they will call them again: by `lead_demand_user_id`. */
export interface LeadNote {
  readonly notes: string;
  /** False for an empty one. */
  readonly isNotesApplied: boolean;
}
export interface LeadFollowUp {
  readonly isFollowUpApplied: boolean;
  /** In seconds. */
  readonly date: { readonly timeStamp: number };
}
export const saveNotesDataToStore = createAction<{ data: Readonly<Record<string, LeadNote>> }>(
  'SAVE_NOTES_DATA_TO_STORE',
);
/** What was typed and not saved yet. Nothing, once it is. */
export const keepNoteDraft = createAction<{ leadId: string; text?: string }>('LEADS/NOTE_DRAFT');
export const saveFollowUpDatesToStore = createAction<{ data: Readonly<Record<string, LeadFollowUp>> }>(
  'SAVE_FOLLOW_UP_DATES_TO_STORE',
);
/** From then on leads count as new. */
export const noteFirstAppOpen = createAction<number>('NOTE_FIRST_APP_OPEN');

/** A page of a builder's projects. */
export const fetchNewProjectListings = createAction<{ page: number; source?: string }>(
  'FETCH_NEW_PROJECT_LISTINGS',
);

/** One of an owner's listings. A flat for sale and for rent has one number for both. */
export interface WantedListing {
  listingId: number | string;
  type?: string;
  isCommercial?: boolean;
}
/** Shows who has asked about it, or about the one that was in front last. */
export const fetchSelectListingData = createAction<WantedListing | undefined>('FETCH_SELECT_LISTING_DATA');

/** Whose enquiries are in front: "1" of homes, "2" of commercial listings … */
export const updateLeadsPropertyCategoryTypeId = createAction<{ propertyCategoryTypeId: string }>(
  'UPDATE_LEADS_PROPERTY_CATEGORY_TYPE_ID',
);
/** … and of which service. */
export const setLeadsService = createAction<ListingService>('SET_LEADS_SERVICE');

/** Which of the enquiries the tab shows. */
export interface LeadsTabRequest {
  service?: string;
  isCommercial?: boolean;
  /** In place of the one that the service makes. */
  filters?: Partial<LeadFilters>;
  shouldShowChatLeads?: boolean | string;
  /** Somebody comes for the lead that their answers have brought. */
  fromFreeLeadsFlow?: boolean;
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
