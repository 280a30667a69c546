import { createAction } from '@reduxjs/toolkit';
import type { TransactionRecord } from './transactionRecord';

const PREFIX = 'TRANSACTIONS/';

export const TransactionActionTypes = {
  // Its text is older than its name.
  FETCH_PAYMENT_MODES_REQ: `${PREFIX}FETCH_SPONSORS_REQ`,
  SAVE_PAYMENT_MODES: `${PREFIX}SAVE_PAYMENT_MODES`,
  FETCH_MY_TRANSACTIONS: `${PREFIX}FETCH_MY_TRANSACTIONS`,
  FETCH_MY_TRANSACTIONS_CANCELED: `${PREFIX}FETCH_MY_TRANSACTIONS_CANCELED`,
  RESET_TRANSACTIONS_DATA: `${PREFIX}RESET_TRANSACTIONS_DATA`,
  SET_FETCHING_STATE: `${PREFIX}SET_FETCHING_STATE`,
  SAVE_TRANSACTIONS_DATA: `${PREFIX}SAVE_TRANSACTIONS_DATA`,
  SET_ERROR_STATE: `${PREFIX}SET_ERROR_STATE`,
} as const;

const Types = TransactionActionTypes;

export interface TransactionPage {
  readonly transactionData: readonly TransactionRecord[];
  readonly start: number;
  readonly rows: number;
  readonly fetchedDataCount: number;
  readonly totalCount: number;
}

/** The payments that somebody may need help with. */
export const TransactionActions = {
  /** What the ways to pay are called. */
  fetchPaymentModesReq: createAction(Types.FETCH_PAYMENT_MODES_REQ, (options: object = {}) => ({
    payload: options,
  })),
  savePaymentModes: createAction<{ mapping?: readonly unknown[]; paymentModeIds?: unknown }>(
    Types.SAVE_PAYMENT_MODES,
  ),
  fetchTransactions: createAction<{
    start: number;
    rows: number;
    filter?: string;
    callback?: (error: unknown, page?: { data: readonly TransactionRecord[]; totalCount: number }) => void;
  }>(Types.FETCH_MY_TRANSACTIONS),
  cancelCurrentFetchingTransactions: createAction(Types.FETCH_MY_TRANSACTIONS_CANCELED),
  resetTransactionsData: createAction(Types.RESET_TRANSACTIONS_DATA),
  /** A page that is being fetched takes the place of the last one. */
  setFetchingState: createAction<boolean>(Types.SET_FETCHING_STATE),
  saveTransactionsData: createAction<TransactionPage>(Types.SAVE_TRANSACTIONS_DATA),
  /** What isn't given stays. */
  setErrorState: createAction<{
    isError: boolean;
    data?: readonly TransactionRecord[];
    fetchedDataCount?: number;
  }>(Types.SET_ERROR_STATE),
};
