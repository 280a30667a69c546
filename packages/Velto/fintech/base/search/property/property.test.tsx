/*
 * Tests the page of a home together with the readers, epics and thunks behind it, on a real store
 * whose requests are answered by a function of the URL. Screen tests render PropertyScreen, let
 * the answers settle and look at what is shown. Thunk tests use run, which tells the types of the
 * actions sent while a thunk was dispatched. Timers are fake, so what comes later shows only after
 * settle.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { ignoreElements, tap } from 'rxjs';
import { answerRequests, renderWith, settle, type Answer } from 'test-kit';
import { fetchedCitiesList, setSelectedCity } from '@tavreno/common/domain/cities/cityActions';
import { setServiceType } from '@tavreno/common/frame/state/common/commonActions';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { DEFAULT_CITY_MUMBAI_UUID } from '@tavreno/common/shared/constants/cities';
import { abTesting } from '../../shared/suiteConfig';
import { updateIsPropContacted } from '../contact/contactActions';
import { contactSlices } from '../contact/contactSlices';
import { filterSlices } from '../filters/filterSlices';
import { placesSlices } from '../places/placesSlices';
import { factsOfHome } from './factsOfHome';
import { propertyEpics } from './propertyEpics';
import { getPropertyDetails } from './propertyReaders';
import { PropertyScreen } from './PropertyScreen';
import { propertySlices } from './propertySlices';
import { fetchExtraListings, saveSuggestedPropertiesAPICall, setCity } from './propertyThunks';

jest.mock('@tavreno/common/platform/files', () => ({}));

/**
 * The page's thunks also read filters, contacts and suggestions, so the store takes the slices of
 * its neighbours too.
 */
const slices = { ...filterSlices, ...placesSlices, ...contactSlices, ...propertySlices, abTesting };
type Epics = NonNullable<Parameters<typeof createBundleStore<typeof slices>>[0]['epics']>;

/**
 * The two ids differ on purpose of the lookup: a home names its city by city_uuid, while the
 * search filters hold uuid. Mixing them up makes the city tests fail.
 */
const PUNE = { name: 'Pune', uuid: 'pune', city_uuid: 'pune-2' };
const MUMBAI = { name: 'Mumbai', uuid: DEFAULT_CITY_MUMBAI_UUID, city_uuid: 'mumbai-2' };

/**
 * Without an answer of its own a test gets empty lists for whatever is asked.
 */
const start = (answer: (url: string) => Answer = () => ({ body: { hits: [] } })) => {
  const requests = answerRequests(({ url }) => answer(url));
  const sent: string[] = [];
  // Writes down the type of each action that passes. ignoreElements keeps it from emitting them,
  // since what an epic emits is dispatched again and would go round forever.
  const note: AppEpic = (actions) =>
    actions.pipe(
      tap(({ type }) => sent.push(type)),
      ignoreElements(),
    );
  const store = createBundleStore({
    slices,
    epics: [note, ...propertyEpics] as readonly AppEpic<never>[] as Epics as [],
  });
  // What a thunk sees is the whole suite's state.
  const run = (thunk: unknown): string[] => {
    // The list is emptied in place before each run, so setup actions don't count, and a copy is
    // returned because the next run empties it again.
    sent.length = 0;
    store.dispatch(thunk as never);
    return [...sent];
  };
  return { ...store, requests, run };
};

const villa = { id: 5, type: 'resale', title: 'Villa', description: 'With a garden.', sellers_info: null };

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

// Both failures have to end as errors: a status other than 404, and an answer that came through
// but carries an error in its body. Neither may be taken for a home that is gone.
test.each([{ status: 500 }, { body: { error: true, message: 'x' } }])(
  'what a list knows shows at once; the rest is asked for again after %j',
  async (failure) => {
    let isDown = true;
    const store = start((url) => {
      // Only the home's own details fail; the other lists on the page are answered with no homes.
      if (!url.includes('/buy/5')) return { body: { hits: [] } };
      return isDown ? failure : { body: { data: villa } };
    });
    renderWith(store, PropertyScreen, { id: 5, type: 'resale', item: { name: 'Villa in Baner' } });
    screen.getAllByText('Villa in Baner');
    await settle();
    // The name from the list has to outlive the failed request, since there is nothing else to
    // show.
    expect(screen.queryAllByText('Villa in Baner')).not.toHaveLength(0);
    isDown = false;
    fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
    await settle();
    screen.getByText('Leave your number, and whoever offers this home will call you.');
    expect(screen.getByTestId('propertyFacts')).toHaveTextContent(/With a garden/);
  },
);

// An id of null writes over the one that fetchDetails puts in first, and a missing one doesn't. In
// both cases the id and type of the question are set again before the home is stored, or the page
// wouldn't find it.
test.each([
  ['resale', { id: null }],
  ['project_listing', {}],
])('a home of type %s is there although its details don’t repeat its id', async (type, told) => {
  const store = start((url) => ({
    body: url.includes('/5')
      ? { data: { title: 'Villa', description: 'With a garden.', ...told } }
      : { hits: [] },
  }));
  renderWith(store, PropertyScreen, { id: 5, type, item: { name: 'Villa' } });
  await settle();
  expect(screen.getByTestId('propertyFacts')).toHaveTextContent(/With a garden/);
});

// A 404 and a body whose data is null both reach the store as no home at all, which the page must
// tell apart from a failure that can be tried again.
test.each([
  ['an unknown one', { status: 404 }],
  ['an empty answer', { body: { data: null } }],
])('a home that is gone is said to be: %s', async (_what, answer) => {
  renderWith(
    start(() => answer),
    PropertyScreen,
    { id: 5, type: 'resale', item: { name: 'Villa' } },
  );
  await settle();
  screen.getByText('This home is no longer available');
  expect(screen.queryByTestId('propertyContact')).toBeNull();
});

// A number, and digits with or without a minus, become a floor label: 0 is "Ground" and "-1" is
// "B1". Any other wording is shown as it came.
test.each([
  [0, 'Ground'],
  ['-1', 'B1'],
  ['12', '12th'],
  ['Top floor', 'Top floor'],
])('floor %s is told as "%s"', (floor, told) => {
  expect(factsOfHome({ type: 'resale', floor })).toContainEqual(['Floor', told]);
});

test('pictures tell what they show, and open large', async () => {
  const photos = [
    { absolute_url: 'a/version/1.webp', caption: 'Living room' },
    { absolute_url: 'a/version/2.webp', caption: 'Balcony' },
  ];
  // The review note is matched by caption, so one of the two pictures carries it.
  const home = {
    ...villa,
    images_hash: { flat_images: [{ master_tag: 'Rooms', images: photos }] },
    photo_under_review: ['Balcony'],
  };
  const store = start((url) => ({ body: url.includes('/buy/5') ? { data: home } : { hits: [] } }));
  renderWith(store, PropertyScreen, { id: 5, type: 'resale', item: { name: 'Villa' } });
  await settle();
  expect(screen.queryAllByText('Photo under review')).toHaveLength(1);
  fireEvent.press(screen.getByRole('button', { name: 'Balcony' }));
  await settle();
  // The large view starts at the picture that was pressed, the second, not at the first.
  expect(screen.getByTestId('pictureCount')).toHaveTextContent('2 of 2');
  expect(screen.getByTestId('pictureCaption')).toHaveTextContent('Balcony · photo under review');
});

// A stored home with a floor but no gallery_images isn't complete: the name still comes from the
// route's item, and forceFetch asks for the rest.
test('details without pictures are asked for again', () => {
  const home = { type: 'rent', id: 3, routeParams: { item: { name: 'Flat' } } };
  expect(getPropertyDetails({ ...home, detail: { 'rent-3': { floor: 2 } } })).toMatchObject({
    name: 'Flat',
    forceFetch: true,
  });
  // An empty gallery is an answer too. The stored object itself is returned, without forceFetch,
  // so a home without pictures isn't asked for over and over.
  const known = { gallery_images: [] };
  expect(getPropertyDetails({ ...home, detail: { 'rent-3': known } })).toBe(known);
});

// The order of the actions counts here. A PG gets none, nor does a page that says not to fetch; a
// project swaps the owners' list for two lists of its own.
test.each([
  ['pg', true, []],
  ['rent', false, []],
  ['rent', true, ['FETCH_RECENTLY_ADDED_PROPERTIES', 'FETCH_OWNER_LISTINGS_PROPERTIES']],
  ['project', true, ['FETCH_RECENTLY_ADDED_PROPERTIES', 'FETCH_PROJ_LISTINGS', 'FETCH_RESALE_LISTINGS']],
])('more homes for one of type %s (%s): %j', (type, shouldFetch, types) => {
  expect(start().run(fetchExtraListings({ type, id: 1 }, shouldFetch))).toEqual(types);
});

/**
 * The first argument is compared with city_uuid in the list of cities, so "pune-2" finds Pune and
 * "x" finds nothing.
 */
const placeIn = (city: string, hash = {}, box = {}) => ({
  type: 'resale',
  polygon_data: { parent_polygon_uuid: city },
  polygons_hash: hash,
  bounding_box: box,
});
const BANER = { locality: { uuid: 'baner', name: 'Baner' } };

// The cases follow the order of the fallbacks: a listed city, then the home's bounding box, then
// Mumbai, then no move at all. The locality is added in the first two; in the third it would lie
// outside the city, so Mumbai stands alone. In the last one Delhi, chosen before, stays.
test.each([
  ['its own', placeIn('pune-2', BANER), [PUNE, MUMBAI], ['pune', 'baner']],
  ['one that only the home describes', placeIn('x', BANER, { uuid: 'nashik' }), [PUNE], ['nashik', 'baner']],
  ['the default for an unknown one', placeIn('x', BANER), [PUNE, MUMBAI], [MUMBAI.uuid]],
  ['none without a default', placeIn('x'), [PUNE], ['delhi']],
])('the search moves to the city of a home: %s', (_what, place, cities, expected) => {
  const { dispatch, run, getState } = start();
  dispatch(setServiceType({ name: 'buy' }));
  dispatch(fetchedCitiesList({ buy: { top_cities: cities, other_cities: [] } }));
  dispatch(setSelectedCity({ name: 'Delhi', uuid: 'delhi' }));
  const sent = run(setCity(place));
  const { city_uuid: city, base = [] } = getState().filterParams[1] ?? {};
  // The city and the places are compared as one list, so a stray locality fails the test as well
  // as a wrong city.
  expect([city, ...base.map(({ uuid }) => uuid)]).toEqual(expected);
  // The toast belongs to the default city alone.
  expect(sent.includes('SHOW_NEW_TOAST')).toBe(expected[0] === MUMBAI.uuid);
  // The store already searches to buy, which is the service of a resale home.
  expect(sent).not.toContain('SWITCH_SERVICE');
});

// The similar list holds home 1 and the recommended one homes 1 and 2, so the stored keys 1 and 2
// show that home 1 wasn't added twice.
test('homes are suggested until a seller was contacted, and never for a PG', async () => {
  const { dispatch, run, getState } = start((url) => ({
    body: {
      hits: url.includes('similar')
        ? [{ id: 1, type: 'rent' }]
        : [
            { id: 1, type: 'rent' },
            { id: 2, type: 'rent' },
          ],
    },
  }));
  expect(run(saveSuggestedPropertiesAPICall({ type: 'pg', id: 1 }))).toEqual([]);
  run(saveSuggestedPropertiesAPICall({ type: 'rent', id: 9 }));
  await settle();
  expect(getState().suggestedProperties).toMatchObject({
    source: { rent: 'details_page' },
    keys: { rent: { rent: [1, 2] } },
  });
  // One contact in the same service is enough to stop the next run, although the first one went
  // through.
  dispatch(updateIsPropContacted({ type: 'rent', id: 9 }));
  expect(run(saveSuggestedPropertiesAPICall({ type: 'rent', id: 9 }))).toEqual([]);
});
