/*
 * Runs the results screen on a store with its real slices and epics, while requests are answered
 * by the tests. start() builds that store with Pune as the city and returns helpers: open renders
 * a page, send dispatches and waits, and asked lists the places whose homes were requested. Most
 * tests change the search through actions or the typed field, then check the screen, the filters
 * or the remembered searches. The last three call the event and label helpers directly and need no
 * screen.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { fetchedCitiesList, setSelectedCity } from '@tavreno/common/domain/cities/cityActions';
import { switchService } from '@tavreno/common/domain/search/searchActions';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { answerRequests, FINGER, renderWith, settle, type Answer } from 'test-kit';
import { abTesting } from '../../shared/suiteConfig';
import { contactSlices } from '../contact/contactSlices';
import { addLocalities, changeFilter, FilterActions } from '../filters/filterActions';
import { filterEpics } from '../filters/filterEpics';
import { filtersOf } from '../filters/filterParams';
import { filterSlices } from '../filters/filterSlices';
import { handleRedirectToProjectSerp } from '../filters/filterThunks';
import { searchInCity } from '../pickers/searchChoices';
import { placesSlices } from '../places/placesSlices';
import { resultsEpics } from './resultsEpics';
import { trackCrfFilledEvent } from './searchEvents';
import { buildFilterAnalytics, getFromLabel, getOwnerPropertyNotifData } from './searchLabels';
import { SearchResultsScreen } from './SearchResultsScreen';

// An empty module takes the place of the platform's file access, so its own code isn't loaded
// here.
jest.mock('@tavreno/common/platform/files', () => ({}));

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

/**
 * The uuid comes back as the poly parameter of the request, so a search for Baner shows up in
 * asked as 'baner'.
 */
const BANER = { uuid: 'baner', type: 'POLY', label: 'Baner' };
const WAKAD = { uuid: 'wakad', type: 'POLY', label: 'Wakad' };

/**
 * The place serves as id and title, so a test can tell from the text which request a home came
 * from. The null seller makes each card cope with a gap in sellers_info.
 */
const homeIn = (place: string) => ({
  id: place,
  type: 'resale',
  title: `Flat in ${place}`,
  sellers_info: [null],
});

/** Homes to buy in Pune. Every place has one. */
const start = (answer?: (query: URLSearchParams) => Answer | Promise<Answer> | undefined) => {
  // Filled in the order of the requests, so comparing the whole list also proves that nothing was
  // asked twice.
  const asked: string[] = [];
  answerRequests(({ url }) => {
    const query = new URLSearchParams(url.split('?')[1]);
    // Requests other than for homes get a 404 unless the test answers them. They aren't recorded
    // in asked.
    if (!url.includes('index/filter')) return answer?.(query) ?? { status: 404 };
    const place = query.get('poly') ?? 'Pune';
    asked.push(place);
    // The test's own answer goes first, and returning undefined falls back to one home. The null
    // among the hits has to be skipped without breaking the list.
    return answer?.(query) ?? { body: { hits: [null, homeIn(place)], total: 1, is_last_page: true } };
  });
  const store = createBundleStore({
    slices: { ...filterSlices, ...placesSlices, ...contactSlices, abTesting },
    epics: [...filterEpics, ...resultsEpics],
  });
  // Without a city the screen shows its notice instead of homes, so one is set before anything is
  // rendered.
  store.dispatch(setSelectedCity({ uuid: 'pune', name: 'Pune' }));
  const open = async (serpId?: number) => {
    const rendered = renderWith(store, SearchResultsScreen, serpId ? { serpId } : undefined);
    await settle();
    return rendered;
  };
  const send = async (action: object) => {
    // The void keeps the callback from returning a value, so act stays synchronous; the waiting is
    // done by settle.
    act(() => void store.dispatch(action as never));
    await settle();
  };
  const remembered = () => store.getState().recentSearches.list ?? [];
  const filters = () => filtersOf(store.getState().filterParams);
  return { asked, send, open, remembered, filters, dispatch: store.dispatch };
};

test('the homes follow the search, which is asked once for each change', async () => {
  const { asked, send, open } = start();
  await open();
  screen.getByText('Flat in Pune');
  await send(addLocalities(1, [BANER]));
  screen.getByText('Flat in baner');
  // A copy of Baner is equal but not the same object. It must not lead to a third request, so the
  // search is compared by content.
  await send(addLocalities(1, [{ ...BANER }]));
  expect(asked).toEqual(['Pune', 'baner']);
});

// Both pages are rendered over one store. After the upper one is unmounted, the filters have no
// place again and the lower page still shows Pune, and asked proves that its homes weren't
// requested a second time.
test('a page of results on top leaves the one below it as it was', async () => {
  const { asked, send, open, filters } = start();
  const below = await open();
  await send(handleRedirectToProjectSerp({ filterEntities: { base: [WAKAD] } }));
  const onTop = await open(2);
  screen.getByText('Flat in wakad');
  onTop.unmount();
  await settle();
  expect(filters().base).toEqual([]);
  expect(below.queryByText('Flat in Pune')).not.toBeNull();
  expect(asked).toEqual(['Pune', 'wakad']);
});

// The list appears where the undo button was, so a quick second tap would land on a home. The
// first press must open nothing, and after 400 ms the same press must open the home, which shows
// that taps are held back only for a while.
test('the second tap on what undid a filter opens none of the homes', async () => {
  const { open, send } = start((query) =>
    query.has('max_price') ? { body: { hits: [], total: 0 } } : undefined,
  );
  const { opened } = await open();
  await send(FilterActions.changeBudget({ value: [0, 500_000] }));
  fireEvent.press(screen.getByText('Undo the last filter'), FINGER);
  const press = async () => fireEvent.press(await screen.findByTestId('result-PuneOpen'), FINGER);
  await press();
  expect(opened).toEqual([]);
  await act(() => new Promise((resolve) => setTimeout(resolve, 400)));
  await press();
  expect(opened).toMatchObject([{ name: 'dedicated' }]);
});

// Only requests with max_price come back empty, so taking back the budget is enough to find homes
// again. Sending equal filters in between must not use up the undo step.
test('when nothing is found, the last filter can be taken back', async () => {
  const { send, open, filters } = start((query) =>
    query.has('max_price') ? { body: { hits: [], total: 0 } } : undefined,
  );
  await open();
  await send(FilterActions.changeBudget({ value: [0, 500_000] }));
  // Somebody looks at a filter again, and changes nothing.
  await send(changeFilter({ filters: { ...filters() } }));
  fireEvent.press(screen.getByText('Undo the last filter'));
  await settle();
  screen.getByText('Flat in Pune');
  expect(filters().max_price).toBeNull();
});

// Each body arrives as a successful response but isn't a list of homes. The screen has to report a
// failure, since "No homes found" would be untrue.
test.each([null, 'ok', { error: true, message: 'x' }])(
  '%j is no answer, and not an empty one',
  async (body) => {
    const { open } = start(() => ({ body }));
    await open();
    expect(screen.queryByText('The homes didn’t load')).not.toBeNull();
  },
);

// The bedroom filter updates the Baner entry in place, so it ends with [3] instead of standing
// there twice. Wakad is another place and makes a new entry, which goes to the front and keeps the
// filter.
test('a search that is narrowed down is remembered once', async () => {
  const { send, open, remembered } = start();
  await send(addLocalities(1, [BANER]));
  await open();
  await send(FilterActions.changeBhk({ selectedIds: [3] }));
  await send(addLocalities(1, [WAKAD]));
  expect(remembered().map(({ base, apartment }) => [base, apartment])).toEqual([
    [[WAKAD], [3]],
    [[BANER], [3]],
  ]);
});

// Builds a PG search in Mumbai, moves on to buying in Pune, and then returns to the first through
// the recent searches. Each part differs between the two, so a part that wasn't restored would
// show.
test('an earlier search is opened again with its service, its city, its place and its filters', async () => {
  const { send, open, filters, remembered } = start();
  const POWAI = { uuid: 'powai', type: 'POLY', label: 'Powai' };
  await open();
  // Gives the PG city a name, which the recent searches need in order to show 'Mumbai' and not
  // just know its uuid.
  await send(fetchedCitiesList({ pg: { top_cities: [{ name: 'Mumbai', uuid: 'mumbai' }] } }));
  await send(switchService({ service: 'pg' }));
  await send(setSelectedCity({ uuid: 'mumbai', name: 'Mumbai' }));
  await send(addLocalities(1, [POWAI]));
  await send(FilterActions.changeGenderType({ selectedIds: [1] }));
  await send(switchService({ service: 'buy' }));
  await send(setSelectedCity({ uuid: 'pune', name: 'Pune' }));
  await send(addLocalities(1, [BANER]));

  fireEvent(screen.getByTestId('typedSearch'), 'focus');
  screen.getByText('Mumbai');
  fireEvent.press(screen.getByText(/^PG, Powai/));
  await settle();
  // beforeChange has to be undefined as well: a search that was just opened has no filter step to
  // take back.
  expect(filters()).toMatchObject({
    serviceName: 'pg',
    city_uuid: 'mumbai',
    base: [POWAI],
    gender_ids: [1],
    beforeChange: undefined,
  });
  expect(screen.queryByTestId('recentSearches')).toBeNull();
  // PG stands there once and in front, so opening it again didn't add a second entry.
  expect(remembered().map(({ serviceName }) => serviceName)).toEqual(['pg', 'buy', 'buy']);
});

// The first change of places closes the list, and the second must not bring it back. Only a new
// focus does.
test('earlier searches come up for who goes to the field, and not by themselves later', async () => {
  const { send, open } = start();
  await open();
  const field = () => screen.getByTestId('typedSearch');
  fireEvent(field(), 'focus');
  await send(addLocalities(1, [BANER]));
  await send(addLocalities(1, [WAKAD]));
  expect(screen.queryByTestId('recentSearches')).toBeNull();
  fireEvent(field(), 'focus');
  screen.getByTestId('recentSearches');
});

// The 3 comes from the answer's bhk_id and not from the typed 2, as the answer is fixed. Baner and
// Pune stay because the answer names no place, and the field is emptied once the text was
// understood.
test('a typed search without a place stays where it was, and frees the field', async () => {
  const { send, open, filters } = start((query) =>
    query.has('query') ? { body: { data: { templates: [], filters: { bhk_id: '3' } } } } : undefined,
  );
  await send(addLocalities(1, [BANER]));
  await open();
  fireEvent.changeText(screen.getByTestId('typedSearch'), '2 bhk');
  fireEvent(screen.getByTestId('typedSearch'), 'submitEditing');
  await settle();
  expect(filters()).toMatchObject({ apartment: [3], base: [BANER], city_uuid: 'pune', facing: [] });
  expect(screen.getByTestId('typedSearch').props.value).toBe('');
});

// Runs for three services, since readsNothing compares with the fresh filters of the service in
// use. The sort order is changed beforehand, so that a reset to those filters would be noticed.
// The text stays in the field for correction.
test.each(['buy', 'rent', 'pg'])(
  'a typed text in which nothing was found changes nothing: %s',
  async (service) => {
    const { send, open, filters } = start((query) =>
      query.has('query') ? { body: { data: { templates: [], filters: { amenities: [] } } } } : undefined,
    );
    await send(switchService({ service }));
    await send(addLocalities(1, [BANER]));
    await open();
    await send(FilterActions.changeSortOrder({ value: 'date' }));
    const before = filters();
    fireEvent.changeText(screen.getByTestId('typedSearch'), 'asdf');
    fireEvent(screen.getByTestId('typedSearch'), 'submitEditing');
    await settle();
    expect(filters()).toEqual(before);
    expect(screen.getByTestId('typedSearch').props.value).toBe('asdf');
  },
);

// The answer is held back by keeping its resolve function, and the city changes while the text is
// still being read. When the answer comes, Mumbai must stay and Baner must not return.
test('a typed search that is read late doesn’t undo what was chosen meanwhile', async () => {
  let answer = (_answer: Answer): void => {};
  const { send, open, filters, dispatch } = start((query) =>
    query.has('query') ? new Promise((resolve) => (answer = resolve)) : undefined,
  );
  await send(addLocalities(1, [BANER]));
  await open();
  fireEvent.changeText(screen.getByTestId('typedSearch'), '2 bhk');
  fireEvent(screen.getByTestId('typedSearch'), 'submitEditing');
  act(() => searchInCity({ uuid: 'mumbai', name: 'Mumbai' }).forEach((action) => void dispatch(action)));
  answer({ body: { data: { templates: [], filters: { bhk_id: '3' } } } });
  await settle();
  expect(filters()).toMatchObject({ city_uuid: 'mumbai', base: [] });
});

// The first text needs two requests, one to read it and one for its place, and the second is held
// open. The other text is submitted meanwhile, so the late place belongs to a search that no
// longer counts.
test('of two typed searches the last one holds, though the first is still being read', async () => {
  const template = { type: 'locality', uuid: 'wakad', polygon_name: 'Wakad' };
  let tellPlace = (_answer: Answer): void => {};
  let tellSecond = (_answer: Answer): void => {};
  const { open, filters } = start((query) => {
    if (query.get('query') === 'wakad') return { body: { data: { templates: [template], filters: {} } } };
    if (query.has('query')) return new Promise((resolve) => (tellSecond = resolve));
    // The lookup of a place is recognised by its parameter names in exactly this order; a request
    // for homes carries others and gets the usual answer.
    const asksForPlace = [...query.keys()].join() === 'poly,p,source';
    return asksForPlace ? new Promise((resolve) => (tellPlace = resolve)) : undefined;
  });
  // A short wait lets each submit get as far as its held request before the next step.
  const pause = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  await open();
  for (const text of ['wakad', '2 bhk']) {
    fireEvent.changeText(screen.getByTestId('typedSearch'), text);
    fireEvent(screen.getByTestId('typedSearch'), 'submitEditing');
    await pause();
  }
  // The late answer must neither empty the field, which now holds the second text, nor set Wakad,
  // as the empty base at the end shows.
  tellPlace({ body: { entity: [WAKAD] } });
  await pause();
  expect(screen.getByTestId('typedSearch').props.value).toBe('2 bhk');
  tellSecond({ body: { data: { templates: [], filters: { bhk_id: '3' } } } });
  await settle();
  expect(filters()).toMatchObject({ apartment: [3], base: [] });
});

// Zero is a value and has to survive: min_price 0 and max_poss 0 both appear in the result, while
// true becomes 1. toMatchObject checks only the named keys, so further ones may be present.
test('events tell a search in the words of the reports', () => {
  expect(
    buildFilterAnalytics(
      { base: [BANER], min_price: 0, has_fridge: true, max_poss: 0, type: 'nothing' },
      'rent',
    ),
  ).toMatchObject({
    entity: { id: ['baner'], name: ['Baner'], type: ['POLY'] },
    flat_facilities: { has_refrigerator: 1 },
    possession: 0,
    price_range: { min_price: 0 },
  });
  expect([getFromLabel('serp', false, true, true), getFromLabel()]).toEqual(['serp_whatsapp', '_contact']);
});

// The state says nothing of the form, so the screen name can only come from the argument. settle
// is needed because the event is read after pending work has finished.
test('the event of a contact names the form, whatever page lies under it', async () => {
  const dispatch = jest.fn();
  const state = { common: { service: { name: 'buy' } }, filterParams: {} };
  trackCrfFilledEvent({ screen_name: 'crf' }, { price: 5 })(dispatch, () => state as never);
  await settle();
  const [{ payload }] = dispatch.mock.lastCall as [{ payload: object }];
  expect(payload).toMatchObject({ action: 'filled_crf', label: { screen_name: 'crf', price: 5 } });
});

// Only renting together with the New_Onboarding screen gives parameters. The other two rows change
// one condition each.
test.each([
  ['buy', 'New_Onboarding', undefined],
  ['rent', 'New_Onboarding', '[{"type":"POLY","uuid":"pune","label":"Pune","addedByDefault":true}]'],
  ['rent', 'Elsewhere', undefined],
])('somebody who wants to %s and is at %s may hear of owners’ flats', (service, screenName, base) => {
  const { ownerFilterParams, ownerPropertiesUrl } = getOwnerPropertyNotifData(
    screenName,
    { service },
    {},
    { uuid: 'pune', name: 'Pune' },
  );
  // For the rows without a base the expected value is undefined, not false: includes would give
  // false on any text, so this proves that there is no text at all.
  expect(ownerFilterParams?.includes(`"base":${base}`)).toBe(base && true);
  expect(ownerPropertiesUrl?.includes('contact_person_id=2')).toBe(base && true);
});
