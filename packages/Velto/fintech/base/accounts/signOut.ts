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
import { ChorvelrModule } from '@tavreno/common/platform/ChorvelrModule';
import { clearCookies } from '@tavreno/common/platform/cookies';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { isAndroid, phoneOS } from '@tavreno/common/platform/platform';
import { UtilNativeModule } from '@tavreno/common/platform/UtilNativeModule';
import { LOGIN_CONSTANTS } from '@tavreno/common/shared/constants/LOGIN_CONSTANTS';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { LandingDispatcher } from '../landing/LandingDispatcher';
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
  LandingDispatcher.reset();
};

/** The end of a login, whether the back end has ended it now or didn't know it any more. */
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

/**
 * Signs the user out, here and in the back end. Where the host has begun it, another user may be logged in there by
 * now: then the host isn't told, and the last user's data goes whatever the back end says.
 */
export const signOut = requestEpic<SignOutPayload | undefined, unknown, { common: CommonState }>({
  on: SIGN_OUT_INIT,
  overlap: 'latest',
  request: ({ payload }, state, { ajax }) =>
    ajax.post(
      signOutUrl(),
      { login_auth_token: payload?.login_auth_token || getLoginAuthToken(state), source: phoneOS() },
      { 'Content-Type': 'application/json' },
    ),
  done: (_answer, { payload = {} }) => leave(payload),
  failed: (error, { payload = {} }) => {
    trackEvent(EC.LOGIN, EA.LOGIN_FAIL);
    const answer = (error.response ?? {}) as { unauthorized?: boolean };
    return answer.unauthorized || payload.hasUserLoggedOutFromNative
      ? leave(payload, error, null)
      : { type: SIGN_OUT, payload: answer, error: true };
  },
});
