/*
 * Runs the city and place epics with the place slices in real stores, against faked network
 * answers and fake timers, then checks the state and the order of the sent actions. `answer` lays
 * down the replies and must come before the dispatches that need them. `start` builds a store with
 * a service and city lists, and `settled` lets time pass until delays, retries and answers are
 * through. What epics do shows up only after `settled`; what reducers do can be read right after a
 * dispatch.
 */
import { REHYDRATE } from 'redux-persist';
import { ignoreElements, tap } from 'rxjs';
import { answerRequests, type Answer, type SentRequest } from 'test-kit';
import { netInfo, netStatusChanged } from '../../frame/network/netInfo';
import { RESET_REDUCER } from '../../frame/state/action';
import { setServiceType } from '../../frame/state/common/commonActions';
import { createBundleStore, type StateOf } from '../../frame/state/createBundleStore';
import { Storage } from '../../platform/storage';
import {
  fetchedCitiesList,
  fetchSelectedCity,
  fetchSelectedCityViaGeolocation,
  setLocalSelectedCity,
  setSelectedCity,
} from '../cities/cityActions';
import { createCityEpics } from '../cities/createCityEpics';
import { createPlaceEpics } from './createPlaceEpics';
import { createPlaceSlices, historyOf } from './createPlaceSlices';
import {
  fetchCurrentLocationLocality,
  initFetchNearbyLocalities,
  initFetchPopularLocalities,
  localityAutocomplete,
  localitySuggest,
  removeSelectedLocality,
  setHistory,
  setLocality,
  type PickedPlace,
} from './placeActions';
import type { PlaceOptions } from './PlaceOptions';
import { PLACE_URLS } from './placeUrls';
import { setRequirmentGatheringInfo } from './requirmentGathering';

jest.mock('@dr.pogodin/react-native-fs', () => ({}));

/**
 * Its two ids differ, so a test can tell which one was used: the request for popular places
 * further down must carry `pune`, not `pune-2`.
 */
const PUNE = { name: 'Pune', city_id: 37, uuid: 'pune', city_uuid: 'pune-2' };
const MUMBAI = { name: 'Mumbai', city_id: 1, uuid: 'mumbai', city_uuid: 'mumbai-2' };
/**
 * One city in each list: a position in Mumbai is found only if `other_cities` is searched as well.
 */
const CITIES = { top_cities: [PUNE], other_cities: [MUMBAI] };
const BANER: PickedPlace = { uuid: 'baner', label: 'Baner', type: 'POLY' };
const HERE = { coords: { latitude: 19.1, longitude: 72.9 } };
/**
 * What the back end tells of the point `HERE`. Both `city_uuid` and `city_id` lead to `MUMBAI`.
 */
const BANDRA = {
  uuid: 'bandra',
  name: 'Bandra',
  type: 'locality',
  super_type: 'polygon',
  city_uuid: 'mumbai-2',
  city_id: 1,
};

/**
 * `netInfo` is added to the place slices because `isOnline` below reads it.
 */
const slices = { ...createPlaceSlices(), netInfo };
type State = StateOf<typeof slices>;

/**
 * The epics know the state only through these functions. City and place epics get the same ones,
 * so both look at the same service and city.
 */
const options: PlaceOptions<State> = {
  getUrls: () => PLACE_URLS,
  getService: ({ common }) => common.service,
  getCity: ({ common }) => common.city,
  isOnline: (state) => state.netInfo.status === 'online',
};

/**
 * The bundle's name goes before each storage key, so two stores in one test don't read each
 * other's saved state.
 */
const start = (bundle = 'suite') => {
  const places = createPlaceEpics<State>(options);
  // The types of all actions, in the order they came. The first epic fills the list and lets
  // nothing through: what an epic emits is dispatched, so passing actions on would repeat them
  // without end.
  const sent: string[] = [];
  const store = createBundleStore({
    slices,
    keyOf: (key) => `${bundle}:${key}`,
    epics: [
      (actions) =>
        actions.pipe(
          tap(({ type }) => sent.push(type)),
          ignoreElements(),
        ),
      ...createCityEpics<State>(options).selectedCityEpics,
      ...Object.values(places),
    ],
  });
  store.dispatch(setServiceType({ name: 'buy' }));
  store.dispatch(fetchedCitiesList({ buy: CITIES, rent: CITIES, flatmate: CITIES }));
  return { ...store, sent };
};

/**
 * The first key that is a part of the URL decides the answer, so a longer key must stand before a
 * shorter one that it contains. Any other request gets an empty object. The returned list grows as
 * requests are sent, so it can be read at the end of a test.
 */
const answer = (told: Readonly<Record<string, Answer>>): SentRequest[] =>
  answerRequests(({ url }) => Object.entries(told).find(([part]) => url.includes(part))?.[1] ?? { body: {} });

/**
 * Five seconds outlast three retries 500 ms apart and the slowest answer here, which takes one
 * second. The async form also lets promises resolve between the timers.
 */
const settled = () => jest.advanceTimersByTimeAsync(5000);

beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  // Saved state would otherwise be there for the next test's store.
  await Storage.removeAll();
});

// `cityChanged` decides what becomes of the picked place: with `true` Baner stays, with `false` it
// goes. History and nearby places go in both cases.
test.each([
  ['with a place that was picked there', true, BANER],
  ['alone', false, {}],
])('a new city %s', async (_how, cityChanged, current) => {
  answer({});
  const { dispatch, getState } = start();
  // A first city, so that Pune is a change. The history, the nearby places and the picked place
  // are then filled, to have something to lose.
  dispatch(setSelectedCity(MUMBAI));
  await settled();
  dispatch(setHistory({ data: [{ uuid: 'bandra' }], service: 'buy' }));
  dispatch(initFetchNearbyLocalities({ uuid: 'bandra' }));
  dispatch(setLocality(BANER));
  dispatch(setSelectedCity({ ...PUNE, cityChanged }));
  await settled();
  expect(getState()).toMatchObject({
    common: { city: PUNE },
    localitySelect: { current },
  });
  // `toMatchObject` lets an expected `{}` pass for an object with more fields, so the exact
  // comparison is needed to prove that the place is gone.
  expect(getState().localitySelect.current).toEqual(current);
  expect(getState().nearbyLocalities.nearbyLocalities).toEqual({});
  expect(historyOf(getState().localityHistory, 'buy')).toEqual([]);
  // The flag only steers the change and isn't kept with the city.
  expect(getState().common.city).not.toHaveProperty('cityChanged');
});

test.each([
  ['the search’s city', fetchSelectedCityViaGeolocation(HERE, jest.fn())],
  ['the place on a fresh phone', fetchCurrentLocationLocality(HERE)],
])('a position gives %s, with what lies near', async (_what, asking) => {
  answer({
    'near-me': { body: BANDRA },
    'nearby-localities': { body: [{ uuid: 'bandra' }, { uuid: 'khar' }] },
  });
  const { dispatch, getState, sent } = start();
  dispatch(asking);
  await settled();
  expect(getState()).toMatchObject({ common: { city: MUMBAI, loader: { showing: false } } });
  // The answer lists Bandra among its own neighbours; it is left out.
  expect(getState().nearbyLocalities.nearbyLocalities).toEqual({ bandra: [{ uuid: 'khar' }] });
  // The old city's places go before the new one comes.
  expect(sent.lastIndexOf('RESET_NEARBY_LOCALITIES')).toBeLessThan(sent.indexOf('CHANGE_LOCATION'));
});

test.each([
  fetchSelectedCity(HERE),
  fetchSelectedCityViaGeolocation(HERE),
  fetchCurrentLocationLocality(HERE),
])('a position outside the listed cities changes nothing: $type', async (asking) => {
  // Both ids are replaced, so neither of them leads to a listed city.
  answer({ 'near-me': { body: { ...BANDRA, city_uuid: 'leh-2', city_id: 999 } } });
  const { dispatch, getState, sent } = start();
  dispatch(setSelectedCity(PUNE));
  dispatch(asking);
  await settled();
  // The loader must go even when no city was found.
  expect(getState()).toMatchObject({ common: { city: PUNE, loader: { showing: false } } });
  expect(sent).not.toContain('CHANGE_LOCATION');
});

test('a city that was chosen in another app leaves the places of the old one behind', async () => {
  answer({});
  const { dispatch, getState, sent } = start();
  // Acts as redux-persist does when it reads saved state back, here with nothing but a city under
  // the key `common`.
  const rehydrate = (city: object) =>
    dispatch({ type: REHYDRATE, key: 'common', payload: { city } } as never);
  rehydrate(PUNE);
  dispatch(setLocality(BANER));
  dispatch(setHistory({ data: [BANER], service: 'buy' }));
  // The same city again leaves the picked place alone; a different one clears it.
  rehydrate(PUNE);
  expect(getState().localitySelect.current).toEqual(BANER);
  rehydrate(MUMBAI);
  await settled();
  expect(getState().localitySelect.current).toEqual({});
  expect(historyOf(getState().localityHistory, 'buy')).toEqual([]);
  // The search hears of it too.
  expect(sent).toContain(setSelectedCity.type);
});

test('a requirement that is being told has a city of its own', async () => {
  const requests = answer({ 'near-me': { body: BANDRA }, popular: { body: { data: [BANDRA] } } });
  const { dispatch, getState } = start();
  // `isOnline` holds for the status "online" and no other, so it is set before places are asked
  // for.
  dispatch(netStatusChanged('online'));
  dispatch(setSelectedCity(PUNE));
  dispatch(
    setRequirmentGatheringInfo({ isGatheringActive: true, service: { name: 'rent' }, selectedCity: PUNE }),
  );
  dispatch(fetchCurrentLocationLocality(HERE));
  await settled();
  // The position lies in Mumbai, but while the gathering is active that goes to the requirement,
  // and the search stays in Pune.
  expect(getState()).toMatchObject({
    common: { city: PUNE },
    requirmentGathering: { selectedCity: MUMBAI },
  });

  dispatch(setLocalSelectedCity(PUNE));
  await settled();
  // The service is the requirement's `rent`, though the store's own service is still `buy`.
  expect(requests.at(-1)?.url).toMatch(/popular-localities\?city_uuid=pune&service_type=rent$/);
  // Bandra has no `display_name`, so its `name` is the label, and `polygon` has become `POLY`.
  expect(getState().popularLocality).toMatchObject({
    fetching: false,
    cityUuids: { rent: 'pune' },
    popularLocalities: { rent: [{ uuid: 'bandra', label: 'Bandra', type: 'POLY' }] },
  });
});

// Each row has the service, a part of the query it must lead to, and how many of the two templates
// are left. For `pg` the project is dropped, which leaves one.
test.each([
  [{ name: 'buy' }, 'polygonUuid=pune&size=10&LumbriskExperiment=true&domainId=5&service=buy', 2],
  [{ name: 'rent' }, 'domainId=5&showProjects=true&service=rent', 2],
  [{ name: 'rent', isFlatmates: true }, 'domainId=5&service=flatmate', 2],
  [{ name: 'pg' }, 'domainId=5&service=rent', 1],
  [{ name: 'buy', isCommercial: true }, 'service=buy&regionSuperType=polygon&type=regions', 2],
])('typing asks once, for the last text: %j', async (service, query, count) => {
  // The first has its name in `display_name`, the second in `name`. Of the first one's polygons
  // only `pune` is a listed city, so that becomes its `city_select_uuid`.
  const templates = [
    { display_name: 'Baner', type: 'locality', uuid: 'baner', polygon_uuids: ['west', 'pune'] },
    { name: 'Baner Heights', type: 'project', uuid: 'heights' },
  ];
  const requests = answer({ suggest: { body: { data: { templates } } } });
  const { dispatch, getState } = start();
  dispatch(setSelectedCity(PUNE));
  dispatch(setServiceType(service));
  await settled();
  // No time passes between the three texts, so only the last one is asked for. Its `&` must be
  // escaped, or it would end the `query` field.
  for (const text of ['ba', 'ban', 'ban & co']) dispatch(localityAutocomplete({ text }));
  await settled();
  const asked = requests.filter(({ url }) => url.includes('suggest'));
  expect(asked).toHaveLength(1);
  expect(asked[0]?.url).toContain('query=ban%20%26%20co&');
  expect(asked[0]?.url).toContain(query);
  const { fetching, data } = getState().localitySelect;
  expect([fetching, data.results.length]).toEqual([false, count]);
  expect(data.results[0]).toMatchObject({ name: 'Baner', super_type: 'polygon', city_select_uuid: 'pune' });

  // An answer that is dispatched by hand replaces the earlier results, even with an empty list.
  dispatch(localitySuggest({ data: { results: [] } }));
  expect(getState().localitySelect.data.results).toEqual([]);
});

test('the city box has its own answers, and none after a failure', async () => {
  // Leh lies in no listed city, so the city box doesn't offer it.
  const templates = [
    { name: 'Baner', uuid: 'baner', polygon_uuids: ['pune'] },
    { name: 'Leh', uuid: 'leh' },
  ];
  answer({ suggest: { body: { data: { templates } } } });
  const { dispatch, getState } = start();
  const type = async () => {
    // `fromCitySelectScreen` sends the request's state to `citySelect`; the locality box must not
    // look busy.
    dispatch(localityAutocomplete({ text: 'x', fromCitySelectScreen: true }));
    expect(getState()).toMatchObject({
      citySelect: { isFetching: true },
      localitySelect: { fetching: false },
    });
    await settled();
    expect(getState().citySelect.isFetching).toBe(false);
    return getState().citySelect.suggestions.map(({ name }) => name);
  };
  expect(await type()).toEqual(['Baner']);
  // From here on the same request fails. Once the retries are used up, the earlier suggestions are
  // emptied and the box stops fetching.
  answer({ suggest: { status: 500 } });
  expect(await type()).toEqual([]);
});

// The newest place stands first. Three picks before a, b, c, d make seven, so c and d fall out.
// Picking c again moves it without a duplicate, and four remain.
test.each([
  ['three new ones before the newest earlier ones', ['x', 'y', 'z'], ['x', 'y', 'z', 'a', 'b']],
  ['one picked again comes to the front', ['c'], ['c', 'a', 'b', 'd']],
])('the history keeps five places: %s', (_what, picked, kept) => {
  const { dispatch, getState } = start();
  const pick = (ids: string[], more = {}) =>
    dispatch(setHistory({ data: ids.map((uuid) => ({ uuid, ...more })), service: 'commercial' }));
  pick(['a', 'b', 'c', 'd']);
  pick(picked);
  // A place that the app chose leaves no trace in the history.
  pick(['default'], { addedByDefault: true });
  expect(historyOf(getState().localityHistory, 'commercial').map(({ uuid }) => uuid)).toEqual(kept);
  // Counts what is stored, not just what `historyOf` gives back: places that fell out must not
  // pile up in the state.
  expect(Object.keys(getState().localityHistory.commercial ?? {})).toHaveLength(kept.length);
});

test('popular places of a city that was left don’t take the place of the new one’s', async () => {
  const body = (uuid: string) => ({ body: { data: [{ uuid }] } });
  // The old city's answer takes a second and the new one's comes at once, so the outdated answer
  // would be the last to arrive.
  answerRequests(async ({ url }) => {
    if (!url.includes('=old')) return body('new place');
    await new Promise((resolve) => setTimeout(resolve, 1000));
    return body('old place');
  });
  const { dispatch, getState } = start();
  for (const cityUuid of ['old', 'new']) dispatch(initFetchPopularLocalities({ cityUuid, service: 'buy' }));
  await settled();
  expect(getState().popularLocality.popularLocalities.buy).toMatchObject([{ uuid: 'new place' }]);
});

test('two bundles share no place, and the next person finds none', async () => {
  answer({ nearby: { body: [{ uuid: 'wakad' }] } });
  const [suite, seller] = [start('suite'), start('seller')];
  // Taken before the other store acts, so any change that leaks across shows as a difference.
  const before = seller.getState();
  suite.dispatch(setLocality(BANER));
  suite.dispatch(setHistory({ data: [BANER], service: 'buy' }));
  suite.dispatch(initFetchNearbyLocalities({ uuid: 'baner' }));
  await settled();
  expect(suite.getState().nearbyLocalities.nearbyLocalities).toEqual({ baner: [{ uuid: 'wakad' }] });
  for (const slice of ['localitySelect', 'localityHistory', 'nearbyLocalities'] as const)
    expect(seller.getState()[slice]).toEqual(before[slice]);

  // Neighbours are kept under the uuid of the place they belong to, and go with it.
  suite.dispatch(removeSelectedLocality('baner'));
  expect(suite.getState().nearbyLocalities.nearbyLocalities).toEqual({});
  suite.dispatch({ type: RESET_REDUCER });
  expect(suite.getState().localitySelect.current).toEqual({});
  expect(historyOf(suite.getState().localityHistory, 'buy')).toEqual([]);
  // The cities are nobody's.
  expect(suite.getState().citySelect.buy).toEqual(CITIES);
});
