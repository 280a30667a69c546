export interface RentUntilSellRoutes {
  /** The home is the one in front among the enquiries. */
  RENT_UNTIL_SELL_PRICE_DETAIL: undefined;
}
