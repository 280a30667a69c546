import type { Article, ArticleKey, Post, Term, Topic } from './newsSite';

export const NewsActionTypes = {
  INIT_FETCH_META_DATA: 'INIT_FETCH_META_DATA',
  INIT_FETCH_NEWS_HP_DATA: 'INIT_FETCH_NEWS_HP_DATA',
  INIT_FETCH_LATEST_POST: 'INIT_FETCH_LATEST_POST',
  INIT_FETCH_NEWS_LISTING_DATA: 'INIT_FETCH_NEWS_LISTING_DATA',
  INIT_FETCH_ARTICLES_PAGE_DATA: 'INIT_FETCH_ARTICLES_PAGE_DATA',
  INIT_FETCH_NEWS_FOR_YOU_DATA: 'INIT_FETCH_NEWS_FOR_YOU_DATA',
  FETCH_META_DATA: 'FETCH_META_DATA',
  FETCH_NEWS_HP_DATA: 'FETCH_NEWS_HP_DATA',
  FETCH_NEWS_LISTING_DATA: 'FETCH_NEWS_LISTING_DATA',
  FETCH_ARTICLES_PAGE_DATA: 'FETCH_ARTICLES_PAGE_DATA',
  STORE_NEWS_FOR_YOU_DATA: 'STORE_NEWS_FOR_YOU_DATA',
  RESUME_ARTICLES_PAGE: 'RESUME_ARTICLES_PAGE',
  CLOSE_ARTICLES_PAGE: 'CLOSE_ARTICLES_PAGE',
  NEWS_REQUEST_FAILED: 'NEWS_REQUEST_FAILED',
} as const;

const Types = NewsActionTypes;

const creator =
  <Payload>(type: string) =>
  (payload: Payload) => ({ type, payload });

export type ArticleRequest = ArticleKey & {
  /** True to read on; otherwise the article page starts anew with this one. */
  fetchingNextArticle: boolean;
  /** The key of the article page that asks. */
  page?: string;
};

export interface HomeData {
  sponsoredArticles?: readonly Post[];
  newsSliderContent?: readonly Post[];
}

export type NewsForYou = Readonly<Record<string, readonly Post[]>>;

export const fetchMetaData = () => ({ type: Types.INIT_FETCH_META_DATA });
export const fetchNewsHPData = creator<object>(Types.INIT_FETCH_NEWS_HP_DATA);
export const fetchLatestPost = creator<object>(Types.INIT_FETCH_LATEST_POST);
export const fetchNewsListingData = creator<Term>(Types.INIT_FETCH_NEWS_LISTING_DATA);
export const fetchArticlesPageData = creator<ArticleRequest>(Types.INIT_FETCH_ARTICLES_PAGE_DATA);
export const fetchNewsForYouData = creator<Term>(Types.INIT_FETCH_NEWS_FOR_YOU_DATA);

export const storeMetaData = creator<{ data: readonly Topic[] }>(Types.FETCH_META_DATA);
export const storeNewsHPData = creator<{ data?: HomeData }>(Types.FETCH_NEWS_HP_DATA);
export const storeNewsListingData = creator<{ data: readonly Post[] }>(Types.FETCH_NEWS_LISTING_DATA);
export const storeArticlesPageData = creator<{ data: Article }>(Types.FETCH_ARTICLES_PAGE_DATA);
export const storeNewsForYouData = creator<NewsForYou>(Types.STORE_NEWS_FOR_YOU_DATA);

/** An article page is on top again, after another one: it goes on with what it had shown. */
export const resumeArticlesPage = creator<{ page: string }>(Types.RESUME_ARTICLES_PAGE);
export const closeArticlesPage = creator<{ page: string }>(Types.CLOSE_ARTICLES_PAGE);
export interface NewsFailed {
  /** The type of the request, or the key of a tab of the news for you. */
  request: string;
  /** What the site answered with; 0 when no answer came. */
  status: number;
}

export const newsRequestFailed = creator<NewsFailed>(Types.NEWS_REQUEST_FAILED);
