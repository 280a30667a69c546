import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Keyboard } from 'react-native';
import type { FieldControl } from '../../../ui/fields/core/FieldControl';
import type { LoginCardHandle } from './LoginCardHandle';

/** Shows on a card with one field what came of it. */
export const useVerdict = (
  ref: Ref<LoginCardHandle> | undefined,
  wrong: string,
  allowResend?: () => void,
) => {
  const field = useRef<FieldControl>(null);
  const [isRight, setRight] = useState(false);
  useImperativeHandle(ref, () => ({
    showCorrectOtpTick: () => {
      Keyboard.dismiss();
      setRight(true);
    },
    showWrongOtpError: (message) => field.current?.showError(message || wrong),
    allowResend,
  }));
  return { field, isRight };
};
