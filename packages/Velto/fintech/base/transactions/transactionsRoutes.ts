export interface TransactionsRoutes {
  /** The payer's history, in tabs: `index` is that of `tabsData`. An order may be looked for in it. */
  MTP_SCREEN: { index?: number; orderId?: number | string } | undefined;
  /** The older list, for premium plans: `index` is that of `transactionFilters`. */
  MY_TRANSACTIONS: { index?: number; orderId?: number | string } | undefined;
}
