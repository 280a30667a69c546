export interface ListingFiltersRoutes {
  /** Narrows the brokers’ new listings screen. */
  LISTING_FILTERS: undefined;
}
