/*
 * Tests the pure functions behind the filter screen with hand-made counts and filters, and then
 * the id field on the rendered screen. That last test runs against a store with the listing epics
 * and moves Jest’s clock by hand, so that the pause before a search can be measured by counting
 * the requests sent.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, startStore } from 'test-kit';
import { sellerSlices } from '../../slices';
import { defaultListingRevamp } from '../filters/defaultFilters';
import { listingsEpics } from '../listingsEpics';
import { takeBack, toAppliedFilterChips } from './appliedFilterChips';
import { budgetRange, choiceSections } from './filterChoices';
import { ListingFiltersScreen } from './ListingFiltersScreen';

const bucket = (key: string | number, count = 1) => ({ key, doc_count: count });

// Furnishing is chosen in the filter, but its only bucket counts 0, so the section is missing
// altogether. Occupancy shows a numeric bucket matching a stored text.
test('a section offers what some listing has, and is left out without any', () => {
  const counts = {
    apartment_type: [bucket('2 BHK'), bucket('3 BHK', 0)],
    status: [bucket('active')],
    furnish_type: [bucket('Unfurnished', 0)],
    number_of_people: [bucket(2)],
  };
  const filters = { ...defaultListingRevamp, furnishing: [3], occupancy: ['2'] };
  const sections = choiceSections(counts, filters);
  expect(sections.map(({ choices, selected }) => [choices.map((one) => one.label), selected.length])).toEqual(
    [
      [['2 BHK'], 0],
      [['Active'], 0],
      [['Double Sharing'], 1],
    ],
  );
});

// Without a service the range runs from the lowest rent to the highest sale price. The PG prices
// are null, so PGs alone give no range.
test.each([
  [[], { minBudget: 5000, maxBudget: 9_000_000 }],
  [['buy'], { minBudget: 4_000_000, maxBudget: 9_000_000 }],
  [['pg'], undefined],
])('the budget of %j lies between the prices that there are', (serviceTypes, range) => {
  const prices = {
    buy_price_range: [{ min_price: 4_000_000, max_price: 9_000_000 }],
    rent_price_range: [{ min_price: 5000, max_price: 20_000 }],
    pg_price_range: [{ min_price: null, max_price: null }],
  };
  const found = budgetRange(prices, { serviceTypes });
  // The `found &&` lets undefined through to the comparison; the step isn’t compared.
  expect(found && { minBudget: found.minBudget, maxBudget: found.maxBudget }).toEqual(range);
});

const time = (text: string): number => new Date(text).getTime();
/**
 * Texts without a zone are read as local time, so the calendar days are the same wherever the test
 * runs.
 */
const span = { startDate: time('2024-01-05T00:00'), endDate: time('2024-02-10T23:59') };

test.each<[string, unknown, object[]]>([
  ['dateRange', { type: ['Custom'], ...span }, [{ key: 'dateRange', value: '2024/01/05-2024/02/10' }]],
  ['dateRange', { type: ['Last week'], ...span }, [{ key: 'dateRange', value: 'Last week' }]],
  ['status', ['INACTIVE'], [{ key: 'status', value: 'Expired', id: 'INACTIVE' }]],
  ['promoted', [false], [{ key: 'promoted', value: 'Not promoted', id: false }]],
  ['propertyId', ['11', ''], [{ key: 'propertyId', value: '11' }]],
  ['localities', [{ locality: 'k', localityName: 'Kondapur' }], [{ key: 'localities', value: 'Kondapur' }]],
  ['minPrice', 5, []],
  ['bhk', null, []],
])('%s %j is seen as its chips, which take it back', (key, value, chips) => {
  const found = toAppliedFilterChips(key, value);
  expect(found).toEqual(chips);
  const [first] = found;
  // Nothing may be left after the first chip is taken back, so a row of this table can expect one
  // chip at most.
  if (first) expect(toAppliedFilterChips(key, takeBack({ [key]: value }, first)[key])).toEqual([]);
});

test('ids can be deleted key by key, and are looked for once nobody types any more', async () => {
  const store = await startStore({
    slices: sellerSlices,
    epics: listingsEpics,
    person: 'farah-siddiqui',
  });
  renderWith(store, ListingFiltersScreen);
  await settle();
  const searches = () => store.sent.filter(({ url }) => url.includes('v2/seller/listings/search')).length;
  const field = () => screen.getByTestId('propertyIds');
  const before = searches();
  // This is deletion from the end. '11, ' and '11,' give the same ids, yet the field has to show
  // exactly what was typed.
  for (const text of ['11, 12', '11, 1', '11, ', '11,', '11', '1', '']) {
    fireEvent.changeText(field(), text);
    expect(field().props.value).toBe(text);
    // Less than the pause of 1000, and the next key restarts it. So no search goes out during the
    // whole loop.
    act(() => jest.advanceTimersByTime(900));
  }
  expect(store.getState().filters.listingRevamp.propertyId).toEqual([]);
  expect(searches()).toBe(before);
  // Together with the last 900 this completes the pause, and exactly one search follows.
  act(() => jest.advanceTimersByTime(100));
  await settle();
  expect(searches()).toBe(before + 1);
});
