import { createAction } from '@reduxjs/toolkit';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { fetchCashfreeSession } from '../state/POCActions';

export interface CashfreeSessionState {
  /** Null until it has come. */
  sessionId: string | null;
}

const START: CashfreeSessionState = { sessionId: null };

export const saveCashfreeSession = createAction<string>('CASHFREE_SESSION/SAVE');

/** With it the gateway's own field takes the number of a new card. It is for one checkout. */
export const cashfreeSession: Slice<CashfreeSessionState> = {
  reducer: createImmutableReducer<CashfreeSessionState>(START, (on) => {
    on(fetchCashfreeSession, () => START);
    on(saveCashfreeSession, (_state, sessionId) => ({ sessionId }));
  }),
  onSignOut: 'clear',
};

export const getCashfreeSession = (state: { cashfreeSession: CashfreeSessionState }): string | null =>
  state.cashfreeSession.sessionId;
