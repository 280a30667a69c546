/**
 * Parameters of the unblockLeads route, which also opens without any.
 */
export interface UnblockRoutes {
  unblockLeads: { screenName?: string } | undefined;
}
