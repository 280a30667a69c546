export interface FinderRoutes {
  /** Whether the owner goes on where they stopped. */
  QUESTIONNAIRE_SCREEN: { isCompleteFlow?: boolean } | undefined;
  PACKAGE_RECOMMENDATION: { originalSource?: string; fromDeeplink?: boolean } | undefined;
}
