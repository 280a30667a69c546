/*
 * Checks what the filters of listings become when they are sent: request bodies for homes, PGs and
 * the new screen, and query strings for the commercial search. Tables pair a choice with the exact
 * body or string expected, and most of their rows are about what is left out, renamed or expanded.
 * The last test covers which choices count as a filter at all.
 */
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { ListingFilters, ListingFiltersRevamp } from '../ListingFilters';
import {
  BUY_PRICE_RANGE,
  defaultListingRevamp,
  defaultListingsFilterBuy,
  defaultListingsFilterPg,
  defaultListingsFilterRent,
} from './defaultFilters';
import {
  defaultFilterOnSwitch,
  getCommercialFilterParams,
  getListingFilterParams,
  getListingFilterParamsV2,
  getPgFilterParams,
  isAnyFilterApplied,
  isAnyListingFilterAppliedRevamp,
  parseFiltersToLoacality,
  parseFiltersToString,
  type CommercialFilters,
} from './queryBuilders';

const {
  LISTING_FILTER_ACTIVE,
  LISTING_FILTER_ALL,
  LISTING_FILTER_EXPIRED,
  LISTING_FILTER_EXPIRING_SOON,
  LISTING_FILTER_UNDERREVIEW,
} = SELLER_CONSTANTS;

/**
 * The second member has no name, as only the ids are sent.
 */
const team = [{ profile_uuid: 'u1', name: 'Asha' }, { profile_uuid: 'u2' }];

// "All" beats any status beside it, so no final_status is sent. Expiring soon isn't a status of
// its own: it asks for ACTIVE listings and sets a flag beside them. A greatest price at the end of
// the range and a least price of -1 both stay out. Among all criteria, 'Verified' stands for two
// statuses, and the team's ids are sent in two places.
test.each<[string, Partial<ListingFilters>, object]>([
  ['nothing', {}, { user_flats: {} }],
  ['all of a service', defaultListingsFilterBuy, { user_flats: { is_buy: true } }],
  [
    '"all" beside another status',
    { ...defaultListingsFilterRent, rentTags: [LISTING_FILTER_ALL, LISTING_FILTER_ACTIVE] },
    { user_flats: { is_rent: true } },
  ],
  [
    'what expires soon',
    { service: 'buy', buyTags: [LISTING_FILTER_EXPIRING_SOON], maxPrice: BUY_PRICE_RANGE.max, minPrice: -1 },
    { user_flats: { is_buy: true, final_status: ['ACTIVE'] }, expiring_soon: true },
  ],
  [
    'all criteria',
    {
      service: 'rent',
      minPrice: 5000,
      maxPrice: 9000,
      bhk: ['1 RK', '3 BHK'],
      verification: ['Verified', 'Unverified'],
      localities: ['l1'],
      rentTags: [LISTING_FILTER_EXPIRED, LISTING_FILTER_UNDERREVIEW],
      certified: true,
      TEPro: true,
      images: false,
      promoted: false,
      shorts: ['VERIFIED', 'PENDING'],
      subBrokers: team,
    },
    {
      user_flats: {
        is_rent: true,
        min_rent: 5000,
        max_rent: 9000,
        final_status: ['INACTIVE', 'PENDING'],
        profile_uuid: ['u1', 'u2'],
      },
      apartment_type_id: [1, 11, 53, 44, 4, 10],
      verification_status: ['VERIFIED', 'SELF_VERIFIED', 'UNVERIFIED'],
      region_locality_uuid: ['l1'],
      is_certified: true,
      boosted_as: 'TAVRENO_EXPERT_PRO',
      listings_with_images: false,
      is_promoted_with_credits: false,
      shorts_status: 'VERIFIED',
      subBroker: ['u1', 'u2'],
    },
  ],
])('a service’s homes are asked for by %s', (_what, filters, body) => {
  // toEqual ignores properties that are undefined, so a builder may leave such a key in its body
  // and still pass.
  expect(getListingFilterParams(filters)).toEqual(body);
});

test('PGs are asked for by who shares a room, and at what rent', () => {
  expect(getPgFilterParams(defaultListingsFilterPg)).toEqual({ user_flats: {} });
  // The occupancies 4 and 1 are given out of order on purpose: the expected sizes are 1 and then 4
  // to 10, ascending. Gender 0 has to survive, though it is falsy.
  const chosen = { occupancy: [4, 1], gender: [0], maxPrice: 8000, pgTags: [LISTING_FILTER_ACTIVE] };
  expect(getPgFilterParams({ ...defaultListingsFilterPg, ...chosen, subBrokers: team })).toEqual({
    user_flats: { final_status: ['ACTIVE'], profile_uuid: ['u1', 'u2'] },
    gender_ids: [0],
    subBroker: ['u1', 'u2'],
    flat_offerings: { max_rent: 8000, number_of_peoples: [1, 4, 5, 6, 7, 8, 9, 10] },
  });
});

/**
 * Both objects are expected even when nothing is chosen, so the rows add to this instead of
 * leaving them out.
 */
const EMPTY = { flat_offerings: {}, user_flats: {} };

// LOW_LQS is not sent as a quick filter, while REPORTED is. One chosen end of a budget sends both,
// the other as -1. An empty property id and the unknown boost 'other' are dropped, and
// 'un_boosted' is sent as 'un-boosted'. Unlike in the PG query, an occupancy stays as it was
// chosen, here '2'.
test.each<[string, Partial<ListingFiltersRevamp>, object]>([
  ['nothing', {}, EMPTY],
  ['the default', defaultListingRevamp, { ...EMPTY, sort: { status_updated_at: { order: 'desc' } } }],
  ['all statuses', { status: ['ALL'], quickFilter: 'LOW_LQS' }, EMPTY],
  [
    'a status of commercial listings',
    { status: ['ACTIVE'], sector: 'commercial', quickFilter: 'REPORTED' },
    { ...EMPTY, status_ids: ['ACTIVE'], quick_filter: 'REPORTED' },
  ],
  [
    'one end of a budget',
    { minPrice: -1, maxPrice: 5_000_000 },
    { ...EMPTY, user_flats: { minimum_price: -1, maximum_price: 5_000_000 } },
  ],
  [
    'what only this screen has',
    {
      property: ['Villa'],
      propertyTypeId: [46],
      propertyId: ['12', ''],
      localities: [{ locality: 'l1', localityName: 'Baner' }],
      transactions: ['Resale'],
      brevilo: ['Brevilo'],
      isUcProperty: ['Under Construction'],
      boostedAs: ['un_boosted', 'other'],
      occupancy: ['2'],
      archivedListing: true,
      promoted: [false],
    },
    {
      flat_offerings: { number_of_people: ['2'] },
      user_flats: {},
      property_type_ids: [46],
      id: ['12'],
      region_locality_uuid: ['l1'],
      is_first_sale: false,
      is_virtual_tour_available: true,
      is_uc_property: true,
      boost_types: ['un-boosted'],
      show_archived: true,
      is_promoted_with_credits: false,
    },
  ],
])('the new screen asks for %s', (_what, filters, body) => {
  expect(getListingFilterParamsV2(filters)).toEqual(body);
});

// A comma separates values, so the ampersand within 'a&b' has to be encoded as %26. A greatest
// area of 0 isn't sent, the sort key price is renamed to expected_rent, and the order is asc
// although none was given. The service changes only the number at service_id: 1 for rent, 2 for
// sale.
test.each<[CommercialFilters, string | undefined, string]>([
  [{}, 'rent', 'include_child_listings=true&service_id=1'],
  [defaultListingsFilterBuy, 'buy', 'include_child_listings=true&service_id=2'],
  [
    { localities: ['l1', 'a&b'], images: false, propertyType: [46, 40], subBrokers: team, maxPrice: 9000 },
    'rent',
    'locality_uuid=l1,a%26b&hasImage=false&propertyTypeId=46,40&seller_profile_uuids=u1,u2&price.max=9000&service_id=1',
  ],
  [
    { prop_by: [4, 1], min_price: 5, max_area: 0, sort_key: 'price', pre_leased: 2, max_available_in: 7 },
    'rent',
    'include_child_listings=true&service_id=1&listed_by=Broker,User&expected_rent.min=5' +
      '&available_from.startTime=1000&available_from.endTime=604801000' +
      '&sortKey=expected_rent&sortOrder=asc&pre_leased=false',
  ],
])('the commercial search takes %j for %s', (filters, service, query) => {
  // The clock is fixed because availability counts from now: 7 days are 604800000 milliseconds,
  // which added to 1000 gives the expected end of 604801000.
  jest.useFakeTimers({ now: 1000 });
  expect(parseFiltersToString(filters, service)).toBe(query);
});

test('commercial listings have numbers for their statuses, and places by their kind', () => {
  // Three tags give only two numbers, 2 and 5, because expiring soon appears as a flag of its own.
  const buyTags = [LISTING_FILTER_ACTIVE, LISTING_FILTER_EXPIRING_SOON, LISTING_FILTER_UNDERREVIEW];
  expect(getCommercialFilterParams({ service: 'buy', buyTags })).toEqual({
    status: '2,5',
    expiring_soon: true,
  });
  // Without any filters the status is still there, as an empty text.
  expect(getCommercialFilterParams()).toEqual({ status: '' });
  // This string starts with an ampersand and names no service, so it is made to follow a query
  // that already exists.
  expect(parseFiltersToLoacality({ propertyType: [46], images: true, minPrice: 7 }, 'buy')).toBe(
    '&hasImage=true&propertyTypeId=46&price.min=7',
  );
});

test('whether anything is filtered', () => {
  // The defaults of a service don't count, but those set on a switch do, as does a single price or
  // flag without a service.
  const any = [defaultListingsFilterRent, defaultFilterOnSwitch(), { maxPrice: 70 }, { TEPro: true }];
  expect(any.map(isAnyFilterApplied)).toEqual([false, true, true, true]);
  const revamp = [
    defaultListingRevamp,
    { ...defaultListingRevamp, quickFilter: 'REPORTED' },
    { maxPrice: 0 },
  ];
  // A quick filter alone doesn't count. A greatest price of 0 does, so a check for truthiness
  // wouldn't do here.
  expect(revamp.map(isAnyListingFilterAppliedRevamp)).toEqual([false, false, true]);
});
