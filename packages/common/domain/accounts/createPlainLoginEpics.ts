/*
 * Signs people in by number, contact form or social account, signs them up by password, and sends
 * codes. The three ways that log in read the login from the answer, store it through storeLogin,
 * fetch the details with its token and then add the actions of afterLogin. signUp stores nothing,
 * and the two code requests only report whether the code was sent. Which toast or loader action
 * follows a sign-in depends on the source and pageType in the payload.
 */
import type { Label } from '../../frame/analytics/createTracker';
import { EA, EC, EL } from '../../frame/analytics/suiteEvents';
import { gaId } from '../../frame/network/gaId';
import { requestEpic } from '../../frame/network/requestEpic';
import type { FluxAction } from '../../frame/state/action';
import { triggerCallback } from '../../frame/state/callbackEpics';
import type { CommonState } from '../../frame/state/common/commonSlice';
import { hideRootLoader } from '../../frame/state/common/userActions';
import { phoneOS } from '../../platform/platform';
import { fieldsOf, textOf } from '../../shared/utilities/answerFields';
import { showNewToast } from '../../ui/toasts/toastActions';
import {
  checkUserPresence,
  fetchUserDetails,
  sendOtpForLoginInit,
  signInAfterCrf,
  signInInit,
  signUpInit,
  socialLoginInit,
  type PlainSignIn,
} from './accountActions';
import { accountUrls } from './accountUrls';
import { getErrorPayload, loginErrorMessage } from './loginErrors';
import type { AccountOptions, WithUser } from './LoginOptions';
import { BEFORE_LOGIN, readLogin } from './loginRequests';
import { signedInToast, storeLogin } from './storeLogin';

/**
 * Sign-ins from this source show neither a success nor a failure toast. The onboarding source
 * silences only the success.
 */
const CONTACT_FORM = 'crf';
const LOGIN_SCREEN = 'onboarding';
const FAILED = 'Unable to sign in. Please try again';

/**
 * The service is needed beside the user because the submit events are labelled with it.
 */
export interface PlainLoginState extends WithUser {
  common: Pick<CommonState, 'user' | 'service'>;
}

interface PlainLoginOptions<State extends WithUser> extends AccountOptions<State> {
  /** What the screen that asked for the login wanted to do next. */
  afterSignIn?: (asked: PlainSignIn, state: State) => readonly FluxAction[];
}

/** Logging in and signing up by a number and its country, as home seekers do. */
export const createPlainLoginEpics = <State extends PlainLoginState>(options: PlainLoginOptions<State>) => {
  const { trackEvent, errorTexts, afterLogin, afterSignIn } = options;
  const request = requestEpic.withTypes<State>();
  const countFailure = (): void => trackEvent(EC.LOGIN, EA.LOGIN_FAIL);
  const serviceLabel = ({ common }: State): Label => ({ service: common.service });

  const signIn = request({
    ...BEFORE_LOGIN,
    on: signInInit,
    overlap: 'latest',
    // The source is added only for a login that began with a saved search; otherwise the spread
    // adds nothing.
    begin: ({ payload: { saveSearchLogin } }, state) =>
      trackEvent(EC.LOGIN, 'sign_in_submit', {
        ...serviceLabel(state),
        ...(saveSearchLogin && { source: EL.SAVED_SEARCH_LOGIN }),
      }),
    request: ({ payload: { userData } }, _state, { ajax }) =>
      ajax.post(accountUrls.signin(), {
        ...userData,
        method: 'USER_SIGNIN',
        source: phoneOS(),
        ga_id: gaId(),
      }),
    done: (answer, { payload }, state) => {
      const { source, onOtpVerificationFinished, pageType, gaLabelData } = payload;
      // The login lies under data here, whereas the contact form and social answers carry it at
      // the top.
      const login = readLogin(fieldsOf(answer).data);
      // This stands before the success event, so an answer without a login is not counted as a
      // sign-in.
      if (!login) throw new Error('The login has no token');
      // gaLabelData is spread last and can replace the medium set before it.
      trackEvent(EC.LOGIN, EA.SIGN_IN_SUCCESS, { [EL.SIGNED_IN_MEDIUM]: EL.PHONE, ...gaLabelData });
      const speaksForItself = source === CONTACT_FORM || source === LOGIN_SCREEN;
      // Storing comes first, so the callback and the screen's own actions run when the login has
      // already been dispatched. The end depends on the source: 'crf' adds nothing, another source
      // with a pageType adds only the toast, and one without a pageType lowers the loader as well.
      return [
        ...storeLogin(login, options, state),
        triggerCallback({ callback: () => onOtpVerificationFinished?.(true, '', login) }),
        fetchUserDetails({ loginAuthToken: login.login_auth_token, source }),
        ...(afterLogin?.(login, state) ?? []),
        ...(afterSignIn?.(payload, state) ?? []),
        ...(speaksForItself ? [] : [...(pageType ? [] : [hideRootLoader()]), signedInToast(login)]),
      ];
    },
    failed: (error, { payload: { source, onOtpVerificationFinished } }) => {
      countFailure();
      // An empty message becomes undefined, so the receiver can tell that there is no text to
      // show.
      onOtpVerificationFinished?.(false, textOf(getErrorPayload(error).message) || undefined);
      return [hideRootLoader(), ...(source === CONTACT_FORM ? [] : [showNewToast(FAILED)])];
    },
  });

  /** A sign-up by password logs nobody in. */
  const signUp = request({
    ...BEFORE_LOGIN,
    on: signUpInit,
    overlap: 'latest',
    begin: (_action, state) => trackEvent(EC.LOGIN, 'sign_up_submit', serviceLabel(state)),
    request: ({ payload: { userData } }, _state, { ajax }) => {
      // Only these four fields of userData are sent, and the one password also serves as its
      // confirmation.
      const { name, phone, country_url_name, password } = userData;
      return ajax.post(accountUrls.signup(), {
        user: { name, phone, country_url_name, password, password_confirmation: password },
        method: 'USER_SIGNUP',
        source: phoneOS(),
      });
    },
    // The answer is not read, because no token is expected from it. The person still has to sign
    // in.
    done: (_answer, _action, state) => {
      trackEvent(EC.LOGIN, 'sign_up_success', serviceLabel(state));
      return hideRootLoader();
    },
    failed: (error) => {
      countFailure();
      return [hideRootLoader(), showNewToast(loginErrorMessage(error, errorTexts))];
    },
  });

  const logInAfterContactForm = request({
    ...BEFORE_LOGIN,
    on: signInAfterCrf,
    overlap: 'latest',
    // The contact form logs in through the sign-up address, with its payload sent flat and not
    // under a user field.
    request: ({ payload }, _state, { ajax }) =>
      ajax.post(accountUrls.signup(), { ...payload, source: phoneOS() }),
    done: (answer, _action, state) => {
      const login = readLogin(answer);
      if (!login) throw new Error('The login has no token');
      trackEvent(EC.LOGIN, 'sign_in_after_crf');
      // The details are fetched without a source, unlike after signIn. The bundle's afterLogin
      // actions still come last.
      return [
        ...storeLogin(login, options, state),
        fetchUserDetails({ loginAuthToken: login.login_auth_token }),
        signedInToast(login),
        ...(afterLogin?.(login, state) ?? []),
      ];
    },
    failed: countFailure,
  });

  const logInBySocialAccount = request({
    ...BEFORE_LOGIN,
    on: socialLoginInit,
    overlap: 'latest',
    // gaLabelData is meant for tracking and is left out of the body; everything else in the
    // payload describes the account.
    request: ({ payload: { gaLabelData: _label, ...account } }, _state, { ajax }) =>
      ajax.post(accountUrls.socialLogin(), { ...account, source: phoneOS() }),
    done: (answer, { payload: { method, gaLabelData } }, state) => {
      const login = readLogin(answer);
      if (!login) throw new Error('The login has no token');
      // The caller's label comes last and wins over both fields before it.
      trackEvent(EC.LOGIN, EA.SIGN_IN_SUCCESS, {
        medium: method,
        [EL.SIGNED_IN_MEDIUM]: 'google',
        ...gaLabelData,
      });
      return [
        ...storeLogin(login, options, state),
        fetchUserDetails({ loginAuthToken: login.login_auth_token }),
        signedInToast(login),
        ...(afterLogin?.(login, state) ?? []),
      ];
    },
    failed: () => {
      countFailure();
      return showNewToast(FAILED);
    },
  });

  const sendOTPForLogin = request({
    ...BEFORE_LOGIN,
    on: sendOtpForLoginInit,
    overlap: 'latest',
    request: ({ payload: { phone, country_url_name } }, _state, { ajax }) =>
      ajax.post(accountUrls.sendOtp(), { phone, country_url_name, source: phoneOS() }),
    done: () => [hideRootLoader(), showNewToast('OTP Sent Successfully')],
    // A failed code is counted under the same event as a failed login.
    failed: (error) => {
      countFailure();
      return [hideRootLoader(), showNewToast(loginErrorMessage(error, errorTexts))];
    },
  });

  /** The screen that asks tells how it went. */
  const sendOtpToKnownNumber = request({
    ...BEFORE_LOGIN,
    on: checkUserPresence,
    // The country falls back to 'in' only when the field is undefined; an empty text would be sent
    // as it is.
    request: ({ payload: { phoneNumber, country_url_name = 'in' } }, _state, { ajax }) =>
      ajax.post(accountUrls.sendOtp(), {
        phone: phoneNumber,
        country_url_name,
        source: phoneOS(),
        ga_id: gaId(),
      }),
    // Success and failure are told only by these callbacks, without a toast, an event or a loader
    // action from this request.
    done: (_answer, { payload }) => payload.onOtpSent?.(),
    failed: (_error, { payload }) => payload.onOtpFail?.(),
  });

  return [signIn, signUp, logInAfterContactForm, logInBySocialAccount, sendOTPForLogin, sendOtpToKnownNumber];
};
