export interface InsightsRoutes {
  /** What a property is worth, for who hasn't posted it yet. */
  INSIGHTS_SCREEN: undefined;
}
