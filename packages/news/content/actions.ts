import { createAction } from '@reduxjs/toolkit';
import type { Asked } from '@tavreno/common/frame/network/requestStatus';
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
  NEWS_REQUEST_MOVED: 'NEWS_REQUEST_MOVED',
} as const;

const Types = NewsActionTypes;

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

export const fetchMetaData = createAction(Types.INIT_FETCH_META_DATA);
export const fetchNewsHPData = createAction<object>(Types.INIT_FETCH_NEWS_HP_DATA);
export const fetchLatestPost = createAction<object>(Types.INIT_FETCH_LATEST_POST);
export const fetchNewsListingData = createAction<Term>(Types.INIT_FETCH_NEWS_LISTING_DATA);
export const fetchArticlesPageData = createAction<ArticleRequest>(Types.INIT_FETCH_ARTICLES_PAGE_DATA);
export const fetchNewsForYouData = createAction<Term>(Types.INIT_FETCH_NEWS_FOR_YOU_DATA);

export const storeMetaData = createAction<{ data: readonly Topic[] }>(Types.FETCH_META_DATA);
export const storeNewsHPData = createAction<{ data?: HomeData }>(Types.FETCH_NEWS_HP_DATA);
export const storeNewsListingData = createAction<{ data: readonly Post[] }>(Types.FETCH_NEWS_LISTING_DATA);
export const storeArticlesPageData = createAction<{ data: Article }>(Types.FETCH_ARTICLES_PAGE_DATA);
export const storeNewsForYouData = createAction<NewsForYou>(Types.STORE_NEWS_FOR_YOU_DATA);

/** An article page is on top again, after another one: it goes on with what it had shown. */
export const resumeArticlesPage = createAction<{ page: string }>(Types.RESUME_ARTICLES_PAGE);
export const closeArticlesPage = createAction<{ page: string }>(Types.CLOSE_ARTICLES_PAGE);

/** What the news ask for. Each tab of the news for you has a request of its own. */
export type NewsRequest = 'topics' | 'slider' | 'sponsored' | 'article' | `tab ${string}`;

/** A request began, or ended. It fails with the status of the answer: 0 when none came. */
export const newsRequestMoved = createAction<{ request: NewsRequest; asked: Asked<number> }>(
  Types.NEWS_REQUEST_MOVED,
);
