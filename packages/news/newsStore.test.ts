/*
 * Tests the news store as a whole: actions go in, made-up answers come back from the network, and
 * the state is checked afterwards. It covers the home page, paged topics, the menu, the tabs,
 * article pages, failures and what is saved for a restart. Most tests dispatch, wait with settled
 * and then look at the ids that ended up in the state.
 */
import { netStatusChanged } from '@tavreno/common/frame/network/netInfo';
import { Storage } from '@tavreno/common/platform/storage';
import { answerRequests, type Answer } from '../../tools/jest/network';
import {
  closeArticlesPage,
  fetchArticlesPageData,
  fetchLatestPost,
  fetchMetaData,
  fetchNewsForYouData,
  fetchNewsHPData,
  fetchNewsListingData,
  resumeArticlesPage,
} from './content/actions';
import { listingKeyOf, newsListing } from './content/newsListing';
import { newsPersistor, newsStore } from './newsStore';

const post = (id: number) => ({ id, title: `Article ${id}`, slug: `article-${id}` });
/**
 * Reads the state anew on each call, since an earlier result doesn't follow later actions.
 */
const news = () => newsStore.getState().news;
const idsOf = (list: readonly { id: number }[]) => list.map(({ id }) => id);
/**
 * Starts a page with this article, while readOn below adds the next one to the page that is open.
 */
const open = (id: number, page?: string) =>
  newsStore.dispatch(fetchArticlesPageData({ id, page, fetchingNextArticle: false }));
const readOn = (id: number) => newsStore.dispatch(fetchArticlesPageData({ id, fetchingNextArticle: true }));
/**
 * A timer runs only after the promise callbacks that are already waiting, so answers given at once
 * have reached the store by then.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 0));

// The tests share one store, so what one of them left behind has to go before the next.
beforeEach(() => newsStore.dispatch({ type: 'RESET_ALL_REDUCERS' }));

test('the home page keeps a list for which the site has nothing new', async () => {
  // The answers by tag. The test changes this object between two loads, and the callback below
  // reads it again for each request; a tag that isn't listed gets no posts.
  const tagged: Record<string, number[]> = { featured: [1, 2], sponsored: [3] };
  const sent = answerRequests(({ url }) => ({
    body: { posts: (tagged[/slug=(\w+)/.exec(url)?.[1] ?? ''] ?? []).map(post) },
  }));
  newsStore.dispatch(fetchNewsHPData({}));
  await settled();
  tagged.featured = [4];
  tagged.sponsored = [];
  newsStore.dispatch(fetchNewsHPData({}));
  await settled();

  // The new featured post replaces 1 and 2, while the empty answer for sponsored leaves 3 in
  // place.
  expect(idsOf(news().newsSliderContent)).toEqual([4]);
  expect(idsOf(news().sponsoredArticles)).toEqual([3]);
  expect(sent[0]?.url).toMatch(/^[^?]*\/news\/wp-json\/headless\/v1\/taxonomy_posts\?type=tag&slug=featured/);
});

test('paid articles that fail take nothing else with them', async () => {
  answerRequests(({ url }) => (url.includes('sponsored') ? { status: 500 } : { body: { posts: [post(1)] } }));
  newsStore.dispatch(fetchNewsHPData({}));
  await settled();
  // Loading as a whole has ended and the slider counts as a success, though the sponsored request
  // got a 500.
  expect(news()).toMatchObject({ isNewsHPLoading: false, requests: { slider: { status: 'success' } } });
  expect(idsOf(news().newsSliderContent)).toEqual([1]);
});

test('a topic goes on where its first page ends', async () => {
  answerRequests(({ url }) => {
    const page = Number(/page=(\d+)$/.exec(url)?.[1]);
    // Page 1 brings posts 2 and 3, page 2 brings 4 and 5. Page 3 has one entry without a usable
    // id, so nothing is left of it and the list is complete.
    return { body: { posts: page < 3 ? [post(2 * page), post(2 * page + 1)] : [{ id: null }] } };
  });
  const term = { type: 'category', slug: 'news' };
  newsStore.dispatch(fetchNewsListingData(term));
  await settled();
  // Each page has to arrive before the next is asked for, hence the wait inside the loop.
  for (let page = 2; page <= 3; page += 1) {
    newsStore.dispatch(newsListing.actions.more(listingKeyOf(term)));
    await settled();
  }
  expect(newsListing.getList(newsStore.getState(), listingKeyOf(term)).state).toBe('complete');
  expect(idsOf(news().newsListingData)).toEqual([2, 3, 4, 5]);
});

// The entry with the empty title has the lowest order, so it would come first if it weren't left
// out.
test('the menu is sorted, and what can’t be shown is left out', async () => {
  const sent = answerRequests(() => ({
    body: {
      menu: [
        { title: 'Renting', slug: 'renting', menu_order: 2 },
        { title: '', slug: 'x', menu_order: 0 },
        { title: 'News', slug: 'news', menu_order: 1 },
      ],
    },
  }));
  newsStore.dispatch(fetchMetaData());
  await settled();
  expect(news().topicsList.map(({ title }) => title)).toEqual(['News', 'Renting']);
  expect(sent[0]?.url).toMatch(/\/news\/wp-json\/headless\/meta\?url=\/$/);
});

test('each tab has its own articles', async () => {
  // The tab's slug in the address decides the post, so articles stored under the wrong tab would
  // show up as a wrong id.
  answerRequests(({ url }) => ({ body: { posts: [post(url.includes('home-decor') ? 2 : 1)] } }));
  newsStore.dispatch(fetchLatestPost({}));
  newsStore.dispatch(fetchNewsForYouData({ type: 'tag', slug: 'home-decor' }));
  await settled();
  expect(idsOf(news().newsForYou.latest ?? [])).toEqual([1]);
  expect(idsOf(news().newsForYou['home-decor'] ?? [])).toEqual([2]);
});

/**
 * The second answer has no failing status, so it can only be refused for its content.
 */
const FAILURES: { name: string; answer: Answer }[] = [
  { name: 'a broken server', answer: { status: 500, body: {} } },
  { name: 'an answer that isn’t the site’s', answer: { body: { message: 'hello' } } },
];

test.each(FAILURES)('$name ends the loading, and asking again works', async ({ answer }) => {
  answerRequests(() => answer);
  const askForAll = () => {
    newsStore.dispatch(fetchMetaData());
    newsStore.dispatch(fetchNewsHPData({}));
    newsStore.dispatch(fetchLatestPost({}));
    newsStore.dispatch(fetchNewsListingData({ type: 'category', slug: 'news' }));
    open(1);
  };
  askForAll();
  await settled();
  expect(news()).toMatchObject({
    isTopicListLoading: false,
    isNewsHPLoading: false,
    isNewsListingDataLoading: false,
    isArticlesPageLoading: false,
  });
  // One status for each of the five requests sent by askForAll.
  const statuses = () => Object.values(news().requests).map((asked) => asked?.status);
  expect(statuses()).toEqual(Array(5).fill('error'));

  // One body has both menu and posts, so it serves the menu as well as the lists; only the article
  // needs its own. An empty menu still counts as a success.
  answerRequests(({ url }) => ({ body: url.includes('article') ? post(1) : { menu: [], posts: [post(1)] } }));
  askForAll();
  // Checked before any answer is in: asking again must clear the error by itself.
  expect(statuses()).not.toContain('error');
  await settled();
  expect(statuses()).toEqual(Array(5).fill('success'));
  expect(idsOf(news().newsListingData)).toEqual([1]);
  expect(idsOf(news().articlesPageData)).toEqual([1]);
});

test('articles that are read on come in the order in which they were asked for', async () => {
  // Holds the function that releases each answer, by article id, so the test decides the order in
  // which they arrive.
  const answers = new Map<string, () => void>();
  answerRequests(
    ({ url }) =>
      new Promise((resolve) => {
        const id = Number(/id=(\d+)/.exec(url)?.[1]);
        answers.set(String(id), () => resolve({ body: post(id) }));
      }),
  );
  const answer = async (id: number) => {
    // Does nothing for an article that hasn't been requested yet.
    answers.get(String(id))?.();
    await settled();
  };

  open(1);
  readOn(2);
  await answer(2);
  await answer(1);
  // Article 2 is answered before and after article 1. This holds whether its request went out at
  // once or waited for 1, and a promise that is already resolved ignores the second call.
  await answer(2);
  expect(idsOf(news().articlesPageData)).toEqual([1, 2]);

  // Article 3 belongs to the page that 7 replaces. Its late answer must neither enter the new list
  // nor end the loading of 7.
  readOn(3);
  open(7);
  await answer(3);
  expect(news()).toMatchObject({ articlesPageData: [], isArticlesPageLoading: true });
  await answer(7);
  expect(idsOf(news().articlesPageData)).toEqual([7]);
});

test('an article that the connection kept away comes when it returns, once', async () => {
  // Status 0 stands for a request that got no answer. The object is copied into each answer, so
  // changing it later affects only the requests that follow.
  const answer = { status: 0 };
  const sent = answerRequests(({ url }) => ({ ...answer, body: post(Number(/id=(\d+)/.exec(url)?.[1])) }));
  open(1);
  await settled();
  answer.status = 200;
  // Online is reported twice, yet there may be only two requests in all: the one that failed and a
  // single repeat.
  for (const status of ['offline', 'online', 'online'] as const) newsStore.dispatch(netStatusChanged(status));
  await settled();
  expect(idsOf(news().articlesPageData)).toEqual([1]);
  expect(sent).toHaveLength(2);
});

test('an article page goes on where another one covered it', async () => {
  answerRequests(({ url }) => ({ body: post(Number(/id=(\d+)/.exec(url)?.[1])) }));
  open(1, 'a');
  readOn(2);
  await settled();
  open(5, 'b');
  await settled();
  expect(idsOf(news().articlesPageData)).toEqual([5]);

  // The answer to 6 is still on its way when page a comes back and b closes. The list must be that
  // of a, with 1 and 2, and nothing may remain loading or covered.
  readOn(6);
  newsStore.dispatch(resumeArticlesPage({ page: 'a' }));
  newsStore.dispatch(closeArticlesPage({ page: 'b' }));
  await settled();
  expect(idsOf(news().articlesPageData)).toEqual([1, 2]);
  expect(news()).toMatchObject({ isArticlesPageLoading: false, coveredArticles: {} });
});

test('of all that it holds only the configuration is there after a restart', async () => {
  // The saved state is loaded first, so that the change below comes on top of it; flush then
  // writes without waiting for the usual moment.
  await newsStore.load();
  newsStore.dispatch({ type: 'SAVE_REMOTE_CONFIG', payload: { newsBaseUrl: 'https://news.test' } });
  await newsPersistor.flush();
  // Each part is stored as a JSON string of its own, so the checks below look for text inside it.
  // The _persist entry is the bookkeeping of redux-persist.
  const stored = JSON.parse(Storage.getItemSync('persist:root:news') ?? '{}') as Record<string, string>;
  expect(Object.keys(stored).sort()).toEqual(['_persist', 'abTesting']);
  expect(stored.abTesting).toContain('https://news.test');
  expect(stored._persist).toContain('"version":1');
});
