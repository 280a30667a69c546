/*
 * Shows where a code was sent, takes the code and hands it to the caller, who does the checking.
 * The caller answers through the handle: showWrongCode marks the field, allowResend ends the wait
 * for another code. The page itself keeps the typed digits and the moment from which a resend is
 * allowed. A resend starts over with an empty field and a new pause.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { LOGIN_CONSTANTS } from '../../shared/constants/LOGIN_CONSTANTS';
import { commonStrings } from '../../shared/strings/commonStrings';
import { removeNonNumeric } from '../../shared/utilities/textCleaners';
import { useSecondsUntil } from '../../shared/utilities/useSecondsUntil';
import { PressArea } from '../../ui/buttons/PressArea';
import { PrimaryButton } from '../../ui/buttons/PrimaryButton';
import type { FieldControl } from '../../ui/fields/core/FieldControl';
import { OtpAutoReadInput } from '../../ui/fields/OtpAutoReadInput';
import { Screen } from '../../ui/screens/Screen';
import { RoleText } from '../../ui/text/RoleText';
import { RESEND_PAUSE } from './useAttempt';

export interface CodePageHandle {
  showWrongCode: () => void;
  /** No code is on its way: another one may be asked for at once. */
  allowResend: () => void;
}

interface CodePageProps {
  ref?: Ref<CodePageHandle>;
  title: string;
  /** Where the code went. */
  text: string;
  phoneNumber: string;
  /** What the code leads to. */
  note: string;
  buttonTitle: string;
  /**
   * Held by the caller while a code is being checked: the field can't be edited, and neither
   * submitting nor resending does anything.
   */
  isBusy: boolean;
  onSubmit: (otp: string) => void;
  /**
   * The new pause has already begun by then; if no code could be sent, the caller lifts it with
   * allowResend.
   */
  onResend: () => void;
  /** Which word of the text message is the code, counted from 0. */
  otpPosition?: number;
  dark?: boolean;
  testID: string;
}

/** Asks who is logged in already for a code, before something important. */
export const CodePage = ({
  ref,
  title,
  text,
  phoneNumber,
  note,
  buttonTitle,
  isBusy,
  onSubmit,
  onResend,
  otpPosition,
  dark = false,
  testID,
}: CodePageProps) => {
  const field = useRef<FieldControl>(null);
  const [otp, setOtp] = useState('');
  // A moment in milliseconds, not a duration. The first pause runs from the first render, so the
  // page expects a code to have been sent by then.
  const [resendAt, setResendAt] = useState(() => Date.now() + RESEND_PAUSE);
  const [attempt, setAttempt] = useState(0);
  const seconds = useSecondsUntil(resendAt);
  useImperativeHandle(ref, () => ({
    showWrongCode: () => field.current?.showError(LOGIN_CONSTANTS.WRONG_OTP),
    // Time 0 is long past, so the countdown gives way to the resend button.
    allowResend: () => setResendAt(0),
  }));

  // Reached from the button and from the keyboard. The button is disabled while the code is empty
  // but the keyboard isn't, so the field is asked here as well.
  const submit = (): void => {
    if (!isBusy && field.current?.checkValidation()) onSubmit(otp);
  };
  const resend = (): void => {
    setOtp('');
    // The number is the field's key: a changed key makes React discard the old field and mount a
    // new one.
    setAttempt(attempt + 1);
    setResendAt(Date.now() + RESEND_PAUSE);
    // Comes last, so that an allowResend called from within it is applied after the pause and
    // wins.
    onResend();
  };

  return (
    <Screen
      contentStyle={styles.content}
      dark={dark}
      footer={
        <View style={styles.footer}>
          <PrimaryButton
            disabled={otp === ''}
            isBusy={isBusy}
            onPress={submit}
            testID={`${testID}Button`}
            title={buttonTitle}
          />
        </View>
      }
      testID={testID}
    >
      <View style={styles.words}>
        <RoleText kind="title">{title}</RoleText>
        <RoleText tone="quiet">{text}</RoleText>
        <RoleText kind="heading">{phoneNumber}</RoleText>
      </View>
      <OtpAutoReadInput
        // With another code the phone listens for another message.
        key={attempt}
        refCallback={(control) => {
          // Follows the field across resends, so that submit and showWrongCode reach the one on
          // screen.
          field.current = control;
        }}
        autoFocus
        darkMode={dark}
        editable={!isBusy}
        errorText="Enter the code from the text message"
        // A code that is pasted may bring its message.
        onChangeText={(typed) => setOtp(removeNonNumeric(typed))}
        onSubmitEditing={submit}
        placeholder="OTP"
        position={otpPosition}
        resourceId={`${testID}Field`}
        value={otp}
      />
      <View style={styles.resend}>
        {seconds > 0 ? (
          <RoleText kind="note" tone="quiet">
            {`${commonStrings.RESENT_IN}${seconds}${commonStrings.SEC}`}
          </RoleText>
        ) : (
          <PressArea disabled={isBusy} hitSlop={12} onPress={resend}>
            <RoleText tone="accent">{commonStrings.RESEND_OTP}</RoleText>
          </PressArea>
        )}
      </View>
      <RoleText kind="note" tone="quiet">
        {note}
      </RoleText>
    </Screen>
  );
};

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, rowGap: 20 },
  words: { rowGap: 4, marginTop: 8 },
  resend: { flexDirection: 'row', justifyContent: 'center' },
  footer: { padding: 16 },
});
