/**
 * Lists the dashboard's one route, which takes no parameters.
 */
export interface MortgageRoutes {
  MORTGAGE_ASSIGN_SUBBROKER: undefined;
}
