import { createAction } from '@reduxjs/toolkit';
import type { Slice } from '../state/createBundleStore';
import { createImmutableReducer } from '../state/createImmutableReducer';

export type NetStatus = 'initializing' | 'online' | 'offline';

export interface NetInfoState {
  status: NetStatus;
}

interface StatusChange {
  status: NetStatus;
  fromInitActions?: boolean;
}

/** `fromInitActions`: the first that is told since the start, when all has just been asked for. */
export const netStatusChanged = createAction(
  'NET_STATUS_CHANGE',
  (status: NetStatus, fromInitActions = false): { payload: StatusChange } => ({
    payload: { status, ...(fromInitActions && { fromInitActions }) },
  }),
);

/** Whether our services can be reached. */
export const netInfo: Slice<NetInfoState> = {
  reducer: createImmutableReducer<NetInfoState>({ status: 'initializing' }, (on) => {
    on(netStatusChanged, (state, { status }) => ({ ...state, status }));
  }),
  onSignOut: 'keep',
};
