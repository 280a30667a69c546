import { createAction } from '@reduxjs/toolkit';
import { createWaitingAction } from '../state/createWaitingAction';

const PREFIX = 'ZERO_PAYOUT/';

export const ZeroPayoutActionTypes = {
  UNSET_USER_BANK_ACCOUNT_DETAILS: 'UNSET_USER_BANK_ACCOUNT_DETAILS',
  TOTAL_FAILED_TRANSACTION: 'TOTAL_FAILED_TRANSACTION',
  GET_FAILED_TRANSACTION_STATUS: 'GET_FAILED_TRANSACTION_STATUS',
  SET_FAILED_TRANSACTION_STATUS: 'SET_FAILED_TRANSACTION_STATUS',
  UPDATE_TOTAL_FAILED_TRANSACTION: 'UPDATE_TOTAL_FAILED_TRANSACTION',
  VALIDATE_ACCOUNT_DETAILS: 'VALIDATE_ACCOUNT_DETAILS',
  VERIFY_NEW_ACCOUNT_IFSC: 'VERIFY_NEW_ACCOUNT_IFSC',
  IFSC_DATA_ERR: 'IFSC_DATA_ERR',
  SAVE_NEW_ACCOUNT_IFSC: 'SAVE_NEW_ACCOUNT_IFSC',
  FETCH_FAILED_TRANSACTION: 'FETCH_FAILED_TRANSACTION',
  SET_NEW_BANK_ACCOUNT_DETAILS: `${PREFIX}SET_NEW_BANK_ACCOUNT_DETAILS`,
  SET_IS_VERIFYING_BANK_ACCOUNT: `${PREFIX}SET_IS_VERIFYING_BANK_ACCOUNT`,
  CHECK_PENNY_DROP_REQ: `${PREFIX}CHECK_PENNY_DROP_REQ`,
  CHECK_PENNY_DROP_SUCCESS: `${PREFIX}CHECK_PENNY_DROP_SUCCESS`,
  CHECK_PENNY_DROP_FAILURE: `${PREFIX}CHECK_PENNY_DROP_FAILURE`,
  CLEAR_DATA: `${PREFIX}CLEAR_DATA`,
} as const;

const Types = ZeroPayoutActionTypes;

/** How far the tiny transfer is that tries a new account. */
export const pennyDropStatusTypes = {
  FAILED: 'failed',
  INITIATED: 'initiated',
  PENDING: 'pending',
  COMPLETED: 'completed',
} as const;

export type TransactionId = number | string;

/** The account that shall get the money now. */
export interface NewBankAccount {
  readonly accountNumber: string | null;
  readonly ifscCode: string | null;
  /** Of the payment that didn't arrive. */
  readonly transactionUuid: TransactionId | null;
}

type GivenAccount = { readonly [Part in keyof NewBankAccount]: NonNullable<NewBankAccount[Part]> };

/** Payments that left the payer and didn't reach the payee. */
export const ZeroPayoutActions = {
  /** `callback` gets how many there are. */
  fetchTotalFailedTransaction: createAction<{ callback?: (count: number) => void } | undefined>(
    Types.FETCH_FAILED_TRANSACTION,
  ),
  setTotalFailedTransaction: createAction<{ data?: ReadonlySet<TransactionId> }>(
    Types.TOTAL_FAILED_TRANSACTION,
  ),
  /** One of them has a new account. */
  updateTotalFailedTransaction: createAction<{ id: TransactionId }>(Types.UPDATE_TOTAL_FAILED_TRANSACTION),

  // Whose new account is being tried
  getTransactionsStatus: createAction<readonly TransactionId[]>(Types.GET_FAILED_TRANSACTION_STATUS),
  setTransactionsStatus: createAction<Readonly<Record<TransactionId, boolean>>>(
    Types.SET_FAILED_TRANSACTION_STATUS,
  ),
  setIsVerifyingBankAccount: createAction<{ transactionUuid: TransactionId; state: boolean }>(
    Types.SET_IS_VERIFYING_BANK_ACCOUNT,
  ),

  // The new account
  ifscCodeNew: createAction<{ ifscCode: string }>(Types.VERIFY_NEW_ACCOUNT_IFSC),
  setNewAcIfsc: createAction<{ ifsc: { code: string; address?: string } }>(Types.SAVE_NEW_ACCOUNT_IFSC),
  ifscCodeErr: createAction(Types.IFSC_DATA_ERR),
  unsetNewBankAccountDetails: createAction(Types.UNSET_USER_BANK_ACCOUNT_DETAILS),
  /** Gives it to the back end, which tries it with a tiny transfer. */
  validateAccountDetails: createWaitingAction<GivenAccount, unknown>(Types.VALIDATE_ACCOUNT_DETAILS),
  setNewBankAccountDetails: createAction<NewBankAccount>(Types.SET_NEW_BANK_ACCOUNT_DETAILS),

  clearData: createAction(Types.CLEAR_DATA),
};
