/*
 * Checks the query suffixes that the enquiry filters become, and which choices count as a filter.
 * The times are picked so that rounding and cutting off give different seconds.
 */
import type { LeadFiltersRevamp } from '../ListingFilters';
import { defaultLeadsFilterRent, defaultLeadsFilterRevamp } from './defaultFilters';
import {
  getLeadsFilterParams,
  getLeadsFilterParamsRevamp,
  isAnyFilterAppliedRevamp,
} from './leadQueryBuilders';

/**
 * The limits themselves aren't sent: a least price of 100 is left out below, while a greatest
 * price of 800 lies under 900 and is sent.
 */
const LIMITS = { minPrice: 100, maxPrice: 900 };
const projects = [{ profile_uuid: 'p1' }];
/**
 * In milliseconds: rounding gives 1 and 10, whereas cutting off would turn the end into 9.
 */
const week = { startDate: 1_400, endDate: 9_600 };

test.each<[Partial<LeadFiltersRevamp>, string, string]>([
  [defaultLeadsFilterRevamp, '1', ''],
  [{ projects, minPrice: 100, maxPrice: 800 }, '1', '&project_id=p1&max_price=800'],
  [{ projects }, '2', ''],
  [{ followUpRange: week }, '1', '&follow_up_date_min=1&follow_up_date_max=10&lead_seller_status_ids=2,3,4'],
  [
    { followUpRange: week, status: [5] },
    '1',
    '&follow_up_date_min=1&follow_up_date_max=10&lead_seller_status_ids=5',
  ],
  [{ isNewFilterSelected: [1_900, 9_600] }, '1', '&start_date=1&end_date=9&lead_seller_status_ids=1'],
  [{ isNewFilterSelected: [9_600, 1_900] }, '1', ''],
])('%j asks for enquiries of category %s by "%s"', (filters, category, query) => {
  expect(getLeadsFilterParamsRevamp(filters, category, LIMITS)).toBe(query);
});

// The same choice is asked for twice: as homes it sends the rooms, as commercial property the kind
// 46 instead.
test('one service’s enquiries', () => {
  const chosen = {
    ...defaultLeadsFilterRent,
    bhk: ['1 RK'],
    minPrice: 7,
    propertyType: [46],
    dateRange: week,
  };
  expect([
    getLeadsFilterParams(defaultLeadsFilterRent),
    getLeadsFilterParams(chosen),
    getLeadsFilterParams(chosen, true),
  ]).toEqual([
    '',
    '&apartment_type_id=1,11,53&min_price=7&start_date=1&end_date=10',
    '&min_price=7&start_date=1&end_date=10&property_type_id=46',
  ]);
});

test('the chips over the enquiries are no filter', () => {
  const chips = { ...defaultLeadsFilterRevamp, quickFilter: week, isNewFilterSelected: [1, 2] };
  expect([chips, { ...chips, status: [1] }].map(isAnyFilterAppliedRevamp)).toEqual([false, true]);
});
