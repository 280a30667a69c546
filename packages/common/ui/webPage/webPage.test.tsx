/*
 * Tests the web page parts through what they hand to a mocked web view. Each render of the mock
 * records its props in `mockWebView`, and the tests call those props, such as
 * `onShouldStartLoadWithRequest`, as the native side would. Cookies and navigation are mocked too.
 * The mocks are shared, so their calls are cleared before each test.
 */
import { createRef, type Ref } from 'react';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BackHandler, Linking, View as MockView } from 'react-native';
import { ClosableWebViewScreen } from './ClosableWebViewScreen';
import type { PageHandle } from './pageFrameProps';
import { WebPage } from './WebPage';

/**
 * Jest moves `jest.mock` above the imports and lets its factory use only outer variables whose
 * names begin with `mock`. The arrow around the call puts off reading this one until cookies are
 * really cleared, when it has its value.
 */
const mockClearCookies = jest.fn();
jest.mock('../../platform/cookies', () => ({ clearCookies: () => mockClearCookies() }));

interface WebViewProps {
  ref: Ref<{ goBack: () => void }>;
  source: { uri: string; headers?: object };
  geolocationEnabled: boolean;
  injectedJavaScriptBeforeContentLoaded: string;
  onShouldStartLoadWithRequest: (request: { url: string }) => boolean;
  onNavigationStateChange: (state: { url: string; canGoBack: boolean }) => void;
  onMessage: (event: { nativeEvent: { url: string; data: string } }) => void;
}
const mockGoBack = jest.fn();
const mockWebView = jest.fn((_props: WebViewProps) => null);
jest.mock('react-native-webview', () => ({
  WebView: (props: WebViewProps) => {
    mockWebView(props);
    // The factory may not use the file's ordinary imports, so the hook is required here, and
    // `View` is imported as `MockView`.
    const { useImperativeHandle } = require('react') as typeof import('react');
    // The handle has `goBack` alone. A test that makes the page reload or inject a script has to
    // add those methods first.
    useImperativeHandle(props.ref, () => ({ goBack: mockGoBack }));
    return <MockView testID="page" />;
  },
}));

const mockNavigation = { canGoBack: () => true, goBack: jest.fn() };
jest.mock('@react-navigation/native', () => ({ useNavigation: () => mockNavigation }));

// Forgets the recorded calls but keeps the implementations, so `mockWebView` still draws nothing
// and counts from zero.
beforeEach(() => jest.clearAllMocks());

// The second value is the address that reaches the web view, or `undefined` where no web view may
// be mounted.
test.each([
  ['https://news.test/terms', 'https://news.test/terms'],
  ['javascript:alert(1)', undefined],
  ['file:///data/user/0/com.tavreno/databases', undefined],
  ['tavreno://pay', undefined],
  [undefined, undefined],
])('opened with %p it loads %p', (url, loaded) => {
  render(<ClosableWebViewScreen navigation={mockNavigation} route={{ params: { url } }} />);
  expect(mockWebView.mock.calls[0]?.[0].source.uri).toBe(loaded);
  // An alert is due only for an address that was given and refused. Without an address there is
  // neither a web view nor an alert.
  expect(screen.queryByRole('alert') !== null).toBe(url !== undefined && loaded === undefined);
  expect(screen.getByRole('button', { name: 'Close' })).toBeOnTheScreen();
});

test('the cross and the phone’s back button close it once, and its cookies go with it', () => {
  jest.useFakeTimers();
  const pressed = jest.spyOn(BackHandler, 'addEventListener');
  const { unmount } = render(<ClosableWebViewScreen navigation={mockNavigation} route={{}} />);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  // Both presses fall on the same moment of the fake clock, and only the first one counts. After
  // 500 ms more the next press counts again.
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);

  act(() => jest.advanceTimersByTime(500));
  // Takes the listener that the screen registered with the phone's back button. Its `true` tells
  // React Native that the press has been dealt with.
  const hear = pressed.mock.calls[0]?.[1] as () => boolean;
  expect(hear()).toBe(true);
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(2);

  expect(mockClearCookies).not.toHaveBeenCalled();
  unmount();
  expect(mockClearCookies).toHaveBeenCalledTimes(1);
});

test('only after a tap may a page open another app', () => {
  // The fake clock also drives `performance.now()`, by which `useTap` measures how old a tap is.
  jest.useFakeTimers();
  const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  render(<WebPage url="https://pay.test" />);
  const follow = (url: string) => mockWebView.mock.lastCall?.[0].onShouldStartLoadWithRequest({ url });
  const touch = (pageY: number) => {
    fireEvent(screen.getByTestId('page'), 'touchStart', { nativeEvent: { pageX: 50, pageY: 100 } });
    fireEvent(screen.getByTestId('page'), 'touchEnd', { nativeEvent: { pageX: 50, pageY } });
  };

  expect([follow('https://pay.test/next'), follow('upi://pay?am=1')]).toEqual([true, false]);
  // From 100 to 180 the finger moves 80, more than the slack of 10, so this is a scroll and opens
  // nothing. The touch to 102 further down moves 2 and is a tap.
  touch(180);
  follow('tavreno://home');
  expect(opened).not.toHaveBeenCalled();

  touch(102);
  expect(follow('upi://pay?am=2')).toBe(false);
  // A tap is fresh for less than 5000 ms, so at exactly 5000 it has lapsed and `tel:100` stays
  // unopened.
  jest.advanceTimersByTime(5000);
  follow('tel:100');
  expect(opened.mock.calls).toEqual([['upi://pay?am=2']]);
});

test('a page whose links somebody takes leads nowhere by itself', () => {
  const onLink = jest.fn();
  render(<WebPage html="<a href='https://news.test'>Terms</a>" onLink={onLink} />);
  const mayLoad = mockWebView.mock.calls[0]?.[0].onShouldStartLoadWithRequest;
  // A page given as `html` starts at `about:blank`. That address has to pass, or the page itself
  // would be taken for a link.
  expect(['about:blank', 'https://news.test/'].map((url) => mayLoad?.({ url }))).toEqual([true, false]);
  expect(onLink.mock.calls).toEqual([['https://news.test/']]);
});

test('whoever opens a page may hold it back from an address, and is told of it', () => {
  const onAddress = jest.fn();
  render(<WebPage mayOpen={(url) => !url.endsWith('/end')} onAddress={onAddress} url="https://pay.test" />);
  const mayLoad = mockWebView.mock.calls[0]?.[0].onShouldStartLoadWithRequest;
  const addresses = ['https://pay.test/next', 'https://pay.test/end'];
  expect(addresses.map((url) => mayLoad?.({ url }))).toEqual([true, false]);
  // `onAddress` is called before `mayOpen` is asked, so the refused address is in the list as
  // well.
  expect(onAddress.mock.calls.flat()).toEqual(addresses);
});

const OWN = 'https://seller.tavreno.example/';
/**
 * Begins like our own host but belongs to another domain, so looking at the start of the name
 * would not tell them apart.
 */
const FOREIGN = 'https://tavreno.example.evil.example/';

test('only pages of our own sites get the login, are heard, and know where the phone is', () => {
  const onMessage = jest.fn();
  const given = { headers: { loginAuthToken: 't1' }, setUp: 'login("t1");', knowsPosition: true, onMessage };
  const view = () => mockWebView.mock.lastCall?.[0];
  const { rerender } = render(<WebPage {...given} url={FOREIGN} />);
  expect(view()?.source).toEqual({ uri: FOREIGN, headers: undefined });
  expect(view()?.geolocationEnabled).toBe(false);

  // The new key mounts a fresh page. Without it `isOwn` would keep the value from the foreign
  // address until the web view reports a navigation.
  rerender(<WebPage key="own" {...given} url={OWN} />);
  expect(view()?.source).toEqual({ uri: OWN, headers: given.headers });
  expect(view()?.geolocationEnabled).toBe(true);
  view()?.onMessage({ nativeEvent: { url: FOREIGN, data: 'forged' } });
  view()?.onMessage({ nativeEvent: { url: OWN, data: 'meant' } });
  expect(onMessage.mock.calls).toEqual([['meant']]);

  // The web view runs the script wherever a link has led.
  const login = jest.fn();
  // Runs the injected script as a function whose parameters take the place of the page's
  // `location` and `login`, which shows at what addresses the `setUp` inside it runs.
  const runOn = (href: string) =>
    new Function('location', 'login', view()?.injectedJavaScriptBeforeContentLoaded ?? '')({ href }, login);
  runOn(FOREIGN);
  expect(login).not.toHaveBeenCalled();
  runOn(OWN);
  expect(login).toHaveBeenCalledWith('t1');
  act(() => view()?.onNavigationStateChange({ url: FOREIGN, canGoBack: true }));
  expect(view()?.geolocationEnabled).toBe(false);
});

test('back leads to the page before, until there is none', () => {
  const page = createRef<PageHandle>();
  render(<WebPage ref={page} url={OWN} />);
  const arrive = (canGoBack: boolean) =>
    act(() => mockWebView.mock.lastCall?.[0].onNavigationStateChange({ url: OWN, canGoBack }));
  arrive(true);
  expect(page.current?.goBack()).toBe(true);
  arrive(false);
  expect(page.current?.goBack()).toBe(false);
  // The second `goBack` is answered from the `canGoBack` that was last reported, without reaching
  // the web view.
  expect(mockGoBack).toHaveBeenCalledTimes(1);
});
