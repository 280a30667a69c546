import { createAction } from '@reduxjs/toolkit';
import type { BillData, SetuLink, SetuOrder } from './setuAnswers';

const PREFIX = 'SETU_BILL_PAYMENTS/';

export const SetuActionTypes = {
  GET_SETU_ONE_TIME_URL: `${PREFIX}GET_SETU_ONE_TIME_URL`,
  GET_CONVIENIENCE_CHARGE: `${PREFIX}GET_CONVIENIENCE_CHARGE`,
  GET_CONVIENIENCE_SUCCESS: `${PREFIX}GET_CONVIENIENCE_SUCCESS`,
  GET_CONVIENIENCE_FAILURE: `${PREFIX}GET_CONVIENIENCE_FAILURE`,
  INITIATE_PAYMENT: `${PREFIX}INITIATE_PAYMENT`,
  INITIATE_PAYMENT_SUCCESS: `${PREFIX}INITIATE_PAYMENT_SUCCESS`,
  INITIATE_PAYMENT_FAILURE: `${PREFIX}INITIATE_PAYMENT_FAILURE`,
  TRIGGER_SETU_PAYMENT_FLOW: `${PREFIX}TRIGGER_SETU_PAYMENT_FLOW`,
} as const;

const Types = SetuActionTypes;

const failing = (type: string) =>
  createAction(type, (error?: unknown) => ({ payload: undefined, error: error ?? null }));

/** Bills are chosen on Setu's pages, and paid here. */
export const SetuBillPaymentActions = {
  /** `cb` gets what went wrong, or null and a link that opens once. */
  getSetuOneTimeUrl: createAction<{ cb: (error: unknown, link?: SetuLink) => void }>(
    Types.GET_SETU_ONE_TIME_URL,
  ),
  getConvCharge: createAction<unknown>(Types.GET_CONVIENIENCE_CHARGE),
  getConvChargeSuccess: createAction<unknown>(Types.GET_CONVIENIENCE_SUCCESS),
  getConvChargeFailure: failing(Types.GET_CONVIENIENCE_FAILURE),
  initiatePayment: createAction<unknown>(Types.INITIATE_PAYMENT),
  initiatePaymentSuccess: createAction<unknown>(Types.INITIATE_PAYMENT_SUCCESS),
  initiatePaymentFailure: failing(Types.INITIATE_PAYMENT_FAILURE),
  /** Orders the bill that was chosen. `finalCb` gets what went wrong, or null and the order. */
  triggerSetuPaymentFlow: createAction<{
    amount?: string;
    sessionId: string;
    urlData: BillData;
    finalCb: (error: unknown, order?: SetuOrder) => void;
  }>(Types.TRIGGER_SETU_PAYMENT_FLOW),
};
