/*
 * Ties each route name of the news to the component that draws it; the names have to match those
 * passed to navigate, and each component is handed over through a function that the navigation
 * calls.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { ClosableWebViewScreen } from '@tavreno/common/ui/webPage/ClosableWebViewScreen';
import { ArticlesDedicatedPage } from './article/ArticlesDedicatedPage';
import { NewsScreen } from './home/NewsScreen';
import { NewsListingPage } from './listing/NewsListingPage';
import type { NewsRoutes } from './NEWS_SCREENS';

export const newsScreens: ScreenRows<NewsRoutes> = {
  newsScreen: { getComponent: () => NewsScreen },
  newsListingPage: { getComponent: () => NewsListingPage },
  articlesDedicatedPage: { getComponent: () => ArticlesDedicatedPage },
  webView: { getComponent: () => ClosableWebViewScreen },
};
