/*
 * Holds what the news screens show: topics, home lists, the open listing and a stack of article
 * pages. Fetch actions clear or switch lists, store actions fill them, and request reports are
 * kept by name beside them. Only the article page on top lives in articlesPageData; pages under it
 * wait in coveredArticles until they are resumed or closed.
 */
import type { Asked } from '@tavreno/common/frame/network/requestStatus';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import {
  closeArticlesPage,
  fetchArticlesPageData,
  fetchNewsListingData,
  newsRequestMoved,
  resumeArticlesPage,
  storeArticlesPageData,
  storeMetaData,
  storeNewsForYouData,
  storeNewsHPData,
  storeNewsListingData,
  type NewsForYou,
  type NewsRequest,
} from './actions';
import type { Article, Post, Topic } from './newsSite';

export interface NewsState {
  topicsList: readonly Topic[];
  isTopicListLoading: boolean;
  sponsoredArticles: readonly Post[];
  newsSliderContent: readonly Post[];
  /** By the tab's key. */
  newsForYou: NewsForYou;
  isNewsHPLoading: boolean;
  isNewsListingDataLoading: boolean;
  newsListingData: readonly Post[];
  /** Those of the article page on top, one below the other as they are read. */
  articlesPageData: readonly Article[];
  /** The key of the article page on top. */
  articlesPage: string;
  /** What the article pages below it have shown. */
  coveredArticles: Readonly<Record<string, readonly Article[]>>;
  isArticlesPageLoading: boolean;
  /** How each request stands that was made. */
  requests: { readonly [Request in NewsRequest]?: Asked<number> };
}

/**
 * The topics, home and listing flags start as true, so stubs can show before the first request is
 * made. Article pages start loading with their fetch action.
 */
const initialState: NewsState = {
  topicsList: EMPTY_STATE.ARRAY,
  isTopicListLoading: true,
  sponsoredArticles: EMPTY_STATE.ARRAY,
  newsSliderContent: EMPTY_STATE.ARRAY,
  newsForYou: EMPTY_STATE.OBJECT,
  isNewsHPLoading: true,
  isNewsListingDataLoading: true,
  newsListingData: EMPTY_STATE.ARRAY,
  articlesPageData: EMPTY_STATE.ARRAY,
  articlesPage: '',
  coveredArticles: EMPTY_STATE.OBJECT,
  isArticlesPageLoading: false,
  requests: EMPTY_STATE.OBJECT,
};

/** What nothing came for isn't being loaded any more. */
const FLAGS = {
  topics: 'isTopicListLoading',
  slider: 'isNewsHPLoading',
  article: 'isArticlesPageLoading',
} as const;

/**
 * An empty list doesn't replace a filled one: with 6 posts kept, both undefined and [] leave those
 * 6.
 */
const orKept = <Item>(list: readonly Item[] | undefined, kept: readonly Item[]): readonly Item[] =>
  list && !isEmpty(list) ? list : kept;

/** Another article page, or another article on the same one. The page that was on top keeps what it showed. */
const turnTo = (state: NewsState, page = '', articlesPageData: readonly Article[]): NewsState => {
  // From page "a" showing [1] to page "b": "b" is on top and coveredArticles is { a: [1] }. The
  // page that opens is taken out of the covered ones, so it isn't kept twice. With no page on top,
  // nothing is covered.
  const { articlesPage: left } = state;
  if (page === left) return { ...state, articlesPageData };
  const { [page]: _opened, ...covered } = state.coveredArticles;
  return {
    ...state,
    articlesPage: page,
    articlesPageData,
    coveredArticles: left ? { ...covered, [left]: state.articlesPageData } : covered,
  };
};

export const newsReducer = createImmutableReducer<NewsState>(initialState, (on) => {
  // Only errors lower a flag here; on success the store action does it. Requests without a flag,
  // such as "sponsored" or the tabs, just have their report kept.
  on(newsRequestMoved, (state, { request, asked }) => ({
    ...state,
    ...(asked.status === 'error' && request in FLAGS && { [FLAGS[request as keyof typeof FLAGS]]: false }),
    requests: { ...state.requests, [request]: asked },
  }));

  on(storeMetaData, (state, { data }) => ({ ...state, topicsList: data, isTopicListLoading: false }));
  // The slider and the sponsored posts arrive separately, and whichever is first ends the loading
  // state.
  on(storeNewsHPData, (state, { data }) => ({
    ...state,
    sponsoredArticles: orKept(data?.sponsoredArticles, state.sponsoredArticles),
    newsSliderContent: orKept(data?.newsSliderContent, state.newsSliderContent),
    isNewsHPLoading: false,
  }));
  on(storeNewsForYouData, (state, lists) => ({
    ...state,
    newsForYou: { ...state.newsForYou, ...lists },
  }));

  // Emptied at once, so that the posts of the last topic don't show under the new one.
  on(fetchNewsListingData, (state) => ({
    ...state,
    isNewsListingDataLoading: true,
    newsListingData: EMPTY_STATE.ARRAY,
  }));
  on(storeNewsListingData, (state, { data }) => ({
    ...state,
    newsListingData: data,
    isNewsListingDataLoading: false,
  }));

  // A next article leaves the page and its list as they are; a first one begins an empty list.
  on(fetchArticlesPageData, (state, { fetchingNextArticle, page }) => ({
    ...(fetchingNextArticle ? state : turnTo(state, page, EMPTY_STATE.ARRAY)),
    isArticlesPageLoading: true,
  }));
  // Adds in order of arrival, and so relies on fetchArticles asking for one article at a time.
  on(storeArticlesPageData, (state, { data }) => ({
    ...state,
    articlesPageData: [...state.articlesPageData, data],
    isArticlesPageLoading: false,
  }));
  on(resumeArticlesPage, (state, { page }) => ({
    ...turnTo(state, page, state.coveredArticles[page] ?? EMPTY_STATE.ARRAY),
    isArticlesPageLoading: false,
    // What failed for the page above is not this one's.
    requests: { ...state.requests, article: undefined },
  }));
  // Works before or after the resume of the page below. With "a" under "b", resuming "a" first
  // covers "b", and closing "b" then removes it; closing "b" first leaves no page on top, and "a"
  // is then taken from the covered ones.
  on(closeArticlesPage, (state, { page }) => {
    const { [page]: _closed, ...coveredArticles } = state.coveredArticles;
    return page === state.articlesPage
      ? { ...state, coveredArticles, articlesPage: '', articlesPageData: EMPTY_STATE.ARRAY }
      : { ...state, coveredArticles };
  });
});
