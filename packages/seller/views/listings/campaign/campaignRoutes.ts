/**
 * Names the one campaign screen for navigation; it takes no parameters.
 */
export interface CampaignRoutes {
  AUDIENCE_MAXIMIZER_SCREEN: undefined;
}
