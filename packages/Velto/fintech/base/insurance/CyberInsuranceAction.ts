/*
 * Builds the Redux actions of the cyber insurance from one table of type strings. Payloads that
 * are records go through `orEmpty`, the two flags are passed on as given, and the reset carries
 * nothing.
 */
import { createAction } from '@reduxjs/toolkit';
import type { CyberInsuranceState } from './cyberInsurance';

/**
 * `as const` keeps the strings as literal types, so the created actions can be told apart by type.
 */
export const CYBER_INSURANCE_ACTIONS = {
  SET_CYBER_INSURANCE: 'SET_CYBER_INSURANCE',
  FETCH_CYBER_INSURANCE: 'FETCH_CYBER_INSURANCE',
  SET_CYBER_INSURANCE_CHECK_BOX: 'SET_CYBER_INSURANCE_CHECK_BOX',
  SET_CYBER_INSURANCE_ELIGIBILITY: 'SET_CYBER_INSURANCE_ELIGIBILITY',
  VERIFY_CYBER_INSURANCE_SUCCESS: 'VERIFY_CYBER_INSURANCE_SUCCESS',
  SAVE_CYBER_INSURANCE_ORDER_ID: 'SAVE_CYBER_INSURANCE_ORDER_ID',
  RESET_CYBER_INSURANCE_DATA: 'RESET_CYBER_INSURANCE_DATA',
} as const;

const Types = CYBER_INSURANCE_ACTIONS;

type Open = Readonly<Record<string, unknown>>;

/**
 * The default steps in for a missing or undefined argument only: `fetchCyberInsurance()` carries
 * `{}`, so a reader can take fields from the payload without checking for undefined first.
 */
const orEmpty = <Payload extends object>(payload: Payload = {} as Payload) => ({ payload });

export const CyberInsuranceAction = {
  setCyberInsurance: createAction(Types.SET_CYBER_INSURANCE, orEmpty<Partial<CyberInsuranceState>>),
  fetchCyberInsurance: createAction(Types.FETCH_CYBER_INSURANCE, orEmpty<Open>),
  setCyberInsuranceCheckBox: createAction<boolean>(Types.SET_CYBER_INSURANCE_CHECK_BOX),
  setIsCyberInsuranceEligible: createAction<boolean | undefined>(Types.SET_CYBER_INSURANCE_ELIGIBILITY),
  /** The cover that was bought with the payment that has just been verified. */
  verifyCyberInsuranceSuccess: createAction(Types.VERIFY_CYBER_INSURANCE_SUCCESS, orEmpty<Open>),
  saveCyberInsuranceOrderId: createAction(
    Types.SAVE_CYBER_INSURANCE_ORDER_ID,
    (orderId: number | string | null | object = {}) => ({ payload: orderId }),
  ),
  resetCyberInsuranceConfig: createAction(Types.RESET_CYBER_INSURANCE_DATA),
};
