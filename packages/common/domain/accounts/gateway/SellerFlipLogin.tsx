import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { Tracker } from '../../../frame/analytics/createTracker';
import { useFocusedBack } from '../../../frame/navigation/useFocusedBack';
import type { UserState } from '../../../frame/state/common/user';
import { AnimatedLoginBackground } from './AnimatedLoginBackground';
import { FlipView } from './FlipView';
import { LOGIN_STEP_CARDS, type LoginStepName, type LoginSteps } from './LOGIN_STEP_CARDS';
import { LOGIN_CARDS, type LoginCards } from './loginCards';
import type { TypedPhone } from './LoginPhoneCard';
import { useFlipLogin } from './useFlipLogin';

/** What a bundle says of its login by cards. */
export interface FlipLoginBundle {
  trackEvent: Tracker['trackEvent'];
  steps?: LoginSteps;
  firstStep?: LoginStepName;
  /** More cards, or others in place of the usual ones. */
  cards?: LoginCards;
  /** The card that follows once somebody is logged in. Nothing, when the login is complete. */
  stepAfterLogin?: (isNewUser: boolean, user: UserState) => LoginStepName | undefined;
  /** A number that is known already. */
  phone?: TypedPhone;
  verifyByCall?: Parameters<typeof useFlipLogin>[0]['verifyByCall'];
  /** Hears of every press on back, slips included. */
  onBack?: (step: LoginStepName) => void;
  /** How many homes there are to look at. */
  count?: number;
  /** For owners who have come for something else than a login. Without it they get no link. */
  onPostProperty?: () => void;
}

interface SellerFlipLoginProps extends FlipLoginBundle {
  onLoginComplete: (user: UserState) => void;
  onOwnerReady: (user: UserState) => void;
  /** Leads out of a login that isn't through. */
  leave: () => void;
  /** Called at every press that leads out of it, slips included. */
  onBackPress?: () => void;
  /** Without it a login can't be skipped. */
  onLoginSkip?: () => void;
  /** Without it whoever signs up has to finish, or to leave. */
  onSignUpSkip?: () => void;
  /** Who is new gives their name and address before they go on. */
  showSignUpDetails?: boolean;
}

const SLIP = 1000;
/** Whoever stands before these is logged in. */
const SIGN_UP_STEPS: readonly LoginStepName[] = [
  'CITY_SELECT_SELLER',
  'COMPLETE_PROFILE',
  'EMAIL_OTP_SELLER',
];

/** A login on a card that turns from step to step. */
export const SellerFlipLogin = ({
  steps = LOGIN_STEP_CARDS,
  firstStep = 'PHONE_NO_SELLER',
  cards,
  phone,
  verifyByCall,
  showSignUpDetails = false,
  stepAfterLogin = (isNewUser) => (isNewUser && showSignUpDetails ? 'COMPLETE_PROFILE' : undefined),
  trackEvent,
  onBack,
  count,
  onPostProperty,
  onLoginComplete,
  onOwnerReady,
  leave,
  onBackPress,
  onLoginSkip,
  onSignUpSkip,
}: SellerFlipLoginProps) => {
  const login = useFlipLogin({
    steps,
    firstStep,
    phone,
    verifyByCall,
    trackEvent,
    stepAfterLogin,
    onLoginComplete,
    onOwnerReady,
  });
  const lastBack = useRef(-Infinity);
  const { step } = login;
  const card = { ...LOGIN_CARDS, ...cards }[step];
  const onSkip = SIGN_UP_STEPS.includes(step) ? onSignUpSkip : onLoginSkip;

  const goBack = (): void => {
    const now = performance.now();
    const isSlip = now - lastBack.current < SLIP;
    if (!isSlip) lastBack.current = now;
    onBack?.(step);
    if (step === firstStep) onBackPress?.();
    if (!isSlip) card?.goBack?.(login, { leave, skipSignUp: onSignUpSkip ?? leave });
  };
  useFocusedBack(goBack);

  return (
    <AnimatedLoginBackground
      animate
      count={count}
      currentScreen={{ ...steps[step], showSkip: Boolean(onSkip) }}
      onBack={card?.goBack && goBack}
      onPostProperty={step === firstStep ? onPostProperty : undefined}
      onSkip={onSkip}
      showDropCallScreen={login.isAwaitingCall}
      trackEvent={trackEvent}
    >
      <FlipView
        containerStyle={styles.container}
        face={step}
        faceStyle={{ ...steps[step].style, ...(card?.height !== undefined && { height: card.height }) }}
        faceView={() => card?.draw(login)}
        turn={login.turn}
      />
    </AnimatedLoginBackground>
  );
};

const styles = StyleSheet.create({ container: { flex: 1, alignItems: 'center' } });
