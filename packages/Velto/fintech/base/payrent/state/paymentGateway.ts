/** Who takes the card payment. The back end chooses, for each payment, with these codes. */
export const paymentGateway = { RAZORPAY: 'RAZORPAY', CASHFREE_SPLIT: 'CASHFREE_SPLIT' } as const;
