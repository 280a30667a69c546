/*
 * Keeps the app update settings and defines the actions around them. The request action changes
 * nothing in this slice; only the resolved one does, so there is no loading or error state to read
 * here.
 */
import { createAction } from '@reduxjs/toolkit';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { Answering } from '@tavreno/common/shared/utilities/createPromiseDispatch';

const PREFIX = 'APP_UPDATE/';

export const AppUpdateActionTypes = {
  FETCH_APP_UPDATE_CONFIG_REQ: `${PREFIX}FETCH_APP_UPDATE_CONFIG_REQ`,
  FETCH_APP_UPDATE_CONFIG_RESOLVED: `${PREFIX}FETCH_APP_UPDATE_CONFIG_RESOLVED`,
} as const;

type AppUpdateConfig = Readonly<Record<string, unknown>>;

export const AppUpdateActions = {
  fetchAppUpdateConfigReq: createAction<Answering<AppUpdateConfig>>(
    AppUpdateActionTypes.FETCH_APP_UPDATE_CONFIG_REQ,
  ),
  fetchAppUpdateConfigReqResolved: createAction<AppUpdateConfig>(
    AppUpdateActionTypes.FETCH_APP_UPDATE_CONFIG_RESOLVED,
  ),
};

/**
 * An empty object, not null, so a setting read before the first answer is simply undefined.
 */
export const initialState: { appUpdateConfig: AppUpdateConfig } = { appUpdateConfig: {} };

/** Which versions of the app must, or may, be updated. */
export const appUpdateReducer: Slice<typeof initialState> = {
  reducer: createImmutableReducer(initialState, (on) => {
    // The new settings replace the old ones whole: a key absent from the answer is gone
    // afterwards.
    on(AppUpdateActions.fetchAppUpdateConfigReqResolved, (state, appUpdateConfig) => ({
      ...state,
      appUpdateConfig,
    }));
  }),
  onSignOut: 'keep',
};
