/*
 * Plays a login service that answers through a callback, so setHeadlessCallback has to come before
 * startHeadless. With the empty choice a request is proved at once. With a code it takes two
 * requests: one without otp is told INITIATE, and one with it gets the proof or a failed VERIFY.
 * Each result comes after the delay.
 */
import type {
  HeadlessModule,
  HeadlessRequest,
  HeadlessResult,
} from '../../../../packages/common/platform/otplessTypes';
import type { Sdk } from '../Sdk';

/** As long as a proof, or a message, takes. */
const DELAY = 900;

const CODE = '123456';

/** Proves whose number it is: by one tap in another app, or by a code that goes there. */
export const otpless: Sdk = {
  choices: {
    otpless: {
      title: 'OTPless',
      options: {
        '': 'proves a number by one tap',
        code: `sends the code ${CODE} by WhatsApp`,
        wrongCode: 'sends a code by SMS, and finds every one wrong',
        error: 'fails',
      },
    },
  },
  modules: ({ choice }) => {
    let listener: ((result: HeadlessResult) => void) | undefined;
    const tell = (responseType: string, response: HeadlessResult['response'], statusCode = 200): void => {
      const told = listener;
      // A result goes only to the listener that was set when it was made. If that one is cleared
      // or replaced within the 900 ms, the result is dropped.
      setTimeout(() => told === listener && told?.({ statusCode, responseType, response }), DELAY);
    };
    // The stand-in’s proofs are the numbers.
    const prove = ({ phone }: HeadlessRequest): void => tell('ONETAP', { token: `phone:${phone}` });
    const answer = (request: HeadlessRequest): void => {
      const chosen = choice('otpless');
      if (chosen === 'error') return tell('FAILED', null, 500);
      // With one tap, a code in the request isn't looked at.
      if (!chosen) return prove(request);
      if (request.otp === undefined) {
        const usual = chosen === 'code' ? 'WHATSAPP' : 'SMS';
        return tell('INITIATE', { deliveryChannel: request.deliveryChannel ?? usual });
      }
      // With 'wrongCode' even the right code is refused.
      const isRight = chosen === 'code' && request.otp === CODE;
      return isRight ? prove(request) : tell('VERIFY', { verification: 'FAILED' }, 400);
    };
    const sdk: HeadlessModule = {
      initHeadless: () => {},
      enableDebugLogging: () => {},
      setHeadlessCallback: (onResult) => {
        listener = onResult;
      },
      startHeadless: answer,
      clearListener: () => {
        listener = undefined;
      },
    };
    return { OtplessHeadlessModule: sdk };
  },
};
