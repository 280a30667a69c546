/*
 * Takes the code sent to a new phone number and connects the code page to the store. A submitted
 * code goes out with verifyPhone, and the answer in onOtpVerified either shows the mistake on the
 * page or leaves the screen and hands the code to whoever opened it. Asking for another code is a
 * path of its own through initSendOtp, outside the attempt that makes the page busy.
 */
import { useRef } from 'react';
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { leaveScreen } from '../../../frame/start/BackHandlerWrapper';
import { initSendOtp, verifyPhone, type ProfileOtpParams } from '../accountActions';
import { CodePage, type CodePageHandle } from '../CodePage';
import { useAttempt } from '../useAttempt';

interface ProfileOtpScreenProps {
  navigation: Pick<NavigationProp<ParamListBase>, 'canGoBack' | 'goBack'>;
  route: { params: ProfileOtpParams };
  /** Which word of the text message is the code, counted from 0. */
  otpPosition?: number;
}

/** Takes the code that makes a new number somebody's own. */
export const ProfileOtpScreen = ({ navigation, route, otpPosition }: ProfileOtpScreenProps) => {
  const { phoneNumber, source, markVerifySuccess } = route.params;
  const dispatch = useDispatch();
  const page = useRef<CodePageHandle>(null);
  const [isBusy, begin] = useAttempt();

  const verify = (otp: string): void => {
    const end = begin();
    // Without an end function no attempt was begun, so nothing is dispatched.
    if (!end) return;
    const onOtpVerified = (isRight: boolean): void =>
      end(() => {
        if (!isRight) return page.current?.showWrongCode();
        // The screen is left before markVerifySuccess runs, so whatever that callback starts comes
        // after the leaving.
        leaveScreen(navigation);
        markVerifySuccess?.(otp);
      }, isRight);
    dispatch(verifyPhone({ userdata: { phone: phoneNumber, otp }, source, onOtpVerified }));
  };

  const resend = (): void => {
    const onOtpSent = (isSent: boolean): void => {
      // Only a failure needs handling: the page may then offer another code again.
      if (!isSent) page.current?.allowResend();
    };
    dispatch(initSendOtp({ phone: phoneNumber, resend: true, source, onOtpSent }));
  };

  return (
    <CodePage
      ref={page}
      buttonTitle="Verify"
      isBusy={isBusy}
      note="From then on you log in with this number."
      onResend={resend}
      onSubmit={verify}
      otpPosition={otpPosition}
      phoneNumber={phoneNumber}
      testID="profileOtp"
      text="We’ve sent a code to your new number"
      title="Is this your number?"
    />
  );
};
