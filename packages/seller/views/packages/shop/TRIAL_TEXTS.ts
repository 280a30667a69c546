/** What is said of packages that one can try. */
export const TRIAL_TEXTS = {
  STILL_NOT_CONVINCE: 'Still not convinced?',
  START_WITH: 'Start with one of our trial plans starting at ₹',
  PER_DAY: 'per day',
  TRIAL: 'Trial',
  DAY: '/Day',
  // Called without an argument it answers 'Buyer'.
  getBuyersOrTenants: (isRent = false): string => (isRent ? 'Tenant' : 'Buyer'),
  ServiceTypes: [
    { service: 'Buy', id: 'sell', Title: 'Sell' },
    { service: 'rent', id: 'rent', Title: 'Rent' },
  ],
  // The price comes as text with its commas already set: '1,299' and 7 give 'Buy & Try for ₹1,299
  // (min 7days)'.
  BUY_AND_TRY: (price: string, days: number): string => `Buy & Try for ₹${price} (min ${days}days)`,
} as const;
