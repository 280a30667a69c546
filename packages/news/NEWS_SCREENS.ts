/*
 * Names the routes of the news screens and types the params of each. The keys of `NewsRoutes` are
 * the values of `NEWS_SCREENS`, so a renamed route has to change in both.
 */
import type { ArticleKey, Topic } from './content/newsSite';

export const NEWS_SCREENS = {
  NEWS_SCREEN: 'newsScreen',
  NEWS_LISTINGS_SCREEN: 'newsListingPage',
  ARTICLES_DEDICATED_SCREEN: 'articlesDedicatedPage',
  WEBVIEW: 'webView',
} as const;

/** What each screen is opened with. */
export type NewsRoutes = {
  newsScreen: undefined;
  newsListingPage: { topic: Pick<Topic, 'title' | 'type' | 'slug' | 'children'> };
  articlesDedicatedPage: { article: ArticleKey; from?: string };
  webView: { url?: string } | undefined;
};
