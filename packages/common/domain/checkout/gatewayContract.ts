/** What a payment class is asked to pay. By the time the payer pays, key, amount and order must be there. */
export interface GatewayOptions {
  description?: string;
  currency?: string;
  /** The merchant's key at the gateway. */
  key_id?: string;
  /** Rupees; whole paise where the options go straight to the gateway. */
  amount?: number;
  order_id?: string;
  email?: string;
  contact?: string;
  /** What kind of order it is, such as "TENANT_MONETIZATION". */
  orderType?: string;
  /** Of a payment that repeats itself. */
  subscription_id?: string;
  /** The caller's own reference. */
  transactionId?: string;
  /** Rupees that the page named which sold it, where the order may cost more. */
  shownAmount?: number;
}

export interface RazorpayResult {
  readonly razorpay_signature: unknown;
  readonly razorpay_order_id: unknown;
  readonly razorpay_payment_id: unknown;
}

export interface CashfreeResult {
  readonly cf_order_id: string;
}

/** What the back end verifies the payment by. */
export type GatewayPaymentResult = RazorpayResult | CashfreeResult;
