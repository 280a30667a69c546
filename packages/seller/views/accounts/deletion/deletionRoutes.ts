export interface DeletionRoutes {
  /** What a person can do with their account as a whole. */
  ACCOUNT_SETTINGS: undefined;
  /** Why somebody leaves … */
  DELETE_ACCOUNT_INIT: undefined;
  /** … in their own words … */
  DELETE_ACCOUNT_OBJECTIVE: undefined;
  /** … and whether they mean it. */
  ACCOUNT_SETTING_CONFIRMATION: { deleteReason?: string } | undefined;
  USER_ACCOUNT_VERIFICATION: { deleteReason: string };
  ACCOUNT_DELETED: undefined;
}
