export interface OverlayRoutes {
  /** Its own texts, unless somebody brings others. */
  interestRecorded: { title?: string; subTitle?: string; buttonText?: string } | undefined;
}
