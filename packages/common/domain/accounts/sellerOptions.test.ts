import { NativeModules } from 'react-native';
import { ignoreElements, tap } from 'rxjs';
import { answerRequests, settle, type Answer } from 'test-kit';
import type { FluxAction } from '../../frame/state/action';
import { callbackEpics } from '../../frame/state/callbackEpics';
import { signOutUser, storeUserRecord } from '../../frame/state/common/userActions';
import { createBundleStore, type StateOf } from '../../frame/state/createBundleStore';
import type { AppEpic } from '../../frame/state/epics';
import { LOGIN_CONSTANTS } from '../../shared/constants/LOGIN_CONSTANTS';
import {
  fetchProfileDetailsPublic,
  fetchUserDetails,
  initSendOtp,
  LoginActions,
  logoutActions,
} from './accountActions';
import { createLoginEpics } from './createLoginEpics';
import { createProfileModifier } from './createProfileModifier';
import { createSignOutEpics } from './createSignOutEpics';
import { createTeamRequest } from './createTeamRequest';
import type { LoginOptions } from './LoginOptions';
import { subBrokers } from './subBrokers';

const slices = { subBrokers };
type State = StateOf<typeof slices>;

const LOGOUT_OTHERS = 'logout_others';
const chat = jest.fn();
const openNext = jest.fn();

/** As an app for sellers would have them. */
const options: LoginOptions<State> = {
  actions: LoginActions,
  method: 'BROKER_SIGNIN',
  modifyProfile: createProfileModifier({
    order: ['Builder', 'Broker', 'User'],
    namesUserType: true,
    trustsRecentPayments: true,
  }),
  trackEvent: jest.fn(),
  paidBy: 'is_paid_profile',
  followProfile: (profile) => {
    chat(profile.name);
    return [];
  },
  afterLogin: ({ login_auth_token }) => [{ type: 'FETCH_SAVE_SEARCHES', payload: login_auth_token }],
  errorTexts: { blocked_account: 'This account is blocked' },
  codeFields: () => ({}),
  codeQuery: ({ source = '' }) => ({
    source: 'ios',
    ...(source === LOGOUT_OTHERS && { otp_for: LOGOUT_OTHERS }),
  }),
  codeSent: (answer, { source, resend, phone = '' }) =>
    source === LOGOUT_OTHERS && !resend
      ? [
          LoginActions.showNewToast(
            (answer as { actual_otp_sent?: boolean }).actual_otp_sent ? phone : 'Limit',
          ),
        ]
      : undefined,
};

const start = (answers: Record<string, Answer>) => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  const sent = answerRequests(
    ({ url }) => Object.entries(answers).find(([path]) => url.includes(path))?.[1] ?? { status: 404 },
  );
  const seen: FluxAction[] = [];
  const watch: AppEpic = (actions) =>
    actions.pipe(
      tap((action) => seen.push(action)),
      ignoreElements(),
    );
  const store = createBundleStore({
    slices,
    epics: [
      watch,
      callbackEpics,
      ...createLoginEpics(options),
      createTeamRequest<State>(options),
      ...createSignOutEpics<State>({
        trackEvent: options.trackEvent,
        afterSignOut: () => [{ type: 'CLEAR_PACKAGES' }],
        openNext,
      }),
    ],
  });
  return {
    ...store,
    sent,
    send: async (action: FluxAction) => {
      store.dispatch(action);
      await settle();
    },
    types: () => seen.map(({ type }) => type),
    payloadsOf: (type: string) => seen.filter((action) => action.type === type).map(({ payload }) => payload),
    toasts: () =>
      seen
        .filter(({ type }) => type === 'SHOW_NEW_TOAST')
        .map(({ payload }) => (payload as { message: string }).message),
  };
};

const BOTH = {
  name: 'Farah',
  uuid: 'a1',
  profile_uuid: 'u1',
  broker_profile_uuid: 'b1',
  profile_types: ['User', 'Broker'],
  profiles: [
    { profile_type: 'User' },
    {
      profile_type: 'Broker',
      profile_details: { zireruzi_listings_cap: 0, certified_listing_count: 3, is_paid_profile: true },
    },
  ],
  broker_children_profile_details: [{ profile_uuid: 'c1' }, { profile_uuid: 'c2' }],
};

test('a login becomes a broker with a team, whom the chat and the campaigns know', async () => {
  const { send, getState, payloadsOf, sent } = start({
    'sign-in': { body: { data: { login_auth_token: 't1' } } },
    'user-details': { body: BOTH },
    'profile-details': {
      body: {
        results: {
          b1: { name: 'Farah', profile_uuid: 'b1' },
          c1: { name: 'Ravi', profile_uuid: 'c1' },
          c2: {},
        },
      },
    },
  });
  const onOTPVerificationDone = jest.fn(() => getState().common.user.userType);
  await send(LoginActions.initiateLogin({ userdata: { phone: '9' }, onOTPVerificationDone }));

  expect(onOTPVerificationDone.mock.results).toEqual([{ type: 'return', value: 'Broker' }]);
  expect(JSON.parse(sent[0]?.body ?? '')).toMatchObject({ method: 'BROKER_SIGNIN' });
  expect(payloadsOf('FETCH_SAVE_SEARCHES')).toEqual(['t1']);
  expect(chat).toHaveBeenCalledWith('Farah');
  const { setMonetisationStatusAttribute } = NativeModules.NewBridgeModule as Record<string, jest.Mock>;
  expect(setMonetisationStatusAttribute).toHaveBeenLastCalledWith('Paid');
  expect([
    ...payloadsOf('UPDATE_ZIRERUZI_FILTER_STATUS'),
    ...payloadsOf('UPDATE_CERTIFIED_FILTER_STATUS'),
    ...payloadsOf('UPDATE_TE_PRO_FILTER_STATUS'),
  ]).toEqual([{ showZireruziFilter: false }, { showCertifiedFilter: true }, { showTEProFilter: false }]);
  const { leads } = getState().subBrokers;
  expect(Object.values(leads.rent).map(({ name }) => name)).toEqual(['Farah (Myself)', 'Ravi']);
});

test('who is known in a team keeps their count', async () => {
  const { send, dispatch, getState } = start({
    'profile-details': { body: { results: { c1: { name: 'Ravi Teja', profile_uuid: 'c1' } } } },
  });
  const known = { c1: { name: 'Ravi', profile_uuid: 'c1', count: 7 } };
  dispatch({
    type: 'INIT_SUB_BROKERS_DATA',
    payload: {
      subBrokersDataToStoreLeadsRent: known,
      subBrokersDataToStoreLeadsBuy: {},
      subBrokersDataToStoreLeadsPG: {},
      subBrokersDataToStoreListingsRent: {},
      subBrokersDataToStoreListingsBuy: {},
      subBrokersDataToStoreListingsPG: {},
    },
  });
  await send(fetchProfileDetailsPublic({ detail: [{ profile_uuid: 'b1' }, { profile_uuid: 'c1' }] }));
  const { leads } = getState().subBrokers;
  expect([leads.rent.c1?.count, leads.buy.c1]).toEqual([
    7,
    expect.objectContaining({ name: 'Ravi Teja', count: 0 }),
  ]);
});

test('codes may serve more than a login, and refusals have the app’s own words', async () => {
  const { send, sent, toasts } = start({
    'otp_for=logout_others': { body: { actual_otp_sent: false } },
    'send-otp': { status: 403, body: { message: 'blocked_account' } },
  });
  await send(initSendOtp({ phone: '9', source: LOGOUT_OTHERS }));
  await send(initSendOtp({ phone: '9', source: LOGIN_CONSTANTS.SOURCE_LOGIN_SIGNUP }));
  expect(sent.map(({ url }) => url.split('?')[1])).toEqual([
    'source=ios&otp_for=logout_others',
    'source=ios',
  ]);
  expect(JSON.parse(sent[1]?.body ?? '')).not.toHaveProperty('source');
  expect(toasts()).toEqual(['Limit', 'This account is blocked']);
});

test('profile details that can’t be had leave the profile as it was', async () => {
  const { send, dispatch, getState } = start({ 'user-details': { status: 500 } });
  dispatch(storeUserRecord({ login_auth_token: 't1', uuid: 'a1', name: 'Farah' }));
  const onOTPVerificationDone = jest.fn();
  await send(fetchUserDetails({ loginAuthToken: 't1', onOTPVerificationDone }));
  expect(onOTPVerificationDone.mock.calls).toEqual([[false, expect.any(String)]]);
  expect(getState().common.user).toMatchObject({ isLoggedIn: true, data: { name: 'Farah' } });
});

test('a sign-out clears all, does what the app adds, and then leads on', async () => {
  const { send, dispatch, types, getState } = start({ 'sign-out': { body: {} } });
  dispatch(storeUserRecord({ login_auth_token: 't1' }));
  const callback = jest.fn(() => types());
  openNext.mockImplementation(() => expect(getState().common.user.isLoggedIn).toBe(false));
  await send(signOutUser({ source: 'profile', callback, additionalActions: [{ type: 'LAST' }] }));
  const before = callback.mock.results[0]?.value as string[];
  expect(before.indexOf('RESET_REDUCER')).toBeGreaterThan(0);
  expect(before.indexOf('CLEAR_PACKAGES')).toBeGreaterThan(before.indexOf('RESET_REDUCER'));
  expect(types().at(-1)).toBe('LAST');
  await send(logoutActions({ source: 'password' }));
  expect(openNext.mock.calls).toEqual([['profile'], ['password']]);
});

test('calls that find together, or late, that a login is over end it once', async () => {
  const { send, dispatch, sent, toasts } = start({ 'sign-out': { status: 401 } });
  dispatch(storeUserRecord({ login_auth_token: 't1' }));
  openNext.mockReset();
  const callback = jest.fn();
  dispatch(signOutUser({ source: 'profile' }));
  // A late failure may have taken the person out of the store already.
  dispatch(storeUserRecord({}));
  await send(signOutUser({ callback }));
  await send(signOutUser({ source: 'profile', callback }));
  expect(sent).toHaveLength(1);
  expect(toasts()).toHaveLength(1);
  expect(callback).toHaveBeenCalledTimes(2);
  expect(openNext.mock.calls).toEqual([['profile']]);
});
