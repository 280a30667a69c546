import { Analytics } from '@tavreno/common/domain/accounts/accountEvents';
import { accountUrls } from '@tavreno/common/domain/accounts/accountUrls';
import { EA, EC } from '@tavreno/common/frame/analytics/suiteEvents';
import { RESET_REDUCER, type FluxAction } from '@tavreno/common/frame/state/action';
import { triggerCallback } from '@tavreno/common/frame/state/callbackEpics';
import { POCLoginActions } from '@tavreno/common/frame/state/common/POCLoginActions';
import {
  SIGN_OUT,
  signedOut,
  signOutUser,
  unsetUserData,
  type SignOutPayload,
} from '@tavreno/common/frame/state/common/userActions';
import type { EpicDependencies } from '@tavreno/common/frame/state/epics';
import type { HttpError } from '@tavreno/common/platform/httpRequest';
import { ChorvelrModule } from '@tavreno/common/platform/ChorvelrModule';
import { clearCookies } from '@tavreno/common/platform/cookies';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { isAndroid, phoneOS } from '@tavreno/common/platform/platform';
import { UtilNativeModule } from '@tavreno/common/platform/UtilNativeModule';
import { LOGIN_CONSTANTS } from '@tavreno/common/shared/constants/LOGIN_CONSTANTS';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { trackEvent } from '../shared/analytics';
import { getLoginAuthToken } from '../shared/selectors/UserSelectors';
import { suiteRequest } from '../shared/state/suiteRequest';
import type { SuiteState } from '../shared/state/SuiteState';

/** What the phone keeps of a person outside the store. */
const clearDevice = (): void => {
  if (isAndroid()) {
    UtilNativeModule?.clearRentPayNotifPref?.();
    ChorvelrModule.setDataForChorvelCard(false, '', '', '');
  }
  clearCookies();
};

/** The end of a login that was begun here. */
const leave = (
  { callback, additionalActions = [] }: SignOutPayload,
  ...outcome: [error?: unknown, answer?: unknown]
): FluxAction[] => {
  clearDevice();
  NewBridgeModule.loggedOut();
  NewBridgeModule.moEngageLogout?.();
  trackEvent(Analytics.EVENT_CATEGORY.PROFILE, Analytics.EVENT_ACTION.LOGOUT_COMPLETED);
  return [
    signedOut(),
    showNewToast(LOGIN_CONSTANTS.signOutSuccessMessage),
    unsetUserData(),
    { type: RESET_REDUCER },
    triggerCallback({ callback: () => callback?.(...outcome) }),
    ...additionalActions,
  ];
};

const request = ({ payload }: { payload?: SignOutPayload }, state: SuiteState, { ajax }: EpicDependencies) =>
  ajax.post(
    accountUrls.signOut(),
    { login_auth_token: payload?.login_auth_token || getLoginAuthToken(state), source: phoneOS() },
    { 'Content-Type': 'application/json' },
  );

const isUnknownLogin = (error: HttpError): boolean => Boolean(fieldsOf(error.response).unauthorized);

/**
 * Ends the login in the back end. The user stays until it has answered, unless the host has begun it: then the store
 * has let them go already, and only the call is left.
 */
const endLogin = suiteRequest({
  on: signOutUser,
  overlap: 'latest',
  outlivesUser: true,
  begin: ({ payload }) => {
    if (payload?.hasUserLoggedOutFromNative) clearDevice();
  },
  request,
  done: (_answer, { payload = {} }) => (payload.hasUserLoggedOutFromNative ? undefined : leave(payload)),
  failed: (error, { payload = {} }) => {
    trackEvent(EC.LOGIN, EA.LOGIN_FAIL);
    if (payload.hasUserLoggedOutFromNative) return undefined;
    return isUnknownLogin(error)
      ? leave(payload, error, null)
      : { type: SIGN_OUT, payload: error.response ?? {}, error: true };
  },
});

/** The same from the screens of paying rent. */
const endPocLogin = suiteRequest({
  on: POCLoginActions.signOutInit,
  overlap: 'latest',
  outlivesUser: true,
  request,
  done: (_answer, { payload }) => leave(payload ?? {}),
  failed: (error, { payload }) =>
    isUnknownLogin(error) ? leave(payload ?? {}) : POCLoginActions.signOut(error.response ?? {}),
});

export const signOutEpics = [endLogin, endPocLogin];
