/*
 * Checks the way from a chosen filter to the text of a request. A choice goes through
 * handlerCombinedFilterState, the changed filters through serializeFilterParams, which gives them
 * the names the query uses, and getSerialized or getSearchAddress makes text of such a query. Some
 * tests compare the whole query, others only the keys that a row names, so an extra key fails the
 * former alone.
 */
import type { FilterParams } from './FilterParams';
import { freshFilters, getFilterConfig } from './getFilterConfig';
import { getSearchAddress, type SearchMode, type SearchSwitches } from './getSearchAddress';
import { handlerCombinedFilterState, type FilterChange } from './handlerCombinedFilterState';
import { getSerialized, serializeFilterParams } from './serializeFilterParams';

const BANER = { uuid: 'baner', type: 'POLY', label: 'Baner' };

/**
 * Makes one choice and serializes what comes of it. Unless other filters are given, the choice
 * lands on the fresh ones of the service, so their defaults are in the query too.
 */
const queryAfter = (change: FilterChange, service = 'buy', filters: FilterParams = freshFilters(service)) => {
  const { constants } = getFilterConfig(service);
  return serializeFilterParams(handlerCombinedFilterState(change, filters, {}, constants).filterConfig);
};

test('a new search asks for its place and its first page only', () => {
  const query = serializeFilterParams({ ...freshFilters('buy'), city_uuid: 'pune', base: [BANER] });
  // Comparing entries instead of objects makes the order of the keys count, which toEqual ignores
  // in an object.
  expect(Object.entries(query)).toEqual([
    ['show_aggregations', false],
    ['sort_key', 'relevance'],
    ['city_uuid', 'pune'],
    ['poly', ['baner']],
    ['source', 'ios'],
    ['routeType', 'search'],
    ['routing_range_type', 'time'],
    ['routing_range', 10],
    ['radius', 3000],
    ['p', 1],
    ['results_per_page', 10],
  ]);
});

// An end that sets no limit is expected as undefined. A budget from 0 to 50,000,000 therefore asks
// for no price, and one from 0 to 2,000,000 only for the upper one, whereas an area from 0 to 900
// keeps its 0.
test.each<[FilterChange, object]>([
  [
    { name: 'possession', selectedIds: [0] },
    { min_poss: undefined, max_poss: 0 },
  ],
  [
    { name: 'possession', selectedIds: [4] },
    { min_poss: 3, max_poss: undefined },
  ],
  [
    { name: 'age', selectedIds: [10] },
    { min_age: undefined, max_age: -10 },
  ],
  [
    { name: 'age', selectedIds: [-3] },
    { min_age: -3, max_age: undefined },
  ],
  [
    { name: 'available_in', selectedIds: 31 },
    { min_available_in: 30, max_available_in: undefined },
  ],
  [
    { name: 'budget', value: [0, 50_000_000] },
    { min_price: undefined, max_price: undefined },
  ],
  [
    { name: 'budget', value: [0, 2_000_000] },
    { min_price: undefined, max_price: 2_000_000 },
  ],
  [
    { name: 'built_up_area', value: [0, 900] },
    { min_area: 0, max_area: 900 },
  ],
  [
    { name: 'budgetFilter', selectedIds: [5] },
    { min_price: 15_000_000, max_price: undefined },
  ],
  [{ name: 'type', selectedIds: [2] }, { type: 'resale' }],
  [
    { name: 'sort_key', selectedIds: [3] },
    { sort_key: 'price', sort_order: 'desc' },
  ],
  [
    { name: 'amenities', selectedIds: ['has_gym'] },
    { has_gym: true, amenities: undefined },
  ],
  [{ name: 'radius', value: [0, 5000] }, { radius: 5000 }],
  [{ name: 'rera', value: true }, { is_rera_verified: true }],
  [{ name: 'image', value: true }, { has_cover_image: true }],
  [{ name: 'bathrooms', selectedIds: [2] }, { min_number_of_toilets: [2] }],
  [{ name: 'property_details', selectedIds: ['is_corner_property'] }, { is_corner_property: true }],
])('the choice %j asks for %j', (change, expected) => {
  const query = queryAfter(change);
  // Looks up just the keys of the row, since the defaults add more. A key that isn't in the query
  // reads as undefined and so matches an open end.
  expect(Object.fromEntries(Object.keys(expected).map((key) => [key, query[key]]))).toEqual(expected);
});

test('a switch shows its chip, a broker’s budget keeps its lowest end, and what is no filter changes nothing', () => {
  const { constants } = getFilterConfig('buy');
  // Frozen, so a handler that wrote to the filters it is given would throw here. The list inside
  // isn't frozen.
  const before: FilterParams = Object.freeze({ apartment: [2] });
  const change = (told: FilterChange, keepsLowest?: ['budget']) =>
    handlerCombinedFilterState(told, before, {}, constants, keepsLowest);
  expect(change({ name: 'rera', value: true }).appliedFiltersConfig).toEqual({
    rera: [{ label: 'RERA Compliant', name: 'rera', value: true }],
  });
  // The same range leaves out min_price in the table above; naming 'budget' as a filter that keeps
  // its lowest end makes it 0.
  expect(change({ name: 'budget', value: [0, 50_000_000] }, ['budget']).filterConfig).toMatchObject({
    min_price: 0,
    max_price: null,
  });
  // Every plain object inherits something called 'constructor', so a lookup that doesn't ask for
  // own keys would find it and take it for a filter.
  expect(change({ name: 'constructor', selectedIds: [1] }).filterConfig).toEqual(before);
});

// Of seven polygons the first six stay, and of two landmarks the last. Project ids keep their
// kind: 8 stays a number and '9' a text.
test.each<[string, FilterParams, object]>([
  [
    'six places of a kind, the last landmark, and a project by either id',
    {
      city_uuid: 'pune',
      base: [
        ...['1', '2', '3', '4', '5', '6', '7'].map((uuid) => ({ uuid, type: 'POLY' })),
        { uuid: 'a', type: 'EST' },
        { uuid: 'b', type: 'EST' },
        { uuid: 'd', type: 'DEV' },
        { id: 8, type: 'project' },
        { uuid: '9', type: 'project' },
      ],
    },
    {
      city_uuid: 'pune',
      poly: ['1', '2', '3', '4', '5', '6'],
      est: ['b'],
      uuid: ['d'],
      city_select_uuid: 'pune',
      region_entity_id: [8, '9'],
      region_entity_type: 'project',
    },
  ],
  ['an age that was stored', { age: 11 }, { min_age: 0, max_age: -10 }],
  ['a possession that was stored', { possession: 4 }, { min_poss: 3, max_poss: 0 }],
  ['collections', { collection_ids: [12, 15] }, { collection_ids: '12,15' }],
  ['the app’s notes', { ver: 2, serviceName: 'buy', beforeChange: { rera: true } }, {}],
  ['flags that aren’t set', { has_gym: false, is_verified: false, has_lift: null }, {}],
])('a query of %s', (_name, filters, expected) => {
  // show_aggregations is there even when no filter is left, so it is added to each row.
  expect(serializeFilterParams(filters)).toEqual({ show_aggregations: false, ...expected });
});

// In these rows &, %, # and + are escaped, while spaces, commas, braces and quotes stay: '50% #1+'
// becomes '50%25 %231%2B'. A null drops its key, an empty text keeps it, and with a latitude the
// polygons and landmarks are left out.
test.each<[object, string]>([
  [
    { brand_names: ['Rest & Nest', '50% #1+'], p: 1, gone: null },
    '?brand_names=Rest %26 Nest,50%25 %231%2B&p=1',
  ],
  [{ lat: 18.5, poly: ['a'], est: ['b'], radius: 500 }, '?lat=18.5&radius=500'],
  [{ near: { a: 1 }, cursor: '' }, '?near={"a":1}&cursor='],
  [{}, '?'],
])('%j becomes %p', (query, text) => {
  // Hands over a copy, so the row keeps its own keys whatever happens to the argument.
  expect(getSerialized({ ...query })).toBe(text);
});

// Plots alone, when buying, drop the bedrooms, the possession and the lift. With flats beside
// them, or when renting, all three stay.
test.each<[string, FilterParams, object]>([
  ['plots', { property: [15] }, { property_type_id: [15] }],
  [
    'plots and flats',
    { property: [15, 1] },
    { property_type_id: [15, 1], apartment_type_id: [3], max_poss: 0, has_lift: true },
  ],
  [
    'plots to rent',
    { property: [15], serviceName: 'rent' },
    { property_type_id: [15], apartment_type_id: [3], max_poss: 0, has_lift: true },
  ],
])('who looks for %s asks only for what is seen', (_what, filters, expected) => {
  const chosenBefore = { apartment: [3], max_poss: 0, has_lift: true };
  // The row comes last and may override. The price of 9 is in each expected query, as it survives
  // in every case.
  const query = serializeFilterParams({ ...chosenBefore, max_price: 9, ...filters });
  expect(query).toEqual({ show_aggregations: false, max_price: 9, ...expected });
});

/**
 * Plain words in place of addresses show directly which entry was picked.
 */
const ADDRESSES = { filter: 'filter', filterV2: 'v2', filterTrelvis: 'trelvis', searchCount: 'count' };

// With both switches on, the service decides: buying goes to 'trelvis' and renting to 'v2'. A
// count ignores the filter switch and adds for_bot, a nearby search adds its first page and an
// empty cursor, and a table with only a search entry uses that one.
test.each<[string, SearchMode, SearchSwitches, object, string]>([
  ['buy', 'homes', {}, ADDRESSES, 'filter?a=1'],
  ['buy', 'homes', { trelvisBuyFilter: true, rentRelevanceV2: true }, ADDRESSES, 'trelvis?a=1'],
  ['rent', 'homes', { trelvisBuyFilter: true, rentRelevanceV2: true }, ADDRESSES, 'v2?a=1'],
  ['pg', 'count', { trelvisPGFilter: true }, ADDRESSES, 'count?a=1&for_bot=false'],
  ['buy', 'societies', {}, ADDRESSES, 'filter?a=1'],
  ['rent', 'homes', { rentRelevanceV2: true }, { search: 'commercial' }, 'commercial?a=1'],
  ['pg', 'nearby', {}, { nearby: 'near' }, 'near?a=1&p=1&cursor=&nearby_polygons=true'],
])('%p asks for %p with %j', (service, mode, switches, addresses, address) => {
  expect(getSearchAddress({ a: 1 }, addresses, service, mode, switches)).toBe(address);
});
