import { useEffect, useEffectEvent } from 'react';
import { isAndroid } from '../../../platform/platform';
import { listenForSms } from '../../../platform/smsCode';
import { extractOTPFromMessage } from '../core/extractOTPFromMessage';

interface SmsCodeListenerProps {
  onCode: (code: string) => void;
  /** Text messages can't be read. */
  onError?: (error: unknown) => void;
  /** Which word of the message is the code, counted from 0. */
  position?: number;
}

/**
 * Hands over the one-time code of the next text message. Only Android lets it be read: iOS offers it on the keyboard.
 * The phone hands over one message for each request, so whoever asks for another code gives this a new `key`.
 */
export const SmsCodeListener = ({ onCode, onError, position = 2 }: SmsCodeListenerProps) => {
  const receive = useEffectEvent((message: string) => {
    const code = extractOTPFromMessage(message, position);
    if (code) onCode(code);
  });
  const fail = useEffectEvent((error: unknown) => onError?.(error));
  useEffect(
    () =>
      isAndroid()
        ? listenForSms(
            (message) => receive(message),
            (error) => fail(error),
          )
        : undefined,
    [],
  );
  return null;
};
