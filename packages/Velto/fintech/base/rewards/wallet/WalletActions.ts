/*
 * Defines the Redux actions of the wallet, together with the shapes of their payloads. Requests
 * for the balance, the history and the expiring sum each have a success and a failure action
 * beside them; the rest set or reset what the payment sheets and the wallet form show. Screens
 * dispatch the creators, and the type strings are shared through one table.
 */
import { createAction } from '@reduxjs/toolkit';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { Answering } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { failing } from '../failing';

const PREFIX = 'FENDLOW_WALLET';

/**
 * `as const` keeps each string as its own literal type. The prefix is joined on directly, so
 * FETCH_HISTORY becomes FENDLOW_WALLETFETCH_HISTORY; code that matches on a type should take it
 * from here and not spell it out.
 */
export const WalletActionTypes = {
  UPDATE_RETURNING_BOTTOMSHEET_ALL: `${PREFIX}UPDATE_RETURNING_BOTTOMSHEET_ALL`,
  UPDATE_RETURNING_BOTTOMSHEET_INDI: `${PREFIX}UPDATE_RETURNING_BOTTOMSHEET_INDI`,
  RESET_PAYMENT_BOTTOMSHEET_DATA: `${PREFIX}RESET_PAYMENT_BOTTOMSHEET_DATA`,
  FETCH_WALLET_BALANCE_REQ: `${PREFIX}FETCH_WALLET_BALANCE_REQ`,
  FETCH_WALLET_BALANCE_SUCCESS: `${PREFIX}FETCH_WALLET_BALANCE_SUCCESS`,
  FETCH_WALLET_BALANCE_FAILURE: `${PREFIX}FETCH_WALLET_BALANCE_FAILURE`,
  FETCH_HISTORY: `${PREFIX}FETCH_HISTORY`,
  FETCH_HISTORY_FAIL: `${PREFIX}FETCH_HISTORY_FAIL`,
  FETCH_HISTORY_SUCCESS: `${PREFIX}FETCH_HISTORY_SUCCESS`,
  IS_WALLET_FULL_PAYMENT: `${PREFIX}IS_WALLET_FULL_PAYMENT`,
  IS_INTROBOX_SHOWN: `${PREFIX}IS_INTROBOX_SHOWN`,
  RESET_WALLET_REDUCER: `${PREFIX}RESET_WALLET_REDUCER`,
  TOGGLE_WALLET_FORM: `${PREFIX}TOGGLE_WALLET_FORM`,
  TOGGLE_RETURNING_USER_WALLET: `${PREFIX}TOGGLE_RETURNING_USER_WALLET`,
  SET_PAYABLE_AMOUNT: `${PREFIX}SET_PAYABLE_AMOUNT`,
  FETCH_EXPIRED_WALLET_BALANCE: `${PREFIX}FETCH_EXPIRED_WALLET_BALANCE`,
  FETCH_EXPIRED_WALLET_BALANCE_FAILURE: `${PREFIX}FETCH_EXPIRED_WALLET_BALANCE_FAILURE`,
  FETCH_EXPIRED_WALLET_BALANCE_SUCCESS: `${PREFIX}FETCH_EXPIRED_WALLET_BALANCE_SUCCESS`,
  REMOVE_COUPON: `${PREFIX}REMOVE_COUPON`,
  APPLY_COUPON: `${PREFIX}APPLY_COUPON`,
} as const;

const Types = WalletActionTypes;

export interface WalletBalance extends AnswerFields {
  /** Rupees. */
  readonly walletBalance: number;
}

/** The cashback that is lost next, and when. */
export interface ExpiringBalance extends AnswerFields {
  /**
   * May be missing or 0, and the wallet's summary then leaves out the line about expiry.
   */
  readonly amount?: number;
  /**
   * When it is missing, the expiry line counts 0 days.
   */
  readonly expirationDate?: number | string;
}

/** Which page of a history to ask for. `cb` is told when it has come, or what went wrong. */
export interface HistoryRequest {
  /**
   * The number of entries to skip, not the number of a page: the history list passes as many as it
   * already holds. With 20 entries held and 20 rows, it asks for the entries from 20 on.
   */
  readonly start?: number;
  readonly rows?: number;
  /**
   * The history list takes a call without an error as success and any other value as failure, so
   * an error passed on must not be undefined.
   */
  readonly cb?: (error?: unknown) => void;
}

export interface HistoryPage {
  /**
   * Entries are left as loose fields; the list decides by their transactionTypeId which of them it
   * can show.
   */
  readonly data: readonly AnswerFields[];
  readonly start: number;
  readonly rows: number;
  /**
   * Counts the entries of the whole history, not those of this page.
   */
  readonly totalCount: number;
  /** Rupees earned. */
  readonly totalAmount: number;
}

/**
 * The payload of fetchWalletBalance is optional and partial. The summary of the wallet dispatches
 * it bare, while the conversion to a coupon passes callbacks, to learn when the new balance is
 * there.
 */
export const WalletActions = {
  /** What the sheet of a returning payer shows: all of it, or a part. */
  updateReturningBotttomSheetAll: createAction<AnswerFields>(Types.UPDATE_RETURNING_BOTTOMSHEET_ALL),
  updateReturningBotttomSheetIndi: createAction<AnswerFields>(Types.UPDATE_RETURNING_BOTTOMSHEET_INDI),
  resetPayBottomSheetData: createAction(Types.RESET_PAYMENT_BOTTOMSHEET_DATA),

  fetchWalletBalance: createAction<Partial<Answering<WalletBalance>> | undefined>(
    Types.FETCH_WALLET_BALANCE_REQ,
  ),
  fetchWalletBalanceSuccess: createAction<WalletBalance>(Types.FETCH_WALLET_BALANCE_SUCCESS),
  fetchWalletBalanceFailure: failing(Types.FETCH_WALLET_BALANCE_FAILURE),
  fetchWalletHistory: createAction<HistoryRequest | undefined>(Types.FETCH_HISTORY),
  fetchWalletHistoryFail: createAction(Types.FETCH_HISTORY_FAIL),
  fetchWalletHistorySuccess: createAction<HistoryPage>(Types.FETCH_HISTORY_SUCCESS),
  fetchExpiredWallerBalance: createAction(Types.FETCH_EXPIRED_WALLET_BALANCE),
  fetchExpiredWalletFailure: createAction<unknown>(Types.FETCH_EXPIRED_WALLET_BALANCE_FAILURE),
  fetchExpiredWalletSuccess: createAction<ExpiringBalance>(Types.FETCH_EXPIRED_WALLET_BALANCE_SUCCESS),

  updateIsWalletFullPayment: createAction<boolean>(Types.IS_WALLET_FULL_PAYMENT),
  toggleWalletForm: createAction<boolean>(Types.TOGGLE_WALLET_FORM),
  toggleRetUserWallet: createAction<boolean>(Types.TOGGLE_RETURNING_USER_WALLET),
  setWalletPayableAmount: createAction<number>(Types.SET_PAYABLE_AMOUNT),
  isIntroBoxShown: createAction<boolean>(Types.IS_INTROBOX_SHOWN),
  resetWalletReducer: createAction<{ keepIntroBoxValue?: boolean } | undefined>(Types.RESET_WALLET_REDUCER),
  removeCoupon: createAction<AnswerFields>(Types.REMOVE_COUPON),
  applyCoupon: createAction<AnswerFields>(Types.APPLY_COUPON),
};
