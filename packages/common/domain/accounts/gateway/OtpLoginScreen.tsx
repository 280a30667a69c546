import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { Keyboard } from 'react-native';
import { useDispatch } from 'react-redux';
import { useFocusedBack } from '../../../frame/navigation/useFocusedBack';
import { leaveScreen } from '../../../frame/start/BackHandlerWrapper';
import { isIos } from '../../../platform/platform';
import { commonStrings } from '../../../shared/strings/commonStrings';
import { showNewToast } from '../../../ui/toasts/toastActions';
import { checkUserPresence, signInInit } from '../accountActions';
import { useAttempt } from '../useAttempt';
import { AnimatedLoginBackground, type LoginBackgroundHandle } from './AnimatedLoginBackground';
import { LoginCardFrame } from './FlipView';
import { LOGIN_STEP_CARDS, type LoginStep } from './LOGIN_STEP_CARDS';
import type { LoginCardHandle } from './LoginCardHandle';
import { LoginOtpCard, type CodeDelivery } from './LoginOtpCard';
import { VerifyCard } from './VerifyCard';

export interface OtpLoginParams {
  phoneNumber: string;
  /** Opens what comes next. Without it the screen closes. */
  onLoginComplete?: () => void;
  /** Anybody can send a link with any number: no code goes there before its reader wants one. */
  fromDeepLinks?: boolean;
}

interface OtpLoginScreenProps {
  navigation: Pick<NavigationProp<ParamListBase>, 'canGoBack' | 'goBack'>;
  route: { params: OtpLoginParams };
}

const STEP: LoginStep = {
  ...LOGIN_STEP_CARDS.OTP_SELLER,
  title: 'otpVerify',
  screenName: 'onboarding_OTP_Verify',
};

const COUNTRY = 'in';

/** Logs in with a number that the caller knows already: only the code is asked for. */
export const OtpLoginScreen = ({ navigation, route }: OtpLoginScreenProps) => {
  const { phoneNumber, onLoginComplete, fromDeepLinks = false } = route.params;
  const dispatch = useDispatch();
  const background = useRef<LoginBackgroundHandle>(null);
  const card = useRef<LoginCardHandle>(null);
  const [isBusy, begin] = useAttempt();
  const [isWanted, setWanted] = useState(!fromDeepLinks);
  const [delivery, setDelivery] = useState<CodeDelivery>('asked');

  const sendOtp = (): void => {
    dispatch(
      checkUserPresence({
        phoneNumber,
        country_url_name: COUNTRY,
        onOtpSent: () => {
          setDelivery('sent');
          dispatch(showNewToast(`Otp sent successfully on ${phoneNumber}`));
        },
        onOtpFail: () => {
          setDelivery('failed');
          card.current?.allowResend?.();
          dispatch(showNewToast('OTP could not be sent. Please click on Resend OTP'));
        },
      }),
    );
  };
  const sendFirst = useEffectEvent(sendOtp);
  useEffect(() => {
    if (isWanted) sendFirst();
  }, [isWanted]);

  const verifyOtp = (otp: string): void => {
    const end = begin();
    if (!end) return;
    dispatch(
      signInInit({
        userData: { phone: phoneNumber, country_url_name: COUNTRY, otp },
        source: 'onboarding',
        onOtpVerificationFinished: (isRight, message) =>
          end(() => {
            if (isRight) card.current?.showCorrectOtpTick();
            else card.current?.showWrongOtpError(message);
          }),
      }),
    );
  };

  const leave = (): void => leaveScreen(navigation);
  const goBack = (): void => background.current?.fadeOutText(leave);
  useFocusedBack(goBack);

  return (
    <AnimatedLoginBackground ref={background} animate currentScreen={STEP} onBack={goBack}>
      <LoginCardFrame height={isWanted ? STEP.style.height : undefined} top={STEP.style.top}>
        {isWanted ? (
          <LoginOtpCard
            ref={card}
            delivery={delivery}
            disableAutoFocus={isIos() && fromDeepLinks}
            disableVerify={isBusy}
            hideEditButton
            onEdit={goBack}
            onNext={verifyOtp}
            onOtpResend={() => {
              setDelivery('asked');
              sendOtp();
            }}
            onTickAnimationFinish={() => {
              background.current?.fadeOutText(onLoginComplete ?? leave);
              Keyboard.dismiss();
            }}
            phoneNumber={phoneNumber}
          />
        ) : (
          <VerifyCard
            buttonTitle={commonStrings.SEND_OTP}
            onSubmit={() => setWanted(true)}
            testID="loginAsk"
            text={`What this link shows belongs to ${phoneNumber}. We’ll send a code there.`}
            title="Is this your number?"
          />
        )}
      </LoginCardFrame>
    </AnimatedLoginBackground>
  );
};
