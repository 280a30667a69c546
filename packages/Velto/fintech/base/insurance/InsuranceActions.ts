import { createAction } from '@reduxjs/toolkit';
import { createWaitingAction } from '../payrent/state/createWaitingAction';
import type { OrderId, Policy, PolicyOrder } from './insuranceTypes';

const PREFIX = 'INSURANCE/';

export const InsuranceActionTypes = {
  CREATE_INSURANCE_ORDER: `${PREFIX}CREATE_INSURANCE_ORDER`,
  FETCH_INSURANCE_TRANSACTION_STATUS: `${PREFIX}FETCH_INSURANCE_TRANSACTION_STATUS`,
  SET_FETCHING_STATE: `${PREFIX}SET_FETCHING_STATE`,
  INSURANCE_SAVE_ORDER_ID: `${PREFIX}INSURANCE_SAVE_ORDER_ID`,
  SAVE_CURRENT_INSURANCE_ORDER: `${PREFIX}SAVE_CURRENT_INSURANCE_ORDER`,
  FETCH_INSURANCE_POLICIES: `${PREFIX}FETCH_INSURANCE_POLICIES`,
  FETCH_INSURANCE_POLICIES_FAILURE: `${PREFIX}FETCH_INSURANCE_POLICIES_FAILURE`,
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
  SAVE_INSURANCE_CONFIG_DATA: `${PREFIX}SAVE_INSURANCE_CONFIG_DATA`,
} as const;

const Types = InsuranceActionTypes;

type Open = Readonly<Record<string, unknown>>;
type List = readonly Open[] | null | undefined;

/** What is ordered. All of it reaches the back end as it is. */
export interface InsuranceOrderBody extends Open {
  readonly orderType: string;
  /** Rupees. */
  readonly amount: number;
  readonly insurancePlanId?: number;
  readonly planCode?: string;
  readonly productCode?: string;
  readonly productName?: string;
  /** Of the policy that is renewed. */
  readonly orderId?: OrderId;
  readonly policyNumber?: string;
  readonly isRenewFlow?: boolean;
  /** The plan renews itself, for as long as this option of it says. */
  readonly autoRenew?: boolean;
  readonly renewalId?: OrderId;
}

/** Hears once how the order ended. Without an id there was none to pay. */
export type InsuranceOrderCallback = (type: string, orderId?: OrderId, isPaid?: boolean) => void;

/** An order from the pages of the protections. */
export interface InsuranceOrderRequest {
  readonly body: InsuranceOrderBody;
  readonly callback?: InsuranceOrderCallback;
  /** Whether the buyer still waits for the checkout. By default they do. */
  readonly isAwaited?: () => boolean;
}

export interface InsuranceStatusRequest {
  readonly entityId: OrderId;
  readonly orderType: string;
  readonly callback?: InsuranceOrderCallback;
  /** How often it has been asked about. */
  readonly count: number;
}

export const InsuranceActions = {
  createInsuranceOrder: createAction<InsuranceOrderRequest>(Types.CREATE_INSURANCE_ORDER),
  fetchInsuranceTransactionStatus: createAction<InsuranceStatusRequest>(
    Types.FETCH_INSURANCE_TRANSACTION_STATUS,
  ),
  setFetchingState: createAction<{ fetching: boolean }>(Types.SET_FETCHING_STATE),
  saveInsuranceOrderId: createAction<{ orderId?: OrderId }>(Types.INSURANCE_SAVE_ORDER_ID),
  saveCurrentInsuranceOrder: createAction<Open>(Types.SAVE_CURRENT_INSURANCE_ORDER),
  /** All that the payer has, or had: to be asked for anew after a login. */
  fetchInsurancePolicies: createAction(Types.FETCH_INSURANCE_POLICIES),
  fetchInsurancePoliciesFailure: createAction<unknown>(Types.FETCH_INSURANCE_POLICIES_FAILURE),
  saveInsurancePolicies: createAction<readonly Policy[]>(Types.INSURANCE_SAVE_POLICIES),
  getInsuranceTestimonials: createAction(Types.FETCH_INSURANCE_TESTIMONIALS),
  saveInsuranceTestimonials: createAction<List>(Types.FETCH_INSURANCE_TESTIMONIALS_SUCCESS),
  getInsuranceMediaCoverage: createAction(Types.FETCH_INSURANCE_MEDIA_COVERAGE),
  saveInsuranceMediaCoverage: createAction<List>(Types.FETCH_INSURANCE_MEDIA_COVERAGE_SUCCESS),
  getInsuranceFaqs: createAction(Types.FETCH_INSURANCE_FAQS),
  saveInsuranceFaqs: createAction<List>(Types.FETCH_INSURANCE_FAQS_SUCCESS),
  /** An order whose insured person was edited. Whoever waits hears whether the back end took it. */
  saveInsuranceUpdatedOrder: createWaitingAction<Partial<PolicyOrder>, boolean>(
    Types.SAVE_INSURANCE_UPDATED_ORDER,
  ),
  saveInsuranceSuccessState: createAction<boolean | undefined>(Types.SAVE_INSURANCE_SUCCESS_STATE),
  fetchInsuranceConfigData: createWaitingAction<object, void>(Types.FETCH_INSURANCE_CONFIG_DATA),
  /** Kept with the rest of the configuration. */
  saveInsuranceConfigData: createAction<unknown>(Types.SAVE_INSURANCE_CONFIG_DATA),
};
