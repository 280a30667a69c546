/*
 * Sends a deletion code, deletes the account with it and then empties the storage of the device.
 * The deletion runs as a chain: its success ends the login on the device, resets the reducers and
 * dispatches clearAsyncStorage, which carries the caller's onSuccess to the last epic. The actions
 * are handed in, so the first two requests answer to the prefix of one bundle, while the clearing
 * action has the same type in all of them.
 */
import { filter, ignoreElements, tap } from 'rxjs';
import { gaId } from '../../frame/network/gaId';
import { requestEpic } from '../../frame/network/requestEpic';
import { RESET_ALL_REDUCERS } from '../../frame/state/action';
import { hideRootLoader } from '../../frame/state/common/userActions';
import type { AppEpic } from '../../frame/state/epics';
import { Storage } from '../../platform/storage';
import { TOAST_MESSAGES } from '../../shared/strings/TOAST_MESSAGES';
import { showNewToast } from '../../ui/toasts/toastActions';
import { accountUrls } from './accountUrls';
import type { DeletionActions } from './createDeletionActions';
import { endLoginOnDevice } from './endLoginOnDevice';
import { getErrorPayload } from './loginErrors';
import type { WithUser } from './LoginOptions';

/** The back end's word for a wrong code. */
const INVALID_OTP = 'Invalid Otp';

/** Ends an account for good, with a code that proves whose it is. */
export const createDeletionEpics = <State extends WithUser>(actions: DeletionActions): AppEpic<State>[] => {
  const request = requestEpic.withTypes<State>();
  const { SOMETHING_WENT_WRONG } = TOAST_MESSAGES;

  const sendOtp = request({
    on: actions.sendOtpForDeleteFlow,
    overlap: 'latest',
    once: true,
    request: (_action, { common }, { ajax }) =>
      ajax.post(accountUrls.sendOtp(), {
        phone: common.user.data.phone_number ?? '',
        method: 'account_delete',
        ga_id: gaId(),
      }),
    done: (_answer, { payload }) => payload?.onOtpSent?.(true),
    failed: (_error, { payload }) => {
      payload?.onOtpSent?.(false);
      return showNewToast(SOMETHING_WENT_WRONG);
    },
  });

  const deleteAccount = request({
    on: actions.deleteUserAccount,
    // A second press must not lose the answer to the first.
    overlap: 'first',
    once: true,
    outlivesUser: true,
    // Without an otp this yields undefined, and no deletion call is built.
    request: ({ payload }, { common }, { ajax }) =>
      payload?.otp
        ? ajax.post(accountUrls.deleteUserAccount(payload.otp), undefined, {
            login_auth_token: common.user.data.login_auth_token ?? '',
          })
        : undefined,
    done: (_answer, { payload }) => {
      // The caller's onSuccess is not called here. It travels with clearAsyncStorage, which stands
      // after the reset so that the caller hears of success only once the reset has been
      // dispatched.
      endLoginOnDevice();
      return [{ type: RESET_ALL_REDUCERS }, actions.clearAsyncStorage({ onSuccess: payload?.onSuccess })];
    },
    failed: (error, { payload }) => {
      // The message has to match exactly, capitals included. A wrong code is told through
      // onInvalidOtp alone, with neither a toast nor onFailed.
      if (getErrorPayload(error).message === INVALID_OTP) {
        payload?.onInvalidOtp();
        return hideRootLoader();
      }
      payload?.onFailed?.();
      return [hideRootLoader(), showNewToast(SOMETHING_WENT_WRONG)];
    },
  });

  // ignoreElements keeps the matched action from coming out again. Without it the epic would
  // dispatch its own input and match it without end.
  const clearStorage: AppEpic<State> = (received) =>
    received.pipe(
      filter(actions.clearAsyncStorage.match),
      tap(({ payload }) => {
        void Storage.removeAll();
        payload?.onSuccess?.();
      }),
      ignoreElements(),
    );

  return [sendOtp, deleteAccount, clearStorage];
};
