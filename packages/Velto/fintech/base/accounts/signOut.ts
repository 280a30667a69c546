import { filter, map, mergeMap } from 'rxjs';
import { ofType } from 'redux-observable';
import { EA, EC } from '@tavreno/common/frame/analytics/suiteEvents';
import { requestEpic } from '@tavreno/common/frame/network/requestEpic';
import { RESET_REDUCER, type FluxAction } from '@tavreno/common/frame/state/action';
import { triggerCallback } from '@tavreno/common/frame/state/callbackEpics';
import type { CommonState } from '@tavreno/common/frame/state/common/commonSlice';
import {
  SIGN_OUT,
  SIGN_OUT_INIT,
  unsetUserData,
  type SignOutPayload,
} from '@tavreno/common/frame/state/common/userActions';
import { joinEpics, type AppEpic } from '@tavreno/common/frame/state/epics';
import { ChorvelrModule } from '@tavreno/common/platform/ChorvelrModule';
import { clearCookies } from '@tavreno/common/platform/cookies';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { isAndroid, phoneOS } from '@tavreno/common/platform/platform';
import { UtilNativeModule } from '@tavreno/common/platform/UtilNativeModule';
import { LOGIN_CONSTANTS } from '@tavreno/common/shared/constants/LOGIN_CONSTANTS';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { trackEvent } from '../shared/analytics';
import { getLoginAuthToken } from '../shared/selectors/UserSelectors';
import { signOutUrl } from './accountUrls';

/** What the phone keeps of a person outside the store. */
const clearDevice = (): void => {
  if (isAndroid()) {
    UtilNativeModule?.clearRentPayNotifPref?.();
    ChorvelrModule.setDataForChorvelCard(false, '', '', '');
  }
  clearCookies();
};

/** The end of a login here. */
const leave = (
  { hasUserLoggedOutFromNative, callback, additionalActions = [] }: SignOutPayload,
  ...outcome: [error?: unknown, answer?: unknown]
): FluxAction[] => {
  clearDevice();
  if (!hasUserLoggedOutFromNative) {
    NewBridgeModule.loggedOut();
    NewBridgeModule.moEngageLogout?.();
  }
  return [
    { type: SIGN_OUT },
    ...(hasUserLoggedOutFromNative ? [] : [showNewToast(LOGIN_CONSTANTS.signOutSuccessMessage)]),
    unsetUserData(),
    { type: RESET_REDUCER },
    triggerCallback({ callback: () => callback?.(...outcome) }),
    ...additionalActions,
  ];
};

/** Ends the login in the back end. The user stays until it has answered, unless the host has begun it. */
const endLogin = requestEpic<SignOutPayload | undefined, unknown, { common: CommonState }>({
  on: SIGN_OUT_INIT,
  overlap: 'latest',
  request: ({ payload }, state, { ajax }) =>
    ajax.post(
      signOutUrl(),
      { login_auth_token: payload?.login_auth_token || getLoginAuthToken(state), source: phoneOS() },
      { 'Content-Type': 'application/json' },
    ),
  done: (_answer, { payload = {} }) => (payload.hasUserLoggedOutFromNative ? undefined : leave(payload)),
  failed: (error, { payload = {} }) => {
    trackEvent(EC.LOGIN, EA.LOGIN_FAIL);
    if (payload.hasUserLoggedOutFromNative) return undefined;
    const answer = (error.response ?? {}) as { unauthorized?: boolean };
    return answer.unauthorized
      ? leave(payload, error, null)
      : { type: SIGN_OUT, payload: answer, error: true };
  },
});

/**
 * Whom the host has logged out is gone at once. Another user may be logged in there by now, whom a late answer of the
 * back end must not throw out.
 */
const followHost: AppEpic = (actions) =>
  actions.pipe(
    ofType(SIGN_OUT_INIT),
    map(({ payload = {} }: FluxAction<SignOutPayload>) => payload),
    filter(({ hasUserLoggedOutFromNative }) => Boolean(hasUserLoggedOutFromNative)),
    mergeMap((payload) => leave(payload)),
  );

export const signOut = joinEpics<{ common: CommonState }>([endLogin, followHost]);
