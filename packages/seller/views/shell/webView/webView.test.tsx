/*
 * Drives the web view screens without a browser: WebPage is mocked, and the props it gets are
 * recorded. The tests read the latest props through page() and call their callbacks as a real page
 * would. A store is made for each case, and its one epic only notes the actions, which the tests
 * then compare with what they expect. Tests of the logged-in screen go through open, which calls
 * start, renders the screen in the shell and tells whether the route has changed since.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { ignoreElements, tap } from 'rxjs';
import { renderWith, settle } from 'test-kit';
import { setNavigationRef, type NavigationHolder } from '@tavreno/common/frame/navigation/navigationRefs';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import { setTypeOfUser, storeUserRecord } from '@tavreno/common/frame/state/common/userActions';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { pressBack } from '@tavreno/common/platform/backButton.web';
import type { PageFrameProps } from '@tavreno/common/ui/webPage/pageFrameProps';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { setStoreInstance } from '../../shared/storeHolder';
import { sellerSlices } from '../../slices';
import { SellerShell } from '../SellerShell';
import { PreLoginWebViewScreen } from './PreLoginWebViewScreen';
import { SellerWebViewScreen } from './SellerWebViewScreen';
import type { SellerWebViewParams } from './webViewRoutes';

// The screens thus listen to the same module whose pressBack the tests call.
jest.mock('@tavreno/common/platform/backButton', () =>
  jest.requireActual('@tavreno/common/platform/backButton.web'),
);

/**
 * Jest lifts jest.mock above the other statements and lets its factory use outer variables only if
 * their names begin with mock.
 */
const mockGoBack = jest.fn(() => false);
const mockPage = jest.fn((_props: PageFrameProps) => null);
jest.mock('@tavreno/common/ui/webPage/WebPage', () => ({
  WebPage: (props: PageFrameProps) => {
    // React is required in here because the lifted factory may not refer to an import of the file.
    const { useImperativeHandle } = require('react') as typeof import('react');
    // Gives the screen's ref a goBack whose answer a test can choose: true means that the page
    // itself went back.
    useImperativeHandle(props.ref, () => ({ goBack: mockGoBack }));
    return mockPage(props);
  },
}));

const { UPLOAD_LISTINGS, WEBVIEW_SOURCE_EDIT_LISTINGS, HELP_CENTRE } = SELLER_CONSTANTS;
const OWN = 'https://seller.tavreno.example/my-listings/7/photos';
/**
 * Before a page has been rendered this is an empty object, so its callbacks are undefined, which
 * is why they are called with ?. below.
 */
const page = () => mockPage.mock.lastCall?.[0] ?? {};

const start = (userType?: string) => {
  const sent: FluxAction[] = [];
  const store = createBundleStore({
    slices: sellerSlices,
    epics: [
      (actions) =>
        actions.pipe(
          tap((action) => sent.push(action)),
          ignoreElements(),
        ),
    ],
  });
  // useSitePage reads the user type through the store holder and not through React, so the holder
  // needs this store before a screen is rendered.
  setStoreInstance(store);
  // Without a user type nothing is stored, and the person stays a guest without a token.
  if (userType) {
    store.dispatch(storeUserRecord({ uuid: 'u1', login_auth_token: 't1' }));
    store.dispatch(setTypeOfUser({ userType }));
  }
  const resetRoot = jest.fn();
  const navigator = { getRootState: () => undefined, getCurrentRoute: () => undefined, resetRoot };
  // What the app does to the root navigator ends up in resetRoot, which the tests see as home.
  setNavigationRef('SELLER', { current: navigator } as unknown as NavigationHolder);
  return { ...store, sent, types: () => sent.map(({ type }) => type), home: resetRoot };
};

const open = async (userType: string, params: SellerWebViewParams) => {
  const store = start(userType);
  const shown = renderWith(
    store,
    <SellerShell>
      <SellerWebViewScreen route={{ params }} />
    </SellerShell>,
  );
  await settle();
  // Taken once the screen has settled: any other route name later on counts as having left.
  const here = shown.navigation.getCurrentRoute()?.name;
  return { ...store, ...shown, hasLeft: () => shown.navigation.getCurrentRoute()?.name !== here };
};

const back = async () => {
  act(() => void pressBack());
  await settle();
};

beforeEach(() => {
  mockPage.mockClear();
  // A reset also drops an answer queued by mockReturnValueOnce that a test didn't use up. It
  // removes the default too, so false is set again.
  mockGoBack.mockReset().mockReturnValue(false);
});

// The first address has a query already, and the rest is added to it with the token. The valuation
// page gets no token, and its own utmMedium replaces buyer_app. The third host only begins like
// the site's, so it gets no token either. With useUrl nothing is added.
test.each<[SellerWebViewParams, string]>([
  [
    { url: `${OWN}?service=rent`, source: 'home', screenName: 'edit' },
    `${OWN}?service=rent&webview=true&utm_source=home&login_auth_token=t1&utm_medium=buyer_app&screenName=edit`,
  ],
  [
    { url: OWN, screenName: SELLER_CONSTANTS.PROPERTY_VALUATION, utmMedium: 'mail' },
    `${OWN}?webview=true&utm_source=&utm_medium=mail&screenName=property_valuation`,
  ],
  [
    { url: 'https://tavreno.example.evil.example/' },
    'https://tavreno.example.evil.example/?webview=true&utm_source=&utm_medium=buyer_app&screenName=',
  ],
  [{ url: OWN, useUrl: true }, OWN],
])('%j opens %s', async (params, url) => {
  await open('Owner', params);
  expect(page().url).toBe(url);
});

test('what a page is given stays data', async () => {
  // Pasted into the script as plain text, this would end the string and the object and call steal.
  // As JSON, its quotes are escaped and it stays a city's name.
  const name = '"}; steal(); ({"</script>';
  await open('Owner', {
    url: OWN,
    sendDataTowebView: { selfUploadData: { city: name } },
    gaData: { cta: 'tab' },
  });
  const frame = { location: { href: OWN }, ReactNativeWebView: { postMessage: jest.fn() } } as Record<
    string,
    unknown
  >;
  const steal = jest.fn();
  // While the state is loading, the set-up leaves the _ga cookie to a load listener. The listener
  // here is a bare mock that never runs it, so that cookie isn't written. This object keeps just
  // the last value assigned, which is then the login cookie.
  const written = { cookie: '', readyState: 'loading' };
  const storage = { setItem: jest.fn() };
  // The parameters take the names of the browser's globals, so the script writes to the objects
  // passed below and not to the test's own surroundings.
  new Function('window', 'document', 'localStorage', 'addEventListener', 'steal', page().setUp ?? '')(
    frame,
    written,
    storage,
    jest.fn(),
    steal,
  );
  expect(steal).not.toHaveBeenCalled();
  expect(frame.NATIVE_APP_DATA).toEqual({
    NATIVE_SU_DATA: { selfUploadData: { city: name }, gaData: { cta: 'tab' } },
  });
  expect(written.cookie).toMatch(/^login_auth_token=t1;.*domain=\.tavreno\.example/);
});

test('back leads through the pages first, and then out, once', async () => {
  const { hasLeft, types } = await open('Broker', { url: OWN, title: UPLOAD_LISTINGS });
  // The first back is used up by the page, the second gets the default false and closes the
  // screen. A broker isn't held up by the offer of help that an owner gets under the same title.
  mockGoBack.mockReturnValueOnce(true);
  await back();
  expect(hasLeft()).toBe(false);
  await back();
  expect(hasLeft()).toBe(true);
  expect(types()).not.toContain('SYNC_LISTINGS');
});

test.each([
  [WEBVIEW_SOURCE_EDIT_LISTINGS, 1],
  [HELP_CENTRE, 0],
])('after %p the listings come anew %p times', async (source, times) => {
  const { types } = await open('Owner', { url: OWN, source });
  await back();
  await settle();
  // The package prices are fetched for owners alone, so the screen is opened as an owner to see
  // all three.
  const asked = ['SYNC_LISTINGS', 'FETCH_DASHBOARD_PROPERTIES', 'FETCH_OWNER_PACKAGE_PRICES'];
  expect(asked.map((type) => types().filter((one) => one === type).length)).toEqual([times, times, times]);
});

test('an owner who gives up posting is offered help, and then gets out', async () => {
  const { hasLeft } = await open('Owner', { url: OWN, title: UPLOAD_LISTINGS });
  await back();
  expect(screen.getByText(SELLER_CONSTANTS.STUCK_IN_FORM)).toBeOnTheScreen();
  expect(hasLeft()).toBe(false);
  fireEvent.press(screen.getByLabelText('Close'));
  await settle();
  expect(hasLeft()).toBe(true);
});

// A dashboard address leads home, but the one below it for mortgages doesn't. For a mortgage user,
// closeWebview=true in the address ends the page and leads to the mortgage tab.
test.each<[SellerWebViewParams, string, object | undefined]>([
  [{ url: OWN }, 'https://seller.tavreno.example/dashboard?tab=1', { source: 'web_view_back' }],
  [{ url: OWN }, 'https://seller.tavreno.example/dashboard/mortgage', undefined],
  [{ url: OWN, isMortgageUser: true }, `${OWN}?closeWebview=true`, { screen: 'MORTGAGE_TAB' }],
])('%j that gets to %s leads to %j', async (params, address, expected) => {
  const { home } = await open('Broker', params);
  act(() => {
    // A page may report the same address twice, yet the app must be led away just once.
    page().onAddress?.(address);
    page().onAddress?.(address);
  });
  // Each call's first route is compared by its params, so a second reset would show up as a second
  // entry.
  const led = home.mock.calls.map(([{ routes }]) => routes[0].params);
  expect(led).toEqual(expected ? [expected] : []);
});

/**
 * The token lies two levels deep: readPageMessage takes off the outer payload, and the inner one
 * is still there.
 */
const LOGIN = { type: 'web_view_auth_token', payload: { payload: { login_auth_token: 't2' } } };

// The login message comes twice. With a number it leads to one login, without one to a toast each
// time, and for somebody who is logged in to nothing.
test.each([
  ['a guest', undefined, { phone: { value: '98' } }, ['WEB_VIEW_LOGIN_SELLER']],
  ['a guest without a number', undefined, {}, ['SHOW_NEW_TOAST', 'SHOW_NEW_TOAST']],
  ['somebody who is logged in', 'Owner', { phone: { value: '98' } }, []],
])('a page that wants to log in %s', async (_who, userType, preLoginData, expected) => {
  const store = start(userType);
  const params = { url: OWN, sendDataTowebView: { preLoginData } };
  renderWith(store, <PreLoginWebViewScreen route={{ params }} />);
  await settle();
  // Actions sent while the screen opened don't count, only those that the messages cause.
  const before = store.sent.length;
  act(() => {
    // readPageMessage answers this with an empty type, so it must neither throw nor send an
    // action.
    page().onMessage?.('no JSON');
    page().onMessage?.(JSON.stringify(LOGIN));
    page().onMessage?.(JSON.stringify(LOGIN));
  });
  const sent = store.sent.slice(before);
  expect(sent.map(({ type }) => type)).toEqual(expected);
  // The phone has no country data, so 98 is expected with +91 in front, and a guest who gave no
  // name is called User.
  if (expected[0] === 'WEB_VIEW_LOGIN_SELLER')
    expect(sent[0]?.payload).toMatchObject({
      login_auth_token: 't2',
      profileData: { phoneNumber: '+9198', firstName: 'User' },
    });
});
