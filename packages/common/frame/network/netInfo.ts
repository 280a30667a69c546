import type { FluxAction } from '../state/action';
import { createImmutableReducer } from '../state/createImmutableReducer';

export type NetStatus = 'initializing' | 'online' | 'offline';

export interface NetInfoState {
  status: NetStatus;
}

export const netStatusChanged = (status: NetStatus) => ({ type: 'NET_STATUS_CHANGE', payload: { status } });

/** Whether our services can be reached. */
export const netInfo = createImmutableReducer<NetInfoState>(
  { status: 'initializing' },
  {
    NET_STATUS_CHANGE: (state, { payload }: FluxAction<Partial<NetInfoState>>) => ({ ...state, ...payload }),
  },
);
