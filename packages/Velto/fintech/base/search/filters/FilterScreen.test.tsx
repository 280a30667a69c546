/*
 * Runs the filter screen against a real store with the filter slices and epics, while the requests
 * are answered by the test. Each test goes through `start`, which builds a search, renders the
 * screen and lets the first count arrive. Presses then change only the screen's draft, and the
 * store is read through `filters()` to see when the draft becomes the search. Because the count is
 * debounced on fake timers, `untilCounted` has to run before a new button title can be expected.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { setSelectedCity } from '@tavreno/common/domain/cities/cityActions';
import { changeLocation } from '@tavreno/common/domain/places/placeActions';
import { switchService } from '@tavreno/common/domain/search/searchActions';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { answerRequests, renderWith, settle, type Answer } from 'test-kit';
import { abTesting } from '../../shared/suiteConfig';
import { FilterActions } from './filterActions';
import { filterEpics } from './filterEpics';
import { filtersOf } from './filterParams';
import { FilterScreen } from './FilterScreen';
import { filterSlices } from './filterSlices';

// Jest lifts this above the imports, so the screen's modules load with an empty object in place of
// file access.
jest.mock('@tavreno/common/platform/files', () => ({}));

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

const BANER = { uuid: 'baner', type: 'POLY', label: 'Baner' };

/** The count waits until nobody has chosen anything for a moment. */
const untilCounted = () => act(() => jest.advanceTimersByTimeAsync(1000));

/**
 * The order of the dispatches matters: choosing a city without `cityChanged` empties the places,
 * so Baner has to be picked after Pune.
 */
const start = async (service: string, answer: (query: URLSearchParams) => Answer) => {
  answerRequests(({ url }) =>
    url.includes('brands')
      ? { body: { data: [{ id: 7, name: 'Hearthside' }] } }
      : answer(new URLSearchParams(url.split('?')[1])),
  );
  const store = createBundleStore({ slices: { ...filterSlices, abTesting }, epics: filterEpics });
  store.dispatch(switchService({ service }));
  store.dispatch(setSelectedCity({ uuid: 'pune', name: 'Pune' }));
  store.dispatch(changeLocation(BANER));
  store.dispatch(FilterActions.changeBudget({ value: [5000, 10_000] }));
  const { navigation } = renderWith(store, FilterScreen);
  await untilCounted();
  return { navigation, filters: () => filtersOf(store.getState().filterParams) };
};

test('the button counts the homes, and only a press on it changes the search', async () => {
  // The answer depends on the query: 1200 homes until an apartment type is asked for, then 1. The
  // new title thus proves that the draft reached the request.
  const { filters, navigation } = await start('buy', (query) => ({
    body: { hits: [{ id: 1, type: 'resale' }], total: query.has('apartment_type_id') ? 1 : 1200 },
  }));
  screen.getByText('View 1.2 K Properties');
  fireEvent.press(screen.getByText('2 BHK'));
  // The chip is pressed, yet the stored search is still without an apartment.
  expect(filters().apartment).toEqual([]);
  await untilCounted();
  fireEvent.press(screen.getByText('View 1 Property'));
  await settle();
  expect(filters()).toMatchObject({ apartment: [3], max_price: 10_000, base: [BANER], city_uuid: 'pune' });
  expect(navigation.getCurrentRoute()?.name).toBe('before');
});

test('everything but the place can be cleared, also for a PG', async () => {
  const { filters } = await start('pg', () => ({ body: { hits: [{ id: 1 }], total: 5 } }));
  fireEvent.press(screen.getByText('Hearthside'));
  fireEvent.press(screen.getByText('Clear all'));
  await untilCounted();
  fireEvent.press(screen.getByText('View 5 Properties'));
  await settle();
  expect(filters()).toMatchObject({ brand_names: [], max_price: null, base: [BANER], serviceName: 'pg' });
});

test.each([
  ['no home', 'No Properties Available', { body: { hits: [], total: 0 } }, true],
  ['a failed count', 'View Properties', { status: 500 }, false],
] as const)('with %s the button says “%s”', async (_name, title, answer, disabled) => {
  // A total of 0 disables the button; a failed request leaves no total, so the title has no number
  // and the button stays usable.
  await start('rent', () => answer);
  expect(screen.getByRole('button', { name: title }).props.accessibilityState?.disabled ?? false).toBe(
    disabled,
  );
});
