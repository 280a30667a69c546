import type { FluxAction } from '../state/action';
import type { Slice } from '../state/createBundleStore';
import { createImmutableReducer } from '../state/createImmutableReducer';

export type NetStatus = 'initializing' | 'online' | 'offline';

export interface NetInfoState {
  status: NetStatus;
}

export const netStatusChanged = (status: NetStatus) => ({ type: 'NET_STATUS_CHANGE', payload: { status } });

/** Whether our services can be reached. */
export const netInfo: Slice<NetInfoState> = {
  reducer: createImmutableReducer<NetInfoState>(
    { status: 'initializing' },
    {
      NET_STATUS_CHANGE: (state, { payload }: FluxAction<Partial<NetInfoState>>) => ({
        ...state,
        ...payload,
      }),
    },
  ),
  onSignOut: 'keep',
};
