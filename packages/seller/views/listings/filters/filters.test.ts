/*
 * Runs the filters reducer on sequences of actions and checks the state that comes out, without a
 * store. The cases cover when a quick filter must give way to a contradicting change, how the
 * sections of the new screen are written to their fields, and how selecting and resetting treat
 * each service. The last test guards the shared default objects against being changed through the
 * state.
 */
import { storeLatestBudgetLimitsLeadsRevamp } from '../../leads/leadActions';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import {
  resetFiltersListings,
  setFiltersDeletedListings,
  setSorting,
  updateListingFilters,
  updateListingFiltersAllTogether,
  updateListingFiltersV2,
} from '../listingActions';
import type { ListingFiltersRevamp } from '../ListingFilters';
import {
  defaultListingRevamp,
  defaultListingsFilterPg,
  defaultListingsFilterRent,
  defaultValuesLeadsRevamp,
} from './defaultFilters';
import { FilterSelector, FilterSelectors, filters } from './filters';
import {
  LISTING_FILTERS_TITLE,
  QUICK_FILTERS_LISTINGS,
  SORT_LQS_KEY,
  SORT_LQS_ORDER,
} from './listingFilterVocabulary';
import { validateAndCorrectFilters } from './validateAndCorrectFilters';

const { LISTING_FILTER_DELETED, LISTING_TYPE_PENDING, COMMERCIAL_LC } = SELLER_CONSTANTS;
const DEFAULT_SORT = defaultListingRevamp.sort;

type Action = Parameters<typeof filters.reducer>[1];
/**
 * The inner call with undefined makes the reducer return its initial state; the actions are then
 * applied in the order given.
 */
const after = (...actions: Action[]) =>
  actions.reduce(filters.reducer, filters.reducer(undefined, { type: '' }));

/**
 * Here the quick filter, the status and the order agree, as the first case below confirms. The
 * other cases each start from it and change something.
 */
const lowScore: ListingFiltersRevamp = {
  ...defaultListingRevamp,
  quickFilter: QUICK_FILTERS_LISTINGS.LOW_LQS,
  serviceTypes: ['rent'],
  status: [LISTING_TYPE_PENDING],
  sort: { by: SORT_LQS_KEY, order: SORT_LQS_ORDER },
};

// Each row has a change, the field named as changed and the expected corrections; without a field
// the filter is checked as a whole. An order that the seller picked survives the quick filter,
// while the quick filter’s own order is reset with it. In the 'bhk' case the status is emptied as
// well, yet nothing is corrected, because only the named field is asked about.
test.each<[string, Partial<ListingFiltersRevamp>, string | undefined, Partial<ListingFiltersRevamp>]>([
  ['stays while its rules hold', {}, undefined, {}],
  [
    'goes with another order, which stays',
    { sort: { by: 'price', order: 'desc' } },
    'sort',
    { quickFilter: 'ALL' },
  ],
  [
    'goes with its order in another sector',
    { sector: COMMERCIAL_LC },
    'sector',
    { quickFilter: 'ALL', sort: DEFAULT_SORT },
  ],
  ['isn’t asked about another field', { bhk: ['2 BHK'], status: [] }, 'bhk', {}],
  [
    'goes from a whole filter that contradicts it',
    { serviceTypes: ['pg'] },
    undefined,
    { quickFilter: 'ALL', sort: DEFAULT_SORT },
  ],
])('a quick filter %s', (_what, change, field, corrected) => {
  const changed = { ...lowScore, ...change };
  // Fields that aren’t among the corrections must come out exactly as they went in.
  expect(validateAndCorrectFilters(changed, field)).toEqual({ ...changed, ...corrected });
});

test('the new screen’s filter changes by sections, and drops a quick filter that no longer fits', () => {
  const { PROPERTY_TYPE, BUDGET, LISTING_STATUS } = LISTING_FILTERS_TITLE;
  // The sector is set first, because it decides where a property type goes: here to
  // propertyTypeId, not to property. The budget fills two fields from one value, and an unknown
  // section changes nothing.
  const commercial = after(
    updateListingFiltersAllTogether({ ...defaultListingRevamp, sector: COMMERCIAL_LC }),
    updateListingFiltersV2({ type: PROPERTY_TYPE, value: [46] }),
    updateListingFiltersV2({ type: BUDGET, value: { minPrice: 5, maxPrice: 9 } }),
    updateListingFiltersV2({ type: 'unheard of', value: 1 }),
  ).listingRevamp;
  expect(commercial).toEqual({
    ...defaultListingRevamp,
    sector: COMMERCIAL_LC,
    propertyTypeId: [46],
    minPrice: 5,
    maxPrice: 9,
  });

  // Deleted listings contradict the pending status that the quick filter started with, so both it
  // and its order fall back to the defaults.
  const status = { type: LISTING_STATUS, value: ['DELETED'] };
  const { quickFilter, sort } = after(
    updateListingFiltersAllTogether(lowScore),
    updateListingFiltersV2(status),
  ).listingRevamp;
  expect([quickFilter, sort]).toEqual(['ALL', DEFAULT_SORT]);
  const sorted = after(updateListingFiltersAllTogether(lowScore), setSorting({ by: 'price', order: 'asc' }));
  expect(FilterSelectors.getListingSorting({ filters: sorted })).toEqual({ by: 'price', order: 'asc' });
});

test('a selection shows one status of the services that it is from', () => {
  // Buying and renting are marked together, even if only renting was chosen, and the PG tags are
  // emptied. For PGs it is the other way round.
  const homes = after(updateListingFilters(defaultListingsFilterRent), setFiltersDeletedListings());
  expect(homes.listings).toMatchObject({
    service: 'rent',
    buyTags: [LISTING_FILTER_DELETED],
    rentTags: [LISTING_FILTER_DELETED],
    pgTags: [],
  });
  const pgs = after(updateListingFilters(defaultListingsFilterPg), setFiltersDeletedListings());
  expect(pgs.listings).toMatchObject({ service: 'pg', buyTags: [], pgTags: [LISTING_FILTER_DELETED] });
  // The reset takes the defaults of the service that it is given and lays the other fields over
  // them, so the deleted tags are gone.
  const reset = after(setFiltersDeletedListings(), resetFiltersListings({ service: 'rent', zireruzi: true }));
  expect(reset.listings).toEqual({ ...defaultListingsFilterRent, zireruzi: true });
});

test('what is stored of enquiries leaves the defaults as they are', () => {
  const state = after(storeLatestBudgetLimitsLeadsRevamp({ minPrice: 7, maxPrice: 8 }));
  expect(state.defaultValuesLeadsRevamp).toMatchObject({ minPrice: 7, maxPrice: 8 });
  // toBe checks for the very same object: without any state the selector hands out the shared
  // default itself. A reducer that wrote into it would show in the next line, where the minimum
  // must still be 0.
  expect(FilterSelector.getLeadsFilters({})).toBe(defaultValuesLeadsRevamp);
  expect(defaultValuesLeadsRevamp.minPrice).toBe(0);
});
