import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';

const PREFIX = 'APP_UPDATE/';

export const AppUpdateActionTypes = {
  FETCH_APP_UPDATE_CONFIG_REQ: `${PREFIX}FETCH_APP_UPDATE_CONFIG_REQ`,
  FETCH_APP_UPDATE_CONFIG_RESOLVED: `${PREFIX}FETCH_APP_UPDATE_CONFIG_RESOLVED`,
} as const;

type AppUpdateConfig = Readonly<Record<string, unknown>>;

/** The promise of whoever waits for the configuration. */
interface Waiting {
  resolve?: (config: AppUpdateConfig) => void;
  reject?: (error: unknown) => void;
}

export const AppUpdateActions = {
  fetchAppUpdateConfigReq: (payload: Waiting) => ({
    type: AppUpdateActionTypes.FETCH_APP_UPDATE_CONFIG_REQ,
    payload,
  }),
  fetchAppUpdateConfigReqResolved: (payload: AppUpdateConfig) => ({
    type: AppUpdateActionTypes.FETCH_APP_UPDATE_CONFIG_RESOLVED,
    payload,
  }),
};

export const initialState: { appUpdateConfig: AppUpdateConfig } = { appUpdateConfig: {} };

/** Which versions of the app must, or may, be updated. */
export const appUpdateReducer: Slice<typeof initialState> = {
  reducer: createImmutableReducer(initialState, {
    [AppUpdateActionTypes.FETCH_APP_UPDATE_CONFIG_RESOLVED]: (
      state,
      { payload = {} }: FluxAction<AppUpdateConfig>,
    ) => ({ ...state, appUpdateConfig: payload }),
  }),
  onSignOut: 'keep',
};
