/*
 * Runs the requirement flow against a real store with its epics and with answers made up for the
 * requests, and checks the screens, the state and what was sent. start prepares the store and the
 * answers, open renders the flow, and press touches a control and waits for things to settle.
 * Later tests call selectors and readers directly. The variable trouble is shared: it makes
 * requests fail while a test is running.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType, ReactElement } from 'react';
import { setSelectedCity } from '@tavreno/common/domain/cities/cityActions';
import { BUY_FILTER_CONFIG } from '@tavreno/common/domain/search/filterDefinitions';
import type { FilterParams } from '@tavreno/common/domain/search/FilterParams';
import { storeRecentSearch } from '@tavreno/common/domain/search/searchActions';
import { setServiceType } from '@tavreno/common/frame/state/common/commonActions';
import { unsetUserData } from '@tavreno/common/frame/state/common/userActions';
import { FINGER, renderWith, settle, type SentRequest } from 'test-kit';
import { startPayRent } from '../../payrent/testKit/startPayRent';
import { addLocalities, changeFilter } from '../filters/filterActions';
import { filterEpics } from '../filters/filterEpics';
import { locationEpics } from '../places/locationEpics';
import { placesEpics } from '../places/placesEpics';
import { suggestionEpics } from '../places/suggestionEpics';
import { popModalRef, setModalRef } from '../../shared/modalRefs';
import { languageModal } from './languageModal';
import { getLanguage } from './requirementActions';
import { readCallPreferences, readRequirement } from './requirementApi';
import { requirementEpics } from './requirementEpics';
import { connectRMfilter, filterParamsToPopulate } from './requirementFilters';
import { RequirementFlowScreen } from './RequirementFlowScreen';
import { RequirementSelectors } from './RequirementSelectors';

const PUNE = { name: 'Pune', uuid: 'pune', city_uuid: 'pune-2' };
const BANER = { uuid: 'baner', label: 'Baner, Pune', type: 'POLY' };
/**
 * A complete requirement, so a test can save it unchanged. whatsApp is false here to tell it apart
 * from the default of true.
 */
const SAVED = {
  serviceName: 'buy',
  city_uuid: 'pune',
  base: [BANER],
  property: [1],
  apartment: [2],
  whatsApp: false,
};

const epics = [...filterEpics, ...placesEpics, ...locationEpics, ...suggestionEpics, ...requirementEpics];

/**
 * The end of the URL that is to fail with a 500, or empty for no failure. It is read at each
 * request, so a test can change it midway.
 */
let trouble = '';
const start = async (saved?: object, preferences?: object) => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  // Cleared on every start, so a test has to set it after calling start.
  trouble = '';
  const answer = ({ url, method }: SentRequest) => {
    // Comes first, so a failure wins over the saved answers below.
    if (trouble && url.endsWith(trouble)) return { status: 500, body: {} };
    if (preferences && method === 'GET' && url.endsWith('/call-preferences'))
      return { body: { data: [preferences] } };
    // Bound to GET, so posting to the same address isn't answered with the saved data. For
    // undefined this function gives no answer of its own.
    return saved && method === 'GET' && url.endsWith('/seeker-requirement')
      ? { body: { data: saved } }
      : undefined;
  };
  const store = await startPayRent({ epics, instead: answer });
  await store.send(setServiceType({ name: 'buy' }), setSelectedCity(PUNE), addLocalities(1, [BANER]));
  // The bodies of the posted requirements in the order of sending, including those that were
  // answered with a failure.
  const told = () =>
    store.sent
      .filter(({ url, method }) => method === 'POST' && url.includes('seeker-requirement'))
      .map(({ body }) => JSON.parse(String(body)) as FilterParams & { whatsApp?: boolean });
  return {
    ...store,
    told,
    gathering: () => store.getState().requirmentGathering,
    // What the ordinary search consists of; compared before and after to show that the flow leaves
    // it alone.
    search: () => [store.getState().common.city, store.getState().filterParams],
  };
};
const open = async (store: Awaited<ReturnType<typeof start>>) => {
  const drawn = renderWith(store, RequirementFlowScreen as ComponentType<never>);
  // Waits for the first load, so that tests begin with the form or with its failure.
  await settle();
  return drawn;
};
const press = async (id: string): Promise<void> => {
  fireEvent.press(screen.getByTestId(id));
  await settle();
};

// Each row leaves the flow in another way, and both must clean up the gathering state.
test.each<[string, (drawn: Awaited<ReturnType<typeof open>>) => void]>([
  ['back', ({ navigation }) => navigation.goBack()],
  ['the host, which closes the suite', ({ unmount }) => unmount()],
])('picks change the requirement only, until the flow is left by %s', async (_name, leave) => {
  const store = await start();
  const before = store.search();
  const drawn = await open(store);
  expect(store.gathering().isGatheringActive).toBe(true);
  await press('requirementCity');
  fireEvent.press(screen.getByText('Mumbai'));
  await settle();
  expect(store.gathering().selectedCity.name).toBe('Mumbai');
  // Mumbai has gone into the gathering state, while the city and filters of the search are as
  // before.
  expect(store.search()).toEqual(before);
  // From the places to the form, and out of it.
  act(() => drawn.navigation.goBack());
  await settle();
  // The first step back leads from the places to the form, which is still inside the flow.
  expect(store.gathering().isGatheringActive).toBe(true);
  act(() => leave(drawn));
  await settle();
  expect(store.gathering()).toMatchObject({ isGatheringActive: false, requiredFiltersData: null });
});

test('another service keeps the place and begins anew', async () => {
  const store = await start(SAVED);
  await open(store);
  await press('requirement_rent');
  // The switch to rent has emptied property and apartment, so this save is refused and nothing is
  // posted.
  await press('requirementSave');
  // What must be told is missing again.
  expect(store.told()).toEqual([]);
  await press('property_type_1');
  await press('apartment_3');
  await press('requirementSave');
  // Place and base come from the saved buy requirement, the picks are the new ones, and whatsApp
  // is back to true although false was saved.
  expect(store.told()).toMatchObject([
    { serviceName: 'rent', city_uuid: 'pune', base: [BANER], property: [1], apartment: [3], whatsApp: true },
  ]);
});

test('what didn’t get through is still there, and is asked for or sent again', async () => {
  const store = await start(SAVED);
  // Set before opening, so the very first load of the requirement fails and no form is drawn.
  trouble = '/seeker-requirement';
  await open(store);
  expect(screen.queryByTestId('requirementSave')).toBeNull();
  trouble = '';
  fireEvent.press(screen.getByText('Try again'));
  await settle();

  await press('apartment_3');
  // The same address now fails for the post: the flow stays on the first step and the pick of
  // apartment 3 is kept.
  trouble = '/seeker-requirement';
  await press('requirementSave');
  expect(screen.queryByTestId('requirementCall')).toBeNull();
  expect(screen.getByTestId('apartment_3')).toBeChecked();
  // The requirement itself now gets through, but loading the second step fails.
  trouble = '/call-preferences';
  await press('requirementSave');
  // One post that failed and one that passed; the retry below loads the call preferences and posts
  // no requirement.
  expect(store.told()).toHaveLength(2);
  expect(screen.getByText('Something went wrong')).toBeTruthy();
  trouble = '';
  fireEvent.press(screen.getByText('Try again'));
  await settle();
  expect(screen.getByTestId('callPreferencesSave')).toBeTruthy();
});

test('a second press on the first step’s button doesn’t save the second step', async () => {
  // The preferences already hold a time, so a save of the second step would pass. Otherwise the
  // missing notice below would prove nothing.
  await open(await start(SAVED, { language: 1, preferredTimes: [{ startTime: '09:00', endTime: '12:00' }] }));
  fireEvent.press(screen.getByTestId('requirementSave'), FINGER);
  // The button of the second step is pressed as soon as it appears, with the same FINGER data as
  // the press before, and that must not save.
  fireEvent.press(await screen.findByTestId('callPreferencesSave'), FINGER);
  await settle();
  expect(screen.queryByTestId('requirementDone')).toBeNull();
  // A press of its own does save, so the button wasn't simply dead.
  await press('callPreferencesSave');
  expect(screen.queryByTestId('requirementDone')).not.toBeNull();
});

test('a guest logs in first', async () => {
  const store = await start();
  // Logged out before the flow opens, so no request for the requirement may go out, neither to
  // load nor to save.
  store.dispatch(unsetUserData());
  const { opened } = await open(store);
  fireEvent.press(screen.getByText('Log in'));
  expect(opened).toEqual([{ name: 'LOGIN_GATEWAY' }]);
  expect(store.sent.filter(({ url }) => url.includes('seeker-requirement'))).toEqual([]);
});

test('the form begins with the search, if that can be a requirement', async () => {
  const { getRecentMappingServcies } = RequirementSelectors;
  const store = await start();
  // Index 1 is the entry that start gave a locality; an apartment is added so that it can be
  // recognised in the result.
  const searched = { ...store.getState().filterParams[1], apartment: [3] };
  const startOf = (filters: FilterParams) => {
    store.dispatch(changeFilter({ filters }));
    return getRecentMappingServcies(store.getState());
  };
  const landmark = { uuid: 'metro', label: 'Baner Metro', type: 'EST' };
  // The POLY place stays and the EST landmark is dropped, while the apartment is taken over.
  expect(startOf({ ...searched, base: [BANER, landmark] })).toMatchObject({
    apartment: [3],
    base: [BANER],
    whatsApp: true,
  });
  // A commercial search isn't taken over at all: apartment is empty again, although the search
  // held 3.
  expect(startOf({ ...searched, isCommercial: true })).toMatchObject({ serviceName: 'buy', apartment: [] });
});

test('after a restart the form begins with the last search that had a place', async () => {
  const store = await start();
  const told = { serviceName: 'rent', city_uuid: 'pune', base: [BANER], apartment: [2] };
  store.dispatch(storeRecentSearch({ filterParams: told, service: 'rent' }));
  // The current search has a city but no base, so the stored rent search has to win over it.
  store.dispatch(changeFilter({ filters: { serviceName: 'buy', city_uuid: 'pune' } }));
  expect(RequirementSelectors.getRecentMappingServcies(store.getState())).toMatchObject(told);
});

test('the list of languages follows them, and asks for them again', async () => {
  const store = await start();
  const openModal = jest.fn();
  // Stands in for the modal host, so the test can catch what languageModal passes and render it
  // itself.
  setModalRef({ openModal, closeModal: jest.fn() } as never);
  // Opened with no known languages, so whatever is listed later must have come from the store.
  languageModal(jest.fn(), 0, []);
  const [{ renderedComponent }] = openModal.mock.lastCall as [{ renderedComponent: () => ReactElement }];
  // The first request fails, which brings up the retry button; the second one is let through.
  trouble = '/languages';
  store.dispatch(getLanguage());
  await settle();
  renderWith(store, renderedComponent());
  trouble = '';
  fireEvent.press(screen.getByText('Try again'));
  await settle();
  expect(screen.queryAllByRole('radio').length).toBeGreaterThan(5);
  // Takes the modal set above away again, so it doesn't stay for later tests.
  popModalRef();
});

test('an answer is read field by field', () => {
  const { initialState } = BUY_FILTER_CONFIG;
  // A mix of unusable values and good ones, to show that one bad field doesn't spoil the others.
  const odd = {
    serviceName: 'buy',
    base: [null, BANER],
    apartment: null,
    min_price: {},
    max_price: 5,
    rera: 'no',
  };
  const { filterData } = filterParamsToPopulate(initialState, odd);
  // null is dropped from base and 5 is kept as the highest price; the null list, the object as a
  // price and the text for rera fall back to the initial state.
  expect(filterData).toEqual({
    ...initialState,
    serviceName: 'buy',
    city_uuid: null,
    base: [BANER],
    max_price: 5,
  });
  // Every plain object inherits toString, so a careless lookup by name would take it for a
  // service.
  expect(readRequirement({ data: { serviceName: 'toString' } })).toEqual({});
  // An entry without any field counts as no preferences, not as empty ones.
  expect(readCallPreferences({ data: [{}] })).toBeUndefined();
  // Numbers sent as text are converted, so '2' becomes 2 and '7' becomes 7. Null entries are
  // dropped, and missing texts become empty strings.
  expect(
    readCallPreferences({ data: [{ language: '2', preferredTimes: [null], preferredDays: [null, 6, '7'] }] }),
  ).toEqual({
    language: 2,
    preferredTimes: [],
    preferredDays: [6, 7],
    alternateNumber: '',
    orderId: '',
    userId: '',
  });
});

test('a filter takes all that is known of a call, or nothing', () => {
  const filter = { apartment: [1], language: 1 };
  // With nothing known, no preference keys are added to the filter.
  expect(connectRMfilter(filter, {})).toEqual(filter);
  // One known field is enough to fill in the rest with empty values; the known language 2 replaces
  // 1, and apartment is left alone.
  expect(connectRMfilter(filter, { language: 2 })).toEqual({
    apartment: [1],
    language: 2,
    preferredDays: [],
    preferredTimes: [],
    alternateNumber: '',
    orderId: '',
    userId: '',
  });
});
