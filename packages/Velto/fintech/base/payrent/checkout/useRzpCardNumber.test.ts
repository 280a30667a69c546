/*
 * Checks who judges a card number when the Razorpay SDK has started but rejects the question: the
 * app's own rule on iOS, nobody on Android.
 */
import { renderHook } from '@testing-library/react-native';
import { settle } from 'test-kit';
import { isIos } from '@tavreno/common/platform/platform';
import { useRzpCardNumber } from './useRzpCardNumber';

jest.mock('@tavreno/common/platform/platform', () => ({
  ...jest.requireActual<object>('@tavreno/common/platform/platform'),
  isIos: jest.fn(),
}));
jest.mock('../../shared/nonFatalReports', () => ({ logNonFatalUIEvent: jest.fn() }));
jest.mock('@tavreno/common/platform/payments/RazorpaySdk', () => ({
  RazorpaySdk: {
    initRazorpay: () => Promise.resolve(),
    isValidCardNumber: () => Promise.reject(new Error('No answer')),
  },
}));

test.each([
  ['an iPhone finds a mistyped card by itself', true, false],
  ['on Android a gateway that can’t judge a card lets it pass', false, true],
])('%s', async (_name, isIphone, isValid) => {
  jest.mocked(isIos).mockReturnValue(isIphone);
  const { result } = renderHook(() => useRzpCardNumber({ rzpKeyId: 'key' }));
  // Before the start is noted, Android would use the app's rule as well, and the second case would
  // get false.
  await settle();
  expect(result.current.sdkReady).toBe(true);
  // The last digit is one too high for the checksum.
  await expect(result.current.getIsValidCardNumber('4111111111111112')).resolves.toBe(isValid);
});
