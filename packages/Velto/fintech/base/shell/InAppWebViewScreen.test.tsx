/*
 * Renders the screen with a mocked web view and a mocked focus, to check which source is shown and
 * which ways out are heard.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { InAppWebViewScreen } from './InAppWebViewScreen';

/**
 * Jest lets a mock's factory use an outer variable only when its name begins with `mock`. It is
 * read on each render, so a test sets it before rendering.
 */
let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockIsFocused }));

const mockWebView = jest.fn((_props: { source: object }) => null);
jest.mock('react-native-webview', () => ({ WebView: (props: { source: object }) => mockWebView(props) }));

beforeEach(() => jest.clearAllMocks());

test.each([
  [{ url: 'https://a.test/', htmlContent: '<p>Hi</p>' }, { html: '<p>Hi</p>' }],
  [{ url: 'https://a.test/', htmlContent: '' }, { uri: 'https://a.test/' }],
  [undefined, undefined],
])('opened with %p it shows %p', (params, source) => {
  render(<InAppWebViewScreen navigation={{ goBack: jest.fn() }} route={{ params }} />);
  expect(mockWebView.mock.calls[0]?.[0].source).toEqual(source);
});

test.each([true, false])('focused %p, a screen hears the phone’s back button or doesn’t', (isFocused) => {
  mockIsFocused = isFocused;
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  const goBack = jest.fn();
  render(<InAppWebViewScreen navigation={{ goBack }} route={{}} />);
  const hear = listen.mock.calls[0]?.[1] as (() => boolean) | undefined;
  // Without focus no listener is added, so `hear` is undefined, and so is the expected `false ||
  // undefined`.
  expect(hear?.()).toBe(isFocused || undefined);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  // With focus the back button and Close each go back once; without it only Close does.
  expect(goBack).toHaveBeenCalledTimes(isFocused ? 2 : 1);
});
