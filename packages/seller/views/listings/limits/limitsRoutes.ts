export interface LimitsRoutes {
  /** As many listings are live, or marked, as may be. */
  UPGRADE_PACKAGE: {
    count: number;
    /** Of live listings … */
    listingCap?: number;
    /** … or of those with the Zireruzi mark. */
    zireruziCap?: number;
    isZireruziListing?: boolean;
    /** Commercial listings have a limit of their own. */
    isCommercial?: boolean;
    /** Of the listing that was to come back. */
    currentStatus?: string;
    /** What was tried, for events. */
    action: string;
    service: string;
  };
  /** The same, for who posts one more. */
  LISTING_CAP_EXCEED_SCREEN: { count: number; listingCap: number; action: string; service: string };
  /** The activations are used up. */
  REPOST_BLOCKER_SCREEN: { action: string; service: string };
}
