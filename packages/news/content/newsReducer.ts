import type { FluxAction } from '@tavreno/common/frame/state/action';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import {
  NewsActionTypes as Types,
  type ArticleRequest,
  type HomeData,
  type NewsFailed,
  type NewsForYou,
} from './actions';
import { tabKeyOf, type Article, type Post, type Term, type Topic } from './newsSite';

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
  /** What failed when it was last asked for, with the status of the answer. See `NewsFailed`. */
  failedRequests: Readonly<Record<string, number>>;
}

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
  failedRequests: EMPTY_STATE.OBJECT,
};

type LoadingFlag = Extract<keyof NewsState, `is${string}Loading`>;

const LOADING_FLAGS: Readonly<Record<string, LoadingFlag | undefined>> = {
  [Types.INIT_FETCH_META_DATA]: 'isTopicListLoading',
  [Types.INIT_FETCH_NEWS_HP_DATA]: 'isNewsHPLoading',
  [Types.INIT_FETCH_NEWS_LISTING_DATA]: 'isNewsListingDataLoading',
  [Types.INIT_FETCH_ARTICLES_PAGE_DATA]: 'isArticlesPageLoading',
};

const withLoading = (state: NewsState, request: string, isLoading: boolean): NewsState => {
  const flag = LOADING_FLAGS[request];
  return flag ? { ...state, [flag]: isLoading } : state;
};

/** Asked again after a failure: it loads as at the first time. What was shown meanwhile stays. */
const askAgain = (state: NewsState, request: string): NewsState => {
  if (!(request in state.failedRequests)) return state;
  const { [request]: _failed, ...failedRequests } = state.failedRequests;
  return withLoading({ ...state, failedRequests }, request, true);
};

const orKept = <Item>(list: readonly Item[] | undefined, kept: readonly Item[]): readonly Item[] =>
  list && !isEmpty(list) ? list : kept;

/** Another article page, or another article on the same one. The page that was on top keeps what it showed. */
const turnTo = (state: NewsState, page = '', articlesPageData: readonly Article[]): NewsState => {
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

export const newsReducer = createImmutableReducer<NewsState>(initialState, {
  [Types.INIT_FETCH_META_DATA]: (state) => askAgain(state, Types.INIT_FETCH_META_DATA),
  [Types.INIT_FETCH_NEWS_HP_DATA]: (state) => askAgain(state, Types.INIT_FETCH_NEWS_HP_DATA),
  [Types.INIT_FETCH_LATEST_POST]: (state) => askAgain(state, tabKeyOf()),
  [Types.INIT_FETCH_NEWS_FOR_YOU_DATA]: (state, { payload }: FluxAction<Term>) =>
    askAgain(state, tabKeyOf(payload)),

  [Types.FETCH_META_DATA]: (state, { payload }: FluxAction<{ data: readonly Topic[] }>) => ({
    ...state,
    topicsList: payload?.data ?? EMPTY_STATE.ARRAY,
    isTopicListLoading: false,
  }),
  [Types.FETCH_NEWS_HP_DATA]: (state, { payload }: FluxAction<{ data?: HomeData }>) => ({
    ...state,
    sponsoredArticles: orKept(payload?.data?.sponsoredArticles, state.sponsoredArticles),
    newsSliderContent: orKept(payload?.data?.newsSliderContent, state.newsSliderContent),
    isNewsHPLoading: false,
  }),
  [Types.STORE_NEWS_FOR_YOU_DATA]: (state, { payload }: FluxAction<NewsForYou>) => ({
    ...state,
    newsForYou: { ...state.newsForYou, ...payload },
  }),

  [Types.INIT_FETCH_NEWS_LISTING_DATA]: (state) => ({
    ...askAgain(state, Types.INIT_FETCH_NEWS_LISTING_DATA),
    isNewsListingDataLoading: true,
    newsListingData: EMPTY_STATE.ARRAY,
  }),
  [Types.FETCH_NEWS_LISTING_DATA]: (state, { payload }: FluxAction<{ data: readonly Post[] }>) => ({
    ...state,
    newsListingData: payload?.data ?? EMPTY_STATE.ARRAY,
    isNewsListingDataLoading: false,
  }),

  [Types.INIT_FETCH_ARTICLES_PAGE_DATA]: (state, { payload }: FluxAction<ArticleRequest>) => {
    const asked = askAgain(state, Types.INIT_FETCH_ARTICLES_PAGE_DATA);
    const page = payload?.fetchingNextArticle ? asked : turnTo(asked, payload?.page, EMPTY_STATE.ARRAY);
    return { ...page, isArticlesPageLoading: true };
  },
  [Types.FETCH_ARTICLES_PAGE_DATA]: (state, { payload }: FluxAction<{ data: Article }>) => ({
    ...state,
    articlesPageData: payload ? [...state.articlesPageData, payload.data] : state.articlesPageData,
    isArticlesPageLoading: false,
  }),
  [Types.RESUME_ARTICLES_PAGE]: (state, { payload }: FluxAction<{ page: string }>) => {
    const page = payload?.page ?? '';
    const asked = askAgain(state, Types.INIT_FETCH_ARTICLES_PAGE_DATA);
    return {
      ...turnTo(asked, page, state.coveredArticles[page] ?? EMPTY_STATE.ARRAY),
      isArticlesPageLoading: false,
    };
  },
  [Types.CLOSE_ARTICLES_PAGE]: (state, { payload }: FluxAction<{ page: string }>) => {
    const { [payload?.page ?? '']: _closed, ...coveredArticles } = state.coveredArticles;
    return payload?.page === state.articlesPage
      ? { ...state, coveredArticles, articlesPage: '', articlesPageData: EMPTY_STATE.ARRAY }
      : { ...state, coveredArticles };
  },

  [Types.NEWS_REQUEST_FAILED]: (state, { payload }: FluxAction<NewsFailed>) => {
    if (!payload) return state;
    const { request, status } = payload;
    const failedRequests = { ...state.failedRequests, [request]: status };
    return withLoading({ ...state, failedRequests }, request, false);
  },
});
