/*
 * Holds the behaviour of the login form, apart from its looks. What is typed and the current step
 * live in the store, while the busy flag, the error and the resend time belong to the component.
 * Submitting sends the number at the phone step and the code or password otherwise; outcomes come
 * back through callbacks handed over with the dispatched actions. A login that appears in the
 * store from elsewhere finishes the form too, and unmounting tidies the form's part of the store.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { RESEND_PAUSE, useAttempt } from '@tavreno/common/domain/accounts/useAttempt';
import { getIsLoggedIn } from '@tavreno/common/domain/accounts/UserSelectors';
import { EA, EC } from '@tavreno/common/frame/analytics/suiteEvents';
import { POCLoginActions } from '@tavreno/common/frame/state/common/POCLoginActions';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { whenIdle } from '@tavreno/common/platform/whenIdle';
import { LOGIN_CONSTANTS } from '@tavreno/common/shared/constants/LOGIN_CONSTANTS';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { INDIA } from '@tavreno/common/ui/fields/core/shapeText';
import { PocProfileActions } from '../payrent/profile/PocProfileActions';
import { trackEvent } from '../shared/analytics';
import { useSuiteSelector } from '../shared/state/useSuiteSelector';
import { AuthSelectors, LOGIN_STEPS } from './AuthSelectors';

/** The login's two steps: a number that gets a code, then the code or a password. */
export const useLogin = (onLoggedIn: () => void) => {
  const dispatch = useDispatch();
  const state = useSuiteSelector((all) => all.pocProfileReducer);
  const isNewUser = useSuiteSelector(AuthSelectors.getIsNewUser);
  const step = useSuiteSelector(AuthSelectors.getPocLoginState);
  const { mobileNo, otp, password, usePassword } = state;
  const countryCode = state.countryCode || INDIA;
  // Abroad the number says itself where it belongs.
  const phone = countryCode === INDIA ? mobileNo : countryCode + mobileNo;

  const [isBusy, begin] = useAttempt();
  const [error, setError] = useState('');
  const [resendAt, setResendAt] = useState(0);

  // A ref, because the clean-up on unmount comes from an early render and would see an outdated
  // state value. It also keeps the login's arrival in the store from calling onLoggedIn a second
  // time.
  const isDone = useRef(false);

  // The number stays for the next time, unless it has served.
  useEffect(
    () => () => {
      dispatch(isDone.current ? PocProfileActions.clearPOCAuthState() : PocProfileActions.clearLoginData());
    },
    [dispatch],
  );

  const sendCode = (): void => {
    const end = begin();
    // Without an end function no attempt has begun, so the tap stops before the old error is
    // cleared or a request is dispatched.
    if (!end) return;
    setError('');
    dispatch(
      POCLoginActions.checkValuePresentInSystem({
        phoneNo: phone,
        source: LOGIN_CONSTANTS.SOURCE_LOGIN_SIGNUP,
        onOtpSent: (isSent, message = '') =>
          end(() => {
            // With no message this sets '', which leaves the error empty. When no code was sent,
            // the step stays as it is and no resend pause starts.
            setError(message);
            if (!isSent) return;
            setResendAt(Date.now() + RESEND_PAUSE);
            dispatch(PocProfileActions.updateStep(LOGIN_STEPS.CODE));
          }),
      }),
    );
  };

  const finish = (): void => {
    isDone.current = true;
    onLoggedIn();
  };

  // By a link that WhatsApp has brought. A login of this form tells its own end.
  const isLoggedIn = Boolean(useSuiteSelector(getIsLoggedIn));
  // Begins with the value at mount, so somebody already logged in doesn't finish the form at once;
  // only a change from false to true does.
  const wasLoggedIn = useRef(isLoggedIn);
  // As an effect event it sees the isBusy and onLoggedIn of the latest render, while the effect
  // below runs again only when the login changes.
  const finishLinked = useEffectEvent(() => {
    if (!isBusy && !isDone.current) finish();
  });
  useEffect(() => {
    if (isLoggedIn && !wasLoggedIn.current) finishLinked();
    wasLoggedIn.current = isLoggedIn;
  }, [isLoggedIn]);

  const logIn = (): void => {
    const end = begin();
    if (!end) return;
    setError('');
    // The default text stands in only for an undefined message. finish runs inside end, as part of
    // closing the attempt.
    const onOTPVerificationDone = (isRight: boolean, message: string = LOGIN_CONSTANTS.WRONG_OTP): void =>
      end(() => (isRight ? finish() : setError(message)), isRight);
    const onPasswordVerificationDone = (
      isRight: boolean,
      message: string = otherServicesStrings.pleaseEnterCorrectPassword,
    ): void =>
      end(() => {
        if (!isRight) return setError(message);
        trackEvent(EC.POC_LOGIN, EA.PASSWORD_SUBMITTED);
        finish();
      }, isRight);

    // The order decides: a chosen password goes first, even for a new user; then a new user signs
    // up with the code, and anybody else logs in with it. Each request carries only the callback
    // that matches what was typed, so a wrong code and a wrong password get different texts.
    if (usePassword)
      dispatch(
        POCLoginActions.initiateLogin({
          userdata: { phone, password },
          source: LOGIN_CONSTANTS.LOGIN_WITH_PASSWORD,
          onPasswordVerificationDone,
        }),
      );
    else if (isNewUser)
      dispatch(
        POCLoginActions.initiateSignup({
          user: { profiles_attributes: [{ profile_type: LOGIN_CONSTANTS.TYPE_USER }] },
          phone,
          otp,
          source: LOGIN_CONSTANTS.LOGIN_WITH_OTP,
          onOTPVerificationDone,
        }),
      );
    else
      dispatch(
        POCLoginActions.initiateLogin({
          userdata: { phone, otp },
          source: LOGIN_CONSTANTS.LOGIN_WITH_OTP,
          onOTPVerificationDone,
        }),
      );
  };

  return {
    step,
    countryCode,
    mobileNo,
    /** Who has no account has no password. */
    mayUsePassword: !isNewUser,
    usePassword,
    password,
    isBusy,
    error,
    resendAt,
    submit: step === LOGIN_STEPS.PHONE ? sendCode : logIn,
    hideError: () => setError(''),
    resend: (): void => {
      // The pause counts from the tap, not from the answer, unlike the first sending, which waits
      // for success. If the resend fails, the time goes back to 0, the value it had before any
      // code was sent.
      setResendAt(Date.now() + RESEND_PAUSE);
      setError('');
      trackEvent(EC.POC_LOGIN, EA.OTP_SCREEN_RESEND_CLICKED);
      NewBridgeModule.startSMSRetrievel?.();
      const onOtpSent = (isSent: boolean): void => {
        if (!isSent) setResendAt(0);
      };
      whenIdle(() => dispatch(POCLoginActions.initSendOtp({ phone, resend: true, onOtpSent })));
    },
    editPhone: (): void => {
      setError('');
      dispatch(PocProfileActions.onEditPressed());
    },
    choose: (withPassword: boolean): void => {
      setError('');
      dispatch(PocProfileActions.loginWithOptionPressed(withPassword ? 'password' : 'otp'));
      dispatch(PocProfileActions.setLoginWithPassword(withPassword));
    },
  };
};

export type Login = ReturnType<typeof useLogin>;
