/*
 * Runs the bills screen against a test store with the real Setu epics, while the payment SDK and
 * the web view are mocked. The `open` helper mounts the screen, waits for the link and returns
 * probes for the page's address, the orders and the toasts. Fake timers make the wait before the
 * payment exact. The last tests check two plain helpers without a screen.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { View as MockView } from 'react-native';
import { filter, ignoreElements, tap } from 'rxjs';
import { renderWith } from 'test-kit';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { RazorpaySdk } from '@tavreno/common/platform/payments/RazorpaySdk';
import { startPayRent } from '../testKit/startPayRent';
import { parseSetuUrl } from './parseSetuUrl';
import { getPaymentModeIds } from './payBillsUtils';
import { setuEpics } from './setuEpics';
import { SetuLandingScreen } from './SetuLandingScreen';

jest.mock('@tavreno/common/platform/payments/RazorpaySdk');
jest.mock('react-native-webview', () => ({
  WebView: (props: object) => <MockView testID="page" {...props} />,
}));

const gateway = jest.mocked(RazorpaySdk.open);
/**
 * The async form also lets promises settle between timers, and `act` applies the state updates
 * they cause.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
  gateway.mockReset();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

const AFTER = 'https://setu.test/after';
const REDIRECT = 'https://app.test/setu-tavreno-billpayment-link?amount=830&postPaymentUrl=';

const open = async (choice = '') => {
  const messages: unknown[] = [];
  // Collects toast actions and emits nothing: an epic's output is dispatched, so passing them on
  // would feed them back to it.
  const listen: AppEpic = (actions) =>
    actions.pipe(
      filter(({ type }) => /TOAST/i.test(type)),
      tap((action) => messages.push(action)),
      ignoreElements(),
    );
  const store = await startPayRent({ epics: [...setuEpics, listen] });
  await store.decide('bills', choice);
  const shown = renderWith(store, SetuLandingScreen as never);
  await wait(1000);
  // Looked up on each call, because the web page is unmounted while the order is made.
  const page = () => screen.queryByTestId('page')?.props as { source: { uri: string } } | undefined;
  return {
    ...store,
    ...shown,
    messages,
    address: () => page()?.source.uri,
    /** The web view tells of a redirect before it loads, and again when it has begun to. */
    redirect: (url = REDIRECT + AFTER) => {
      const view = screen.getByTestId('page');
      fireEvent(view, 'shouldStartLoadWithRequest', { url });
      fireEvent(view, 'navigationStateChange', { url });
    },
    orders: () => store.urls().filter((url) => url === 'v1/bills/orders').length,
    place: () => shown.navigation.getCurrentRoute()?.name,
  };
};

test('a redirect that is reported twice makes one order, which is paid after 4 s', async () => {
  const { redirect, orders, address } = await open();
  gateway.mockResolvedValue({});
  // It has an amount but no marker, so the page stays and nothing is ordered.
  redirect('https://setu.test/electricity?amount=1');
  expect(address()).toContain('/pages/setu/');
  redirect();
  await wait(100);
  expect([orders(), address()]).toEqual([1, undefined]);
  // 100 + 3800 = 3900 ms after the redirect the 4000 ms timer is still running; the next 200 ms
  // take it past its end.
  await wait(3800);
  expect(gateway).not.toHaveBeenCalled();
  await wait(200);
  expect(gateway).toHaveBeenCalledTimes(1);
  // The redirect says 830 rupees, and the order's answer says 83,000 paise.
  expect(gateway).toHaveBeenCalledWith(expect.objectContaining({ amount: 83_000, name: 'Priya' }));
  expect(address()).toBe(AFTER);
});

test('who leaves at 3.9 s pays nothing', async () => {
  const { redirect, navigation } = await open();
  redirect();
  // By now the order is answered and the timer runs, so this checks that unmounting clears it.
  await wait(3900);
  act(() => navigation.goBack());
  await wait(5000);
  expect(gateway).not.toHaveBeenCalled();
});

// The first row changes how the test back end treats bills; the other two redirects bring no http
// address to show afterwards. Each must end in exactly one toast.
test.each([
  ['full', REDIRECT + AFTER],
  ['', `${REDIRECT}javascript:alert(1)`],
  ['', REDIRECT],
])('when Setu’s answer is no use (%p, %p), the payer is back with a message', async (choice, url) => {
  const { redirect, place, messages } = await open(choice);
  gateway.mockRejectedValue({});
  redirect(url);
  await wait(5000);
  expect(place()).toBe('before');
  expect(messages).toHaveLength(1);
});

test('bills that don’t load can be asked for again', async () => {
  const { address, decide, place } = await open('closed');
  // The back end is mended only after the first link has failed, so the retry gets a good one.
  await decide('bills', '');
  fireEvent.press(screen.getByText('Try again'));
  await wait(1000);
  expect([address(), place()]).toEqual([expect.stringContaining('/pages/setu/'), 'shown']);
});

// In the second row "y" has no "=", so its value is undefined, which `toEqual` treats like a
// missing key. In the third, splitting "x=1=2" gives three parts, of which the first two are used.
test.each([
  ['https://a.test', {}],
  ['a?x=1&y', { x: '1', y: undefined }],
  ['a?x=1=2', { x: '1' }],
])('%s says %p', (url, said) => {
  expect(parseSetuUrl(url)).toEqual(said);
});

test('payment modes are told by their ids', () => {
  expect([getPaymentModeIds([]), getPaymentModeIds([{ paymentModeId: 3 }, { paymentModeId: 7 }])]).toEqual([
    '',
    '3,7',
  ]);
});
