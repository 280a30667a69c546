import { createAction } from '@reduxjs/toolkit';
import { createWaitingAction } from '../payrent/state/createWaitingAction';
import type { Policy } from './insuranceTypes';

const PREFIX = 'INSURANCE/';

export const InsuranceActionTypes = {
  CREATE_INSURANCE_ORDER: `${PREFIX}CREATE_INSURANCE_ORDER`,
  FETCH_INSURANCE_TRANSACTION_STATUS: `${PREFIX}FETCH_INSURANCE_TRANSACTION_STATUS`,
  SET_FETCHING_STATE: `${PREFIX}SET_FETCHING_STATE`,
  INSURANCE_SAVE_ORDER_ID: `${PREFIX}INSURANCE_SAVE_ORDER_ID`,
  SAVE_CURRENT_INSURANCE_ORDER: `${PREFIX}SAVE_CURRENT_INSURANCE_ORDER`,
  INSURANCE_SAVE_POLICIES: `${PREFIX}INSURANCE_SAVE_POLICIES`,
  FETCH_INSURANCE_TESTIMONIALS: `${PREFIX}FETCH_INSURANCE_TESTIMONIALS`,
  FETCH_INSURANCE_TESTIMONIALS_SUCCESS: `${PREFIX}FETCH_INSURANCE_TESTIMONIALS_SUCCESS`,
  FETCH_INSURANCE_MEDIA_COVERAGE: `${PREFIX}FETCH_INSURANCE_MEDIA_COVERAGE`,
  FETCH_INSURANCE_MEDIA_COVERAGE_SUCCESS: `${PREFIX}FETCH_INSURANCE_MEDIA_COVERAGE_SUCCESS`,
  FETCH_INSURANCE_FAQS: `${PREFIX}FETCH_INSURANCE_FAQS`,
  FETCH_INSURANCE_FAQS_SUCCESS: `${PREFIX}FETCH_INSURANCE_FAQS_SUCCESS`,
  SAVE_INSURANCE_UPDATED_ORDER: `${PREFIX}SAVE_INSURANCE_UPDATED_ORDER`,
  SAVE_INSURANCE_SUCCESS_STATE: `${PREFIX}SAVE_INSURANCE_SUCCESS_STATE`,
  FETCH_INSURANCE_CONFIG_DATA: `${PREFIX}FETCH_INSURANCE_CONFIG_DATA`,
  /** The shell's configuration listens for it. */
  SAVE_INSURANCE_CONFIG_DATA: 'SAVE_INSURANCE_CONFIG_DATA',
} as const;

const Types = InsuranceActionTypes;

type Open = Readonly<Record<string, unknown>>;
type List = readonly Open[] | null | undefined;

/** An order from the pages of the protections. */
export interface InsuranceOrderRequest {
  body: Open;
  callback?: (type: string, orderId?: number | string, isPaid?: boolean) => void;
}

export const InsuranceActions = {
  createInsuranceOrder: createAction<InsuranceOrderRequest>(Types.CREATE_INSURANCE_ORDER),
  saveInsuranceOrderId: createAction<{ orderId?: number | string }>(Types.INSURANCE_SAVE_ORDER_ID),
  saveCurrentInsuranceOrder: createAction<Open>(Types.SAVE_CURRENT_INSURANCE_ORDER),
  saveInsurancePolicies: createAction<readonly Policy[]>(Types.INSURANCE_SAVE_POLICIES),
  getInsuranceTestimonials: createAction(Types.FETCH_INSURANCE_TESTIMONIALS),
  saveInsuranceTestimonials: createAction<List>(Types.FETCH_INSURANCE_TESTIMONIALS_SUCCESS),
  getInsuranceMediaCoverage: createAction(Types.FETCH_INSURANCE_MEDIA_COVERAGE),
  saveInsuranceMediaCoverage: createAction<List>(Types.FETCH_INSURANCE_MEDIA_COVERAGE_SUCCESS),
  getInsuranceFaqs: createAction(Types.FETCH_INSURANCE_FAQS),
  saveInsuranceFaqs: createAction<List>(Types.FETCH_INSURANCE_FAQS_SUCCESS),
  /** An order whose insured person was edited. */
  saveInsuranceUpdatedOrder: createAction<Open | undefined>(Types.SAVE_INSURANCE_UPDATED_ORDER),
  saveInsuranceSuccessState: createAction<boolean | undefined>(Types.SAVE_INSURANCE_SUCCESS_STATE),
  fetchInsuranceConfigData: createWaitingAction<object, void>(Types.FETCH_INSURANCE_CONFIG_DATA),
  saveInsuranceConfigData: createAction<unknown>(Types.SAVE_INSURANCE_CONFIG_DATA),
};
