/*
 * Covers asking for a reset, setting a password with a code, and changing the password of somebody
 * who is logged in. The two resets differ in how they go on: resetPasswordWithOTP reads a login
 * from the answer and stores it, while resetAndLogIn dispatches initiateLogin with the new
 * password and leaves the rest to the ordinary sign-in. savePassword stores no login and at most
 * updates the user record. Callers hear the outcome through the callbacks in their payloads, and
 * changes of screen go through the options.
 */
import { map } from 'rxjs';
import { EA, EC } from '../../frame/analytics/suiteEvents';
import { requestEpic } from '../../frame/network/requestEpic';
import { triggerCallback } from '../../frame/state/callbackEpics';
import { hideRootLoader, showRootLoader, storeUserRecord } from '../../frame/state/common/userActions';
import { phoneOS } from '../../platform/platform';
import { LOGIN_CONSTANTS } from '../../shared/constants/LOGIN_CONSTANTS';
import { isEmpty } from '../../shared/utilities/isEmpty';
import { showNewToast } from '../../ui/toasts/toastActions';
import {
  changePassword,
  forgotPasswordInit,
  initSendForgotPasswordOtp,
  LoginActions,
  resetPasswordWithOtpInit,
  resetPasswordWithOtpInitSeller,
} from './accountActions';
import { accountUrls } from './accountUrls';
import { createRequestStamp } from './createRequestStamp';
import { getErrorPayload, loginErrorMessage, TRY_LATER } from './loginErrors';
import type { AccountOptions, WithUser } from './LoginOptions';
import { BEFORE_LOGIN, readLogin } from './loginRequests';
import { signedInToast, storeLogin } from './storeLogin';

interface PasswordOptions<State extends WithUser> extends AccountOptions<State> {
  /** The code for another password has gone to the number in the person's profile. */
  openChangePassword?: (params: { phoneNumber: string }) => void;
  /** Who was logged in has another password now. */
  openPasswordChanged?: () => void;
}

/** Passwords that were forgotten, and passwords that are to be others. */
export const createPasswordEpics = <State extends WithUser>(options: PasswordOptions<State>) => {
  const { trackEvent, errorTexts, openChangePassword, openPasswordChanged } = options;
  const request = requestEpic.withTypes<State>();

  const sendResetPasswordRequest = request({
    ...BEFORE_LOGIN,
    on: forgotPasswordInit,
    overlap: 'latest',
    request: ({ payload: { userData } }, _state, { ajax }) =>
      ajax.post(accountUrls.forgotPassword(), { user: userData, source: phoneOS() }),
    done: (_answer, { payload: { userData, callBack } }) => {
      callBack?.(true);
      // The text follows the way the person was addressed: with an email the toast speaks of an
      // email, and with only a phone number it speaks of an OTP.
      const how = isEmpty(userData.email) ? 'OTP Sent Successfully' : 'Email Sent successfully';
      return [hideRootLoader(), showNewToast(how)];
    },
    failed: (error, { payload: { callBack } }) => {
      trackEvent(EC.LOGIN, EA.LOGIN_FAIL);
      callBack?.(false);
      return [hideRootLoader(), showNewToast(loginErrorMessage(error, errorTexts))];
    },
  });

  const resetPasswordWithOTP = request({
    ...BEFORE_LOGIN,
    on: resetPasswordWithOtpInit,
    overlap: 'latest',
    // callBack is taken out so that only the fields of the user go into the body.
    request: ({ payload: { callBack: _callBack, ...user } }, _state, { ajax }) =>
      ajax.post(accountUrls.savePassword(), { user, source: phoneOS() }),
    done: (answer, { payload: { callBack } }, state) => {
      const login = readLogin(answer);
      // The check comes before callBack, so the caller is not told true for an answer that has no
      // login.
      if (!login) throw new Error('The login has no token');
      callBack?.(true);
      return [hideRootLoader(), ...storeLogin(login, options, state), signedInToast(login)];
    },
    failed: (error, { payload: { callBack } }) => {
      trackEvent(EC.LOGIN, EA.LOGIN_FAIL);
      callBack?.(false);
      return [hideRootLoader(), showNewToast(loginErrorMessage(error, errorTexts))];
    },
  });

  // The loader is raised in begin and lowered in ended, so the handlers for success and failure
  // return no loader action of their own. resetAndLogIn works the same way.
  const sendForgotPasswordOtp = request({
    ...BEFORE_LOGIN,
    on: initSendForgotPasswordOtp,
    begin: () => showRootLoader(),
    request: ({ payload: { userdata } }, _state, { ajax }) =>
      ajax.post(accountUrls.forgotPassword(), { user: { phone: userdata.phone, country_url_name: 'in' } }),
    done: (_answer, { payload: { userdata, source, onOtpSent } }) => {
      onOtpSent?.(true);
      // Only a request from the profile opens the next screen from here. Other callers go on by
      // their onOtpSent.
      if (source === LOGIN_CONSTANTS.SOURCE_PROFILE)
        openChangePassword?.({ phoneNumber: userdata.phone ?? '' });
    },
    failed: (error, { payload: { onOtpSent } }) => {
      onOtpSent?.(false);
      // This one code brings no toast, but onOtpSent has already been told false.
      return getErrorPayload(error).response_code === LOGIN_CONSTANTS.SIGN_UP_CODE_PHONE_UNVERIFIED
        ? undefined
        : showNewToast(loginErrorMessage(error, errorTexts));
    },
    ended: () => hideRootLoader(),
  });

  const resetAndLogIn = request({
    ...BEFORE_LOGIN,
    on: resetPasswordWithOtpInitSeller,
    overlap: 'first',
    begin: () => showRootLoader(),
    request: ({ payload: { userdata } }, _state, { ajax }) => ajax.post(accountUrls.savePassword(), userdata),
    done: (_answer, { payload: { userdata, source, onPasswordVerificationDone } }) => {
      // Whoever changes a password while logged in needs no new login, so this way ends at
      // openPasswordChanged and leaves onPasswordVerificationDone uncalled.
      if (source === LOGIN_CONSTANTS.CHANGE_PASSWORD) return openPasswordChanged?.();
      const { phone, password } = userdata.user;
      // The new password is used at once to sign in. The callback goes along, so the screen learns
      // of success from that sign-in and not from the saving of the password.
      return [
        showNewToast(LOGIN_CONSTANTS.PASSWORD_CHANGED_SUCCESFULLY),
        LoginActions.initiateLogin({
          userdata: { phone, password },
          source: LOGIN_CONSTANTS.RESET_PASSWORD_EPIC,
          onPasswordVerificationDone,
        }),
      ];
    },
    failed: (error, { payload: { onPasswordVerificationDone } }) => {
      const message = loginErrorMessage(error, errorTexts);
      onPasswordVerificationDone?.(false, message);
      return showNewToast(message);
    },
    ended: () => hideRootLoader(),
  });

  const savePassword = request({
    on: changePassword,
    once: true,
    request: ({ payload }, _state, { ajax }) => {
      // These three fields serve the app only and are kept out of the body. isRandom still chooses
      // the address: a first password for an account that has a random one, a reset for the
      // others.
      const { isRandom, userData: _userData, callback: _callback, ...fields } = payload;
      // Only the status goes on as the response, so done receives a number such as 200 instead of
      // a body.
      return ajax
        .post(
          isRandom ? accountUrls.setFirstPassword() : accountUrls.resetPassword(),
          { ...fields, source: phoneOS() },
          { ...createRequestStamp() },
        )
        .pipe(map(({ status }) => ({ response: status })));
    },
    done: (status, { payload: { isRandom, callback } }, { common }) => {
      // Only 200 counts as stored. A 204, for example, would show TRY_LATER and give the callback
      // false.
      const isStored = status === 200;
      // The record changes only when a first password was stored. With isRandom and 200 it gets
      // is_password_random false, and the next change goes to the reset address if the caller
      // takes isRandom from there.
      const isFirst = isStored && isRandom;
      const text = isRandom ? 'Password created successfully' : 'Password updated successfully';
      // The callback goes out as the last action, after the record and the toast, so its receiver
      // runs when the record has already been dispatched.
      return [
        ...(isFirst ? [storeUserRecord({ ...common.user.data, is_password_random: false })] : []),
        showNewToast(isStored ? text : TRY_LATER),
        triggerCallback({ callback: () => callback?.(isStored) }),
      ];
    },
    failed: (error, { payload: { callback } }) => {
      callback?.(false);
      return showNewToast(loginErrorMessage(error, errorTexts, TRY_LATER));
    },
  });

  return [sendResetPasswordRequest, resetPasswordWithOTP, sendForgotPasswordOtp, resetAndLogIn, savePassword];
};
