import { filter, mergeMap } from 'rxjs';
import type { Tracker } from '../../frame/analytics/createTracker';
import { EA, EC } from '../../frame/analytics/suiteEvents';
import { requestEpic } from '../../frame/network/requestEpic';
import { RESET_REDUCER, type FluxAction } from '../../frame/state/action';
import { triggerCallback } from '../../frame/state/callbackEpics';
import { POCLoginActions } from '../../frame/state/common/POCLoginActions';
import {
  hideRootLoader,
  SIGN_OUT,
  signedOut,
  signOutUser,
  unsetUserData,
  type SignOutPayload,
} from '../../frame/state/common/userActions';
import type { AppEpic } from '../../frame/state/epics';
import { phoneOS } from '../../platform/platform';
import { LOGIN_CONSTANTS } from '../../shared/constants/LOGIN_CONSTANTS';
import { showNewToast } from '../../ui/toasts/toastActions';
import { logoutActions } from './accountActions';
import { Analytics } from './accountEvents';
import { accountUrls } from './accountUrls';
import { clearDevice, endLoginOnDevice } from './endLoginOnDevice';
import { isUnknownLogin } from './loginErrors';
import type { WithUser } from './LoginOptions';

interface SignOutOptions<State extends WithUser> {
  trackEvent: Tracker['trackEvent'];
  /** What ends outside the store with a login that was begun here: a chat, say. */
  onSignOut?: (state: State) => void;
  /** What follows once nobody is logged in, in this order, before whoever began it is told. */
  afterSignOut?: (state: State) => readonly FluxAction[];
  /** Opens the screen that comes next. `source` says where the person was. */
  openNext?: (source: string | undefined) => void;
  /** What a screen may have raised until the sign-out is through. */
  lowerLoaders?: () => readonly FluxAction[];
}

/**
 * Ends the login in the back end. The user stays until it has answered, unless the host has begun it: then the store
 * has let them go already, and only the call is left.
 */
export const createSignOutEpics = <State extends WithUser>({
  trackEvent,
  onSignOut,
  afterSignOut = () => [],
  openNext,
  lowerLoaders = () => [],
}: SignOutOptions<State>): AppEpic<State>[] => {
  /** The store's table says what of a person goes. */
  const leave = (): FluxAction[] => {
    trackEvent(Analytics.EVENT_CATEGORY.PROFILE, Analytics.EVENT_ACTION.LOGOUT_COMPLETED);
    return [{ type: RESET_REDUCER }, hideRootLoader()];
  };

  const finish = (
    { callback, additionalActions = [], source }: SignOutPayload,
    state: State,
    ...outcome: [error?: unknown, answer?: unknown]
  ): FluxAction[] => {
    endLoginOnDevice();
    onSignOut?.(state);
    return [
      signedOut(),
      unsetUserData(),
      ...leave(),
      showNewToast(LOGIN_CONSTANTS.signOutSuccessMessage),
      ...afterSignOut(state),
      triggerCallback({
        callback: () => {
          openNext?.(source);
          callback?.(...outcome);
        },
      }),
      ...additionalActions,
    ];
  };

  const endLogin = requestEpic.withTypes<State>()({
    on: [signOutUser, POCLoginActions.signOutInit],
    overlap: 'latest',
    outlivesUser: true,
    begin: ({ payload }: { payload?: SignOutPayload }) => {
      if (payload?.hasUserLoggedOutFromNative) clearDevice();
    },
    request: ({ payload }, { common }, { ajax }) =>
      ajax.post(accountUrls.signOut(), {
        login_auth_token: payload?.login_auth_token || common.user.data.login_auth_token,
        source: phoneOS(),
      }),
    done: (_answer, { payload = {} }: { payload?: SignOutPayload }, state) =>
      payload.hasUserLoggedOutFromNative ? undefined : finish(payload, state),
    failed: (error, { payload = {} }: { payload?: SignOutPayload }, state) => {
      trackEvent(EC.LOGIN, EA.LOGIN_FAIL);
      if (payload.hasUserLoggedOutFromNative) return undefined;
      // There is nothing left to end: who could never sign out of such a login would be stuck in it.
      if (isUnknownLogin(error)) return finish(payload, state, error, null);
      return [
        { type: SIGN_OUT, payload: error.response ?? {}, error: true },
        ...lowerLoaders(),
        showNewToast('You couldn’t be signed out. Please try again.'),
      ];
    },
  });

  /** For those who have ended a login in their own way. */
  const leaveWhenAsked: AppEpic<State> = (actions) =>
    actions.pipe(
      filter(logoutActions.match),
      mergeMap(({ payload }) => [
        ...leave(),
        triggerCallback({ callback: () => openNext?.(payload?.source) }),
      ]),
    );

  return [endLogin, leaveWhenAsked];
};
