/** What a payer reads of an order for a protection. */
export const insuranceOrderTexts = {
  paymentFailed: 'The payment didn’t go through. Nothing was bought.',
  confirmingPayment: 'We are confirming your payment',
  waitingForBank: 'We are waiting for your bank. You needn’t wait here: your policy comes by itself.',
  PROCESSING_YOUR_INSURANCE: 'Your cover is on its way',
  STAY_CALM: 'You needn’t wait here: your policy comes by itself.',
  TRANSACTION_SUCCESSFULL: 'You are covered',
  title: 'Your order',
  progress: 'From payment to policy',
  seePolicies: 'See your policies',
  policiesFailed: 'Your policy didn’t load',
} as const;
