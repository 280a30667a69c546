import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import {
  resetReferralTransactions,
  saveReferralTransactions,
  setReferralErrorState,
  setReferralFetchingState,
  type PassbookEntry,
} from './ReferralActionTypes';

export interface ReferralTransactionsState {
  data: readonly PassbookEntry[];
  /** Of the last page. */
  start: number;
  /** How many entries the back end has sent, those left out included. */
  fetchedDataCount: number;
  totalCount: number;
  isError: boolean;
  /** The first page is on its way. */
  fetching: boolean;
}

const START: ReferralTransactionsState = {
  data: [],
  start: 0,
  fetchedDataCount: 0,
  totalCount: 0,
  isError: false,
  fetching: false,
};

/** The passbook of the referral wallet. */
export const referralTransactions: Slice<ReferralTransactionsState> = {
  reducer: createImmutableReducer<ReferralTransactionsState>(START, (on) => {
    on(saveReferralTransactions, (state, { transactionData, start, fetchedDataCount, totalCount }) => ({
      ...state,
      data: transactionData,
      start,
      fetchedDataCount,
      totalCount,
    }));
    // A failed page takes nothing away that has come before.
    on(setReferralErrorState, (state, { isError, data, fetchedDataCount }) => ({
      ...state,
      isError,
      data: isEmpty(data) || !data ? state.data : data,
      fetchedDataCount: fetchedDataCount || state.fetchedDataCount,
    }));
    on(setReferralFetchingState, (state, { fetching }) => ({ ...state, fetching }));
    on(resetReferralTransactions, () => START);
  }),
  onSignOut: 'clear',
};
