/*
 * Records which article was chosen and from where, then opens its page.
 */
import type { StackNavigationProp } from '@react-navigation/stack';
import { EA, EC, EL } from '@tavreno/common/frame/analytics/events';
import { trackEvent } from '../analytics';
import type { Post } from '../content/newsSite';
import { NEWS_SCREENS, type NewsRoutes } from '../NEWS_SCREENS';

export type NewsNavigation = StackNavigationProp<NewsRoutes>;

/** `from` names the list that it was pressed in. */
export const openArticle = (navigation: NewsNavigation, { id }: Post, from: string): void => {
  trackEvent(EC.NEWS, EA.SELECT, { [EL.NEWS_ITEM_ID]: id, from });
  // The route carries the id and not the post, so the page can't count on having the list's data.
  navigation.navigate(NEWS_SCREENS.ARTICLES_DEDICATED_SCREEN, { article: { id }, from });
};
