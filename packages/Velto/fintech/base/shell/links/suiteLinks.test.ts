/*
 * Opens links and pushes through openArrived, against a store with the suite's reducers and a fake
 * navigator that keeps its routes in a variable. The tests check which page ends on top and with
 * which params, what is refused, what opens over the screens, and how short links and logins by
 * link behave. Timers and followLink are faked and no epics run, so a test has to advance the time
 * and answer the short links itself.
 */
import { Linking } from 'react-native';
import { settle } from 'test-kit';
import { setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import { followLink } from '@tavreno/common/platform/links';
import { NuggetSDK } from '@tavreno/common/platform/NuggetSDK';
import { setServiceType } from '@tavreno/common/frame/state/common/commonActions';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { storeUserRecord } from '@tavreno/common/frame/state/common/userActions';
import { changeFilter } from '../../search/filters/filterActions';
import { setStoreInstance } from '../../shared/storeHolder';
import { veltoRootReducers } from '../../slices';
import { askByWhatsApp } from '../../accounts/whatsAppLogin';
import { VeltoCommonActions } from '../restrictedUser/VeltoCommonActions';
import { openArrived } from './openArrived';

jest.mock('@tavreno/common/platform/links', () => ({ followLink: jest.fn(), phoneLinks: {} }));
const follow = jest.mocked(followLink);

const SITE = 'https://www.tavreno.example';
const FRONT = 'VELTO_LANDING_SCREEN';

interface Opened {
  key: string;
  name: string;
  params?: Record<string, unknown>;
}

/**
 * Gives a fresh store and navigator with only the front page open; a phone number logs the user
 * in, and without one it is a guest. Store and navigator are registered globally, so a second call
 * takes over from the first, whose links should be opened before that.
 */
const start = (phone?: string) => {
  const store = createBundleStore({ slices: veltoRootReducers, epics: [] });
  setStoreInstance(store);
  if (phone) store.dispatch(storeUserRecord({ uuid: 'u1', phone_number: phone, login_auth_token: 't' }));
  let routes: Opened[] = [{ key: 'start', name: FRONT }];
  const navigator = {
    isReady: () => true,
    getRootState: () => ({ routes }),
    getCurrentRoute: () => routes.at(-1),
    // The only way to navigate here is to replace the whole list of routes. A handler that called
    // navigate or push on this navigator would fail.
    resetRoot: (state: { routes: Opened[] }) => {
      routes = state.routes;
    },
  };
  setNavigationRef('VELTO', { current: navigator } as never);
  const open = (link: string) => store.dispatch(openArrived(link));
  return {
    ...store,
    open,
    names: () => routes.map(({ name }) => name).join(' '),
    page: () => routes.at(-1),
  };
};

let openUrl: jest.SpyInstance;
beforeEach(() => {
  jest.useFakeTimers();
  openUrl = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  // If openURL is still spied on from the test before, spyOn returns that same spy with its calls,
  // which would spoil the counts below.
  openUrl.mockClear();
  // A reset also drops the implementation that the short link test sets, which clearing the calls
  // would leave in place.
  follow.mockReset();
});

// The user is logged in with 98. A link for 99 therefore asks for a login with that number, while
// a phone made of words fails the NUMBER pattern and shows the user's own payments. The filter
// "constructor" is no own key of the tabs, so it falls back to pay_rent at index 0. Of 3000 shared
// ids, 50 are kept.
test.each([
  [`${SITE}/premium-exclusive?x=tvrn`, 'TP_TELESALES_PAGE', {}],
  [`${SITE}/my-transactions?phone=98&filter=insurance&x=tvrn`, 'MTP_SCREEN', { index: 2 }],
  [`${SITE}/my-transactions?phone=98&filter=constructor&orderId=7`, 'MTP_SCREEN', { index: 0, orderId: '7' }],
  [`${SITE}/my-transactions?phone=99&filter=pay_rent`, 'LOGIN_OTP_VIEW', { phoneNumber: '99' }],
  [`${SITE}/my-transactions?phone=Call%20us%20at%2099&filter=insurance`, 'MTP_SCREEN', { index: 2 }],
  [`${SITE}/pay-rent?phone=98&next=/pay-rent?ref=A7/`, 'MTP_SCREEN', { orderId: 'A7' }],
  [
    `${SITE}/insurance/POL7?type=CYBER_INSURANCE`,
    'InsuranceLandingPage',
    { orderId: 'POL7', type: 'CYBER_INSURANCE' },
  ],
  ['tavreno://premium/season-42?couponCode=A&coupon=B', 'TM_LANDING_PAGE', { pkgId: '42', coupon: 'A' }],
  ['tavreno://premium', 'TAVRENO_PREMIUM', {}],
  ['tavreno://shared-listing?rent=1', 'sharedHomes', { rent: [], title: 'Saved homes' }],
  [`${SITE}/shared-listing?rent=1,2&listName=contacted`, 'sharedHomes', { rent: ['1', '2'] }],
  [`${SITE}/shared-listing?rent=${'9,'.repeat(3000)}`, 'sharedHomes', { rent: Array(50).fill('9') }],
  [`${SITE}/50%-off`, 'WEBVIEW', { fromDeeplink: true }],
  ['tavreno://tomorrow', FRONT, undefined],
  ['tavreno://push?category=constructor', FRONT, undefined],
  ['tavreno://push?category=property&id=a%2Fb&type=rent', 'dedicated', { id: 'a/b', type: 'rent' }],
])('%s opens %s', async (link, name, params) => {
  const { open, page, names } = start('98');
  open(link);
  await settle();
  expect(page()?.name).toBe(name);
  if (params) expect(page()?.params).toMatchObject(params);
  // The front page has to lie at the bottom, so that going back from the opened page stays within
  // the suite.
  expect(names().split(' ')[0]).toBe(FRONT);
  expect(follow).not.toHaveBeenCalled();
});

// The number says how often the link is handed to the phone through Linking.openURL: once for a
// web page of another host, and not at all for the other rows, even where the path looks like one
// of the premium pages.
test.each([
  ['https://evil.test/my-rewards', 1],
  ['https://links.tavreno.example/premium', 0],
  ['javascript:alert(1)//premium', 0],
  ['file:///premium-exclusive', 0],
])('%s opens nothing here', async (link, browsers) => {
  const { open, names } = start('98');
  open(link);
  await settle();
  expect(names()).toBe(FRONT);
  expect(openUrl).toHaveBeenCalledTimes(browsers);
});

// The search begins as "buy" with an apartment filter. "commercial" leaves it as it was, while
// "rent" and "flatmate" switch it to "rent" and empty that filter; only isFlatmates tells these
// two apart.
test.each([
  ['commercial', { serviceName: 'buy', apartment: [3] }],
  ['rent', { serviceName: 'rent', isFlatmates: false, apartment: [] }],
  ['flatmate', { serviceName: 'rent', isFlatmates: true, apartment: [] }],
])('a push about a home for "%s" leaves a search that can be had', (service, expected) => {
  const { open, dispatch, getState } = start('98');
  dispatch(setServiceType({ name: 'buy' }));
  dispatch(changeFilter({ filters: { serviceName: 'buy', apartment: [3] } }));
  open(`tavreno://push?category=property&id=1&type=rent&service=${service}&cityUuid=x`);
  expect(getState().filterParams[1]).toMatchObject(expected);
});

test.each(['referralCode', 'code'])('an invited friend finds the code filled in: %s', async (name) => {
  const { open, page, getState } = start();
  // The user is a guest, yet the payment page opens without a login in between.
  open(`https://app.links-test.tavreno.example/refer?${name}=PRIYANAIR`);
  await settle();
  expect(page()?.name).toBe('PAY_ON_CREDIT_V2');
  expect(getState().referral.inviteCode).toBe('PRIYANAIR');
});

test('a push leads into the support chat, a guest by way of the login', async () => {
  const openLink = jest.fn();
  jest.spyOn(NuggetSDK, 'getInstance').mockReturnValue({ setAuthDelegate: () => {}, openLink });
  const push = 'tavreno://push?category=support_chat';
  const payer = start('98');
  // Another page is opened first, so that finding the front page alone afterwards shows that the
  // push has removed it.
  payer.open('tavreno://pay-rent');
  payer.open(push);
  expect(payer.names()).toBe(FRONT);
  expect(openLink).toHaveBeenCalledTimes(1);

  const guest = start();
  guest.open(push);
  expect(guest.page()?.name).toBe('LOGIN_GATEWAY');
  // No login screen runs here. The test stores the user first and then calls the callback that the
  // route was given, in the order a real login needs, since the chat is for somebody logged in.
  guest.dispatch(storeUserRecord({ uuid: 'u2', phone_number: '97', login_auth_token: 't2' }));
  const { onLoginComplete } = guest.page()?.params ?? {};
  (onLoginComplete as () => void)();
  expect(guest.names()).toBe(FRONT);
  // The spy counts for both users: one call is the payer's, the second the guest's.
  expect(openLink).toHaveBeenCalledTimes(2);
});

test.each([
  ['tavreno://push?category=support_chat', true],
  ['tavreno://push?category=support_chat', false],
  [`${SITE}/premium-promise`, true],
  [`${SITE}/premium-promise`, false],
])('%s opens over the screens once it is known whether that is offered: %p', async (link, isOffered) => {
  const openLink = jest.fn();
  jest.spyOn(NuggetSDK, 'getInstance').mockReturnValue({ setAuthDelegate: () => {}, openLink });
  const { open, dispatch, getState } = start('98');
  // Either sign will do: the chat calls openLink, and the promise sets showPromisePop.
  const isOpen = () => openLink.mock.calls.length > 0 || getState().nonNpoState.showPromisePop;
  // Each run has a login of its own, and with it a chat.
  dispatch(storeUserRecord({ uuid: link + isOffered, phone_number: '98', login_auth_token: 't' }));
  dispatch(VeltoCommonActions.fetchRestrictedUserReq());
  open(link);
  // One second covers the 300 ms before the promise is tried and several of the 200 ms rounds in
  // whenOffered. Nothing may open while the restriction is still being fetched.
  await jest.advanceTimersByTimeAsync(1000);
  expect(isOpen()).toBe(false);
  dispatch(
    VeltoCommonActions.setRestrictedCountry({ isRestrictedUser: !isOffered, firstApiCallSuccess: true }),
  );
  await jest.advanceTimersByTimeAsync(1000);
  expect(isOpen()).toBe(isOffered);
});

test('a silent short link ends on the front page, and a late one moves nobody', async () => {
  const { open, page, names } = start('98');
  // Holds one resolve function for each short link in the order of opening: 0 for a, 1 for b, 2
  // for c. The test decides when each is answered, and a never is.
  const answers: ((link: string) => void)[] = [];
  follow.mockImplementation(() => new Promise((resolve) => void answers.push(resolve)));
  open('tavreno://pay-rent');
  open('https://tvrn.example/a');
  // The payment page was open before, so the front page shows that an unanswered short link still
  // replaces what was there.
  await jest.advanceTimersByTimeAsync(30_000);
  expect(names()).toBe(FRONT);

  open('https://tvrn.example/b');
  open('tavreno://report-fraud');
  // The answer for b comes after the fraud report has opened, so its premium page must not take
  // that place.
  answers[1]?.(`${SITE}/premium`);
  await jest.advanceTimersByTimeAsync(10);
  expect(page()?.name).toBe('FRAUD_REPORT_SCREEN');

  open('https://tvrn.example/c');
  // No other link has come after c, so its answer is followed: season-42 gives the pkgId 42.
  answers[2]?.(`${SITE}/premium/season-42`);
  await jest.advanceTimersByTimeAsync(10);
  expect(page()).toMatchObject({ name: 'TM_LANDING_PAGE', params: { pkgId: '42' } });
});

test('a login by link counts once, and only for who has asked for it', async () => {
  const { open, dispatch, getState } = start();
  const link = `${SITE}/whatsapp-login?token=sealed`;
  const isRunning = () => getState().globalLoaders.pocFullScreenLoader;
  open(link);
  // Nobody has asked for a login yet, so the token in the link starts nothing.
  expect(isRunning()).toBe(false);
  dispatch(askByWhatsApp());
  expect(openUrl.mock.calls.flat()[0]).toMatch(/^whatsapp:\/\/send\?phone=\d+&text=sign%20me/);
  open(link);
  expect(isRunning()).toBe(true);
  // The request is used up as soon as the login starts: askedAt is back at 0 while the loader
  // still shows.
  expect(getState().whatsAppLogin.askedAt).toBe(0);
});
