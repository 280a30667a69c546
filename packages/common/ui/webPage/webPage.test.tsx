import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { ClosableWebViewScreen } from './ClosableWebViewScreen';

const mockClearCookies = jest.fn();
jest.mock('../../platform/cookies', () => ({ clearCookies: () => mockClearCookies() }));

const mockWebView = jest.fn((_props: { source: { uri: string } }) => null);
jest.mock('react-native-webview', () => ({
  WebView: (props: { source: { uri: string } }) => mockWebView(props),
}));

const mockNavigation = { canGoBack: () => true, goBack: jest.fn() };
jest.mock('@react-navigation/native', () => ({ useNavigation: () => mockNavigation }));

beforeEach(() => jest.clearAllMocks());

test.each([
  ['https://news.test/terms', 'https://news.test/terms'],
  ['javascript:alert(1)', undefined],
  ['file:///data/user/0/com.tavreno/databases', undefined],
  ['tavreno://pay', undefined],
  [undefined, undefined],
])('opened with %p it loads %p', (url, loaded) => {
  render(<ClosableWebViewScreen navigation={mockNavigation} route={{ params: { url } }} />);
  expect(mockWebView.mock.calls[0]?.[0].source.uri).toBe(loaded);
  expect(screen.queryByRole('alert') !== null).toBe(url !== undefined && loaded === undefined);
  expect(screen.getByRole('button', { name: 'Close' })).toBeOnTheScreen();
});

test('the cross and the phone’s back button close it once, and its cookies go with it', () => {
  jest.useFakeTimers();
  const pressed = jest.spyOn(BackHandler, 'addEventListener');
  const { unmount } = render(<ClosableWebViewScreen navigation={mockNavigation} route={{}} />);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);

  act(() => jest.advanceTimersByTime(500));
  const hear = pressed.mock.calls[0]?.[1] as () => boolean;
  expect(hear()).toBe(true);
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(2);

  expect(mockClearCookies).not.toHaveBeenCalled();
  unmount();
  expect(mockClearCookies).toHaveBeenCalledTimes(1);
});
