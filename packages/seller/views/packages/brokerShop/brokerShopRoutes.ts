export interface BrokerShopRoutes {
  /** On the way of a newcomer it tells what comes next. */
  BROKER_ONBOARDING_PKG_SCREEN: { goOn?: () => void } | undefined;
}
