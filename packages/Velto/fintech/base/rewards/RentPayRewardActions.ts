/*
 * Defines the Redux actions for loading the list of reward vouchers and the details of one. Each
 * load is a trio of request, success and failure, and a separate action resets the vouchers. The
 * type strings are exported beside the creators, so that a listener can match an action by its
 * text.
 */
import { createAction } from '@reduxjs/toolkit';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { failing } from './failing';

const PREFIX = 'RENT_PAY_REWARDS/';

/**
 * `as const` keeps each text as a literal type, which lets the creators below carry an exact
 * `type`.
 */
export const RentPayRewardsActionTypes = {
  RESET_REWARDS_VOUCHERS: `${PREFIX}RESET_REWARDS_VOUCHERS`,
  FETCH_REWARDS_VOUCHERS: `${PREFIX}FETCH_REWARDS_VOUCHERS`,
  FETCH_REWARDS_VOUCHERS_SUCCESS: `${PREFIX}FETCH_REWARDS_VOUCHERS_SUCCESS`,
  FETCH_REWARDS_VOUCHERS_FAILURE: `${PREFIX}FETCH_REWARDS_VOUCHERS_FAILURE`,
  FETCH_VOUCHER_DETAILS: `${PREFIX}FETCH_VOUCHER_DETAILS`,
  FETCH_VOUCHER_DETAILS_SUCCESS: `${PREFIX}FETCH_VOUCHER_DETAILS_SUCCESS`,
  FETCH_VOUCHER_DETAILS_FAILURE: `${PREFIX}FETCH_VOUCHER_DETAILS_FAILURE`,
} as const;

const Types = RentPayRewardsActionTypes;

export const RentPayRewardActions = {
  resetRewardsVoucher: createAction(Types.RESET_REWARDS_VOUCHERS),
  fetchRewardsVouchers: createAction<unknown>(Types.FETCH_REWARDS_VOUCHERS),
  fetchRewardsVouchersSuccess: createAction<readonly AnswerFields[]>(Types.FETCH_REWARDS_VOUCHERS_SUCCESS),
  fetchRewardsVouchersFailure: failing(Types.FETCH_REWARDS_VOUCHERS_FAILURE),
  fetchRewardsVoucherDetails: createAction<unknown>(Types.FETCH_VOUCHER_DETAILS),
  fetchRewardsVoucherDetailsSuccess: createAction<AnswerFields>(Types.FETCH_VOUCHER_DETAILS_SUCCESS),
  fetchRewardsVoucherDetailsFailure: failing(Types.FETCH_VOUCHER_DETAILS_FAILURE),
};
