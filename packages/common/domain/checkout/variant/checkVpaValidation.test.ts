/*
 * Runs the UPI id check on fake timers, against a mocked gateway module, to pin the order of its
 * two calls and how it ends without a verdict.
 */
import { NativeModules } from 'react-native';
import { checkVpaValidation } from './checkVpaValidation';

const isValidVpa = jest.fn();
const initRazorpay = jest.fn();
Object.assign(NativeModules, { Razorpay: { isValidVpa, initRazorpay } });

beforeEach(() => {
  jest.useFakeTimers();
  jest.resetAllMocks();
});
afterEach(() => jest.useRealTimers());

test('the gateway is asked once it had time to learn the key, and not for ever', async () => {
  isValidVpa.mockResolvedValueOnce({ success: false }).mockReturnValueOnce(new Promise(() => {}));
  const verdict = checkVpaValidation('nobody@upi', 'key_1');
  await jest.advanceTimersByTimeAsync(499);
  expect([initRazorpay.mock.calls, isValidVpa.mock.calls]).toEqual([[['key_1']], []]);
  await jest.advanceTimersByTimeAsync(1);
  await expect(verdict).resolves.toEqual({ success: false });

  const failed = jest.fn();
  checkVpaValidation('priya@upi', 'key_1').catch(failed);
  // Longer than the pause and the patience together, 30 500 ms. The handler is attached
  // beforehand, so the rejection is caught.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(failed).toHaveBeenCalledTimes(1);
});

test.each([
  ['', 'key_1'],
  ['priya@upi', ''],
])('without id or key (%j, %j) there is nothing to ask', async (vpa, key) => {
  // The refusal carries no reason, and the key isn't handed over either.
  await expect(checkVpaValidation(vpa, key)).rejects.toBeUndefined();
  expect(initRazorpay).not.toHaveBeenCalled();
});
