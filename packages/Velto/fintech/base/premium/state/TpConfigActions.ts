/*
 * Creates the Redux actions for two loads, the plan's settings and the vendor's offer, each with a
 * request, a success and a failure. Every payload is typed `unknown`, so whoever handles an action
 * has to check its shape before reading it.
 */
import { createAction } from '@reduxjs/toolkit';

/**
 * Keeps these type strings apart from those of other slices, since each reducer of a store sees
 * every action.
 */
const PREFIX = 'TAVRENO_PREMIUM_CONFIG/';

export const TpConfigActionTypes = {
  GET_TP_CONFIG_DATA: `${PREFIX}GET_TP_CONFIG_DATA`,
  GET_TP_CONFIG_DATA_SUCCESS: `${PREFIX}GET_TP_CONFIG_DATA_SUCCESS`,
  GET_TP_CONFIG_DATA_FAIL: `${PREFIX}GET_TP_CONFIG_DATA_FAIL`,
  GET_TP_VENDOR_OFFER_DATA: `${PREFIX}GET_TP_VENDOR_OFFER_DATA`,
  GET_TP_VENDOR_OFFER_DATA_SUCCESS: `${PREFIX}GET_TP_VENDOR_OFFER_DATA_SUCCESS`,
  GET_TP_VENDOR_OFFER_DATA_FAIL: `${PREFIX}GET_TP_VENDOR_OFFER_DATA_FAIL`,
} as const;

const Types = TpConfigActionTypes;

export const TpConfigActions = {
  getTpConfigData: createAction<unknown>(Types.GET_TP_CONFIG_DATA),
  setTpConfigData: createAction<unknown>(Types.GET_TP_CONFIG_DATA_SUCCESS),
  setTpConfigError: createAction<unknown>(Types.GET_TP_CONFIG_DATA_FAIL),
  getTpVendorOfferData: createAction<unknown>(Types.GET_TP_VENDOR_OFFER_DATA),
  setTpVendorOfferData: createAction<unknown>(Types.GET_TP_VENDOR_OFFER_DATA_SUCCESS),
  setTpVendorOfferError: createAction<unknown>(Types.GET_TP_VENDOR_OFFER_DATA_FAIL),
};
