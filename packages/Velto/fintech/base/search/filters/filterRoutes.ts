export interface FilterRoutes {
  /** The filters of the page of results on top. */
  FILTER_SCREEN: undefined;
}
