/** What stops a payment on its way, and what can be done about it. */
export const paymentStrings = {
  panUnknown: 'We couldn’t confirm who owns this account. Please check the payee, or try again later.',

  limitReached: (category: string): string => `You have reached this month’s limit for ${category}`,
  nextCategory: (category: string): string =>
    `We have changed the category to ${category}. You can also choose another one.`,
  payAs: (category: string): string =>
    `You can still make this payment as ${category}, or choose another category.`,
  goOnWith: (category: string): string => `Go on with ${category}`,
  payLess: 'Please pay a smaller amount, or wait until next month.',
  understood: 'Change the payment',

  cancelled: 'You have cancelled the payment.',
  declined: 'Your bank has declined the payment. Try again, or use another card.',
};
