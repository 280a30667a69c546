/**
 * Types the landing screen's route, which takes no parameters.
 */
export interface LandingRoutes {
  VELTO_LANDING_SCREEN: undefined;
}
