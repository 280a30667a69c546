/*
 * Runs the home's content epics against a store with replaced answers, and checks the resulting
 * state together with the addresses asked. It covers news by city and the dashboard cards, with
 * the requests for offers that follow them.
 */
import { startStore, type Answer } from 'test-kit';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { packagesEpics } from '../packages/packagesEpics';
import { sellerSlices } from '../slices';
import { fetchDashboardCards, fetchingNews, HomeSelectors } from './home';
import { homeContentEpics } from './homeContentEpics';

/**
 * `packagesEpics` are needed because `cardsEpic` only dispatches the offer actions; the requests
 * counted below come from those epics. The default user type is an owner's, as others are offered
 * nothing.
 */
const start = async (instead: (url: string) => Answer | undefined, userType: string = USER_TYPE.OWNER_PC) => {
  const store = await startStore({
    slices: sellerSlices,
    epics: [...homeContentEpics, ...packagesEpics],
    person: 'arjun-mehta',
    instead: ({ url }) => instead(url),
  });
  store.dispatch(setTypeOfUser({ userType }));
  return store;
};

test('news are a city’s; anything else in their place is a failure', async () => {
  // Read anew at each request. While it is undefined the test kit answers by itself.
  let answer: Answer | undefined;
  const { send, getState, urls } = await start(() => answer);
  await send(fetchingNews({ cityName: 'Navi Mumbai' }));
  // The city is lower-cased and encoded: "Navi Mumbai" becomes `navi%20mumbai`.
  expect(urls()[0]).toContain('/seo/news/get_news_by_slug?slug=navi%20mumbai');
  const { newsData, isNewsError } = HomeSelectors.getSellerNews(getState());
  expect([newsData.length > 0, isNewsError]).toEqual([true, false]);
  // An object in place of the list and a plain 500 must end in the same state, with the news of
  // the earlier city gone.
  for (const other of [{ body: { posts: [] } }, { status: 500 }]) {
    answer = other;
    await send(fetchingNews({ cityName: 'Pune' }));
    expect(HomeSelectors.getSellerNews(getState())).toEqual({
      newsData: [],
      isFetchingNews: false,
      isNewsError: true,
    });
  }
});

test('an owner’s offers are asked for whether the cards came or not, and the cards stay', async () => {
  let isDown = false;
  const { send, getState, urls } = await start((url) =>
    isDown && url.includes('dashboard-cards') ? { status: 500 } : undefined,
  );
  await send(fetchDashboardCards());
  const cards = HomeSelectors.getDashboardCards(getState());
  expect(cards.actionCards).toHaveLength(1);
  isDown = true;
  await send(fetchDashboardCards());
  // `toBe` compares identity: a failed request must leave the very same object in the state, not
  // an equal copy.
  expect(HomeSelectors.getDashboardCards(getState())).toBe(cards);
  // One request after the cards that came and one after those that failed.
  expect(urls().filter((url) => url.includes('owner-discounts?'))).toHaveLength(2);
});
