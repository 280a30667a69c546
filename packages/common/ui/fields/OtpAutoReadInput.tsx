import { useReducer, useRef } from 'react';
import type { FieldControl } from './core/FieldControl';
import type { GenericTextInputProps } from './GenericTextInput';
import { GenericTextInput } from './GenericTextInput';
import { SmsCodeListener } from './parts/SmsCodeListener';

export interface OtpAutoReadInputProps extends Omit<GenericTextInputProps, 'ref'> {
  refCallback?: (field: FieldControl | null) => void;
  /** Called for a code that came by text message, before `onChangeText`. */
  onAutoReadComplete?: (otp: string) => void;
  /** Text messages can't be read. The field still takes what is typed. */
  onErrorOccured?: (error: unknown) => void;
  /** Which word of the message is the code, counted from 0. */
  position?: number;
}

/** A field for one-time codes that on Android fills itself from the text message. */
export const OtpAutoReadInput = ({
  refCallback,
  onAutoReadComplete,
  onErrorOccured,
  position,
  onChangeText,
  resendOtp,
  ...rest
}: OtpAutoReadInputProps) => {
  const field = useRef<FieldControl>(null);
  const wasRead = useRef(false);
  const [attempt, listenAgain] = useReducer((count: number) => count + 1, 0);

  const takeCode = (code: string): void => {
    if (!field.current) return;
    wasRead.current = true;
    field.current.onChangeText(code);
    wasRead.current = false;
  };

  return (
    <>
      <SmsCodeListener key={attempt} onCode={takeCode} onError={onErrorOccured} position={position} />
      <GenericTextInput
        type="otp"
        {...rest}
        ref={(control) => {
          field.current = control;
          refCallback?.(control);
        }}
        onChangeText={(text) => {
          if (wasRead.current) onAutoReadComplete?.(text);
          onChangeText?.(text);
        }}
        resendOtp={
          resendOtp &&
          (() => {
            // The phone hands over one message for each request.
            listenAgain();
            resendOtp();
          })
        }
      />
    </>
  );
};
