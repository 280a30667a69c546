export interface OverlayRoutes {
  /** Its own texts, unless somebody brings others. */
  interestRecorded:
    | {
        title?: string;
        subTitle?: string;
        buttonText?: string;
        /** False: it has gone wrong. */
        isSuccess?: boolean;
        /** Once the seller has read it. */
        onInterestRecorded?: () => void;
      }
    | undefined;
}
