export interface OwnerSearchRoutes {
  /** `source` says that the homes have opened it, and come next on the way back. */
  BROKER_OWNER_FILTER_SCREEN: { source?: string } | undefined;
  BROKER_CITY_SELECT_SCREEN: undefined;
  BROKER_SUBSCRIPTION_LISTINGS: undefined;
  OWNER_SEARCH_CITY: undefined;
  OWNER_SEARCH_PLACES: undefined;
}
