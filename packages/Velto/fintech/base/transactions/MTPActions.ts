/*
 * Builds the Redux actions for the payer's own transactions: pages of a tab, filters, receipts,
 * the last and the draft payment, and the modals around them. Creators and their types come from
 * one table, so whoever dispatches a creator and whoever matches on the table meet on the same
 * string. Creators with several arguments pack them by position into one payload object. Nothing
 * is fetched or stored here: a creator returns a plain action, and some carry a callback in it
 * through which the handler can answer the caller directly.
 */
import { createAction } from '@reduxjs/toolkit';
import { toggleRentProtectCancelModal } from '../insurance/RentProtectActions';
import type { FiltersData } from './filtersData';
import type { TransactionSection } from './parseTransactionsData';
import type { TransactionRecord } from './transactionRecord';

/**
 * Keeps these types apart from those of `TransactionActions`, which has a FETCH_MY_TRANSACTIONS
 * too: `MTP/FETCH_MY_TRANSACTIONS` here, `TRANSACTIONS/FETCH_MY_TRANSACTIONS` there. Without it,
 * one dispatch would reach the handlers of both.
 */
const PREFIX = 'MTP/';

/**
 * RENT_PROTECT_CANCEL_MODAL is the one entry without the prefix: it borrows the type of the
 * insurance action, so matching on it catches the very action that `openRPCancelModal` and
 * `closeRPCancelModal` create.
 */
export const MTPActionTypes = {
  FETCH_MY_TRANSACTIONS: `${PREFIX}FETCH_MY_TRANSACTIONS`,
  FETCH_MY_TRANSACTIONS_ERROR: `${PREFIX}FETCH_MY_TRANSACTIONS_ERROR`,
  FETCH_MY_TRANSACTIONS_SUCCESS: `${PREFIX}FETCH_MY_TRANSACTIONS_SUCCESS`,
  CLEAR_ALL_TRANSACTIONS_DATA: `${PREFIX}CLEAR_ALL_TRANSACTIONS_DATA`,
  RENT_PROTECT_CANCEL_MODAL: toggleRentProtectCancelModal.type,
  DELAY_PAYMENT_MODAL: `${PREFIX}DELAY_PAYMENT_MODAL`,
  ADDRESS_DETAILS_MODAL: `${PREFIX}ADDRESS_DETAILS_MODAL`,
  FETCH_MTP_RECEIPT: `${PREFIX}FETCH_MTP_RECEIPT`,
  SET_MTP_RECEIPT: `${PREFIX}SET_MTP_RECEIPT`,
  RESET_FILTERS: `${PREFIX}RESET_FILTERS`,
  UPDATE_FILTERS: `${PREFIX}UPDATE_FILTERS`,
  CLEAR_TRANSACTION_DATA: `${PREFIX}CLEAR_TRANSACTION_DATA`,
  SAVE_LAST_TRANSACTION_DATA: `${PREFIX}SAVE_LAST_TRANSACTION_DATA`,
  SAVE_DRAFT_CARD_TRANSACTION: `${PREFIX}SAVE_DRAFT_CARD_TRANSACTION`,
  RESET_DRAFT_CARD_TRANSACTION: `${PREFIX}RESET_DRAFT_CARD_TRANSACTION`,
  FETCH_LATEST_TRANSACTION_DATA: `${PREFIX}FETCH_LATEST_TRANSACTION_DATA`,
} as const;

const Types = MTPActionTypes;

/**
 * An id may come in either form, and 7 and '7' differ under `===`, though they are the same key of
 * an object.
 */
type Id = number | string;

/**
 * Records already grouped into sections. `fetchTransactionsSuccess` takes this form, while a
 * `PageCallback` gets the flat records of the page as well.
 */
type Sections = readonly TransactionSection<TransactionRecord>[];

/** Gets the page that came, and the days that are known now; or why there is none. */
type PageCallback = (
  error: unknown,
  page?: { readonly data: readonly TransactionRecord[]; readonly totalCount: number },
  sections?: Sections,
) => void;

/**
 * Declared outside the exported object so that the open and close creators in it can call them.
 * They are exported too, for a caller who already holds a boolean.
 */
const toggleDelayPaymentModal = createAction<boolean>(Types.DELAY_PAYMENT_MODAL);
const toggleAddressDetailsModal = createAction<boolean>(Types.ADDRESS_DETAILS_MODAL);

/** The payer's own transactions. The lists of the history itself stand on `transactionLists`. */
export const MTPActions = {
  toggleDelayPaymentModal,
  toggleAddressDetailsModal,
  /** A page of a tab, for those who show some payments elsewhere. It is kept, unless they keep it themselves. */
  fetchTransactions: createAction(
    Types.FETCH_MY_TRANSACTIONS,
    (
      start: number,
      rows: number,
      orderType: string,
      filtersData?: FiltersData,
      callback?: PageCallback,
      disableStoringToStore = false,
      /** Takes the filters that are chosen in the history. */
      isConsumeFilterData = false,
    ) => ({
      payload: {
        start,
        rows,
        orderType,
        filtersData,
        callback,
        disableStoringToStore,
        isConsumeFilterData,
      },
    }),
  ),
  fetchTransactionsError: createAction<{ orderType: string }>(Types.FETCH_MY_TRANSACTIONS_ERROR),
  fetchTransactionsSuccess: createAction(
    Types.FETCH_MY_TRANSACTIONS_SUCCESS,
    (orderType: string, data: Sections, fetchedDataCount: number, totalCount: number) => ({
      payload: { orderType, data, fetchedDataCount, totalCount },
    }),
  ),
  clearAllTransactionsData: createAction(Types.CLEAR_ALL_TRANSACTIONS_DATA),
  clearTransactionsData: createAction<string>(Types.CLEAR_TRANSACTION_DATA),

  // These six take no arguments, so one that is handed over as a press handler can't put the press
  // event into the payload. They only return the action; it still has to be dispatched.
  openRPCancelModal: () => toggleRentProtectCancelModal(true),
  closeRPCancelModal: () => toggleRentProtectCancelModal(false),
  openDelayPaymentModal: () => toggleDelayPaymentModal(true),
  closeDelayPaymentModal: () => toggleDelayPaymentModal(false),
  openAddressDetailsModal: () => toggleAddressDetailsModal(true),
  closeAddressDetailsModal: () => toggleAddressDetailsModal(false),

  /** `callback` gets the address of the receipt. */
  fetchMtpReceipt: createAction(
    Types.FETCH_MTP_RECEIPT,
    (orderId: Id, docTypeEnum: string, docUrl: string, callback?: (url: string) => void) => ({
      payload: { orderId, docTypeEnum, docUrl, callback },
    }),
  ),
  setMtpReceipt: createAction(Types.SET_MTP_RECEIPT, (orderId: Id, docUrl: string, url: string) => ({
    payload: { orderId, docUrl, url },
  })),

  resetFilters: createAction(Types.RESET_FILTERS),
  updateFilters: createAction<FiltersData>(Types.UPDATE_FILTERS),

  /** Without one: there is none. */
  saveLastTransaction: createAction(
    Types.SAVE_LAST_TRANSACTION_DATA,
    (transaction?: TransactionRecord | null) => ({
      payload: transaction ?? null,
    }),
  ),
  fetchLatestTransaction: createAction<{ orderType?: string } | undefined>(
    Types.FETCH_LATEST_TRANSACTION_DATA,
  ),
  /** A card payment that the payer hasn't finished. */
  saveDraftCardTransaction: createAction<TransactionRecord>(Types.SAVE_DRAFT_CARD_TRANSACTION),
  resetDraftCardTransaction: createAction(Types.RESET_DRAFT_CARD_TRANSACTION),
};
