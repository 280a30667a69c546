/*
 * Runs both pickers against a store with the real slices and epics, while `answer` plays the
 * server. Each test builds its own store with `start`, renders a screen, types or taps, and then
 * compares `search()`, which lists the city followed by its places. The `isOnline` switch is
 * shared by the tests and decides how requests are answered from then on. Delays are real time, so
 * several tests wait for longer than the answer they are about.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { NativeModules } from 'react-native';
import { answerRequests, FINGER, renderWith, settle, type SentRequest } from 'test-kit';
import {
  fetchedCitiesList,
  setLocalSelectedCity,
  setSelectedCity,
} from '@tavreno/common/domain/cities/cityActions';
import { PlacePicker } from '@tavreno/common/domain/places/picker/PlacePicker';
import { netInfo, netStatusChanged } from '@tavreno/common/frame/network/netInfo';
import { setServiceType } from '@tavreno/common/frame/state/common/commonActions';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { abTesting } from '../../shared/suiteConfig';
import { addLocalities } from '../filters/filterActions';
import { filterEpics } from '../filters/filterEpics';
import { filterSlices } from '../filters/filterSlices';
import { locationEpics } from '../places/locationEpics';
import { placesEpics } from '../places/placesEpics';
import { placesSlices } from '../places/placesSlices';
import { suggestionEpics } from '../places/suggestionEpics';
import { CityPickerScreen } from './CityPickerScreen';
import { LocalitySelectScreen } from './LocalitySelectScreen';

// An empty module takes the place of the file access, so none of its code is loaded here.
jest.mock('@tavreno/common/platform/files', () => ({}));

/**
 * `uuid` and `city_uuid` differ on purpose: code that mixes them up ends in a city that the checks
 * don't expect.
 */
const PUNE = { name: 'Pune', uuid: 'pune', city_uuid: 'pune-2' };
const MUMBAI = { name: 'Mumbai', uuid: 'mumbai', city_uuid: 'mumbai-2' };
const CITIES = { top_cities: [PUNE], other_cities: [MUMBAI] };
const BANER = { uuid: 'baner', label: 'Baner', type: 'POLY', regionType: 'locality' };

/**
 * The only polygon is the city, which is how a suggestion shows that it lies elsewhere than the
 * search.
 */
const place = (name: string, city = 'pune', type = 'locality') => ({
  display_name: name,
  type,
  uuid: name.toLowerCase(),
  polygon_uuids: [city],
});
/**
 * The project gets a uuid of digits, since the screen turns it into a number. Its row is therefore
 * `place-1234`, not one named after it.
 */
const PLACES = [
  ...['Aundh', 'Wakad', 'Kothrud', 'Hadapsar'].map((name) => place(name)),
  place('Bandra', 'mumbai'),
  { ...place('Powai Heights', 'mumbai', 'project'), uuid: '1234' },
];

let isOnline = true;

const answer = async ({ url }: SentRequest) => {
  // Status 0 means that no answer came at all, unlike an error that a server sends.
  if (!isOnline) return { status: 0 };
  if (url.includes('cities/list')) return { body: { buy: CITIES } };
  if (url.includes('popular-localities')) return { body: { data: [place('Aundh'), place('Wakad')] } };
  if (url.includes('near-me'))
    return { body: { ...place('Bandra'), name: 'Bandra', super_type: 'polygon', city_uuid: 'mumbai-2' } };
  if (url.includes('index/filter')) {
    // Each place counts for 1000 homes: `poly=baner` gives 1000, and `poly=baner,aundh` gives
    // 2000. Without `poly` the total is 0.
    const places = new URLSearchParams(url.split('?')[1]).get('poly')?.split(',') ?? [];
    return { body: { hits: [{ id: 1, type: 'resale' }], total: 1000 * places.length } };
  }
  if (!url.includes('suggest')) return { body: {} };
  // The wait below is 800 ms divided by the length: 800 for "a", 160 for "aundh".
  const typed = new URLSearchParams(url.split('?')[1]).get('query')?.toLowerCase() ?? '';
  // The shorter the text, the later its answer.
  await new Promise((resolve) => setTimeout(resolve, 800 / typed.length));
  const templates = PLACES.filter((known) => known.display_name.toLowerCase().includes(typed));
  return { body: { data: { templates } } };
};

const slices = { ...filterSlices, ...placesSlices, abTesting, netInfo };
type Epics = NonNullable<Parameters<typeof createBundleStore<typeof slices>>[0]['epics']>;

/**
 * The answers are set up before the store exists, so that nothing it dispatches goes out
 * unanswered. The search starts in Pune with Baner, which lets a test tell whether old places were
 * kept or left behind.
 */
const start = (service = 'buy') => {
  answerRequests(answer);
  const epics = [...filterEpics, ...placesEpics, ...locationEpics, ...suggestionEpics];
  // The casts concern types alone; the store gets the list of epics as it is.
  const store = createBundleStore({ slices, epics: epics as readonly AppEpic<never>[] as Epics as [] });
  store.dispatch(setServiceType({ name: service }));
  store.dispatch(fetchedCitiesList({ buy: CITIES, rent: CITIES, pg: CITIES }));
  store.dispatch(setSelectedCity(PUNE));
  store.dispatch(addLocalities(1, [BANER]));
  const search = () => {
    const { city_uuid: city, base = [] } = store.getState().filterParams[1] ?? {};
    return [city, ...base.map(({ uuid }) => uuid)];
  };
  return { ...store, search };
};

const type = async (text: string) => {
  fireEvent.changeText(screen.getByTestId('placeSearch'), text);
  await settle();
};
/**
 * Works for places whose uuid is their name in small letters. The project has to be pressed by its
 * number.
 */
const pick = async (name: string) => {
  await type(name);
  fireEvent.press(screen.getByTestId(`place-${name.toLowerCase()}`));
  await settle();
};

beforeEach(() => {
  // The switch outlives a test, so one that ended offline would leave the next one offline too.
  isOnline = true;
  jest.spyOn(console, 'log').mockImplementation(() => {});
  // A city's route takes a function along.
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});

test('the picks begin with the places of the search, end at five, and count with the button', async () => {
  const store = start();
  const { opened } = renderWith(store, LocalitySelectScreen);
  for (const name of ['Aundh', 'Wakad', 'Kothrud', 'Hadapsar']) await pick(name);
  // Baner and the four picks make five, so the search field is gone until one of them is removed.
  expect(screen.queryByTestId('placeSearch')).toBeNull();
  fireEvent.press(screen.getByLabelText('Remove Kothrud'));
  expect(screen.getByTestId('placeSearch')).toBeTruthy();
  // Neither the picks nor the removal of one have touched the search yet.
  expect(store.search()).toEqual(['pune', 'baner']);
  fireEvent.press(screen.getByText('Search'));
  // The button writes what is left, in the order of picking and behind the place that was there
  // before.
  expect(store.search()).toEqual(['pune', 'baner', 'aundh', 'wakad', 'hadapsar']);
  expect(opened.at(-1)?.name).toBe('searchResults');
});

test('the button of somebody new tells how many homes the picks have', async () => {
  renderWith(start(), LocalitySelectScreen, { source: 'onboarding_variant_A' });
  // The count comes later than the pick, so this waits 400 ms of real time; `act` has the answer
  // rendered before the check.
  const untilCounted = () => act(() => new Promise((resolve) => setTimeout(resolve, 400)));
  await untilCounted();
  expect(screen.queryByText('See 1.0 K properties')).not.toBeNull();
  await pick('Aundh');
  await untilCounted();
  expect(screen.queryByText('See 2.0 K properties')).not.toBeNull();
});

test('a place of another city takes the search there, and leaves the old places', async () => {
  const store = start();
  renderWith(store, LocalitySelectScreen);
  await pick('Aundh');
  // Bandra lies in Mumbai while the search is in Pune. The city moves with the pick, but the place
  // itself waits for the button.
  await pick('Bandra');
  expect(screen.queryByLabelText('Remove Aundh')).toBeNull();
  // Whoever leaves now searches in all of the new city.
  expect(store.search()).toEqual(['mumbai']);
  fireEvent.press(screen.getByText('Search'));
  expect(store.search()).toEqual(['mumbai', 'bandra']);
});

test.each([
  ['the connection returns', 'told'],
  ['the picker opens again', 'opened'],
  ['somebody tries again', 'pressed'],
])('places that didn’t load offline come when %s', async (_when, how) => {
  const store = start();
  isOnline = false;
  const first = renderWith(store, LocalitySelectScreen);
  await settle();
  // Shows that the places really were missing; otherwise finding them at the end would prove
  // nothing.
  expect(screen.queryByTestId('place-aundh')).toBeNull();
  isOnline = true;
  // `void` drops the action that dispatch returns, because the callback of `act` should return
  // nothing or a promise.
  if (how === 'told') act(() => void store.dispatch(netStatusChanged('online')));
  else if (how === 'pressed') fireEvent.press(screen.getByText('Try again'));
  else {
    // The first picker goes away before the second opens on the same store, so the places come
    // from opening alone.
    first.unmount();
    renderWith(store, LocalitySelectScreen);
  }
  await settle();
  expect(screen.queryByTestId('place-aundh')).not.toBeNull();
});

test.each([
  ['placeSearch', LocalitySelectScreen],
  ['citySearch', CityPickerScreen],
])('what was typed offline in %s is found when the connection returns', async (field, Picker) => {
  const store = start();
  isOnline = false;
  renderWith(store, Picker);
  fireEvent.changeText(screen.getByTestId(field), 'bandra');
  // The connection must not return before the failure shows, or the first request might simply
  // succeed. The limit is 4000 ms because the default of one second may be too short.
  await screen.findByText('Try again', {}, { timeout: 4000 });
  isOnline = true;
  act(() => void store.dispatch(netStatusChanged('online')));
  await settle();
  expect(screen.queryByTestId('place-bandra')).not.toBeNull();
});

test('cities that didn’t load offline come with the connection', async () => {
  const store = start();
  // `start` has already filled the cities, so the list for buying is emptied first. The action
  // after it has the same type with `error: true`, as a failed request would report it.
  store.dispatch(fetchedCitiesList({ buy: {} }));
  store.dispatch({ type: fetchedCitiesList.type, payload: {}, error: true });
  store.dispatch(netStatusChanged('online'));
  await settle();
  expect(store.getState().citySelect.buy).toEqual(CITIES);
});

test('an answer to less than what is typed by now never shows', async () => {
  renderWith(start(), LocalitySelectScreen);
  fireEvent.changeText(screen.getByTestId('placeSearch'), 'a');
  await act(() => new Promise((resolve) => setTimeout(resolve, 150)));
  await type('aundh');
  await act(() => new Promise((resolve) => setTimeout(resolve, 900)));
  // "a" fits five of the known places and "aundh" only one. The answer to "a" would come last, so
  // more than one row would mean that it had replaced the newer one.
  expect(screen.getAllByTestId(/^place-/)).toHaveLength(1);
});

test.each([
  ['rent', 'searchResults', ['mumbai', '1234']],
  ['buy', 'dedicated', ['pune', 'baner']],
])('a typed project to %s opens %s', async (service, route, search) => {
  const store = start(service);
  const { opened } = renderWith(store, LocalitySelectScreen);
  await type('powai');
  fireEvent.press(screen.getByTestId('place-1234'));
  expect(opened.at(-1)?.name).toBe(route);
  // To rent, the search moves to the project's city and holds the project alone. To buy, it stays
  // as it was, since only a page opens.
  expect(store.search()).toEqual(search);
});

test('a guest picks one place, and sees its rooms', async () => {
  const store = start('pg');
  const { opened } = renderWith(store, LocalitySelectScreen);
  await pick('Aundh');
  // No button is pressed: with `picksOne` the pick ends the screen by itself. Baner remains,
  // because the pick joins the places that the search had.
  expect(store.search()).toEqual(['pune', 'baner', 'aundh']);
  expect(opened.at(-1)?.name).toBe('searchResults');
});

test('who is found in another city searches there, who refuses goes on', async () => {
  const store = start();
  // Without Baner, a place in the results can only come from the position.
  store.dispatch(addLocalities(1, []));
  renderWith(store, LocalitySelectScreen);
  // Code 1 is the refusal of permission. The search must stay in Pune, and the loader must not be
  // left turning.
  const getCurrentPosition = jest.fn((_options, _found, failed) => failed({ code: 1 }));
  NativeModules.RNCGeolocation = { getCurrentPosition };
  await settle();
  fireEvent.press(screen.getByTestId('currentLocation'));
  await settle();
  expect(store.search()).toEqual(['pune']);
  expect(store.getState().common.loader.showing).toBe(false);

  // The same button now gets a position. The server places it in "mumbai-2", and the search has to
  // end up with that city's `uuid`, "mumbai".
  getCurrentPosition.mockImplementation((_options, found) =>
    found({ coords: { latitude: 19, longitude: 72 } }),
  );
  fireEvent.press(screen.getByTestId('currentLocation'));
  await settle();
  expect(screen.getByLabelText('Remove Bandra')).toBeTruthy();
  // The place that was found is only a pick so far; the city has already moved.
  expect(store.search()).toEqual(['mumbai']);
  expect(store.getState().common.loader.showing).toBe(false);
  // The native module is shared by all tests of this file, so it is taken away again.
  delete NativeModules.RNCGeolocation;
});

test('a picker with places and a city of its own leaves the search alone', async () => {
  const store = start();
  const done = jest.fn();
  renderWith(
    store,
    <PlacePicker
      buttonTitle="Done"
      city={PUNE}
      onCityChange={(city) => store.dispatch(setLocalSelectedCity(city))}
      onDone={done}
      onRemove={jest.fn()}
      places={[]}
      service={{ name: 'rent' }}
    />,
  );
  await type('powai');
  // This picker gets no `onProject`, and it offers no projects.
  expect(screen.queryByTestId('place-1234')).toBeNull();
  await pick('Bandra');
  // The city goes to the state that this picker's owner chose, while the search keeps both its
  // city and its place.
  expect(store.getState().requirmentGathering.selectedCity).toEqual(MUMBAI);
  expect(store.search()).toEqual(['pune', 'baner']);
});

test.each([
  ['homeScreen', 'localitySelect'],
  ['filters', undefined],
])('a city from %s empties the places and leads on', async (source, route) => {
  const store = start();
  const onCitySelect = jest.fn();
  const { opened, navigation } = renderWith(store, CityPickerScreen, { source, onCitySelect });
  fireEvent.changeText(screen.getByTestId('citySearch'), 'bandra');
  await settle();
  fireEvent.press(screen.getByTestId('place-bandra'));
  await settle();
  // A place found in the city search stands for its city: Bandra leads to Mumbai and isn't itself
  // added.
  expect(store.search()).toEqual(['mumbai']);
  expect(onCitySelect).toHaveBeenCalledTimes(1);
  expect(opened.at(-1)?.name).toBe(route);
  // From "filters" the screen goes back: no route was opened, and the one before it is current
  // again.
  expect(navigation.getCurrentRoute()?.name).toBe(route ? 'shown' : 'before');
});

test('the second tap on what opened the cities picks none', async () => {
  const store = start();
  renderWith(store, LocalitySelectScreen);
  fireEvent.press(screen.getByTestId('changeCity'), FINGER);
  renderWith(store, CityPickerScreen);
  const pickMumbai = () => fireEvent.press(screen.getByText('Mumbai'), FINGER);
  pickMumbai();
  // A tap this soon after the one that opened the cities is ignored, so the search is unchanged.
  // After 400 ms the same tap counts.
  expect(store.search()).toEqual(['pune', 'baner']);
  await act(() => new Promise((resolve) => setTimeout(resolve, 400)));
  pickMumbai();
  expect(store.search()).toEqual(['mumbai']);
});
