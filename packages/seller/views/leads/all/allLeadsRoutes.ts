export interface AllLeadsRoutes {
  /** Leads of some days, by e-mail. */
  EMAIL_LEADS: undefined;
}
