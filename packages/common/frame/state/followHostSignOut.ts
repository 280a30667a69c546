import { filter, ignoreElements, tap } from 'rxjs';
import { RESET_REDUCER } from './action';
import { signedOut, signOutUser, unsetUserData } from './common/userActions';
import type { AppEpic } from './epics';

/**
 * Whom the host has logged out is gone at once, whatever a bundle still does to end the login. Another user may be
 * logged in there by now, whom a late answer of the back end must not throw out.
 */
export const followHostSignOut: AppEpic = (actions, _state, { dispatch }) =>
  actions.pipe(
    filter(signOutUser.match),
    tap(({ payload }) => {
      if (!payload?.hasUserLoggedOutFromNative) return;
      const { callback, additionalActions = [] } = payload;
      // Sent from here, so that the user is gone when the callback runs.
      for (const action of [signedOut(), unsetUserData(), { type: RESET_REDUCER }, ...additionalActions])
        dispatch(action);
      callback?.();
    }),
    ignoreElements(),
  );
