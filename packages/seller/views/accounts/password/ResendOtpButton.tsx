/*
 * A text button that is locked for RESEND_PAUSE when it mounts and again after each press. One
 * moment in time, resendAt, drives it: the seconds left until then decide whether it can be
 * pressed, its tone and its label.
 */
import { useState } from 'react';
import { whenIdle } from '@tavreno/common/platform/whenIdle';
import { useSecondsUntil } from '@tavreno/common/shared/utilities/useSecondsUntil';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

/** Until another code may be asked for, in milliseconds. */
export const RESEND_PAUSE = 10_000;
const AREA = { top: 5, left: 5, bottom: 10, right: 10 };

/** Asks for another code, after a pause. */
export const ResendOtpButton = ({ onResendClick }: { onResendClick: () => void }) => {
  const [resendAt, setResendAt] = useState(() => Date.now() + RESEND_PAUSE);
  const seconds = useSecondsUntil(resendAt);
  const isWaiting = seconds > 0;
  // The full pause shows no number, as 10 * 1000 isn't below 10 000. At 9 the label ends in ' in 9
  // sec.', and at 0 the button opens.
  const countdown = isWaiting && seconds * 1000 < RESEND_PAUSE ? ` in ${seconds} sec.` : '';
  return (
    <PressArea
      accessibilityState={{ disabled: isWaiting }}
      disabled={isWaiting}
      hitSlop={AREA}
      onPress={() => {
        // The new pause is set before the request is handed on, so it doesn't depend on how the
        // request ends.
        setResendAt(Date.now() + RESEND_PAUSE);
        whenIdle(onResendClick);
      }}
      testID="resendOtp"
    >
      <RoleText kind="note" tone={isWaiting ? 'quiet' : 'accent'}>
        {SELLER_CONSTANTS.RESEND + countdown}
      </RoleText>
    </PressArea>
  );
};
