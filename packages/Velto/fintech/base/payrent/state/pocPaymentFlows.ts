/** In which way a payment is made. */
export const pocPaymentFlows = {
  /** A returning payer repeats an earlier payment from its card … */
  PAY_AGAIN_CARD: 'PAY_AGAIN_CARD',
  /** … or changes it first. */
  EDIT_CARD: 'EDIT_CARD',
  /** The form of a new payment. */
  PAYMENT_FORM: 'PAYMENT_FORM',
  /** A newcomer's first payment. */
  ONBOARDING: 'ONBOARDING',
} as const;

export type PocPaymentFlow = keyof typeof pocPaymentFlows;
