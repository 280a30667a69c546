/*
 * Takes a person from a typed number to a stored login, with the wording, tracking and follow-up
 * steps supplied by the options. Sign-in, sign-up and Truecaller end alike: readLogin looks for
 * the login in the answer, setLoginToken keeps its token, and fetchUserDetails goes on with the
 * same token. The caller's callbacks travel with fetchUserDetails, so these three requests report
 * only failure themselves. Each service puts the login in another place of its answer, which is
 * why each handler reads it differently.
 */
import type { Label } from '../../frame/analytics/createTracker';
import { gaId } from '../../frame/network/gaId';
import { requestEpic } from '../../frame/network/requestEpic';
import { setBasicAuthData } from '../../frame/state/common/commonActions';
import type { PocLogin, TruecallerLogin } from '../../frame/state/common/POCLoginActions';
import { phoneOS } from '../../platform/platform';
import { LOGIN_CONSTANTS } from '../../shared/constants/LOGIN_CONSTANTS';
import { fieldsOf, textOf } from '../../shared/utilities/answerFields';
import { isEmpty } from '../../shared/utilities/isEmpty';
import { Analytics, withErrorMessage } from './accountEvents';
import { accountUrls } from './accountUrls';
import { createCodeRequest } from './createCodeRequests';
import { createUserDetailsRequest } from './createUserDetailsRequest';
import { createValueCheck } from './createValueCheck';
import { getErrorPayload, loginErrorMessage } from './loginErrors';
import type { LoginOptions, WithUser } from './LoginOptions';
import { BEFORE_LOGIN, readLogin } from './loginRequests';
import { MoEngageAttributes } from './MoEngageAttributes';

const { EVENT_CATEGORY: EC, EVENT_ACTION: EA, EVENT_LABEL: EL } = Analytics;

/**
 * Looked up by the source of the attempt when a sign-in fails. Any other source falls back to an
 * empty label that holds only what withErrorMessage adds.
 */
const SUBMITTED: Record<string, Label> = {
  [LOGIN_CONSTANTS.LOGIN_WITH_OTP]: EL.otpSubmitCTALabel,
  [LOGIN_CONSTANTS.LOGIN_WITH_PASSWORD]: EL.passwordSubmitCTALabel,
};

/**
 * Truecaller may answer without an error and still refuse; only these two messages count as a
 * login.
 */
const GOOD_ANSWERS: readonly string[] = [
  LOGIN_CONSTANTS.LOGIN_AUTH_SUCCESS,
  LOGIN_CONSTANTS.SIGNUP_AUTH_SUCCESS,
];

/**
 * The default body for Truecaller. A bundle whose service wants other field names passes its own
 * truecallerBody.
 */
const inBundleFields = ({ authCode, codeVerifier, packageName }: TruecallerLogin['trueProfile']) => ({
  authorization_code: authCode,
  code_verifier: codeVerifier,
  package_name: packageName,
  source: 'android',
});

/**
 * The steps of a login: is the number known, a code for it, signing in or up with the code or a password, and who the
 * person is. Whoever begins an attempt is told once how it ended.
 */
export const createLoginEpics = <State extends WithUser>(options: LoginOptions<State>) => {
  const { actions, method, trackEvent, ownCategory, afterLogin, lowerLoaders = () => [] } = options;
  const { errorTexts, truecallerBody = inBundleFields, onSignUp } = options;
  const request = requestEpic.withTypes<State>();

  // Counts the event a second time under the bundle's own category, and does nothing where the
  // options name none.
  const countOnceMore = (action: string, label?: Label): void => {
    if (ownCategory) trackEvent(ownCategory, action, label);
  };

  // Calls whichever of the two callbacks the payload carries. If it has both, both get the same
  // message.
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
      ajax.post(accountUrls.signin(), { ...userdata, method, source: phoneOS(), ga_id: gaId() }),
    done: (answer, { payload }, state) => {
      trackEvent(EC.LOGIN, EA.LOGIN_COMPLETED, EL.signinLabel);
      countOnceMore(EA.COMPLETED);
      const login = readLogin(fieldsOf(answer).data);
      // An answer without a readable login is treated as a refusal: the caller hears the general
      // error, and no token is stored.
      if (!login) {
        refuse(payload, LOGIN_CONSTANTS.ERROR_MSG);
        return undefined;
      }
      MoEngageAttributes.manageUserLogin(login);
      const { source, onOTPVerificationDone, onPasswordVerificationDone } = payload;
      // The token is stored before the details are asked for, and the bundle's own actions come
      // last. Neither callback is called with true here, since the login is not finished until the
      // details have been dealt with.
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
      refuse(payload, loginErrorMessage(error, errorTexts));
      // An unverified or unregistered number is a turn in the login and not a failed sign-in. Both
      // cases return early with another login state, so neither reaches the failure events below.
      const { response_code: code } = getErrorPayload(error);
      if (code === LOGIN_CONSTANTS.SIGN_IN_CODE_PHONE_UNVERIFIED)
        return actions.setLoginCurrentState(LOGIN_CONSTANTS.LOGIN_STATE_OTP_UNVERIFIED);
      if (code === LOGIN_CONSTANTS.CODE_USER_NOT_REGISTERED)
        return actions.changeLoginState(false, LOGIN_CONSTANTS.STATE_INVALID_AUTH);
      const label = withErrorMessage(SUBMITTED[payload.source ?? ''] ?? {}, error);
      trackEvent(EC.SIGNIN, EA.SIGNIN_FAILED, label);
      countOnceMore(EA.FAILED, label);
      // logout stands after the spread, so it stays true even if the error payload has a field of
      // that name.
      return actions.signIn({ ...getErrorPayload(error), logout: true });
    },
  });

  const signup = request({
    ...BEFORE_LOGIN,
    on: actions.initiateSignup,
    request: ({ payload: { user, phone, otp } }, _state, { ajax }) =>
      ajax.post(accountUrls.signup(), { user, phone, ga_id: gaId(), otp, source: phoneOS() }),
    done: (answer, { payload: { source, onOTPVerificationDone } }) => {
      trackEvent(EC.SIGNIN, EA.USER_CREATED, EL.phoneSignupLabel);
      countOnceMore(EA.COMPLETED);
      onSignUp?.();
      const login = readLogin(fieldsOf(answer).login_details);
      // The sign-up has gone through, but without a login there is no token to go on with. The
      // caller is told false and no details are fetched.
      if (!login) {
        onOTPVerificationDone?.(false, LOGIN_CONSTANTS.ERROR_MSG);
        return setBasicAuthData({ isNewUser: false });
      }
      return [
        actions.setLoginToken({ login_auth_token: login.login_auth_token }),
        actions.fetchUserDetails({
          loginAuthToken: login.login_auth_token,
          source,
          loginUserForChat: true,
          onOTPVerificationDone,
        }),
      ];
    },
    failed: (error, { payload }) => {
      refuse(payload, loginErrorMessage(error, errorTexts));
      trackEvent(EC.SIGNUP, EA.SIGNUP_FAILED, withErrorMessage(EL.otpSubmitCTALabel, error));
      return actions.signup({ ...getErrorPayload(error), logout: true });
    },
  });

  // overlap stands after the spread of BEFORE_LOGIN and so wins over a value from there. The same
  // order matters wherever a request here sets its own.
  const truecallerLogin = request({
    ...BEFORE_LOGIN,
    on: actions.truecallerLogin,
    overlap: 'latest',
    request: ({ payload: { trueProfile } }, _state, { ajax }) =>
      ajax.post(accountUrls.truecallerLogin(), truecallerBody(trueProfile)),
    done: (answer, { payload: { postTruecallerVerification } }, state) => {
      // If message holds fields, it is read as the login itself; if it has none, as with a plain
      // text, the whole answer is read.
      const { message } = fieldsOf(answer);
      // Some services put the login beside its message, some around it.
      const login = readLogin(isEmpty(fieldsOf(message)) ? answer : message);
      // A token is not enough: the login must also carry one of the good messages, or it is
      // dropped before anything is stored.
      if (!login || !GOOD_ANSWERS.includes(textOf(login.message))) {
        postTruecallerVerification?.(false);
        return [...lowerLoaders(), actions.showNewToast(LOGIN_CONSTANTS.VEROFICATION_FAILED)];
      }
      MoEngageAttributes.manageUserLogin(login);
      // postTruecallerVerification goes on as onSuccess, so within this request it is called only
      // with false.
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

  return [
    createValueCheck(options),
    createCodeRequest(options),
    signin,
    signup,
    createUserDetailsRequest(options),
    truecallerLogin,
  ];
};
