/** All the homes of one kind that the dashboard shows some of. */
export interface HomesRoutes {
  VIEW_ALL_CURATED_PROPERTY: undefined;
  VIEW_ALL_CONTACTED_PROPERTY: undefined;
  VIEW_ALL_SAVED_PROPERTY: undefined;
  VIEW_ALL_UNLOCKED_PROPERTY: undefined;
}
