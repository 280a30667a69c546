import { NewsActionTypes } from './actions';
import type { NewsState } from './newsReducer';

interface WithNews {
  news: NewsState;
}

export const getNews = ({ news }: WithNews): NewsState => news;

/** `request` is a request's type, or the key of a tab of the news for you. */
export const hasFailed =
  (request: string) =>
  ({ news }: WithNews): boolean =>
    request in news.failedRequests;

/** The status of the answer when the last article failed. */
export const getArticleFailure = ({ news }: WithNews): number | undefined =>
  news.failedRequests[NewsActionTypes.INIT_FETCH_ARTICLES_PAGE_DATA];
