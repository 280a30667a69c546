export interface SelfVerificationRoutes {
  SELF_VERIFICATION_FLOW: {
    /** Of the listing. */
    id: string | number;
    service: string;
    /** Only told on Android. */
    isWebView?: boolean;
  };
}
