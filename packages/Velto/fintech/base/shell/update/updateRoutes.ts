export interface UpdateRoutes {
  /** In place of paying, for a version of the app that is too old for it. */
  FORCE_UPDATE_SCREEN: undefined;
}
