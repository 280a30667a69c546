/** The test menu's routes that every bundle has. */
export interface DeveloperRoutes {
  DEVELOPER_MENU: undefined;
  /** The web site that the app speaks to. */
  DEV_MENU_URL_CHANGE: undefined;
}
