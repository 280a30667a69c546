/*
 * Keeps a seller's choices of filters for listings and for enquiries in one store slice, and gives
 * the selectors that read them. An action replaces or merges one branch of the state and leaves
 * the others alone. The older tab's branches take whole filter objects, while the new screen's
 * listing filters can also change by one section, which withSection translates from its title to a
 * field. On the new screen, single sections other than the budget, the sorting and whole
 * replacements pass through validateAndCorrectFilters before they are stored. The selectors also
 * accept a state without this slice and then answer with defaults or a shared empty object.
 */
import { createSelector } from '@reduxjs/toolkit';
import {
  updateCertifiedFilterStatus,
  updateTEProFilterStatus,
  updateZireruziFilterStatus,
} from '@tavreno/common/domain/accounts/accountActions';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import {
  storeLatestBudgetLimitsLeadsRevamp,
  updateLeadsFilterRevamp,
  updateLeadsFilters,
} from '../../leads/leadActions';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import {
  resetAllFiltersListings,
  resetFiltersListings,
  setFiltersActivePremierListings,
  setFiltersDeletedListings,
  setFiltersForActiveListing,
  setFiltersInactiveListings,
  setSorting,
  updateListingFilters,
  updateListingFiltersAllTogether,
  updateListingFiltersV2,
} from '../listingActions';
import type {
  LeadFilters,
  LeadFiltersRevamp,
  ListingFilters,
  ListingFiltersRevamp,
  ListingSorting,
} from '../ListingFilters';
import {
  defaultLeadsFilterBuy,
  defaultLeadsFilterRevamp,
  defaultListingRevamp,
  defaultListingsFilterOf,
  defaultValuesLeads,
  defaultValuesLeadsRevamp,
  defaultValuesListings,
  initialListingFilters,
} from './defaultFilters';
import { LISTING_FILTERS_TITLE } from './listingFilterVocabulary';
import { validateAndCorrectFilters } from './validateAndCorrectFilters';

const { COMMERCIAL_LC, SERVICE_PG, LISTING_FILTER_ACTIVE, LISTING_FILTER_DELETED, LISTING_FILTER_EXPIRED } =
  SELLER_CONSTANTS;

export interface FiltersState {
  /** Of the tab with a list for each service: it belongs to the service that it names. */
  listings: ListingFilters;
  /** Of the brokers’ new screen. */
  listingRevamp: ListingFiltersRevamp;
  /**
   * Replaced whole by updateLeadsFilters, and read by the getLeadsFilters that is exported on its
   * own.
   */
  leads: LeadFilters;
  /**
   * Replaced whole by updateLeadsFilterRevamp, and read by FilterSelector.getLeadsFilters.
   */
  leadsRevampFilters: LeadFiltersRevamp;
  defaultValuesLeads: typeof defaultValuesLeads;
  /**
   * Grows with what the three status actions report, merged over the imported defaults.
   */
  defaultValuesListings: typeof defaultValuesListings;
  /**
   * Its minPrice and maxPrice follow the latest budget limits; its other fields stay as they
   * started.
   */
  defaultValuesLeadsRevamp: LeadFiltersRevamp;
}

/**
 * Besides being the first state, this is what resetAllFiltersListings goes back to and what some
 * selectors fall back on, so a change here reaches all three.
 */
const start: FiltersState = {
  listings: initialListingFilters,
  listingRevamp: defaultListingRevamp,
  leads: defaultLeadsFilterBuy,
  leadsRevampFilters: defaultLeadsFilterRevamp,
  defaultValuesLeads,
  defaultValuesListings,
  defaultValuesLeadsRevamp,
};

/**
 * The union of the title texts themselves, such as 'Budget', because the vocabulary is declared as
 * const.
 */
type Title = (typeof LISTING_FILTERS_TITLE)[keyof typeof LISTING_FILTERS_TITLE];

const {
  BHK_TYPES,
  BOOSTED,
  BREVILO,
  FURNISHING_STATUS,
  GENDER,
  LISTING_STATUS,
  LOCALITIES,
  OCCUPANCY,
  POSSESSION_STATUS,
  PROJECTS,
  PROMOTED,
  PROPERTY_ID,
  PROPERTY_TYPE,
  SHORTS_STATUS,
  SHOW_ARCHIVED_LISTINGS,
  SUB_BROKERS,
  TRANSACTION_TYPE,
  BUDGET,
} = LISTING_FILTERS_TITLE;

/**
 * Leaving out only the budget makes the type checker demand a field here for any title added to
 * the vocabulary. Two pairs cross over: PROMOTED ('Promoted as') is stored in boostedAs, and
 * BOOSTED ('Promoted with credits') in promoted.
 */
const FIELDS: Readonly<Record<Exclude<Title, typeof BUDGET>, keyof ListingFiltersRevamp>> = {
  [PROPERTY_ID]: 'propertyId',
  [BHK_TYPES]: 'bhk',
  [PROPERTY_TYPE]: 'property',
  [LISTING_STATUS]: 'status',
  [PROMOTED]: 'boostedAs',
  [BOOSTED]: 'promoted',
  [FURNISHING_STATUS]: 'furnishing',
  [BREVILO]: 'brevilo',
  [POSSESSION_STATUS]: 'isUcProperty',
  [TRANSACTION_TYPE]: 'transactions',
  [SHORTS_STATUS]: 'shorts',
  [OCCUPANCY]: 'occupancy',
  [GENDER]: 'gender',
  [SHOW_ARCHIVED_LISTINGS]: 'archivedListing',
  [LOCALITIES]: 'localities',
  [SUB_BROKERS]: 'subBrokers',
  [PROJECTS]: 'projects',
};

/** The budget is two fields, and comes as a record of both. */
const withSection = (filters: ListingFiltersRevamp, title: string, value: unknown): ListingFiltersRevamp => {
  // This has to come before the lookup, as FIELDS has no entry for the budget. A value of {
  // minPrice: 5, maxPrice: 9 } overwrites just those two fields.
  if (title === BUDGET) return { ...filters, ...(value as { minPrice: number; maxPrice: number }) };
  // One title serves two fields: under the commercial sector the choice goes to propertyTypeId,
  // otherwise to property. The sector is the one already stored, so it must be set before the
  // kinds are chosen.
  const isCommercialKind = title === PROPERTY_TYPE && filters.sector === COMMERCIAL_LC;
  const field = isCommercialKind ? 'propertyTypeId' : FIELDS[title as keyof typeof FIELDS];
  // A title without a field gives back the same object, so an unknown section changes no filter.
  // Otherwise the name of the changed field goes along, so that the validation knows which choice
  // is the new one.
  return field ? validateAndCorrectFilters({ ...filters, [field]: value }, field) : filters;
};

/** Selections show one status: of homes for sale and to let together, or of PGs. */
const withStatus =
  (tag: string, more?: Partial<ListingFilters>) =>
  (state: FiltersState): FiltersState => {
    // The new filters are built on the defaults of the current service, not on the current
    // filters, so earlier choices such as a price are dropped. What is in more is spread last and
    // wins over those defaults.
    const { service } = state.listings;
    // Outside PGs both lists get the same tag, so a status chosen while the service is sale is
    // also set for rent.
    const tags = service === SERVICE_PG ? { pgTags: [tag] } : { buyTags: [tag], rentTags: [tag] };
    return { ...state, listings: { ...defaultListingsFilterOf(service), ...tags, ...more } };
  };

/** All that narrows a seller’s listings and enquiries. */
export const filters: Slice<FiltersState> = {
  reducer: createImmutableReducer<FiltersState>(start, (on) => {
    // The payload takes the place of all the old filters, so it must be complete; nothing is
    // merged.
    on(updateListingFilters, (state, listings) => ({ ...state, listings }));
    // withStatus runs once, while the reducer is being built. The function that it returns reads
    // only the state and ignores the payload.
    on(setFiltersForActiveListing, withStatus(LISTING_FILTER_ACTIVE));
    on(setFiltersActivePremierListings, withStatus(LISTING_FILTER_ACTIVE, { zireruzi: true }));
    on(setFiltersDeletedListings, withStatus(LISTING_FILTER_DELETED));
    on(setFiltersInactiveListings, withStatus(LISTING_FILTER_EXPIRED));
    // Unlike resetFiltersListings, this also gives up the current service and returns to the one
    // in the initial filters.
    on(resetAllFiltersListings, (state) => ({ ...state, listings: start.listings }));
    // The service comes from the payload, not from the state. Leaving out zireruzi switches it
    // off.
    on(resetFiltersListings, (state, { service, zireruzi = false }) => ({
      ...state,
      listings: { ...defaultListingsFilterOf(service), zireruzi },
    }));

    // No field is named here, since all of them may have changed at once.
    on(updateListingFiltersAllTogether, (state, listingRevamp) => ({
      ...state,
      listingRevamp: validateAndCorrectFilters(listingRevamp),
    }));
    on(updateListingFiltersV2, (state, { type, value }) => ({
      ...state,
      listingRevamp: withSection(state.listingRevamp, type, value),
    }));
    on(setSorting, (state, { by, order }) => ({
      ...state,
      listingRevamp: validateAndCorrectFilters({ ...state.listingRevamp, sort: { by, order } }, 'sort'),
    }));

    on(updateLeadsFilters, (state, leads) => ({ ...state, leads }));
    on(updateLeadsFilterRevamp, (state, leadsRevampFilters) => ({ ...state, leadsRevampFilters }));
    // Only the two limits are picked from the payload; anything else in it is left out of the
    // state.
    on(storeLatestBudgetLimitsLeadsRevamp, (state, { minPrice, maxPrice }) => ({
      ...state,
      defaultValuesLeadsRevamp: { ...state.defaultValuesLeadsRevamp, minPrice, maxPrice },
    }));

    // One handler serves three actions: each payload brings only its own part, and the parts
    // stored by the others survive the merge.
    on(
      [updateZireruziFilterStatus, updateCertifiedFilterStatus, updateTEProFilterStatus],
      (state, shown: Partial<typeof defaultValuesListings>) => ({
        ...state,
        defaultValuesListings: { ...state.defaultValuesListings, ...shown },
      }),
    );
  }),
  onSignOut: 'clear',
};

type State = { readonly filters?: Partial<FiltersState> } | undefined;

/**
 * The fallback is one shared object, not a new literal, so repeated calls without the slice return
 * the same reference and don't look like a change.
 */
export const getFilters = (state: State): Partial<FiltersState> => state?.filters ?? EMPTY_STATE.OBJECT;

const getListingFilters = (state: State): ListingFilters => getFilters(state).listings ?? start.listings;
const getDefaultValuesListings = (state: State): typeof defaultValuesListings =>
  getFilters(state).defaultValuesListings ?? defaultValuesListings;

/**
 * getListingScreenFilters builds a new object, so it is memoised: as long as both inputs keep
 * their references, callers get the same result again.
 */
export const FilterSelectors = {
  getListingFilters,
  getDefaultValuesListings,
  getListingScreenFilters: createSelector(
    [getDefaultValuesListings, getListingFilters],
    (defaultValues, listings) => ({ defaultValuesListings: defaultValues, listings }),
  ),
  getListingSorting: (state: State): ListingSorting =>
    getFilters(state).listingRevamp?.sort ?? EMPTY_STATE.OBJECT,
};

/**
 * The getLeadsFilters in here reads leadsRevampFilters, while the function of the same name
 * exported below reads leads. Which of them is imported decides the shape that a caller gets.
 */
export const FilterSelector = {
  getFilters,
  /** Of all services at once. */
  getLeadsFilters: (state: State): LeadFiltersRevamp =>
    getFilters(state).leadsRevampFilters ?? defaultValuesLeadsRevamp,
};

/**
 * The fallback is empty, not the defaults, hence the Partial: callers must cope with missing
 * fields.
 */
export const getListingFiltersRevamp = (state: State): Partial<ListingFiltersRevamp> =>
  getFilters(state).listingRevamp ?? EMPTY_STATE.OBJECT;

/** Of one service. */
export const getLeadsFilters = (state: State): LeadFilters => getFilters(state).leads ?? start.leads;
