/** The plan’s story in the words of analytics. */
export const storyEvents = {
  PREMIUM_INFO_STORY: 'premium_info_story',
  STORY_CLOSED: 'story_closed',
} as const;
