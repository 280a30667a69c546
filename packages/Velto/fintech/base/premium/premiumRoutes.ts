export interface PremiumRoutes {
  /** The host has begun an order on a page of its own: a JSON text tells of it. */
  TP_NATIVE_ORDER_SCREEN: { tpOrderData?: string; fromPage?: string } | undefined;
  /** The plan that somebody owns. */
  TAVRENO_PREMIUM: { fromPage?: string } | undefined;
}
