import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { articleSlugOf } from './content/articleLinks';
import type { ArticleKey } from './content/newsSite';
import { NEWS_SCREENS, type NewsRoutes } from './NEWS_SCREENS';

/** What the host opens the news with. Without an article or an address it's the news home page. */
export interface NewsProps {
  articleId?: number | string;
  /** A shared article, or any web page. */
  url?: string;
  isDeeplink?: boolean;
}

interface Start {
  route: keyof NewsRoutes;
  params: { article?: ArticleKey; url?: string };
}

export const getInitialRouteAndParams = ({ articleId, url: sentUrl }: NewsProps): Start => {
  const url = textOf(sentUrl);
  const id = Number(articleId);
  if (id > 0) return { route: NEWS_SCREENS.ARTICLES_DEDICATED_SCREEN, params: { article: { id } } };
  if (!url) return { route: NEWS_SCREENS.NEWS_SCREEN, params: {} };
  const slug = articleSlugOf(url);
  return slug
    ? { route: NEWS_SCREENS.ARTICLES_DEDICATED_SCREEN, params: { article: { slug } } }
    : { route: NEWS_SCREENS.WEBVIEW, params: { url } };
};
