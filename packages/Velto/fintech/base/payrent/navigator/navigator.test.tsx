/*
 * Mounts the payrent navigator inside the store, safe-area and navigation providers and checks
 * where a person ends up, by visible text or by the names on the route stack. Most cases go
 * through open, which renders with start and then lets pending work settle; the late-profile case
 * calls start alone so that it can step the clock itself. Each start makes its own store and
 * navigation ref and registers that ref under 'VELTO', so helpers called outside the tree act on
 * the navigator rendered last.
 */
import { NavigationContainer, createNavigationContainerRef } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { settle, type Answer, type SentRequest } from 'test-kit';
import { setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { POCLoginActions } from '@tavreno/common/frame/state/common/POCLoginActions';
import { unsetUserData, userDetailsSuccess } from '@tavreno/common/frame/state/common/userActions';
import type { SuiteRoutes } from '../../shared/SuiteRoutes';
import { setupEpics } from '../setup/setupEpics';
import { fetchPocUserProfile, POCActions } from '../state/POCActions';
import { POCSelectors } from '../state/POCSelectors';
import { startPayRent } from '../testKit/startPayRent';
import { navigateToPayOnCredit } from './navigateToPayOnCredit';
import { resetActionOnHomePressed } from './openInstead';
import { payrentHomeScreens } from './payrentHomeScreens';
import { PendingPocArguments } from './PendingPocArguments';
import { PocDeferredLauncher } from './PocDeferredLauncher';
import { PocNavigator, type PocNavigatorProps } from './PocNavigator';
import { profileEpics } from './profileEpics';

const PHONE = {
  frame: { x: 0, y: 0, width: 360, height: 640 },
  insets: { top: 24, right: 0, bottom: 0, left: 0 },
};
/**
 * Renders nothing, which is enough because the tests read these pages by route name and not by
 * content.
 */
const blank = { getComponent: () => () => null };
const OTHERS = [
  'VELTO_LANDING_SCREEN',
  'AMOUNT_SCREEN',
  'UPI_SCREEN',
  'LOGIN_SCREEN',
  'NAME_SCREEN',
  'SUMMARY_SCREEN',
  'FENDLOW_FORM_MODAL',
  'EDIT_FLOW',
];
/**
 * Only the two home pages are real. The cast is needed because Object.fromEntries forgets which
 * names it was given.
 */
const rows = {
  ...payrentHomeScreens,
  ...Object.fromEntries(OTHERS.map((name) => [name, blank])),
} as unknown as ScreenRows<SuiteRoutes>;

interface Opening {
  /** Nobody is logged in without one. */
  person?: string;
  /**
   * Spread after the default props, so an initialRouteName in here replaces PAY_ON_CREDIT.
   */
  given?: Partial<PocNavigatorProps>;
  /**
   * Called with a sent request. The tests return an answer to override it, or undefined for a
   * request they leave alone.
   */
  instead?: Parameters<typeof startPayRent>[0]['instead'];
  /**
   * Zero counts as not given, so the stored onboarding index then stays as it is.
   */
  step?: number;
}

const start = async ({ person, given, instead, step }: Opening = {}) => {
  const store = await startPayRent({ epics: setupEpics, person, instead });
  // This and the step below are dispatched before the render, so the navigator's first pass
  // already sees the guest and the index.
  if (!person) store.dispatch(unsetUserData());
  if (step) store.dispatch(POCActions.updateOnboardingIndex(step));
  const navigator = createNavigationContainerRef<SuiteRoutes>();
  render(
    <Provider store={store.redux}>
      <SafeAreaProvider initialMetrics={PHONE}>
        <NavigationContainer ref={navigator}>
          <PocNavigator initialRouteName="PAY_ON_CREDIT" rows={rows} {...given} />
        </NavigationContainer>
      </SafeAreaProvider>
    </Provider>,
  );
  // Code such as openInstead takes no navigator as an argument and looks one up, so the ref has to
  // be registered before a test calls it.
  setNavigationRef('VELTO', navigator);
  return {
    ...store,
    navigator,
    // Lists the stack from bottom to top, without the first '_SCREEN' in each name:
    // PAY_ON_CREDIT_V2 with AMOUNT_SCREEN on top reads 'PAY_ON_CREDIT_V2 AMOUNT'. It gives
    // undefined while there is no root state.
    pages: () =>
      navigator
        .getRootState()
        ?.routes.map(({ name }) => name.replace('_SCREEN', ''))
        .join(' '),
  };
};

const open = async (opening?: Opening) => {
  const started = await start(opening);
  await settle();
  return started;
};

const failing = (): Answer => ({ status: 500 });

// The fake clock must be in place before a test sets a timer or renders, as several tests move
// time forward by hand.
beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

test.each<[string, Opening, RegExp]>([
  ['a guest', {}, /Pay House Rent/],
  ['a newcomer', { person: 'arjun-mehta' }, /Pay House Rent/],
  ['who has paid before', { person: 'priya-nair' }, /New payment/],
  ['somebody whose profile fails', { person: 'priya-nair', instead: failing }, /payments didn’t load/],
])('paying rent opens for %s', async (_who, opening, text) => {
  await open(opening);
  expect(screen.getByText(text)).toBeOnTheScreen();
});

// One press rebuilds the way up to the stored step. Without a step only AMOUNT is added; at step 3
// a guest gets UPI and LOGIN too, while at step 4 a logged-in person has NAME and SUMMARY in place
// of LOGIN.
test.each<[string, Opening, string]>([
  ['a guest', {}, 'PAY_ON_CREDIT_V2 AMOUNT'],
  ['a guest who was about to log in', { step: 3 }, 'PAY_ON_CREDIT_V2 AMOUNT UPI LOGIN'],
  [
    'a newcomer at the last step',
    { person: 'arjun-mehta', step: 4 },
    'PAY_ON_CREDIT_V2 AMOUNT UPI NAME SUMMARY',
  ],
])('the button of the newcomers’ page leads %s on', async (_who, opening, expected) => {
  const { pages } = await open(opening);
  fireEvent.press(screen.getByText(/Pay House Rent/));
  await settle();
  expect(pages()).toBe(expected);
});

test('a profile that stays away holds nobody up', async () => {
  // The failure comes only after 20 seconds. The page must still be closed at 7 seconds and open
  // at 9, so the navigator's own limit has to lie between the two.
  const late = new Promise<Answer>((resolve) => {
    setTimeout(() => resolve({ status: 500 }), 20_000);
  });
  // Holds back the payer profile alone; other requests get no override.
  const instead = ({ url }: SentRequest) => (url.endsWith('v1/payer') ? late : undefined);
  await start({ person: 'arjun-mehta', instead });
  const isOpen = () => screen.queryByText('Pay House Rent') !== null;
  await act(() => jest.advanceTimersByTimeAsync(7000));
  expect(isOpen()).toBe(false);
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(isOpen()).toBe(true);
  // Brings the clock to 29 seconds, past the 20 of the late answer, so that it arrives while the
  // test still runs.
  await act(() => jest.advanceTimersByTimeAsync(20_000));
});

test('the host’s choices reach the first page', async () => {
  const { navigator, getState } = await open({ given: { pocPillId: 3, from: 'profile', type: 'rent' } });
  expect(POCSelectors.getRentTypeItem(getState())).toMatchObject({ id: 3, rentType: 'Security Deposit' });

  // 'constructor' is no row, yet every plain object inherits a property of that name. The
  // navigator must fall back to EMPTY_VIEW and not mistake the inherited one for a page.
  const other = await open({
    given: { initialRouteName: 'constructor', from: 'x', fromPage: '', type: 'rent' },
  });
  expect(other.navigator.getCurrentRoute()).toMatchObject({
    name: 'EMPTY_VIEW',
    params: { fromPage: '', type: 'rent', insuranceType: 'rent', isPgService: false },
  });
  // The first navigator keeps its own state although a second one has been opened since.
  expect(navigator.getCurrentRoute()?.name).toBe('PAY_ON_CREDIT_V2');
});

test('the payment that a link wants changed opens once the earlier ones have come', async () => {
  let isDown = true;
  const { dispatch, pages } = await open({
    person: 'priya-nair',
    given: { edit: { specificCategoryEdit: 'true' } } as Partial<PocNavigatorProps>,
    // Reads isDown anew for each request, so clearing the flag below lets the next profile fetch
    // through.
    instead: () => (isDown ? failing() : undefined),
  });
  expect(pages()).toBe('PAY_ON_CREDIT_V2');
  isDown = false;
  act(() => void dispatch(fetchPocUserProfile()));
  await settle();
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(pages()).toBe('PAY_ON_CREDIT_V2 EDIT_FLOW');
});

test('going home leaves the front page beneath, and nothing else', async () => {
  const { navigator, pages } = await open({ given: { initialRouteName: 'VELTO_LANDING_SCREEN' } });
  act(() => navigateToPayOnCredit());
  await settle();
  // Puts a page on top that the reset has to drop; only the landing page may stay beneath.
  act(() => navigator.navigate('UPI_SCREEN'));
  act(resetActionOnHomePressed);
  await settle();
  expect(pages()).toBe('VELTO_LANDING PAY_ON_CREDIT_V2');
});

test.each([
  ['on the way', POCLoginActions.userDetailsSuccess],
  ['anywhere else', userDetailsSuccess],
])('who logs in %s is asked about: they may have paid before', async (_where, done) => {
  // The profile epics are added here because start runs with setupEpics alone. No navigator is
  // rendered, so the returning-user flag has to come from the login action itself.
  const store = await startPayRent({ epics: [...setupEpics, ...profileEpics], person: 'priya-nair' });
  store.dispatch(done({ response: store.getState().common.user.data }));
  await settle();
  expect(POCSelectors.getIsReturningUser(store.getState())).toBe(true);
});

test('what was asked for before the screens stood is opened once', async () => {
  const { pages } = await open({ given: { initialRouteName: 'VELTO_LANDING_SCREEN' } });
  PendingPocArguments.addArguments([{ selectedOption: null }, {}]);
  render(<PocDeferredLauncher />);
  // The second launcher must find the queue already emptied by the first and open nothing more.
  render(<PocDeferredLauncher />);
  await settle();
  expect(pages()).toBe('VELTO_LANDING PAY_ON_CREDIT_V2');
});
