import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import type { Tracker } from '../../../frame/analytics/createTracker';
import { gaId } from '../../../frame/network/gaId';
import type { NetInfoState } from '../../../frame/network/netInfo';
import type { CommonState } from '../../../frame/state/common/commonSlice';
import type { UserState } from '../../../frame/state/common/user';
import { NewBridgeModule } from '../../../platform/NewBridgeModule';
import type { TrueProfile } from '../../../platform/TruecallerModule';
import { LOGIN_CONSTANTS } from '../../../shared/constants/LOGIN_CONSTANTS';
import { INDIA } from '../../../ui/fields/core/shapeText';
import { showNewToast } from '../../../ui/toasts/toastActions';
import { initEditProfileOnLogin, LoginActions, type LoginProfileEdit } from '../accountActions';
import { Analytics } from '../accountEvents';
import { useAttempt } from '../useAttempt';
import type { Turn } from './FlipView';
import type { LoginStepName, LoginSteps } from './LOGIN_STEP_CARDS';
import type { LoginCardHandle } from './LoginCardHandle';
import type { OwnerDetails } from './LoginDetailsCard';
import { wholeNumber, type TypedPhone } from './LoginPhoneCard';

interface State {
  common: Pick<CommonState, 'user' | 'onboarding'>;
  netInfo?: NetInfoState;
}

interface FlipLoginOptions {
  steps: LoginSteps;
  firstStep: LoginStepName;
  /** A number that is known already. */
  phone?: TypedPhone;
  /** Proves a number by a call that nobody has to answer. Nothing, where that can't be done. */
  verifyByCall?: (phone: string) => Promise<TrueProfile> | undefined;
  trackEvent: Tracker['trackEvent'];
  /** The card that follows once somebody is logged in. Without one the login is complete. */
  stepAfterLogin: (isNewUser: boolean, user: UserState) => LoginStepName | undefined;
  onLoginComplete: (user: UserState) => void;
  /** An owner who has just signed up has told who they are. */
  onOwnerReady: (user: UserState) => void;
}

/** Less than this after the last press, another one is a slip. In milliseconds. */
const SLIP = 1000;
const { EVENT_CATEGORY, EVENT_ACTION, EVENT_LABEL } = Analytics;
const { TYPE_USER, SOURCE_LOGIN_SIGNUP, SOURCE_OTP_SCREEN, SOURCE_USERDETAILS_SCREEN } = LOGIN_CONSTANTS;

/** What the back end is told of an owner; their address joins it on the way. */
const ownerProfile = (name: string): LoginProfileEdit => ({
  userdata: {
    name,
    profiles_attributes: { profile_details: {}, profile_type: TYPE_USER, is_owner: true },
  },
  source: SOURCE_USERDETAILS_SCREEN,
});

const withEmailCode = ({ userdata, ...edit }: LoginProfileEdit, email: string, otp: string) => ({
  ...edit,
  userdata: {
    ...userdata,
    email,
    profiles_attributes: { ...userdata.profiles_attributes, email_params: { email, otp, ga_id: gaId() } },
  },
  source: SOURCE_OTP_SCREEN,
});

/** Answers whether a press counts: on each card the first does, and then one a second. */
const usePressGuard = (step: LoginStepName) => {
  const last = useRef({ step, time: -Infinity });
  return (): boolean => {
    const time = performance.now();
    if (last.current.step === step && time - last.current.time < SLIP) return false;
    last.current = { step, time };
    return true;
  };
};

/** A login that goes from card to card. */
export const useFlipLogin = ({
  steps,
  firstStep,
  phone: knownPhone = { dialCode: INDIA, number: '' },
  verifyByCall,
  trackEvent,
  stepAfterLogin,
  onLoginComplete,
  onOwnerReady,
}: FlipLoginOptions) => {
  const { dispatch, getState } = useStore<State>();
  const isNewUser = useSelector(({ common }: State) => common.onboarding.isNewUser);
  const [{ step, turn }, setCard] = useState<{ step: LoginStepName; turn?: Turn }>({ step: firstStep });
  const [phone, setPhone] = useState(knownPhone);
  const [details, setDetails] = useState<OwnerDetails>({ name: '', email: '' });
  /** What was told of who signs up, until their address is proved. */
  const profile = useRef(ownerProfile(''));
  const [isBusy, begin] = useAttempt();
  const [refusal, setRefusal] = useState('');
  const [isAwaitingCall, setAwaitingCall] = useState(false);
  const card = useRef<LoginCardHandle>(null);
  const counts = usePressGuard(step);
  const phoneNumber = wholeNumber(phone);

  const { screenName } = steps[step];
  useEffect(() => NewBridgeModule.screenNameEvent(screenName, ''), [screenName]);

  const turnTo = (next: LoginStepName, direction: Turn = 'left'): void =>
    setCard({ step: next, turn: direction });

  /** Begins what a card's button does. Answers with how to end it, or nothing when the press doesn't count. */
  const start = () => {
    const isFirst = counts();
    if (getState().netInfo?.status !== 'offline') return isFirst ? begin() : undefined;
    dispatch(showNewToast(LOGIN_CONSTANTS.NO_INTERNET_TOAST_MESSAGE));
    Keyboard.dismiss();
    return undefined;
  };

  const goOn = (): void => {
    const { user, onboarding } = getState().common;
    const next = stepAfterLogin(onboarding.isNewUser, user);
    if (next) turnTo(next);
    else onLoginComplete(user);
  };

  type End = NonNullable<ReturnType<typeof start>>;

  /** The proof is as good as a code. */
  const logInByProof = (trueProfile: TrueProfile, end: End, fail: () => void): void => {
    const postTruecallerVerification = (isThere: boolean): void => (isThere ? end(goOn) : fail());
    dispatch(
      LoginActions.checkValuePresentInSystem({
        phoneNo: trueProfile.phoneNumber,
        source: LOGIN_CONSTANTS.TRUECALLER,
        trueProfile,
        postTruecallerVerification,
      }),
    );
  };

  /** Truecaller knows whose phone it is. Who doesn't want to be told apart by it types their number. */
  const logInByTruecaller = (ask: () => Promise<TrueProfile> | undefined): void => {
    const end = start();
    if (!end) return;
    const turnToPhone = (): void => end(() => turnTo('PHONE_NO_SELLER'));
    const asked = ask() ?? Promise.reject(new Error('Truecaller is missing'));
    asked.then((proof) => logInByProof(proof, end, turnToPhone), turnToPhone);
  };

  const askForCode = (typed: TypedPhone, end: End): void => {
    const turnToCode = (): void => end(() => turnTo('OTP_SELLER'));
    dispatch(
      LoginActions.checkValuePresentInSystem({
        phoneNo: wholeNumber(typed),
        source: SOURCE_LOGIN_SIGNUP,
        onSuccess: turnToCode,
        onOtpSent: (isSent, message) => {
          end(() => {});
          if (isSent) return;
          card.current?.allowResend?.();
          if (message) card.current?.showWrongOtpError(message);
        },
      }),
    );
  };

  const sendCode = (typed: TypedPhone): void => {
    const end = start();
    if (!end) return;
    setPhone(typed);
    trackEvent(EVENT_CATEGORY.SIGNIN, EVENT_ACTION.SIGNIN_INIT, EVENT_LABEL.signinInitNoError);
    const goByCode = (): void => askForCode(typed, end);
    const call = verifyByCall?.(wholeNumber(typed));
    if (!call) return goByCode();
    setAwaitingCall(true);
    call.then(
      (proof) => {
        setAwaitingCall(false);
        logInByProof(proof, end, goByCode);
      },
      () => {
        setAwaitingCall(false);
        goByCode();
      },
    );
  };

  /** Shows on the card how an attempt ended. Who has turned back meanwhile is logged in without a tick. */
  const attempt = () => {
    const end = start();
    return (
      end &&
      ((isRight: boolean, message = ''): void =>
        end(() => {
          setRefusal(isRight ? '' : message);
          if (!isRight) card.current?.showWrongOtpError(message);
          else if (card.current) card.current.showCorrectOtpTick();
          else goOn();
        }))
    );
  };

  const logInByCode = (otp: string): void => {
    const onOTPVerificationDone = attempt();
    if (!onOTPVerificationDone) return;
    const source = LOGIN_CONSTANTS.LOGIN_WITH_OTP;
    dispatch(
      getState().common.onboarding.isNewUser
        ? LoginActions.initiateSignup({
            user: { profiles_attributes: [{ profile_type: TYPE_USER }] },
            phone: phoneNumber,
            otp,
            source,
            onOTPVerificationDone,
          })
        : LoginActions.initiateLogin({
            userdata: { phone: phoneNumber, otp },
            source,
            onOTPVerificationDone,
          }),
    );
  };

  const logInByPassword = (password: string): void => {
    const onPasswordVerificationDone = attempt();
    if (!onPasswordVerificationDone) return;
    dispatch(
      LoginActions.initiateLogin({
        userdata: { phone: phoneNumber, password },
        source: LOGIN_CONSTANTS.LOGIN_WITH_PASSWORD,
        onPasswordVerificationDone,
      }),
    );
  };

  const finishSignUp = (): void => onOwnerReady(getState().common.user);

  /** Stores who somebody is. Their address comes first: it may be somebody else's. */
  const sendDetails = (told: OwnerDetails, edit = ownerProfile(told.name)): void => {
    const end = start();
    if (!end) return;
    setDetails(told);
    profile.current = edit;
    const stay = (): void => end(() => {});
    if (!told.email) {
      dispatch(initEditProfileOnLogin({ ...edit, onSuccess: () => end(finishSignUp), onFailed: stay }));
      return;
    }
    dispatch(
      LoginActions.checkValuePresentInSystem({
        emailId: told.email,
        source: SOURCE_USERDETAILS_SCREEN,
        profileType: edit.userdata.profiles_attributes?.profile_type,
        payloadForEditProfile: { ...edit, onFailed: stay },
        navigateToSellerEmailOTPCard: () => end(() => turnTo('EMAIL_OTP_SELLER')),
        navigateToUploadListing: () => end(finishSignUp),
        onOtpSent: (isSent) => !isSent && stay(),
      }),
    );
  };

  const sendEmailCode = (otp: string): void => {
    const end = start();
    if (!end) return;
    dispatch(
      initEditProfileOnLogin({
        ...withEmailCode(profile.current, details.email, otp),
        onSuccess: () => end(finishSignUp),
        onFailed: () => end(() => card.current?.showWrongOtpError()),
      }),
    );
  };

  const resend = (to: { phone: string } | { email: string }): void => {
    NewBridgeModule.startSMSRetrievel?.();
    const onOtpSent = (isSent: boolean): void => {
      if (!isSent) card.current?.allowResend?.();
    };
    dispatch(LoginActions.initSendOtp({ ...to, resend: true, onOtpSent }));
  };

  return {
    step,
    turn,
    turnTo,
    start,
    isBusy,
    /** Why the last attempt with a code or a password failed. */
    refusal,
    /** Nothing else can be done meanwhile. */
    isAwaitingCall,
    isNewUser,
    phone,
    phoneNumber,
    details,
    /** Of the card on show, if it takes a code or a password. */
    card,
    goOn,
    /** Nothing more is to be told. */
    complete: () => onLoginComplete(getState().common.user),
    logInByTruecaller,
    sendCode,
    resendCode: () => resend({ phone: phoneNumber }),
    logInByCode,
    logInByPassword,
    sendDetails,
    resendEmailCode: () => resend({ email: details.email }),
    sendEmailCode,
  };
};

export type FlipLogin = ReturnType<typeof useFlipLogin>;
