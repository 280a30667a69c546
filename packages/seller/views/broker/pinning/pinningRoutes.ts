/**
 * Names the pinning screens, none of which takes parameters.
 */
export interface PinningRoutes {
  BROKER_VISIBILITY_SLOT_DETAILS: undefined;
  SEARCH_PINNING_PROJECT: undefined;
  RECOMMENDED_PINNING_PROJECTS: undefined;
  ADD_NEW_PROJECT_PINNING: undefined;
  ADD_NEW_PROJECT: undefined;
}
