/** What an order buys. */
export const orderTypes = {
  TAVRENO_RENT: 'TAVRENO_RENT',
  TENANT_MONETIZATION: 'TENANT_MONETIZATION',
  TAVRENO_OWNER: 'TAVRENO_OWNER',
  RENT_PROTECT: 'RENT_PROTECT',
  CYBER_INSURANCE: 'CYBER_INSURANCE',
  DEVICE_PROTECT: 'DEVICE_PROTECT',
  CREDIT_PLUS_SUBSCRIPTION: 'CREDIT_PLUS_SUBSCRIPTION',
  BNPL: 'BNPL',
} as const;

export const orderStatus = {
  SUCCESS: 'SUCCESS',
  PAYMENT_SUCCESSFUL: 'PAYMENT_SUCCESSFUL',
  PAYMENT_FAILED: 'PAYMENT_FAILED',
  PAYMENT_INITIATED: 'PAYMENT_INITIATED',
  REFUND_SUCCESSFUL: 'REFUND_SUCCESSFUL',
  REFUND_INITIATED: 'REFUND_INITIATED',
} as const;

/** How far the money of an order is on its way to the payee. */
export const orderPayoutStatus = {
  PAYOUT_INITIATED: 'PAYOUT_INITIATED',
  PAYOUT_SUCCESSFUL: 'PAYOUT_SUCCESSFUL',
  PAYOUT_FAILED: 'PAYOUT_FAILED',
} as const;

/** How the purchase of a plan or a protection stands. The host and analytics know the values. */
export const TMstatus = {
  INIT: 'init',
  LOADING: 'loading',
  SUCCESS: 'success',
  PENDING: 'pending',
  ERROR: 'failure',
  REFUND_INITIATED: 'refund_initiated',
  REFUND_SUCCESSFUL: 'refund_successful',
  PAYMENT_FAILED_FROM_RAZOR_PAY_SHOW_DISCOUNT: 'payment_failed_show_discount',
  PAYMENT_FAILED_FROM_RAZOR_PAY_SHOW_SURVEY: 'payment_failed_show_survey',
} as const;

export type TmStatus = (typeof TMstatus)[keyof typeof TMstatus];

/** The same, by the status of its order. What is paid and not delivered is still pending. */
export const TMstatusMap: Readonly<Record<string, TmStatus | undefined>> = {
  SUCCESS: TMstatus.SUCCESS,
  PENDING: TMstatus.PENDING,
  PAYMENT_INITIATED: TMstatus.PENDING,
  PAYMENT_SUCCESSFUL: TMstatus.PENDING,
  PAYMENT_FAILED: TMstatus.ERROR,
  REFUND_INITIATED: TMstatus.REFUND_INITIATED,
  REFUND_SUCCESSFUL: TMstatus.REFUND_SUCCESSFUL,
};
