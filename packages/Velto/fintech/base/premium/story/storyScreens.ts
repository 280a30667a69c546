/*
 * Ties the TP_STORIES route to its screen, which is reached through a function.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { PremiumStoriesScreen } from './PremiumStoriesScreen';
import type { StoryRoutes } from './storyRoutes';

export const storyScreens: ScreenRows<StoryRoutes> = {
  TP_STORIES: { getComponent: () => PremiumStoriesScreen },
};
