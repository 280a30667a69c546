/** What a payer reads before a payment that repeats itself. The pieces carry their own gaps. */
export const strings = {
  TO_BEGIN_YOUR_SUBSCRIPTION: 'To begin your subscription, ',
  PAYMENT_OF: 'a payment of ₹',
  WILL_BE_CHARGED: 'will be charged now;',
  WILL_THEN_CHARGE: 'we will then charge',
  EVERY_MONTH: 'every month from',
  ONLY_LIMITED_CARDS: 'Only some cards can pay every month. ',
  VIEW_SUPPORTED_CARDS: 'View supported cards',
} as const;
