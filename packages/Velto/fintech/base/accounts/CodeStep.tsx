/*
 * Shows the login step that asks for a code or a password. `CodeStep` picks the field by
 * `login.usePassword` and passes its own props on to it. The fields write what is typed to the
 * store through `PocProfileActions`, and take the error, the busy flag and the resend time from
 * `login`. Typing in either field calls `login.hideError` before the store is updated. Submitting
 * is left to `onSubmit`, which comes from outside.
 */
import { useEffect, useReducer, useRef } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { commonStrings } from '@tavreno/common/shared/strings/commonStrings';
import { useSecondsUntil } from '@tavreno/common/shared/utilities/useSecondsUntil';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import type { FieldControl } from '@tavreno/common/ui/fields/core/FieldControl';
import { LoginInputBox } from '@tavreno/common/ui/fields/login/LoginInputBox';
import { keepsFocus } from '@tavreno/common/ui/fields/parts/keepsFocus';
import { SmsCodeListener } from '@tavreno/common/ui/fields/parts/SmsCodeListener';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { PocProfileActions } from '../payrent/profile/PocProfileActions';
import { LOGIN_MODAL_IDS } from './LOGIN_MODAL_IDS';
import { LoginModalOtpInput, type OtpInputHandle } from './LoginModalOtpInput';
import type { LoginStepProps } from './LoginStepProps';

/**
 * All but the title goes to `PressArea` as it is.
 */
interface TextButtonProps {
  title: string;
  onPress: () => void;
  disabled?: boolean;
  testID?: string;
}

/**
 * The caller's props are spread last and so win over the defaults. The `hitSlop` of 12 widens the
 * touch area beyond the small text.
 */
const TextButton = ({ title, ...rest }: TextButtonProps) => (
  <PressArea {...keepsFocus} hitSlop={12} {...rest}>
    <RoleText kind="note" tone="accent">
      {title}
    </RoleText>
  </PressArea>
);

const PasswordField = ({ login, onSubmit, styles }: LoginStepProps) => {
  const dispatch = useDispatch();
  // The input shows an error on command, not through a prop, so the text from `login` is pushed to
  // it through this ref.
  const field = useRef<FieldControl>(null);
  const { password, error, isBusy, hideError } = login;

  // An empty error is passed over. The effect hangs on the text, so an equal message is shown
  // again only after `error` has been something else in between.
  useEffect(() => {
    if (error) field.current?.showError(error);
  }, [error]);

  return (
    <View style={styles.field}>
      <LoginInputBox
        ref={field}
        autoFocus
        editable={!isBusy}
        // An old password may be weaker than today's rule.
        ignoreValidation
        onChangeText={(text) => {
          hideError();
          dispatch(PocProfileActions.updatePassword(text));
        }}
        onSubmitEditing={() => {
          // Takes the old message off the input before the next attempt.
          field.current?.hideError();
          onSubmit();
        }}
        placeholder={commonStrings.ENTER_PASSWORD}
        resourceId={LOGIN_MODAL_IDS.MODAL_PASSWORD_INPUT}
        showDarkMode
        showEyeForSecureEntry
        type="password"
        value={password}
      />
    </View>
  );
};

/**
 * A code read from an SMS goes into the boxes through their handle, not straight to the store, so
 * the boxes are the one place where it enters.
 */
const CodeField = ({ login, onSubmit, styles }: LoginStepProps) => {
  const dispatch = useDispatch();
  const boxes = useRef<OtpInputHandle>(null);
  // A counter used as the listener's key. Going from 0 to 1 makes React drop the old listener and
  // mount a fresh one for the next message.
  const [message, awaitNextMessage] = useReducer((count: number) => count + 1, 0);
  const { error, hideError, resendAt, resend, isBusy } = login;
  // While this is above 0 the countdown stands where the resend button will be.
  const seconds = useSecondsUntil(resendAt);

  const resendCode = (): void => {
    // Otherwise the digits of the old code would still stand in the boxes when the new message
    // comes.
    boxes.current?.handleTextChange('');
    awaitNextMessage();
    resend();
  };

  return (
    <View>
      <SmsCodeListener key={message} onCode={(code) => boxes.current?.handleTextChange(code)} />
      <LoginModalOtpInput
        ref={boxes}
        isOtpValid={!error}
        onChangeText={(text) => {
          hideError();
          dispatch(PocProfileActions.updateOtp(text));
        }}
        onSubmitEditing={onSubmit}
      />
      {error !== '' && (
        <RoleText aria-live="polite" kind="note" role="alert" style={styles.otpNotMatch}>
          {error}
        </RoleText>
      )}
      <View style={styles.options}>
        {seconds > 0 ? (
          <RoleText kind="note" testID={LOGIN_MODAL_IDS.RESEND_OTP_TIMER_TEXT} tone="quiet">
            {`${commonStrings.RESENT_IN}${seconds}${commonStrings.SEC}`}
          </RoleText>
        ) : (
          <TextButton
            disabled={isBusy}
            onPress={resendCode}
            testID={LOGIN_MODAL_IDS.RESEND_OTP_CTA}
            title={commonStrings.RESEND_OTP}
          />
        )}
        {login.mayUsePassword && (
          <>
            <View style={styles.dot} />
            <TextButton
              disabled={isBusy}
              onPress={() => login.choose(true)}
              title={commonStrings.LOGIN_WITH_PASSWORD}
            />
          </>
        )}
      </View>
    </View>
  );
};

/** Asks for the code that was sent, or for the password. */
export const CodeStep = (props: LoginStepProps) => {
  const { login, styles } = props;
  // Switching `usePassword` swaps one field component for the other, so the refs and the message
  // counter start over.
  const { usePassword, isBusy } = login;
  // The way to the password is offered inside `CodeField`, and only if `login.mayUsePassword` is
  // set. In password mode the way back to a code is offered without a condition.
  return (
    <View testID={LOGIN_MODAL_IDS.CONTENT_CONTAINER}>
      <View style={styles.heading} testID={LOGIN_MODAL_IDS.CONTENT_HEADER}>
        <RoleText kind="title">
          {usePassword ? commonStrings.ENTER_PASSWORD : commonStrings.ENTER_OTP}
        </RoleText>
        <View style={styles.phone}>
          <RoleText testID={LOGIN_MODAL_IDS.MOBILE_HEADING} tone="quiet">
            {`${usePassword ? 'For' : 'Sent to'} ${login.countryCode} ${login.mobileNo}`}
          </RoleText>
          <TextButton
            disabled={isBusy}
            onPress={login.editPhone}
            testID={LOGIN_MODAL_IDS.EDIT_CTA}
            title="Edit"
          />
        </View>
      </View>
      {usePassword ? <PasswordField {...props} /> : <CodeField {...props} />}
      {usePassword && (
        <TextButton
          disabled={isBusy}
          onPress={() => login.choose(false)}
          title={commonStrings.LOGIN_WITH_OTP}
        />
      )}
    </View>
  );
};
