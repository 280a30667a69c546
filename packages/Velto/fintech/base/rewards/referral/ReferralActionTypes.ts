/*
 * Defines the Redux actions around referrals: loading the passbook in pages, and the referral code
 * and coins. They carry data and hold no logic, apart from `changeCoinUsed`, which dispatches for
 * itself.
 */
import { createAction } from '@reduxjs/toolkit';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';

export const ReferralActionTypes = {
  PAY_REFERRAL_CODE_VALIDATE: 'PAY_REFERRAL_CODE_VALIDATE',
  REMOVE_PAY_REFERRAL_CODE: 'REMOVE_PAY_REFERRAL_CODE',
  PAY_REFERRAL_CODE_SUCCESS: 'PAY_REFERRAL_CODE_SUCCESS',
  FETCH_REFERRAL_TRANSACTIONS: 'FETCH_REFERRAL_TRANSACTIONS',
  FETCH_COIN_BALANCE: 'FETCH_COIN_BALANCE',
  CHANGE_COIN_USED: 'CHANGE_COIN_USED',
  SAVE_COIN_BALANCE: 'SAVE_COIN_BALANCE',
} as const;

const Types = ReferralActionTypes;

/** A line of the passbook, as the back end writes it. */
export interface PassbookEntry extends AnswerFields {
  /**
   * Both the type and its accounting side may be absent, so readers have to go through `?.`.
   */
  readonly transactionType?: { readonly transactionAccountingType?: string } & AnswerFields;
}

// The passbook of the referral wallet

export const fetchReferralTransactions = createAction<{ start: number; rows: number }>(
  Types.FETCH_REFERRAL_TRANSACTIONS,
);
/**
 * One page together with its place: `start` is where it begins, and `fetchedDataCount` and
 * `totalCount` are what the passbook compares to see whether more is to come.
 */
export const saveReferralTransactions = createAction<{
  transactionData: readonly PassbookEntry[];
  start: number;
  fetchedDataCount: number;
  totalCount: number;
}>('SAVE_REFERRAL_TRANSACTIONS_DATA');
/**
 * Entries and count are optional, so the flag can be set alone.
 */
export const setReferralErrorState = createAction<{
  isError: boolean;
  data?: readonly PassbookEntry[];
  fetchedDataCount?: number;
}>('SET_REFERRAL_ERROR_STATE');
export const setReferralFetchingState = createAction<{ fetching: boolean }>('SET_REFERRAL_FETCHING_STATE');
export const resetReferralTransactions = createAction('RESET_REFERRAL_TRANSACTIONS_DATA');

// Coins, of the first version of the programme

export const fetchReferralCode = createAction('FETCH_REFERRAL_CODE');
export const saveCoinBalance = createAction<unknown>(Types.SAVE_COIN_BALANCE);
export const fetchCoinBalance = createAction<unknown>(Types.FETCH_COIN_BALANCE);

/**
 * Not exported: other modules go through `changeCoinUsed`.
 */
const coinUsed = createAction<{ isCoinUsedInPay: boolean }>(Types.CHANGE_COIN_USED);

/**
 * A thunk, so the store's dispatch must accept functions. The action is dispatched at once and the
 * promise is already resolved, so awaiting it waits for no request.
 */
export const changeCoinUsed =
  (isCoinUsedInPay: boolean) =>
  (dispatch: (action: ReturnType<typeof coinUsed>) => unknown): Promise<void> => {
    dispatch(coinUsed({ isCoinUsedInPay }));
    return Promise.resolve();
  };
