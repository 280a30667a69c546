export interface BonusLeadsRoutes {
  /** Links name the service, cards the service name. */
  BONUS_LEADS_SCREEN: { service?: string; serviceName?: string } | undefined;
}
