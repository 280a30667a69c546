export interface ResultsRoutes {
  /** The homes of the search. With `serpId`, those of a page of results that was opened on top of it. */
  searchResults: { serpId?: number } | undefined;
}
