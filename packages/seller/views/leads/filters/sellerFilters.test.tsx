/*
 * Checks the seller's filter screen together with a real store, from the first press to the
 * applied filter, and then the parts around it: the start of a period, the calendar for a span of
 * days and the summary of a lead filter. The tests of the screen go through `open`, which starts a
 * store, makes the user a broker and waits for the options. Presses that lead to further work are
 * followed by `settle`, so that the next line sees its result.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, startStore } from 'test-kit';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { profileEpics } from '../../accounts/profileEpics';
import { initialListingFilters } from '../../listings/filters/defaultFilters';
import { listingsEpics } from '../../listings/listingsEpics';
import { sellerSlices } from '../../slices';
import { getStartOfPeriod } from '../leadDates';
import { leadsEpics } from '../leadsEpics';
import { buildLeadFilterSummary } from './buildLeadFilterSummary';
import { CustomDateRangeCalendar } from './CustomDateRangeCalendar';
import type { FiltersTarget } from './editedFilters';
import { SellerFiltersScreen } from './SellerFiltersScreen';

const open = async (target: FiltersTarget) => {
  const store = await startStore({
    slices: sellerSlices,
    epics: [...listingsEpics, ...leadsEpics, ...profileEpics],
    person: 'farah-siddiqui',
  });
  // The sub-brokers section is only there for a broker, and the first test picks from it.
  store.dispatch(setTypeOfUser({ userType: USER_TYPE.BROKER_PC }));
  const page = renderWith(store, SellerFiltersScreen, target);
  await settle();
  return { ...store, ...page };
};
const press = async (id: string) => {
  fireEvent.press(screen.getByTestId(id));
  await settle();
};
const pressText = async (text: string) => {
  fireEvent.press(screen.getByText(text));
  await settle();
};

test('nothing is narrowed until it is applied, and what was taken back by hand needs no reset', async () => {
  const { getState } = await open({ source: 'listings', service: 'buy' });
  // A function, because the button has to be looked up afresh after each press.
  const canReset = () => screen.queryByTestId('resetFilters') !== null;
  expect(canReset()).toBe(false);
  await press('tag_2 BHK');
  await pressText('With photos');
  expect(canReset()).toBe(true);
  // Pressing the same two tags again takes both choices back. The filter then equals the one it
  // started with, and the reset button goes away without having been used.
  await press('tag_2 BHK');
  await pressText('With photos');
  expect(canReset()).toBe(false);

  await press('choose_localities');
  // Capitals on purpose: the search has to find Kondapur whatever the case.
  fireEvent.changeText(screen.getByTestId('searchPicks'), 'KONDA');
  fireEvent.press(screen.getByRole('checkbox', { name: 'Kondapur' }));
  await press('picksDone');
  await press('choose_subBrokers');
  // The pattern fixes only the beginning, so the accessible name may go on after the person's
  // name.
  fireEvent.press(screen.getByRole('checkbox', { name: /^Ravi Teja/ }));
  await press('picksDone');
  // Closing a picker keeps the choice in the screen only. The store must still hold its initial
  // filter here.
  expect(getState().filters.listings).toEqual(initialListingFilters);

  await press('applyFilters');
  const { localities, subBrokers, buyTags } = getState().filters.listings;
  expect(localities).toHaveLength(1);
  expect(subBrokers).toMatchObject([{ name: 'Ravi Teja' }]);
  // The tags that were pressed and taken back must leave no trace in what is applied.
  expect(buyTags).toEqual(initialListingFilters.buyTags);
});

test('another service’s filter is left alone until this one is applied', async () => {
  const { getState } = await open({ source: 'leads', service: 'rent', isCommercial: true });
  // The target is commercial, and `Bhk` shows nothing for those.
  expect(screen.queryByText('BHK type')).toBeNull();
  await press('applyFilters');
  expect(getState().filters.leads).toMatchObject({ service: 'rent', maxPrice: 500_000 });
});

// The start is midnight of the day one period back. A month back from 31 March 2024 is 29
// February, the last day of that month, and not a day in early March. From 15 January it has to
// cross into the year before.
test.each([
  ['2024-01-10T15:00', 'Last week', '2024-01-03T00:00'],
  ['2024-03-31T15:00', 'Last month', '2024-02-29T00:00'],
  ['2024-01-15T15:00', 'Last month', '2023-12-15T00:00'],
])('on %s “%s” begins on %s', (now, period, start) => {
  jest.setSystemTime(new Date(now));
  expect(getStartOfPeriod(period)).toBe(new Date(start).getTime());
});

test('a span of one day lasts until its last moment', async () => {
  jest.setSystemTime(new Date('2024-01-20T12:00'));
  const setDateObj = jest.fn();
  const store = await startStore({ slices: sellerSlices, epics: [] });
  renderWith(store, <CustomDateRangeCalendar selectedTimePeriodTag={['Custom']} setDateObj={setDateObj} />);
  // Pressing one day twice makes it both the start and the end of the span. The end is then
  // 23:59:59.999 and not midnight, as otherwise the span would have no length.
  fireEvent.press(screen.getByLabelText('5 January 2024'));
  fireEvent.press(screen.getByLabelText('5 January 2024'));
  fireEvent.press(screen.getByTestId('confirmSpan'));
  expect(setDateObj).toHaveBeenCalledWith({
    type: ['Custom'],
    startDate: new Date('2024-01-05T00:00').getTime(),
    endDate: new Date('2024-01-05T23:59:59.999').getTime(),
  });
});

test('a summary names what is chosen, and leaves out the rest', () => {
  const place = (localityName: string) => ({ locality: localityName, localityName });
  // The empty `bhk` here and the empty `services` below must not show up in the summary at all.
  const filters = { localities: [place('Kondapur'), place('Madhapur')], propertyType: [39, 40], bhk: [] };
  expect(buildLeadFilterSummary(filters, { sector: 'commercial', services: [] })).toEqual({
    locality: { value: ['Kondapur', 'Madhapur'] },
    property_type: { value: ['Shop', 'Office Space'] },
    sector: { value: 'commercial' },
  });
});
