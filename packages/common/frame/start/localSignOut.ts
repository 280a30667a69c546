import { concat, defer, EMPTY, from, mergeMap } from 'rxjs';
import { ofType } from 'redux-observable';
import { RESET_REDUCER, type FluxAction } from '../state/action';
import { SIGN_OUT, SIGN_OUT_INIT, unsetUserData, type SignOutPayload } from '../state/common/userActions';
import type { AppEpic } from '../state/epics';

/** Signing out in a bundle without accounts of its own: the host has told the back end, so only this store forgets. */
export const localSignOut: AppEpic = (actions) =>
  actions.pipe(
    ofType(SIGN_OUT_INIT),
    mergeMap(({ payload }) => {
      const { callback, additionalActions = [] } = (payload ?? {}) as SignOutPayload;
      const forget: FluxAction[] = [{ type: SIGN_OUT }, unsetUserData(), { type: RESET_REDUCER }];
      return concat(
        from([...forget, ...additionalActions]),
        defer(() => {
          callback?.();
          return EMPTY;
        }),
      );
    }),
  );
