/*
 * Asks for a code by phone and trades it, with a new password typed twice, for a changed password.
 * On mount a code is requested unless the caller has done so already; typing and the SMS listener
 * both fill the same otp state. A submit checks the code and the passwords, begins an attempt and
 * dispatches the reset. The answer ends the attempt, and a good one marks the card as done, after
 * whose tick onDone is called.
 */
import { useEffect, useEffectEvent, useReducer, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import {
  initSendForgotPasswordOtp,
  resetPasswordWithOtpInitSeller,
} from '@tavreno/common/domain/accounts/accountActions';
import { VerifyCard } from '@tavreno/common/domain/accounts/gateway/VerifyCard';
import { useAttempt } from '@tavreno/common/domain/accounts/useAttempt';
import { removeNonNumeric } from '@tavreno/common/shared/utilities/textCleaners';
import type { FieldControl } from '@tavreno/common/ui/fields/core/FieldControl';
import { LoginInputBox } from '@tavreno/common/ui/fields/login/LoginInputBox';
import { SmsCodeListener } from '@tavreno/common/ui/fields/parts/SmsCodeListener';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { NewPasswordFields } from './NewPasswordFields';
import { isPasswordRight, NO_PASSWORD } from './passwordRules';
import { ResendOtpButton } from './ResendOtpButton';

interface ResetPasswordFormProps {
  phoneNumber: string;
  /** Who asks: a password that is changed from the profile logs nobody in. */
  source?: string;
  /** The code is on its way already. */
  isCodeSent?: boolean;
  /** The new password has logged its person in, and they have seen it. */
  onDone?: () => void;
}

/** Replaces a password: with a code that goes to the phone. */
export const ResetPasswordForm = ({
  phoneNumber,
  source,
  isCodeSent = false,
  onDone,
}: ResetPasswordFormProps) => {
  const dispatch = useSellerDispatch();
  const codeField = useRef<FieldControl>(null);
  const [otp, setOtp] = useState('');
  const [passwords, setPasswords] = useState(NO_PASSWORD);
  // Turns true at the first submit and isn't set back, so from then on the rules change between
  // met and missing as the person types.
  const [isChecked, setChecked] = useState(false);
  const [isRight, setRight] = useState(false);
  // Used as the key of SmsCodeListener: a higher count mounts a new listener in place of the old
  // one when another code is asked for.
  const [message, awaitNextMessage] = useReducer((count: number) => count + 1, 0);
  const [isBusy, begin] = useAttempt();

  const sendCode = (): void => void dispatch(initSendForgotPasswordOtp({ userdata: { phone: phoneNumber } }));
  const resendCode = (): void => {
    awaitNextMessage();
    sendCode();
  };
  // As an effect event it reads the phone number of the latest render without being a dependency.
  // A changed number alone therefore sends no further code; the effect runs on mount and when
  // isCodeSent changes.
  const sendFirst = useEffectEvent(sendCode);
  useEffect(() => {
    if (!isCodeSent) sendFirst();
  }, [isCodeSent]);

  const submit = (): void => {
    // Set before the checks, so that missing rules show red even when the code is what stops the
    // submit.
    setChecked(true);
    const hasCode = codeField.current?.checkValidation();
    // A field that isn't mounted gives undefined, which counts as no code. Both checks come before
    // begin, so a refused form leaves no attempt open.
    if (!hasCode || !isPasswordRight(passwords)) return;
    const end = begin();
    // The button and the keyboard of the last field both lead here. When begin gives no function
    // to end the attempt with, nothing is dispatched.
    if (!end) return;
    Keyboard.dismiss();
    dispatch(
      resetPasswordWithOtpInitSeller({
        userdata: { user: { phone: phoneNumber, otp, password: passwords.password } },
        source,
        // The outcome goes through end. True shows the tick; false leaves it off, and the code and
        // both passwords stay in their fields.
        onPasswordVerificationDone: (isStored) => end(() => setRight(isStored)),
      }),
    );
  };

  return (
    <VerifyCard
      buttonTitle="Change password"
      isBusy={isBusy}
      isDone={isRight}
      onSubmit={submit}
      onTickAnimationFinish={onDone}
      testID="resetPassword"
      text={`With the code that goes to ${phoneNumber}`}
      title="New password"
    >
      <SmsCodeListener key={message} onCode={setOtp} />
      <View style={styles.fields}>
        <LoginInputBox
          ref={codeField}
          editable={!isBusy}
          onChangeText={(text) => setOtp(removeNonNumeric(text))}
          placeholder="OTP"
          resourceId="resetPasswordOtp"
          type="otp"
          value={otp}
        />
        <View style={styles.resend}>
          <ResendOtpButton onResendClick={resendCode} />
        </View>
        <NewPasswordFields
          isBusy={isBusy}
          isChecked={isChecked}
          onChange={setPasswords}
          onSubmit={submit}
          value={passwords}
        />
      </View>
    </VerifyCard>
  );
};

const styles = StyleSheet.create({
  fields: { rowGap: 12 },
  resend: { alignItems: 'flex-start' },
});
