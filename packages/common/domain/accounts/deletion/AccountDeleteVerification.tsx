/*
 * Sends a code as soon as it opens, takes what the person types and asks for the account to be
 * deleted with it. `CodePage` does the showing, and is steered through its ref when a code
 * couldn't be sent or was wrong.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { BUTTONS_TXT } from '../../../shared/strings/BUTTONS_TXT';
import { CodePage, type CodePageHandle } from '../CodePage';
import type { DeletionActions } from '../createDeletionActions';
import type { WithUser } from '../LoginOptions';
import { useAttempt } from '../useAttempt';

interface AccountDeleteVerificationProps {
  dark?: boolean;
  /** The bundle's own. */
  actions: DeletionActions;
  /** Nobody is logged in any more. */
  onDeleted: () => void;
}

/** Takes the code that ends an account. */
export const AccountDeleteVerification = ({ dark, actions, onDeleted }: AccountDeleteVerificationProps) => {
  const dispatch = useDispatch();
  const { getState } = useStore<WithUser>();
  // Read once and kept, so the page goes on showing the number even when the user data in the
  // store changes.
  const [phoneNumber] = useState(() => getState().common.user.data.phone_number ?? '');
  const page = useRef<CodePageHandle>(null);
  const [isBusy, begin] = useAttempt();

  const sendOtp = (): void => {
    const onOtpSent = (isSent: boolean): void => {
      // Only a failed sending needs an answer: the person may ask again at once. The page may be
      // gone by then, hence the optional call.
      if (!isSent) page.current?.allowResend();
    };
    dispatch(actions.sendOtpForDeleteFlow({ onOtpSent }));
  };
  // As an effect event it needs no place in the dependencies, so the effect sends the code on
  // opening and not on every render.
  const sendFirst = useEffectEvent(sendOtp);
  useEffect(() => sendFirst(), []);

  const deleteAccount = (otp: string): void => {
    const end = begin();
    // Without an `end` this attempt may not start, so no second deletion is dispatched.
    if (!end) return;
    dispatch(
      actions.deleteUserAccount({
        otp,
        // Also for who has turned back meanwhile: there is no account to turn back to.
        onSuccess: onDeleted,
        // A wrong code and a failure both close the attempt through `end`, so another can follow.
        // Success doesn't call it, as `onDeleted` leads away.
        onInvalidOtp: () => end(() => page.current?.showWrongCode()),
        onFailed: () => end(() => {}),
      }),
    );
  };

  return (
    <CodePage
      ref={page}
      buttonTitle={BUTTONS_TXT.DELETE_YOUR_ACCOUNT}
      dark={dark}
      isBusy={isBusy}
      note="With this code your account ends, and you are logged out."
      onResend={sendOtp}
      onSubmit={deleteAccount}
      phoneNumber={phoneNumber}
      testID="deleteOtp"
      text="We’ve sent an OTP to your phone number"
      title="Deleting Account"
    />
  );
};
