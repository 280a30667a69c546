import { filter, ignoreElements, mergeMap, tap } from 'rxjs';
import type { Tracker } from '../../frame/analytics/createTracker';
import { EA, EC } from '../../frame/analytics/suiteEvents';
import { requestEpic } from '../../frame/network/requestEpic';
import { RESET_REDUCER, type FluxAction } from '../../frame/state/action';
import { triggerCallback } from '../../frame/state/callbackEpics';
import { POCLoginActions } from '../../frame/state/common/POCLoginActions';
import {
  hideRootLoader,
  showRootLoader,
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
import { logoutActions, signOutOthersInit } from './accountActions';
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

  /** Many calls may find at once that a login has ended. All who ask for the sign-out share the first one's end. */
  const asked: SignOutPayload[] = [];
  const gather: AppEpic<State> = (actions) =>
    actions.pipe(
      filter((action) => signOutUser.match(action) || POCLoginActions.signOutInit.match(action)),
      tap(({ payload = {} }: { payload?: SignOutPayload }) => {
        if (!payload.hasUserLoggedOutFromNative) asked.push(payload);
      }),
      ignoreElements(),
    );

  /** Lets all who wait go on. */
  const release = (
    openScreen?: () => void,
    ...outcome: [error?: unknown, answer?: unknown]
  ): FluxAction[] => {
    const released = asked.splice(0);
    if (!released.length) return [];
    const callback = (): void => {
      openScreen?.();
      for (const each of released) each.callback?.(...outcome);
    };
    return [
      triggerCallback({ callback }),
      ...released.flatMap(({ additionalActions = [] }) => additionalActions),
    ];
  };

  /** The login that the call in hand ends. */
  let ending: string | undefined;

  const finish = (state: State, ...outcome: [error?: unknown, answer?: unknown]): FluxAction[] => {
    const now = state.common.user.data.login_auth_token;
    // The host has logged somebody else in meanwhile: they stay, and hear nothing of it.
    if (now && ending && now !== ending) return release(undefined, ...outcome);
    const source = asked.find((each) => each.source)?.source;
    endLoginOnDevice();
    onSignOut?.(state);
    return [
      signedOut(),
      unsetUserData(),
      ...leave(),
      showNewToast(LOGIN_CONSTANTS.signOutSuccessMessage),
      ...afterSignOut(state),
      ...release(() => openNext?.(source), ...outcome),
    ];
  };

  const endLogin = requestEpic.withTypes<State>()({
    on: [signOutUser, POCLoginActions.signOutInit],
    overlap: 'first',
    // Each of the host's is of another login.
    key: ({ payload }: { payload?: SignOutPayload }) => payload?.hasUserLoggedOutFromNative && payload,
    outlivesUser: true,
    begin: ({ payload }: { payload?: SignOutPayload }) => {
      if (payload?.hasUserLoggedOutFromNative) clearDevice();
    },
    request: ({ payload = {} }: { payload?: SignOutPayload }, { common }, { ajax }) => {
      const { login_auth_token } = common.user.data;
      // A late call of a login that is over has nothing to end, and nothing to say.
      if (!login_auth_token && !payload.hasUserLoggedOutFromNative) return undefined;
      if (!payload.hasUserLoggedOutFromNative) ending = payload.login_auth_token || login_auth_token;
      return ajax.post(accountUrls.signOut(), {
        login_auth_token: payload.login_auth_token || login_auth_token,
        source: phoneOS(),
      });
    },
    done: (_answer, { payload }: { payload?: SignOutPayload }, state) =>
      payload?.hasUserLoggedOutFromNative ? undefined : finish(state),
    failed: (error, { payload = {} }: { payload?: SignOutPayload }, state) => {
      trackEvent(EC.LOGIN, EA.LOGIN_FAIL);
      if (payload.hasUserLoggedOutFromNative) return undefined;
      // There is nothing left to end: who could never sign out of such a login would be stuck in it.
      if (isUnknownLogin(error) || !state.common.user.isLoggedIn) return finish(state, error, null);
      asked.length = 0;
      return [
        { type: SIGN_OUT, payload: error.response ?? {}, error: true },
        ...lowerLoaders(),
        showNewToast('You couldn’t be signed out. Please try again.'),
      ];
    },
    ended: ({ payload }: { payload?: SignOutPayload }) =>
      payload?.hasUserLoggedOutFromNative ? undefined : release(),
  });

  const endOtherLogins = requestEpic.withTypes<State>()({
    on: signOutOthersInit,
    overlap: 'first',
    once: true,
    begin: () => showRootLoader(),
    request: (_action, { common }, { ajax }) => {
      const { login_auth_token } = common.user.data;
      if (!login_auth_token) return undefined;
      return ajax.post(
        accountUrls.signOutOthers(),
        { login_auth_token, platform: phoneOS(), source_name: phoneOS() },
        // The service looks there which login stays.
        { Cookie: `login_auth_token=${login_auth_token}` },
      );
    },
    done: (_answer, { payload }) => payload?.onSuccess?.(),
    failed: (error, { payload }) => {
      payload?.onFailed?.();
      return [
        { type: 'SIGN_OUT_OTHERS', payload: error.response ?? {}, error: true },
        showNewToast('Your other devices couldn’t be signed out. Please try again.'),
      ];
    },
    ended: () => hideRootLoader(),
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

  return [gather, endLogin, endOtherLogins, leaveWhenAsked];
};
