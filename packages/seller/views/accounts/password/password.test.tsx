/*
 * Runs the password rules, the resend button and the changed-password screen against fake timers,
 * so that waits of several seconds pass at once. The screen gets a real store with the sign-out
 * epics, and requests are answered by the test kit, so signing out is judged by what is sent.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { storeUserRecord } from '@tavreno/common/frame/state/common/userActions';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { answerRequests, renderWith } from 'test-kit';
import { signOutEpics } from '../signOutEpics';
import { sellerSlices } from '../../slices';
import { PasswordChangedScreen } from './PasswordChangedScreen';
import { isPasswordRight } from './passwordRules';
import { ResendOtpButton } from './ResendOtpButton';

// Must come before any render, as a timer started on the real clock would not move with
// advanceTimersByTime.
beforeEach(() => {
  jest.useFakeTimers();
});

// The wrong rows differ in one point: an unequal last character, no capital letter, no special
// character, and four characters where eight are the least.
test.each([
  ['Baner@411', 'Baner@411', true],
  ['Baner@411', 'Baner@412', false],
  ['baner@411', 'baner@411', false],
  ['Baner4111', 'Baner4111', false],
  ['Ba@4', 'Ba@4', false],
])('%s, and then %s: %p', (password, confirmation, isRight) => {
  expect(isPasswordRight({ password, confirmation })).toBe(isRight);
});

test('another code may be asked for after ten seconds, once', () => {
  const onResendClick = jest.fn();
  render(<ResendOtpButton onResendClick={onResendClick} />);
  const wait = (time: number): void => act(() => jest.advanceTimersByTime(time));
  wait(1000);
  expect(screen.getByText('Resend OTP in 9 sec.')).toBeOnTheScreen();
  fireEvent.press(screen.getByTestId('resendOtp'));
  // The clock now stands at 10 seconds, after the press at 1 second. The last press follows at 12,
  // and one call in all is allowed.
  wait(9000);
  fireEvent.press(screen.getByTestId('resendOtp'));
  wait(2000);
  fireEvent.press(screen.getByTestId('resendOtp'));
  wait(100);
  expect(onResendClick).toHaveBeenCalledTimes(1);
});

test.each([
  ['who reads on is signed out', 3000, 1],
  ['who leaves before stays', 2000, 0],
])('after another password, %s', (_who, stay, calls) => {
  const sent = answerRequests(() => ({ body: {} }));
  const store = createBundleStore({ slices: sellerSlices, epics: signOutEpics });
  store.dispatch(storeUserRecord({ login_auth_token: 't1' }));
  const { unmount } = renderWith(store, <PasswordChangedScreen />);
  act(() => jest.advanceTimersByTime(stay));
  unmount();
  // Runs on after leaving, so a timer that outlived the screen would send its request and fail the
  // row that expects 0.
  jest.advanceTimersByTime(3000);
  expect(sent.filter(({ url }) => url.includes('sign-out'))).toHaveLength(calls);
});
