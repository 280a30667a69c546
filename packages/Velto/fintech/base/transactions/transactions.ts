/*
 * Keeps one page of the payment history together with the names of the ways to pay. Both live in
 * one state but are loaded apart, so the actions for one leave the other alone. Starting a fetch
 * empties the rows, saving fills them again, and an error may keep or replace them.
 */
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { TransactionRecord } from './transactionRecord';
import { TransactionActions } from './TransactionActions';

export interface TransactionsState {
  /** Of one page. */
  data: readonly TransactionRecord[];
  start: number;
  rows: number;
  fetchedDataCount: number;
  totalCount: number;
  isError: boolean;
  fetching: boolean;
  paymentModes: readonly unknown[];
  paymentModeIds: unknown;
  loader: { readonly paymentModes: boolean };
}

/**
 * Holds no field of the payment modes, which is why a reset can spread it over the state without
 * losing them.
 */
const NO_PAGE = {
  data: [],
  start: 0,
  rows: 0,
  fetchedDataCount: 0,
  totalCount: 0,
  isError: false,
  fetching: false,
} satisfies Partial<TransactionsState>;

const START: TransactionsState = {
  ...NO_PAGE,
  paymentModes: [],
  paymentModeIds: null,
  loader: { paymentModes: false },
};

/** One page of payments, and what the ways to pay are called. */
export const transactions: Slice<TransactionsState> = {
  reducer: createImmutableReducer<TransactionsState>(START, (on) => {
    on(TransactionActions.fetchPaymentModesReq, (state) => ({
      ...state,
      loader: { paymentModes: true },
      paymentModes: [],
    }));
    // The defaults stand in for undefined only; a null `mapping` would be stored as it is.
    on(TransactionActions.savePaymentModes, (state, { mapping = [], paymentModeIds = null }) => ({
      ...state,
      loader: { paymentModes: false },
      paymentModes: mapping,
      paymentModeIds,
    }));
    // Unlike a reset, this lowers the flag and leaves rows and counts.
    on(TransactionActions.cancelCurrentFetchingTransactions, (state) => ({ ...state, fetching: false }));
    on(TransactionActions.resetTransactionsData, (state) => ({ ...state, ...NO_PAGE }));
    // True drops the old rows at once; false keeps what has been saved meanwhile.
    on(TransactionActions.setFetchingState, (state, fetching) => ({
      ...state,
      fetching,
      data: fetching ? [] : state.data,
    }));
    // Whatever else the payload carries is spread over the state by name, so its fields must be
    // called like those of the state.
    on(TransactionActions.saveTransactionsData, (state, { transactionData, ...counts }) => ({
      ...state,
      ...counts,
      data: transactionData,
    }));
    // What isn't given is taken from the state. An empty list is given, so it does replace the
    // rows.
    on(
      TransactionActions.setErrorState,
      (state, { isError, data = state.data, fetchedDataCount = state.fetchedDataCount }) => ({
        ...state,
        isError,
        data,
        fetchedDataCount,
      }),
    );
  }),
  onSignOut: 'clear',
};
