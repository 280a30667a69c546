export interface BonusLeadsRoutes {
  /** Links name the service, cards the service name. */
  BONUS_LEADS_SCREEN: { service?: string; serviceName?: string } | undefined;
  BONUS_LEADS_FAQ: { service?: string } | undefined;
}
