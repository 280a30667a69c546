/*
 * Tests the parts of the owners' pages that need no rendering: reading the configuration, settling
 * a guest's discount at login, and searching for cities. The discount is checked against a real
 * store without epics, so that its state comes from the same actions as in the app. The other two
 * are plain functions, called with small tables.
 */
import { setTypeOfUser, storeUserRecord } from '@tavreno/common/frame/state/common/userActions';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { discountFetched, discountTimerState } from '../../shared/guestDiscount';
import { citiesFrom, searchCities } from '../../shared/searchCities';
import { sellerSlices } from '../../slices';
import { parseOwnerConfig } from '../../shared/parseOwnerConfig';
import { settleDiscount } from './ownerLogin';

/**
 * Without a value the entry has the key but holds undefined, as the Empty case below needs.
 */
const entry = (config_name: string | undefined, value_type: string, value?: string) => ({
  value_type,
  value,
  config_mapping: { config_name },
});

test('the owners’ configuration is read entry by entry', () => {
  // Of two entries with one name the later wins. The amenities are parsed although they are marked
  // as text, while Greeting stays a string. The number and the nameless entry are left out.
  const data = [
    entry('LandingPageConfig', 'JSON', '{"header":"Old"}'),
    entry('LandingPageConfig', 'JSON', '{"header":"New"}'),
    entry('EligibleAmenitiesConfigV2', 'TEXT', '{"lift":1}'),
    entry('Greeting', 'TEXT', '{"as":"text"}'),
    entry('Empty', 'JSON'),
    entry('Number', 'NUMBER', '7'),
    entry(undefined, 'TEXT', 'nameless'),
  ];
  expect(parseOwnerConfig({ data })).toEqual({
    landingPageConfig: { header: 'New' },
    eligibleAmenitiesConfigV2: { lift: 1 },
    greeting: '{"as":"text"}',
    empty: {},
  });
  expect(parseOwnerConfig({})).toEqual({});
  expect(() => parseOwnerConfig({ data: [entry('Broken', 'JSON', '{')] })).toThrow('JSON');
});

const MINUTE = 60_000;

// The countdown lasts 600 seconds and the last 300 count. After 8 minutes about 120 are left,
// which wins; after 4 about 360, which is too early; after 11 it is a minute over.
test.each([
  ['in the last minutes', 8, 'Owner', false, 'CREATE_EVENT_DISCOUNT'],
  ['too early', 4, 'Owner', false, 'CREATE_EVENT_DISCOUNT_SUCCESS'],
  ['too late', 11, 'Owner', false, 'CREATE_EVENT_DISCOUNT_SUCCESS'],
  ['when they have paid', 8, 'Owner', true, 'CREATE_EVENT_DISCOUNT_SUCCESS'],
  ['as a broker', 8, 'Broker', false, 'CREATE_EVENT_DISCOUNT_SUCCESS'],
  ['without a countdown', undefined, 'Owner', false, undefined],
])('the discount of a guest who logs in %s', (_when, minutes, userType, is_paid_profile, type) => {
  const { dispatch, getState } = createBundleStore({ slices: sellerSlices, epics: [] });
  dispatch(storeUserRecord({ profile: { profile_details: { is_paid_profile } } }));
  dispatch(setTypeOfUser({ userType }));
  dispatch(discountFetched({ value: 10, metric: 'PERCENT', timeLeft: 600 }));
  // Without minutes no countdown is started, and settleDiscount has to send nothing at all.
  if (minutes) dispatch(discountTimerState(Date.now() - minutes * MINUTE));
  const sent = jest.fn();
  // The thunk is called by hand with a mock for dispatch, so its action is recorded and doesn't
  // reach the store.
  settleDiscount()(sent, getState);
  expect(sent.mock.calls.map(([action]) => (action as { type: string }).type)).toEqual(type ? [type] : []);
});

const CITIES = [
  { name: 'Mumbai', city_classification: 1 },
  { name: 'Pune', city_classification: 2 },
  { name: 'Navi Mumbai', city_classification: 3 },
  { name: 'Bengaluru', city_classification: 1 },
  { name: 'Kanpur', city_classification: 2 },
];

// The order of the names counts, with the best match first. Misspellings and extra spaces are
// forgiven, and a text that matches nothing gives back the whole list in its own order.
test.each([
  ['banglor', ['Bengaluru']],
  ['  navi    mumbai ', ['Navi Mumbai', 'Mumbai']],
  ['mumbai', ['Mumbai', 'Navi Mumbai']],
  ['xyzxyz', CITIES.map(({ name }) => name)],
])('whoever types %p means %j', (typed, names) => {
  expect(searchCities(CITIES, typed).map(({ name }) => name)).toEqual(names);
});

test('the plain search takes the beginning of a name at its word', () => {
  // Case doesn't matter, but the place does: Kanpur has these letters too, though not at its
  // beginning.
  expect(citiesFrom(CITIES, 'PU').map(({ name }) => name)).toEqual(['Pune']);
});
