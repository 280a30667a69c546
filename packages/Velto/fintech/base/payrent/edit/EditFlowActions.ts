/*
 * Defines the actions of the edit flow, with their type names in one table and a typed creator for
 * each. Components dispatch the creators, as AddPayeeSheet does with the list of saved payees.
 */
import { createAction } from '@reduxjs/toolkit';
import type { AccountType } from '../state/accountType';

const PREFIX = 'EditFlow/';

/**
 * The name for SET_UPI has an extra part and comes out as "EditFlow/EditFlowTypes.SET_UPI", so
 * whoever compares type names as text needs that form.
 */
export const EditFlowTypes = {
  CLEAR_ALL_DATA: `${PREFIX}CLEAR_ALL_DATA`,
  SET_SELECTED_ACCOUNT_TYPE: `${PREFIX}SET_SELECTED_ACCOUNT_TYPE`,
  SET_PREV_PAYEE: `${PREFIX}SET_PREV_PAYEE`,
  ADD_BENEFICIARY_PAYEE: `${PREFIX}ADD_BENEFICIARY_PAYEE`,
  SHOW_ERROR_TOAST: `${PREFIX}SHOW_ERROR_TOAST`,
  HIDE_ERROR_TOAST: `${PREFIX}HIDE_ERROR_TOAST`,
  SAVE_BENEFICIARY_LIST: `${PREFIX}SAVE_BENEFICIARY_LIST`,
  SET_UPI: `${PREFIX}EditFlowTypes.SET_UPI`,
} as const;

const Types = EditFlowTypes;

/** A payee that the payer has paid before, or adds now. `upi` is empty for a bank account. */
export interface Payee {
  readonly landlordName?: string;
  readonly upi?: string | null;
  readonly accountNumber?: string | null;
  readonly ifscCode?: string | null;
}

/**
 * The payload types set what a caller may pass: null is allowed for a single payee, while
 * saveBeneficiaryList wants a list, which may be empty.
 */
export const EditFlowActions = {
  clearAllData: createAction(Types.CLEAR_ALL_DATA),
  setSelectedAccountType: createAction<AccountType>(Types.SET_SELECTED_ACCOUNT_TYPE),
  setPrevPayee: createAction<Payee | null>(Types.SET_PREV_PAYEE),
  addBeneficiaryPayee: createAction<Payee | null>(Types.ADD_BENEFICIARY_PAYEE),
  showErrorToast: createAction<string | undefined>(Types.SHOW_ERROR_TOAST),
  hideErrorToast: createAction(Types.HIDE_ERROR_TOAST),
  saveBeneficiaryList: createAction<readonly Payee[]>(Types.SAVE_BENEFICIARY_LIST),
  setUPI: createAction<string | null | undefined>(Types.SET_UPI),
};
