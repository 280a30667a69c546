/*
 * Plays a mocked native module against the shared otpLessUtility: a test starts a login, hands in
 * results as OTPless would, and looks at which callbacks ran. All tests use the one instance that
 * the import creates, so the delivery channel that one test leaves behind is still there in the
 * next. That the utility has stopped listening is read from its calls to clearListener.
 */
import { OtplessHeadlessModule as sdk } from '@tavreno/common/platform/OtplessHeadlessModule';
import type { HeadlessResult } from '@tavreno/common/platform/otplessTypes';
import * as platform from '@tavreno/common/platform/platform';
import { otpLessUtility } from './otpLessUtility';

// Jest lifts this call above the imports, so the utility finds the mocks when its constructor runs
// at import. The names stand inside the factory because constants of the file aren't set yet at
// that time.
jest.mock('@tavreno/common/platform/OtplessHeadlessModule', () => {
  const names = [
    'initHeadless',
    'enableDebugLogging',
    'setHeadlessCallback',
    'startHeadless',
    'clearListener',
  ];
  return { OtplessHeadlessModule: Object.fromEntries(names.map((name) => [name, jest.fn()])) };
});

const REQUEST = { phone: '9812345670', countryCode: '91' };
const FAILURE = [undefined, { error: 'Something went wrong!' }];

const start = (more: { resendOtp?: boolean } = {}) => {
  const callback = jest.fn();
  const options = {
    sendOtpAgain: jest.fn(),
    setOtpLoaderFalse: jest.fn(),
    otpLessInitiateAction: jest.fn(),
    otpVerificationFaild: jest.fn(),
  };
  otpLessUtility.startHeadless(REQUEST, callback, { ...options, ...more });
  // A start clears the listener itself. That call is wiped here, so isHeard counts only what the
  // results bring about.
  jest.mocked(sdk.clearListener).mockClear();
  return { callback, ...options };
};
const tell = (responseType: string, response: HeadlessResult['response'] = {}, statusCode = 200): void =>
  otpLessUtility.onHeadlessResult({ statusCode, responseType, response });
const isHeard = (): boolean => jest.mocked(sdk.clearListener).mock.calls.length === 0;

test.each([
  ['a proof', 'ONETAP', { token: 'x' }, 400],
  ['a failure', 'ONETAP', null, 500],
  ['a refusal to send a code', 'INITIATE', {}, 400],
  ['a word that nobody knows', 'EXPIRED', {}, 200],
])('%s is the last word, and is told once', (_what, type, response, statusCode) => {
  const { callback, otpLessInitiateAction } = start();
  tell(type, response, statusCode);
  expect(isHeard()).toBe(false);
  // The mock goes on telling after the listener was cleared. The utility dropped its callback
  // before the first telling, so this one reaches nobody.
  tell(type, response, statusCode);
  // A 400 doesn't spoil a proof: ONETAP with 400 is passed on whole, while ONETAP with 500 becomes
  // FAILURE.
  const isProof = response !== null && 'token' in response;
  expect(callback.mock.calls).toEqual([isProof ? [{ statusCode, responseType: type, response }] : FAILURE]);
  expect(otpLessInitiateAction).not.toHaveBeenCalled();
});

test('a code is sent, is wrong, and Android reads the next one', () => {
  const { callback, otpLessInitiateAction, otpVerificationFaild } = start();
  tell('INITIATE', { deliveryChannel: 'WHATSAPP' });
  expect(otpLessInitiateAction).toHaveBeenCalledWith('WHATSAPP');
  tell('VERIFY', { verification: 'SUCCESS' });
  expect(otpVerificationFaild).not.toHaveBeenCalled();
  tell('VERIFY', { verification: 'FAILED' }, 400);
  expect(otpVerificationFaild).toHaveBeenCalledTimes(1);
  const onPhone = jest.spyOn(platform, 'isAndroid').mockReturnValue(false);
  // Off Android the code that was read is ignored; the same result counts three lines later, and
  // the listener stays, since the proof is still to come.
  tell('OTP_AUTO_READ', { otp: '123456' });
  expect(callback).not.toHaveBeenCalled();
  onPhone.mockReturnValue(true);
  tell('OTP_AUTO_READ', { otp: '123456' });
  expect(callback).toHaveBeenCalledTimes(1);
  expect(isHeard()).toBe(true);
});

test('a code that didn’t come by WhatsApp goes by SMS, and then the caller sends it', () => {
  start();
  tell('INITIATE', { deliveryChannel: 'WHATSAPP' });
  // The last channel was WHATSAPP, so the second start asks for SMS. Once SMS is the last channel,
  // a third start leaves the module alone and calls sendOtpAgain.
  start({ resendOtp: true });
  expect(sdk.startHeadless).toHaveBeenLastCalledWith({ ...REQUEST, deliveryChannel: 'SMS' });
  tell('INITIATE', { deliveryChannel: 'SMS' });
  jest.mocked(sdk.startHeadless).mockClear();
  const { sendOtpAgain, setOtpLoaderFalse } = start({ resendOtp: true });
  expect(sendOtpAgain).toHaveBeenCalledTimes(1);
  expect(setOtpLoaderFalse).toHaveBeenCalledTimes(1);
  expect(sdk.startHeadless).not.toHaveBeenCalled();
});
