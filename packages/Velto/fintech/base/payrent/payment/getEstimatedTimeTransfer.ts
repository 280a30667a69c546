import { createAction } from '@reduxjs/toolkit';

/** Asks when the payee will have the money. The answer stands in `rentPay.orderStatus`. */
export const getEstimatedTimeTransfer = createAction<{ orderId: number | string; orderType?: string }>(
  'GET_ESTIMATED_TIME_TRANSFER',
);
