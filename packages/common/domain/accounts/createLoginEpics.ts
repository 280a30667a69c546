import type { Label } from '../../frame/analytics/createTracker';
import { gaId } from '../../frame/network/gaId';
import { requestEpic } from '../../frame/network/requestEpic';
import { defaultHeaders } from '../../frame/network/requestOptions';
import { setBasicAuthData } from '../../frame/state/common/commonActions';
import type { OtpRequest, PocLogin } from '../../frame/state/common/POCLoginActions';
import type { UserRecord } from '../../frame/state/common/userActions';
import { deviceInfo } from '../../platform/deviceInfo';
import type { HttpError } from '../../platform/httpRequest';
import { NewBridgeModule } from '../../platform/NewBridgeModule';
import { phoneOS } from '../../platform/platform';
import { LOGIN_CONSTANTS } from '../../shared/constants/LOGIN_CONSTANTS';
import { fieldsOf, textOf } from '../../shared/utilities/answerFields';
import { isEmpty } from '../../shared/utilities/isEmpty';
import { Analytics } from './accountEvents';
import { accountUrls } from './accountUrls';
import { createUserDetailsRequest } from './createUserDetailsRequest';
import { getErrorPayload, loginErrorMessage } from './loginErrors';
import type { LoginOptions, WithUser } from './LoginOptions';

const { EVENT_CATEGORY: EC, EVENT_ACTION: EA, EVENT_LABEL: EL } = Analytics;

/** Until somebody is logged in nothing is anybody's: no sign-out stops it. Nothing of it is sent twice by itself. */
const BEFORE_LOGIN = { public: true, once: true } as const;

const filled = (fields: Record<string, unknown>): object =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => !isEmpty(value)));

/** Whether an account has this phone number. Unset when the back end doesn't say. */
const readPresence = (answer: unknown): { isNewUser?: boolean; isVerified?: boolean } => {
  const { phone } = fieldsOf(answer);
  if (isEmpty(phone)) return { isNewUser: undefined, isVerified: undefined };
  const { present, status } = fieldsOf(phone);
  return { isNewUser: !present, isVerified: status === 'verified' };
};

/** The record of a login that has just begun; nothing when it has no token. */
const readLogin = (answer: unknown): (UserRecord & { login_auth_token: string }) | undefined => {
  const login_auth_token = textOf(fieldsOf(answer).login_auth_token);
  return login_auth_token ? { ...fieldsOf(answer), login_auth_token } : undefined;
};

const tellHost = ({ message: _message, ...login }: UserRecord): void =>
  NewBridgeModule.manageUserLogin({ userData: JSON.stringify(login) });

const withMessage = (label: Label, error: HttpError): Label => ({
  ...label,
  error_message: getErrorPayload(error).message ?? '',
});

/** What a failed check counts as, by who asked for it. */
const FAILED_CHECKS: Record<string, readonly [category: string, action: string, label: Label]> = {
  [LOGIN_CONSTANTS.SOURCE_SIGNUP]: [EC.SIGNUP, EA.SIGNUP_FAILED, EL.signupLabel],
  [LOGIN_CONSTANTS.SOURCE_USERDETAILS_SCREEN]: [EC.PROFILE_CREATION, EA.UNSUCCESSFUL, EL.submitCTALabel],
};

const SUBMITTED: Record<string, Label> = {
  [LOGIN_CONSTANTS.LOGIN_WITH_OTP]: EL.otpSubmitCTALabel,
  [LOGIN_CONSTANTS.LOGIN_WITH_PASSWORD]: EL.passwordSubmitCTALabel,
};

const GOOD_ANSWERS: readonly string[] = [
  LOGIN_CONSTANTS.LOGIN_AUTH_SUCCESS,
  LOGIN_CONSTANTS.SIGNUP_AUTH_SUCCESS,
];

/**
 * The steps of a login: is the number known, a code for it, signing in or up with the code or a password, and who the
 * person is. Whoever begins an attempt is told once how it ended.
 */
export const createLoginEpics = <State extends WithUser>(options: LoginOptions<State>) => {
  const { actions, method, trackEvent, ownCategory, afterLogin, lowerLoaders = () => [] } = options;
  const request = requestEpic.withTypes<State>();

  const countOnceMore = (action: string, label?: Label): void => {
    if (ownCategory) trackEvent(ownCategory, action, label);
  };

  const checkValuePresent = request({
    ...BEFORE_LOGIN,
    on: actions.checkValuePresentInSystem,
    request: ({ payload: { phoneNo, emailId, profileType } }, _state, { ajax }) =>
      ajax.post(
        accountUrls.checkValuePresentInSystem(),
        filled({ phone: phoneNo, email: emailId, profile_type: profileType }),
      ),
    done: (answer, { payload: { phoneNo, source, onSuccess, callback, onOtpSent } }) => {
      if (source !== LOGIN_CONSTANTS.SOURCE_LOGIN_SIGNUP) return undefined;
      const { isNewUser, isVerified } = readPresence(answer);
      onSuccess?.();
      NewBridgeModule.screenNameEvent(isNewUser ? 'otp' : 'otp_password', '');
      callback?.(isNewUser);
      return [
        // Who has an account gets a code too, and may still choose the password.
        actions.initSendOtp({ phone: phoneNo, source, sendGAID: isNewUser, onOtpSent }),
        actions.setUserVerificationStatus({ isVerified }),
        setBasicAuthData({ isNewUser }),
      ];
    },
    failed: (error, { payload: { source = '', onOtpSent } }) => {
      const event = FAILED_CHECKS[source];
      if (event) trackEvent(event[0], event[1], withMessage(event[2], error));
      onOtpSent?.(false);
      return actions.showNewToast(loginErrorMessage(error));
    },
  });

  const codeSent = (answer: unknown, { resend, source }: OtpRequest) => {
    if (resend) return [actions.showNewToast(LOGIN_CONSTANTS.OTP_RESENT)];
    if (source !== LOGIN_CONSTANTS.SOURCE_LOGIN_SIGNUP) return [];
    return [actions.setLoginCurrentState(LOGIN_CONSTANTS.LOGIN_STATE_OTP), actions.otpSent(answer)];
  };

  const sendOtp = request({
    ...BEFORE_LOGIN,
    on: actions.initSendOtp,
    request: ({ payload: { phone, email } }, _state, { ajax }) =>
      ajax.post(
        accountUrls.sendOtp(),
        {
          source: phoneOS(),
          country_url_name: 'in',
          ga_id: gaId(),
          ...filled(isEmpty(phone) ? { email } : { phone }),
        },
        defaultHeaders,
      ),
    done: (answer, { payload }) => {
      payload.onOtpSent?.(true);
      return codeSent(answer, payload);
    },
    failed: (error, { payload: { source, onOtpSent } }) => {
      const { response_code: code } = getErrorPayload(error);
      if (source === LOGIN_CONSTANTS.SOURCE_LOGIN_SIGNUP) trackEvent(EC.SIGNUP, EA.SIGNUP_INIT, EL.label);
      if (code === LOGIN_CONSTANTS.CODE_USER_ALREADY_REGISTERED) {
        onOtpSent?.(false, loginErrorMessage(error));
        return actions.changeLoginState(false, LOGIN_CONSTANTS.STATE_INVALID_AUTH);
      }
      onOtpSent?.(false);
      const isLimit = code === LOGIN_CONSTANTS.CODE_OTP_LIMIT_REACHED;
      return [
        actions.otpSent(error, true),
        actions.showNewToast(isLimit ? LOGIN_CONSTANTS.OTP_LIMIT_REACHED : loginErrorMessage(error)),
      ];
    },
  });

  const refuse = (
    { onOTPVerificationDone, onPasswordVerificationDone }: Partial<PocLogin>,
    message: string,
  ): void => {
    onOTPVerificationDone?.(false, message);
    onPasswordVerificationDone?.(false, message);
  };

  const signin = request({
    ...BEFORE_LOGIN,
    on: actions.initiateLogin,
    request: ({ payload: { userdata } }, _state, { ajax }) =>
      ajax.post(
        accountUrls.signin(),
        { ...userdata, method, source: phoneOS(), ga_id: gaId() },
        defaultHeaders,
      ),
    done: (answer, { payload }, state) => {
      trackEvent(EC.LOGIN, EA.LOGIN_COMPLETED, EL.signinLabel);
      countOnceMore(EA.COMPLETED);
      const login = readLogin(fieldsOf(answer).data);
      if (!login) {
        refuse(payload, LOGIN_CONSTANTS.ERROR_MSG);
        return undefined;
      }
      tellHost(login);
      const { source, onOTPVerificationDone, onPasswordVerificationDone } = payload;
      return [
        actions.setLoginToken({ login_auth_token: login.login_auth_token }),
        actions.fetchUserDetails({
          loginAuthToken: login.login_auth_token,
          source,
          loginUserForChat: true,
          onOTPVerificationDone,
          onPasswordVerificationDone,
        }),
        ...(afterLogin?.(login, state) ?? []),
      ];
    },
    failed: (error, { payload }) => {
      refuse(payload, loginErrorMessage(error));
      const { response_code: code } = getErrorPayload(error);
      if (code === LOGIN_CONSTANTS.SIGN_IN_CODE_PHONE_UNVERIFIED)
        return actions.setLoginCurrentState(LOGIN_CONSTANTS.LOGIN_STATE_OTP_UNVERIFIED);
      if (code === LOGIN_CONSTANTS.CODE_USER_NOT_REGISTERED)
        return actions.changeLoginState(false, LOGIN_CONSTANTS.STATE_INVALID_AUTH);
      const label = withMessage(SUBMITTED[payload.source ?? ''] ?? {}, error);
      trackEvent(EC.SIGNIN, EA.SIGNIN_FAILED, label);
      countOnceMore(EA.FAILED, label);
      return actions.signIn({ ...getErrorPayload(error), logout: true });
    },
  });

  const signup = request({
    ...BEFORE_LOGIN,
    on: actions.initiateSignup,
    request: ({ payload: { user, phone, otp } }, _state, { ajax }) =>
      ajax.post(
        accountUrls.signup(),
        { user, phone, ga_id: gaId(), otp, source: phoneOS() },
        { 'Content-Type': 'application/json', app_name: deviceInfo.bundleId() },
      ),
    done: (answer, { payload: { source, onOTPVerificationDone } }) => {
      trackEvent(EC.SIGNIN, EA.USER_CREATED, EL.phoneSignupLabel);
      countOnceMore(EA.COMPLETED);
      const login = readLogin(fieldsOf(answer).login_details);
      if (!login) {
        onOTPVerificationDone?.(false, LOGIN_CONSTANTS.ERROR_MSG);
        return setBasicAuthData({ isNewUser: false });
      }
      return [
        actions.setLoginToken({ login_auth_token: login.login_auth_token }),
        actions.fetchUserDetails({
          loginAuthToken: login.login_auth_token,
          source,
          loginUserForChat: false,
          onOTPVerificationDone,
        }),
      ];
    },
    failed: (error, { payload }) => {
      refuse(payload, loginErrorMessage(error));
      trackEvent(EC.SIGNUP, EA.SIGNUP_FAILED, withMessage(EL.otpSubmitCTALabel, error));
      return actions.signup({ ...getErrorPayload(error), logout: true });
    },
  });

  const truecallerLogin = request({
    ...BEFORE_LOGIN,
    on: actions.truecallerLogin,
    overlap: 'latest',
    request: ({ payload: { trueProfile } }, _state, { ajax }) =>
      ajax.post(
        accountUrls.truecallerLogin(),
        {
          authorization_code: trueProfile.authCode,
          code_verifier: trueProfile.codeVerifier,
          package_name: trueProfile.packageName,
          source: 'android',
        },
        defaultHeaders,
      ),
    done: (answer, { payload: { postTruecallerVerification } }, state) => {
      const login = readLogin(fieldsOf(answer).message);
      if (!login || !GOOD_ANSWERS.includes(textOf(login.message))) {
        postTruecallerVerification?.(false);
        return [...lowerLoaders(), actions.showNewToast(LOGIN_CONSTANTS.VEROFICATION_FAILED)];
      }
      tellHost(login);
      return [
        actions.setLoginToken({ login_auth_token: login.login_auth_token }),
        actions.fetchUserDetails({
          loginAuthToken: login.login_auth_token,
          source: LOGIN_CONSTANTS.TRUECALLER,
          onSuccess: postTruecallerVerification,
          loginUserForChat: true,
        }),
        ...(afterLogin?.(login, state) ?? []),
      ];
    },
    failed: (_error, { payload: { postTruecallerVerification } }) => {
      postTruecallerVerification?.(false);
      return [
        ...lowerLoaders(),
        actions.showNewToast('Failed to fetch the required information from Truecaller'),
      ];
    },
  });

  return [checkValuePresent, sendOtp, signin, signup, createUserDetailsRequest(options), truecallerLogin];
};
