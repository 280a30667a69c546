export interface StoryRoutes {
  /** The plan, told in pictures. */
  TP_STORIES: undefined;
}
