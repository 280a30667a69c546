/*
 * Checks the wording around a search and what is remembered of it: summaries, short prices, the
 * reading of typed text, recent searches and the campaign query. The tests of recent searches call
 * the reducer directly and tell entries apart by their apartment id.
 */
import type { FilterParams } from './FilterParams';
import { getRecentSearchString } from './filterSummary';
import { formatPriceShort } from './formatPriceShort';
import { getLocality, prepareFilters } from './parseTextSearch';
import { recentSearches, type RecentSearchesState } from './recentSearches';
import { storeRecentSearch, changeLastSearchFilter } from './searchActions';
import { getCampaignUrl } from './sendScreenViewEvent';

const BANER = { uuid: 'baner', type: 'POLY', label: 'Baner' };
const AUNDH = { uuid: 'aundh', type: 'POLY', label: 'Aundh' };

// Apartment ids are one above the bedrooms shown here: 2 reads '1 BHK' and 3 reads '2 BHK'. A
// collection joins its places without a space, and a search without a place has no text at all.
test.each<[FilterParams, string]>([
  [{ base: [BANER, AUNDH] }, 'Buy, Baner, Aundh, Any BHK, Any price'],
  [
    { base: [BANER], type: 'project', min_price: 1_000_000 },
    'Buy, Baner, New Projects, Any BHK, Above Rs. 10.0 Lacs',
  ],
  [
    { base: [BANER], serviceName: 'rent', isCommercial: true, type: 'resale', max_price: 20_000 },
    'Commercial, Rent, Baner, Below Rs. 20.0 K',
  ],
  [
    { base: [BANER], isCommercial: true, property: [3], max_poss: 1 },
    'Commercial, Buy, Baner, Shop, Any price, Ready to move',
  ],
  [{ base: [BANER], serviceName: 'pg', gender_ids: [1] }, 'PG, Baner, Girls, Any price'],
  [
    { base: [BANER], isFlatmates: true, serviceName: 'rent', room_type: [1] },
    'Flatmates, Baner, Private Room, Any price',
  ],
  [
    { base: [BANER, AUNDH], collection_name: 'Homes For Families', apartment: [3] },
    'Collection - Homes For Families, Buy, Baner,Aundh, 2 BHK',
  ],
  [
    { base: [BANER], apartment: [2, 3], max_age: -10, max_poss: 0, has_gas_pipeline: true, rera: true },
    'Buy, Baner, 1 BHK, 2 BHK, Any price, Ready to move, Age more than 10 years, RERA Compliant, Gas Pipeline',
  ],
  [{ apartment: [2] }, ''],
])('%j reads %p', (search, text) => {
  expect(getRecentSearchString(search)).toBe(text);
});

// The unit is chosen before rounding, so 9,999,999 is still in Lacs and reads 100.0. Below a
// thousand there is no unit, but the space before it stays.
test.each([
  [150_000, '1.5 Lac'],
  [250_000, '2.5 Lacs'],
  [9_999_999, '100.0 Lacs'],
  [10_000_000, '1.00 Cr'],
  [999, '999 '],
])('%p is %p', (price, text) => {
  expect(formatPriceShort(price, 1, 1, 2)).toBe(text);
});

test('a typed search becomes filters, and its template a place', () => {
  // Two pairs compete here. The budget's 100.5 beats the outer 5, and max_age, being written after
  // max_poss, turns its 3 into 0; swapping those two keys would change the result.
  const told = {
    bhk_id: '1,2,100',
    min_price: '5',
    budget: { min_price: '100.5' },
    max_poss: '3',
    max_age: 0,
  };
  // Amenity 3 sets has_lift and 11 is unknown, so it sets nothing. The radius comes from the fresh
  // filters.
  expect(prepareFilters('buy', told, [3, 11])).toMatchObject({
    apartment: [1, 2, 5],
    min_price: 100.5,
    min_poss: null,
    max_poss: 0,
    has_lift: true,
    radius: 3000,
  });
  // An empty id gives way to the uuid, whose text becomes the number 42.
  expect(getLocality({ type: 'project', id: '', uuid: '42' })).toMatchObject({ type: 'project', id: 42 });
  expect(getLocality({ type: 'locality', uuid: 'baner', polygon_name: 'Baner' })).toEqual(BANER);
  expect(getLocality({ type: 'locality' })).toBeUndefined();
});

/**
 * An undefined state makes the reducer start from its initial one; the last argument carries
 * positions in the list.
 */
const remember = (state: RecentSearchesState | undefined, filterParams: FilterParams, from = {}) =>
  recentSearches.reducer(state, storeRecentSearch({ filterParams, service: 'buy', ...from }));

const bhks = ({ list = [] }: RecentSearchesState) => list.map(({ apartment }) => apartment?.[0]);

test('the latest three searches with a place are kept, each once', () => {
  const search = (bhk: number): FilterParams => ({ base: [BANER], apartment: [bhk] });
  const four = [1, 2, 3, 4].reduce<RecentSearchesState>((state, bhk) => remember(state, search(bhk)), {});
  expect(bhks(four)).toEqual([4, 3, 2]);
  // This and the following steps all start again from the list [4, 3, 2], as the reducer leaves
  // the state it was given unchanged.
  expect(bhks(remember(four, search(2)))).toEqual([2, 4, 3]);
  // Index 1 holds the 3, which moves to the top.
  expect(bhks(remember(four, search(3), { positionFromRecentSearch: 1 }))).toEqual([3, 4, 2]);
  expect(bhks(remember(four, search(5), { recentSearchIndex: 1 }))).toEqual([4, 5, 2]);
  // A search without a place leaves the list alone but still becomes the last one for buying.
  const placeless = remember(four, { apartment: [1] });
  expect([bhks(placeless), placeless.buy?.apartment]).toEqual([[4, 3, 2], [1]]);
  const changed = changeLastSearchFilter({ changedFilters: { apartment: [5] }, service: 'buy' });
  expect(bhks(recentSearches.reducer(four, changed))).toEqual([5, 3, 2]);
});

// Keys outside the campaign are dropped, values stay unescaped, and with nothing left the text is
// empty, without a lone question mark.
test.each([
  [{ page: 2 }, ''],
  [{ gclid: 'k1', page: 2, utm_source: 'a & b' }, '?gclid=k1&utm_source=a & b'],
  [undefined, ''],
])('the campaign %j is told as %p', (record, query) => {
  expect(getCampaignUrl(record)).toBe(query);
});
