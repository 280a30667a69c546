/**
 * What a payment buys, for the record of open payments: what, not how. Whatever has the same name isn't bought twice
 * unknowingly.
 */
export const boughtThings = {
  rent: (account: string, amount: number): string => `RENT ${account.toLowerCase()} ${amount}`,
  /** By the month or by the year, it is one protection. */
  protection: (orderType: string): string => orderType.replace(/_365$/, ''),
  subscription: 'SUBSCRIPTION',
  /** Whichever package. */
  premiumPlan: 'PREMIUM_PLAN',
  addOn: (name: string): string => `ADD_ON ${name}`,
} as const;
