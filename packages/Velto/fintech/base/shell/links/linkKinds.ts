import { firstOf, readLink } from '@tavreno/common/frame/links/readLink';

// Which links mean what. Each is known by the beginning of its path, wherever the link comes from.

const beginsWith =
  (...paths: readonly string[]) =>
  (link: string): boolean => {
    const path = readLink(link).path.replace(/^\/velto(?=\/)/, '');
    return paths.some((known) => path === `/${known}` || path.startsWith(`/${known}/`));
  };

/** Words of paths. */
export const attributeNames = {
  PAY_RENT: 'pay-rent',
  HOME_INTERIORS: 'home-interiors',
  PROPERTY_MANAGEMENT: 'property-management',
  PACKERS_AND_MOVERS: 'packers-and-movers',
  FIXED_DEPOSIT: 'fixed-deposit',
  RENT_NOW_PAY_LATER: 'rent-now-pay-later',
  BILL_PAYMENTS: 'bill-payments',
  MY_TRANSACTIONS: 'my-transactions',
  MY_REWARDS: 'my-rewards',
} as const;

export const isInsuranceDeeplink = beginsWith('insurance');
export const isTpSachetDeeplink = beginsWith('premium-trial');
export const isTpBlockerDeeplink = beginsWith('premium-blocker');
export const isTpPromiseDeeplink = beginsWith('premium-promise');
export const isTPLandingPage = beginsWith('premium');
export const isBNPLDeeplink = beginsWith('pay-later');
export const isPayRentLink = beginsWith(attributeNames.PAY_RENT);
export const isMyTransactionsLink = beginsWith(attributeNames.MY_TRANSACTIONS);
export const isMyRewardsLink = beginsWith(attributeNames.MY_REWARDS);

/** Somebody shows a page as it is, whatever is tried out on others. */
export const checkForSkipExperiment = (link: string): boolean =>
  firstOf(readLink(link).query.skipExperiment) === 'true';

export interface TransactionsLink {
  /** Of the payer. */
  readonly phone: string;
  /** A key of `transactionTabMapping`. */
  readonly filter: string;
  readonly orderId?: string;
}

/** Whose payments a link shows, and which. Any other link has none. */
export const getMyTransactionParamsDeeplink = (link: string): TransactionsLink | undefined => {
  const { query } = readLink(link);
  const [phone, filter, orderId] = [firstOf(query.phone), firstOf(query.filter), firstOf(query.orderId)];
  return isMyTransactionsLink(link) && phone && filter ? { phone, filter, orderId } : undefined;
};
