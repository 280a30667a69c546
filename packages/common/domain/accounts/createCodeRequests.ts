/*
 * Makes the two requests behind a one-time code: one has it sent, the other has it checked. A
 * caller passes its own actions, tracker and texts, and gets an epic that turns an answer or an
 * error into further actions. `source`, which travels in the payload, decides the path through
 * both. The screen that asked hears the outcome through the payload's callbacks, beside what the
 * store is told.
 */
import { gaId } from '../../frame/network/gaId';
import { requestEpic } from '../../frame/network/requestEpic';
import { setOtpVerifiedStatus } from '../../frame/state/common/auth';
import { phoneOS } from '../../platform/platform';
import { LOGIN_CONSTANTS } from '../../shared/constants/LOGIN_CONSTANTS';
import { fieldsOf, textOf } from '../../shared/utilities/answerFields';
import { isEmpty } from '../../shared/utilities/isEmpty';
import { verifyPhone, type CodeRequest } from './accountActions';
import { Analytics, withErrorMessage } from './accountEvents';
import { accountUrls } from './accountUrls';
import { getErrorPayload, loginErrorMessage } from './loginErrors';
import type { LoginOptions, WithUser } from './LoginOptions';
import { BEFORE_LOGIN, filled, readLogin } from './loginRequests';

const { EVENT_CATEGORY: EC, EVENT_ACTION: EA, EVENT_LABEL: EL } = Analytics;
const { EDIT_PROFILE, SOURCE_LOGIN, SOURCE_LOGIN_SIGNUP, SOURCE_USERDETAILS_SCREEN } = LOGIN_CONSTANTS;

/** Sends a one-time code to a number or an address. What it is for, `source` tells. */
export const createCodeRequest = <State extends WithUser>({
  actions,
  trackEvent,
  errorTexts,
  codeState = LOGIN_CONSTANTS.LOGIN_STATE_INIT,
  codeFields = () => ({ source: phoneOS() }),
  codeQuery,
  codeSent,
  openProfileOtp,
}: LoginOptions<State>) => {
  // Picks what comes after a code was sent. A resend is settled first, whatever its source, so it
  // shows a toast and doesn't open the code's screen a second time. For a profile or an address a
  // callback does the navigating, and no action is left to dispatch.
  const followUp = (answer: unknown, asked: CodeRequest) => {
    const { phone = '', resend, source, markVerifySuccess, navigateToSellerEmailOTPCard } = asked;
    if (resend) return [actions.showNewToast(LOGIN_CONSTANTS.OTP_RESENT)];
    if (source === SOURCE_LOGIN_SIGNUP)
      return [actions.setLoginCurrentState(codeState), actions.otpSent(answer)];
    if (source === EDIT_PROFILE)
      openProfileOtp?.({ source, phoneNumber: phone, screenName: 'otp', markVerifySuccess });
    if (source === SOURCE_USERDETAILS_SCREEN) navigateToSellerEmailOTPCard?.();
    return [];
  };

  return requestEpic.withTypes<State>()({
    ...BEFORE_LOGIN,
    on: actions.initSendOtp,
    // The number goes before the address: if the payload has both, only the phone is sent.
    request: ({ payload }, _state, { ajax }) => {
      const { phone, email } = payload;
      return ajax.post(accountUrls.sendOtp(codeQuery?.(payload)), {
        ...codeFields(),
        ga_id: gaId(),
        ...filled(isEmpty(phone) ? { email } : { phone }),
      });
    },
    done: (answer, { payload }) => {
      // `codeSent` may take the answer over. Once it returns something, even an empty list,
      // neither `onOtpSent` nor `followUp` runs, so it has to tell the screen itself.
      const own = codeSent?.(answer, payload);
      if (own) return own;
      payload.onOtpSent?.(true);
      return followUp(answer, payload);
    },
    failed: (error, { payload: { source, onOtpSent } }) => {
      const { response_code: code } = getErrorPayload(error);
      const message = loginErrorMessage(error, errorTexts);
      if (source === SOURCE_LOGIN_SIGNUP)
        trackEvent(EC.SIGNUP, EA.SIGNUP_INIT, withErrorMessage(EL.signinInitNoError, error));
      // Outside a profile edit no toast is shown for a number that is registered already, so the
      // message goes to the callback instead.
      if (code === LOGIN_CONSTANTS.CODE_USER_ALREADY_REGISTERED) {
        if (source === EDIT_PROFILE) {
          onOtpSent?.(false);
          return actions.showNewToast(LOGIN_CONSTANTS.PHONE_NO_ALREADY_REGISTERED);
        }
        onOtpSent?.(false, message);
        return actions.changeLoginState(false, LOGIN_CONSTANTS.STATE_INVALID_AUTH);
      }
      onOtpSent?.(false);
      // Reaching the limit has a text of its own, which takes the place of the general message.
      const isLimit = code === LOGIN_CONSTANTS.CODE_OTP_LIMIT_REACHED;
      return [
        actions.otpSent(error, true),
        actions.showNewToast(isLimit ? LOGIN_CONSTANTS.OTP_LIMIT_REACHED : message),
      ];
    },
  });
};

/** Takes a code that proves a number: of who logs in, or of who is logged in already and changes something. */
export const createPhoneVerification = <State extends WithUser>({
  actions,
  trackEvent,
  errorTexts,
}: LoginOptions<State>) =>
  requestEpic.withTypes<State>()({
    ...BEFORE_LOGIN,
    on: verifyPhone,
    // Who is logging in has no token yet, so their fields go out alone. Any other source is a
    // person with a login, whose stored token goes along with the code.
    request: ({ payload: { userdata, source } }, { common }, { ajax }) =>
      source === SOURCE_LOGIN
        ? ajax.post(accountUrls.verifyphone(), userdata)
        : ajax.post(
            accountUrls.verifyOtp(),
            { ...userdata, ga_id: gaId() },
            { login_auth_token: common.user.data.login_auth_token ?? '' },
          ),
    done: (answer, { payload: { source, onOtpVerified } }) => {
      if (source === SOURCE_LOGIN) {
        // A request that succeeds may still hold no login. The callback then hears false, and
        // neither the token nor the completed login is recorded.
        const login = readLogin(answer);
        onOtpVerified?.(Boolean(login));
        if (!login) return actions.showNewToast(LOGIN_CONSTANTS.ERROR_MSG);
        const { login_auth_token } = login;
        trackEvent(EC.LOGIN, EA.LOGIN_COMPLETED, EL.signinLabel);
        // The token is stored before the details are asked for, and the request for them also
        // carries it.
        return [
          actions.setLoginToken({ login_auth_token }),
          actions.fetchUserDetails({
            loginAuthToken: login_auth_token,
            source: LOGIN_CONSTANTS.LOGIN_SCREEN,
            loginUserForChat: true,
          }),
        ];
      }
      // Here too an answer can refuse the code. Only the boolean `true` counts as right; anything
      // else shows the back end's own text or, if that is empty, the general one for a wrong code.
      const { result, error } = fieldsOf(answer);
      onOtpVerified?.(result === true);
      if (result !== true) return actions.showNewToast(textOf(error) || LOGIN_CONSTANTS.WRONG_OTP);
      // Only a profile edit keeps the success in the store. Other sources learn of it from
      // `onOtpVerified` alone.
      return source === EDIT_PROFILE ? setOtpVerifiedStatus({ otpVerified: true }) : undefined;
    },
    failed: (error, { payload: { onOtpVerified } }) => {
      trackEvent(EC.LOGIN, EA.LOGIN_FAILED, EL.signinLabel);
      onOtpVerified?.(false);
      // `signIn` marks its action as an error by itself, so the payload is enough, whereas
      // `otpSent` has to be told.
      return [
        actions.signIn(getErrorPayload(error)),
        actions.showNewToast(loginErrorMessage(error, errorTexts)),
      ];
    },
  });
