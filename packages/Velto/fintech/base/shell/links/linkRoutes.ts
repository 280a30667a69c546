export interface LinkRoutes {
  /** A page of our web site for which the suite has none. */
  WEBVIEW: { url: string; fromDeeplink?: boolean };
  FRAUD_REPORT_SCREEN: undefined;
}
