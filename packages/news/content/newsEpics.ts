/*
 * Turns the news fetch actions into requests to the site, and their answers into store actions.
 * The shared builder reports pending, then stores the parsed answer and reports success, or
 * reports the error status; screens read those reports through getRequest. Topics, slider,
 * sponsored posts and tabs each use it directly. Articles go through a queue that runs the built
 * request itself, because their order matters and a lost connection is waited out. Listings are
 * handed over to the paged list by an open action.
 */
import {
  concatMap,
  defer,
  EMPTY,
  filter,
  map,
  merge,
  repeat,
  startWith,
  switchMap,
  take,
  type Observable,
} from 'rxjs';
import { createCampaignContentEpic } from '@tavreno/common/domain/campaigns/createCampaignContentEpic';
import { netStatusChanged } from '@tavreno/common/frame/network/netInfo';
import { requestEpic, type RequestEpicOptions } from '@tavreno/common/frame/network/requestEpic';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { ActionCreator } from '@tavreno/common/frame/state/createImmutableReducer';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { NewsApiUrls } from '../NewsApiUrls';
import type { NewsRootState } from '../newsSlices';
import {
  fetchArticlesPageData,
  fetchLatestPost,
  fetchMetaData,
  fetchNewsForYouData,
  fetchNewsHPData,
  fetchNewsListingData,
  newsRequestMoved,
  resumeArticlesPage,
  storeArticlesPageData,
  storeMetaData,
  storeNewsForYouData,
  storeNewsHPData,
  type NewsRequest,
} from './actions';
import { listingKeyOf, newsListing } from './newsListing';
import { articleUrl, parseArticle, parseMenu, parsePosts, postsUrl, tabKeyOf, type Term } from './newsSite';
import { PocHookSelectors } from './PocHookSelectors';
import { getRequest } from './selectors';

/**
 * Also the number of posts asked for per tab of the news for you.
 */
const HOME_COUNT = 6;

/** The tags by which editors place articles on the home page. */
const SLIDER: Term = { type: 'tag', slug: 'featured' };
const SPONSORED: Term = { type: 'tag', slug: 'sponsored' };
/**
 * With an empty slug postsUrl leaves out the taxonomy and asks for the latest posts, and tabKeyOf
 * gives "latest".
 */
const LATEST: Term = { type: '', slug: '' };

interface SiteRequest<Creator extends ActionCreator> extends Pick<
  RequestEpicOptions<Creator, unknown, NewsRootState>,
  'on' | 'overlap' | 'key'
> {
  nameOf(action: ReturnType<Creator>): NewsRequest;
  urlOf(action: ReturnType<Creator>): string;
  store(answer: unknown, action: ReturnType<Creator>): FluxAction;
}

/** Reads something of the news site, and tells how that goes. */
const siteRequest = <Creator extends ActionCreator>({
  nameOf,
  urlOf,
  store,
  ...options
}: SiteRequest<Creator>) =>
  requestEpic.withTypes<NewsRootState>()({
    ...options,
    public: true,
    begin: (action) => newsRequestMoved({ request: nameOf(action), asked: { status: 'pending' } }),
    request: (action, _state, { ajax }) => ajax.get<unknown>(urlOf(action)),
    // The answer comes before the success report, so that success isn't announced for data that is
    // still to be stored.
    done: (answer, action) => [
      store(answer, action),
      newsRequestMoved({ request: nameOf(action), asked: { status: 'success' } }),
    ],
    failed: ({ status }, action) =>
      newsRequestMoved({ request: nameOf(action), asked: { status: 'error', error: status } }),
  });

const fetchMenu = siteRequest({
  on: fetchMetaData,
  overlap: 'latest',
  nameOf: () => 'topics',
  urlOf: () => NewsApiUrls.newsMetaData,
  store: (answer) => storeMetaData({ data: parseMenu(answer) }),
});

/**
 * Shares its action with fetchSponsored. Each stores its own list only, and the reducer keeps the
 * one that the action leaves out.
 */
const fetchSlider = siteRequest({
  on: fetchNewsHPData,
  overlap: 'latest',
  nameOf: () => 'slider',
  urlOf: () => postsUrl(SLIDER, HOME_COUNT),
  store: (answer) => storeNewsHPData({ data: { newsSliderContent: parsePosts(answer) } }),
});

const fetchSponsored = siteRequest({
  on: fetchNewsHPData,
  overlap: 'latest',
  nameOf: () => 'sponsored',
  urlOf: () => postsUrl(SPONSORED, HOME_COUNT),
  store: (answer) => storeNewsHPData({ data: { sponsoredArticles: parsePosts(answer) } }),
});

/**
 * The payload of fetchLatestPost may be {}: it has no slug, so it becomes LATEST, and the request
 * is named "tab latest".
 */
const termOf = (payload: object | Term): Term => ('slug' in payload ? payload : LATEST);

const fetchNewsForYou = siteRequest({
  on: [fetchLatestPost, fetchNewsForYouData],
  overlap: 'first',
  key: ({ payload }) => tabKeyOf(termOf(payload)),
  nameOf: ({ payload }) => `tab ${tabKeyOf(termOf(payload))}`,
  urlOf: ({ payload }) => postsUrl(termOf(payload), HOME_COUNT),
  // An empty answer is stored as well. The tab then has a list, and shows its notice instead of
  // the stub.
  store: (answer, { payload }) => storeNewsForYouData({ [tabKeyOf(termOf(payload))]: parsePosts(answer) }),
});

const openListing: AppEpic<NewsRootState> = (actions) =>
  actions.pipe(
    filter(fetchNewsListingData.match),
    map(({ payload }) => newsListing.actions.open(payload, listingKeyOf(payload))),
  );

/**
 * Isn't listed in newsEpics: fetchArticles runs it, and listing it too would fetch each article
 * twice.
 */
const fetchArticle = siteRequest({
  on: fetchArticlesPageData,
  nameOf: () => 'article',
  urlOf: ({ payload }) => articleUrl(payload),
  store: (answer) => storeArticlesPageData({ data: parseArticle(answer) }),
});

/**
 * Articles that are read on are fetched one after the other, so that they come in the order in which they were asked
 * for. When the page starts anew, what the old one still waits for is given up.
 */
const fetchArticles: AppEpic<NewsRootState> = (actions, state, dependencies) => {
  const asked = actions.pipe(filter(fetchArticlesPageData.match));
  const nextOnes = asked.pipe(filter(({ payload }) => payload.fetchingNextArticle));
  const firstOnes = asked.pipe(filter(({ payload }) => !payload.fetchingNextArticle));

  /** The connection returned before somebody tried again. */
  const connectionReturns = (): Observable<unknown> =>
    merge(
      actions.pipe(
        filter(netStatusChanged.match),
        map(({ payload }) => payload.status === 'online'),
        filter(Boolean),
      ),
      nextOnes.pipe(map(() => false)),
    ).pipe(take(1), filter(Boolean));

  // The defer makes a new run, and so a new request, for every repetition.
  const fetch = (action: ReturnType<typeof fetchArticlesPageData>): Observable<FluxAction> =>
    defer(() => fetchArticle.run(action, state, dependencies)).pipe(
      repeat({
        // Only error status 0 waits for the connection. After success or another error EMPTY
        // completes the repetition, and concatMap goes on to the next article. A further request
        // for a next article also ends the wait, since it would otherwise stay queued behind this
        // one.
        delay: () => (getRequest('article')(state.value).error === 0 ? connectionReturns() : EMPTY),
      }),
    );

  // The undefined start opens a queue at once, so next articles are served even before a first one
  // was asked for.
  return merge(firstOnes, actions.pipe(filter(resumeArticlesPage.match))).pipe(
    startWith(undefined),
    switchMap((start) => {
      // A resumed page shows the articles it had, so it starts with an empty queue; switching to
      // it only drops the old one.
      const first = fetchArticlesPageData.match(start) ? [start] : [];
      return nextOnes.pipe(startWith(...first), concatMap(fetch));
    }),
  );
};

const fetchCampaigns = createCampaignContentEpic<NewsRootState>({
  url: NewsApiUrls.getStoriesContentV2,
  getHooksData: PocHookSelectors.getHooksData,
});

export const newsEpics = [
  fetchMenu,
  fetchSlider,
  fetchSponsored,
  fetchNewsForYou,
  openListing,
  newsListing.epic,
  fetchArticles,
  fetchCampaigns,
];
