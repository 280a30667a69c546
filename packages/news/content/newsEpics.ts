import { concatMap, filter, forkJoin, map, of, startWith, switchMap } from 'rxjs';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import { joinEpics, type AppEpic } from '@tavreno/common/frame/state/epics';
import { requestEpic } from '@tavreno/common/frame/network/requestEpic';
import { NewsApiUrls } from '../NewsApiUrls';
import {
  NewsActionTypes as Types,
  newsRequestFailed,
  storeArticlesPageData,
  storeMetaData,
  storeNewsForYouData,
  storeNewsHPData,
  storeNewsListingData,
  type ArticleRequest,
} from './actions';
import { articleUrl, parseArticle, parseMenu, parsePosts, postsUrl, tabKeyOf, type Term } from './newsSite';

const HOME_COUNT = 6;
const LISTING_COUNT = 60;

/** The tags by which editors place articles on the home page. */
const SLIDER: Term = { type: 'tag', slug: 'featured' };
const SPONSORED: Term = { type: 'tag', slug: 'sponsored' };
const LATEST: Term = { type: '', slug: '' };

const failed = ({ status }: { status: number }, { type }: FluxAction): FluxAction =>
  newsRequestFailed({ request: type, status });

const fetchMenu = requestEpic({
  on: Types.INIT_FETCH_META_DATA,
  overlap: 'latest',
  request: (_action, _state, { ajax }) => ajax.get(NewsApiUrls.newsMetaData),
  done: (answer) => storeMetaData({ data: parseMenu(answer) }),
  failed,
});

const fetchHome = requestEpic({
  on: Types.INIT_FETCH_NEWS_HP_DATA,
  overlap: 'latest',
  request: (_action, _state, { ajax }) =>
    forkJoin([SLIDER, SPONSORED].map((term) => ajax.get(postsUrl(term, HOME_COUNT)))).pipe(
      map((answers) => ({ response: answers.map(({ response }) => parsePosts(response)) })),
    ),
  done: ([newsSliderContent, sponsoredArticles]) =>
    storeNewsHPData({ data: { newsSliderContent, sponsoredArticles } }),
  failed,
});

const fetchNewsForYou = requestEpic<Term>({
  on: [Types.INIT_FETCH_LATEST_POST, Types.INIT_FETCH_NEWS_FOR_YOU_DATA],
  request: ({ type, payload }, _state, { ajax }) =>
    ajax.get(postsUrl(type === Types.INIT_FETCH_LATEST_POST ? LATEST : payload, HOME_COUNT)),
  done: (answer, { payload }) => storeNewsForYouData({ [tabKeyOf(payload)]: parsePosts(answer) }),
  failed: ({ status }, { payload }) => newsRequestFailed({ request: tabKeyOf(payload), status }),
});

const fetchListing = requestEpic<Term>({
  on: Types.INIT_FETCH_NEWS_LISTING_DATA,
  overlap: 'latest',
  request: ({ payload }, _state, { ajax }) => ajax.get(postsUrl(payload, LISTING_COUNT)),
  done: (answer) => storeNewsListingData({ data: parsePosts(answer) }),
  failed,
});

const fetchArticle = requestEpic<ArticleRequest>({
  on: Types.INIT_FETCH_ARTICLES_PAGE_DATA,
  request: ({ payload }, _state, { ajax }) => ajax.get(articleUrl(payload)),
  done: (answer) => storeArticlesPageData({ data: parseArticle(answer) }),
  failed,
});

const isReadingOn = ({ type, payload }: FluxAction): boolean =>
  type === Types.INIT_FETCH_ARTICLES_PAGE_DATA && (payload as ArticleRequest).fetchingNextArticle;

/**
 * Articles that are read on are fetched one after the other, so that they come in the order in which they were asked
 * for. When the page starts anew, what the old one still waits for is given up.
 */
const fetchArticles: AppEpic = (actions, state, dependencies) => {
  const nextOnes = actions.pipe(filter(isReadingOn));
  return actions.pipe(
    filter(
      (action) =>
        action.type === Types.RESUME_ARTICLES_PAGE ||
        (action.type === Types.INIT_FETCH_ARTICLES_PAGE_DATA && !isReadingOn(action)),
    ),
    startWith({ type: Types.RESUME_ARTICLES_PAGE }),
    switchMap((start) =>
      nextOnes.pipe(
        startWith(start),
        concatMap((action) => fetchArticle(of(action) as typeof actions, state, dependencies)),
      ),
    ),
  );
};

export const newsEpics = joinEpics([fetchMenu, fetchHome, fetchNewsForYou, fetchListing, fetchArticles]);
