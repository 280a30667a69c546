import { createAction } from '@reduxjs/toolkit';

type Id = number | string;

// How far a payment has come
export const orderStatusFail = createAction('ORDER_STATUS_FAIL');
export const paymentInitiated = createAction('INITIATE_PAYMENT');
export const verifySignatureErr = createAction('VERIFY_SIGNATURE_ERR');
export const verifySignatureSuccess = createAction('VERIFY_SIGNATURE_SUCCESS');
export const updatePostTransactionRewards = createAction<{ data?: unknown }>(
  'UPDATE_POST_TRANSACTION_REWARDS',
);
/** Where an order stands, and in how many minutes its money arrives. What isn't given stays as it was. */
export const setRentPayOrderStatus = createAction<{
  orderId: Id;
  status?: string;
  estimatedPayoutTime?: number;
}>('SET_RENT_PAY_ORDER_STATUS');

// The payee's account
export const rentpayAccountValidationSuccess = createAction('RENTPAY_ACCOUNT_VALIDATION_SUCCESS');
export const rentpayAccountValidationErr = createAction<{ rentpayAccountErrorMsg: string }>(
  'RENTPAY_ACCOUNT_VALIDATION_ERR',
);

// Answers of the services around a payment
export const saveNewReceiptUrl = createAction<{ newRentReceiptUrl: string }>('SAVE_NEW_RECEIPT_URL');
export const resetNewReceiptUrl = createAction('RESET_NEW_RECEIPT_URL');
export const saveWhatsappConsent = createAction<{ optWhatsapp: boolean }>('SAVE_WHATSAPP_CONSENT');
export const miscInfoMessages = createAction<{ data: readonly unknown[] }>('MISC_INFO_MESSAGES');
/** The payer knows where the money of this order is. */
export const dismissLastRent = createAction<Id>('DISMISS_LAST_RENT');
