import { ignoreElements, tap } from 'rxjs';
import { ofType } from 'redux-observable';
import { RESET_REDUCER } from '../state/action';
import { SIGN_OUT, SIGN_OUT_INIT, unsetUserData, type SignOutPayload } from '../state/common/userActions';
import type { AppEpic } from '../state/epics';

/** Signing out in a bundle without accounts of its own: the host has told the back end, so only this store forgets. */
export const localSignOut: AppEpic = (actions, _state, { dispatch }) =>
  actions.pipe(
    ofType(SIGN_OUT_INIT),
    tap(({ payload }) => {
      const {
        callback,
        additionalActions = [],
        hasUserLoggedOutFromNative,
      } = (payload ?? {}) as SignOutPayload;
      if (hasUserLoggedOutFromNative) return;
      // Sent from here, so that the user is gone when the callback runs.
      for (const action of [
        { type: SIGN_OUT },
        unsetUserData(),
        { type: RESET_REDUCER },
        ...additionalActions,
      ])
        dispatch(action);
      callback?.();
    }),
    ignoreElements(),
  );
