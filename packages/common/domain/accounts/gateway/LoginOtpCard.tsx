/*
 * Takes a one-time code, typed or read from a text message, and gives it to the owner through
 * onNext. The owner's verdict comes back through the ref by way of useVerdict, which locks the
 * card once the code is right. Beside that runs a countdown to the moment when another code may be
 * asked for, and a resend restarts both the countdown and the listening for a message.
 */
import { useReducer, useState, type Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useTryOnline } from '../../../frame/network/useTryOnline';
import { LOGIN_CONSTANTS } from '../../../shared/constants/LOGIN_CONSTANTS';
import { commonStrings } from '../../../shared/strings/commonStrings';
import { removeNonNumeric } from '../../../shared/utilities/textCleaners';
import { useSecondsUntil } from '../../../shared/utilities/useSecondsUntil';
import { LoginInputBox } from '../../../ui/fields/login/LoginInputBox';
import { SmsCodeListener } from '../../../ui/fields/parts/SmsCodeListener';
import { RoleText } from '../../../ui/text/RoleText';
import { RESEND_PAUSE } from '../useAttempt';
import type { LoginCardHandle } from './LoginCardHandle';
import { useVerdict } from './useVerdict';
import { CardLink, VerifyCard } from './VerifyCard';

export interface LoginOtpCardProps {
  ref?: Ref<LoginCardHandle>;
  onNext: (otp: string) => void;
  /** Where the code goes. */
  phoneNumber: string;
  /** How far it has come, for who asks for the first one here. */
  delivery?: CodeDelivery;
  onOtpResend: () => void;
  /** The code was right, and the person has seen it. */
  onTickAnimationFinish: () => void;
  onEdit: () => void;
  /**
   * Goes together with onLoginWithPswd, which the link calls.
   */
  showLoginWithPswd?: boolean;
  onLoginWithPswd?: () => void;
  hideEditButton?: boolean;
  /** The code went to an e-mail address. */
  isEmail?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  /** The code opens an account. */
  isNewUser?: boolean;
  disableAutoFocus?: boolean;
  /**
   * Serves as the busy state too: it locks the field, the links and submitting.
   */
  disableVerify?: boolean;
  /** Until another code may be asked for, in milliseconds. */
  resendPause?: number;
}

export type CodeDelivery = 'asked' | 'sent' | 'failed';

/**
 * The start of the line above the field; the phone number or the address follows it.
 */
const DELIVERIES: Readonly<Record<CodeDelivery, string>> = {
  asked: 'We’re sending a code to',
  sent: 'We sent a code to',
  failed: 'We couldn’t send a code to',
};

/**
 * The address goes first: a new user whose code went by e-mail is asked about the email and
 * doesn't see the title for a new account.
 */
const titleFor = (isEmail: boolean, isNewUser: boolean): string => {
  if (isEmail) return 'Is this your email?';
  return isNewUser ? 'Create your account' : commonStrings.ENTER_OTP;
};

/** Takes the one-time code of a login. */
export const LoginOtpCard = ({
  ref,
  onNext,
  phoneNumber,
  delivery = 'sent',
  onOtpResend,
  onTickAnimationFinish,
  onEdit,
  showLoginWithPswd = false,
  onLoginWithPswd,
  hideEditButton = false,
  isEmail = false,
  buttonStyle,
  isNewUser = false,
  disableAutoFocus = false,
  disableVerify = false,
  resendPause = RESEND_PAUSE,
}: LoginOtpCardProps) => {
  const [otp, setOtp] = useState('');
  // A moment in time, not a remainder. With a resendPause of 30000 the link appears 30 seconds
  // after mounting, and a later change of the prop counts only from the next resend.
  const [resendAt, setResendAt] = useState(() => Date.now() + resendPause);
  // Counts the messages waited for. It is the key of SmsCodeListener, so each step up makes React
  // mount a fresh listener.
  const [message, awaitNextMessage] = useReducer((count: number) => count + 1, 0);
  const seconds = useSecondsUntil(resendAt);
  // Setting the moment to 0, long past, ends the countdown, and the resend link takes its place.
  const { field, isRight } = useVerdict(ref, LOGIN_CONSTANTS.WRONG_OTP, () => setResendAt(0));
  // A right code keeps the card locked while its tick is shown, so the same code can't be handed
  // on twice.
  const isLocked = disableVerify || isRight;

  const submit = (): void => {
    if (!isLocked && field.current?.checkValidation()) onNext(otp);
  };

  // Empties the field first, so that the old code isn't submitted in place of the new one.
  // onOtpResend comes last: if the owner allows another resend straight away, that update is
  // queued after the new pause and wins over it.
  const resend = (): void => {
    field.current?.clear();
    setResendAt(Date.now() + resendPause);
    awaitNextMessage();
    onOtpResend();
  };
  // A retry after a failed delivery takes the same path as a press on the link, with a cleared
  // field and a new pause.
  useTryOnline(delivery === 'failed', resend);

  return (
    <VerifyCard
      buttonStyle={buttonStyle}
      buttonTitle="Verify"
      isBusy={disableVerify}
      isDone={isRight}
      onEdit={hideEditButton ? undefined : onEdit}
      onSubmit={submit}
      onTickAnimationFinish={onTickAnimationFinish}
      options={
        <>
          {seconds > 0 ? (
            <RoleText kind="note" tone="quiet">
              {`${commonStrings.RESENT_IN}${seconds}${commonStrings.SEC}`}
            </RoleText>
          ) : (
            <CardLink
              disabled={isLocked}
              onPress={resend}
              testID="loginOtpResend"
              title={commonStrings.RESEND_OTP}
            />
          )}
          {showLoginWithPswd && (
            <CardLink
              disabled={isLocked}
              onPress={() => onLoginWithPswd?.()}
              title={commonStrings.LOGIN_WITH_PASSWORD}
            />
          )}
        </>
      }
      testID="loginOtp"
      text={`${DELIVERIES[delivery]} ${phoneNumber}`}
      title={titleFor(isEmail, isNewUser)}
    >
      {!isEmail && <SmsCodeListener key={message} onCode={setOtp} />}
      <LoginInputBox
        ref={field}
        autoFocus={!disableAutoFocus}
        editable={!isLocked}
        // A code that is pasted may bring its message.
        onChangeText={(text) => setOtp(removeNonNumeric(text))}
        onSubmitEditing={submit}
        placeholder="OTP"
        resourceId="loginOtpField"
        showRenderCross
        type="otp"
        value={otp}
      />
    </VerifyCard>
  );
};
