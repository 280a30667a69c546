/*
 * Tests the order of the questions as plain functions, then both screens on a store with the real
 * slices and epics. A test calls start for the store, then open or look to render a screen and
 * register its navigation, and then acts through test ids. Replies come from the test kit unless a
 * test gives its own. The list of toasts is shared and emptied before each test, whereas the place
 * of the last press only moves on.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { FINGER, renderWith, settle, startStore, type StoreOptions } from 'test-kit';
import { filter, ignoreElements, tap } from 'rxjs';
import { MODULES, navigationRefs } from '@tavreno/common/frame/navigation/navigationRefs';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { ownerListingsEpics } from '../../listings/lists/ownerListingsEpics';
import type { ListingRecord } from '../../listings/ListingRecord';
import { ownerListingsCame } from '../../shared/ownerListings';
import type { SellerState } from '../../shared/state/SellerState';
import { setStoreInstance } from '../../shared/storeHolder';
import { sellerSlices } from '../../slices';
import { navigateToRecommendationFlow } from '../navigateToRecommendationFlow';
import { packagesEpics } from '../packagesEpics';
import { FINDER_TEXTS } from './FINDER_TEXTS';
import {
  fetchRecommendedPackage,
  setCurrentScreenIndex,
  setRecommendedPackage,
  setSelectedListingData,
  updateAnswerList,
  type FinderQuestion,
} from './finderActions';
import { getNextQuestionIndex, getPreviousQuestionIndex, headerIconsKey } from './finderSteps';
import { getAnswerList, getErrorMessage } from './ownerRecommendations';
import { PackageRecommendationScreen } from './PackageRecommendationScreen';
import { QuestionnaireScreen } from './QuestionnaireScreen';

// Otherwise the next test could navigate with the navigation of a page that is gone.
afterEach(() => navigationRefs.removeNavigationRef(MODULES.SELLER));

const [FIRST, SECOND, THIRD] = headerIconsKey;

// Places count from 0. From the first question option 1 leads to place 1, option 29 to place 2 and
// option 3 straight to place 3, while places 1 and 2 both go on to 3. Without a key or an option
// the place stays as it is.
test.each([
  [FIRST, 1, 0, 1],
  [FIRST, 29, 0, 2],
  [FIRST, 3, 0, 3],
  [SECOND, 5, 1, 3],
  [THIRD, 8, 2, 3],
  ['', 1, 4, 4],
  [FIRST, undefined, 0, 0],
] as const)('after "%s" with option %p question %d leads to %d', (key, option, index, next) => {
  expect(getNextQuestionIndex(key, option, index)).toBe(next);
});

// Questions 2 and 3 both have an answer here, so only the answer to question 1 can tell which way
// the owner came: option 1 by place 1, option 2 by place 2, option 3 directly from place 0.
test.each([
  [1, 1],
  [2, 2],
  [3, 0],
])('back from the fourth question, after option %d, is question %d', (option, index) => {
  // Ids count from 1 and places from 0, so the fourth question has id 4 and place 3.
  const questions = headerIconsKey.map((_key, place): FinderQuestion => ({
    id: place + 1,
    question: '',
    optionList: [],
  }));
  expect(getPreviousQuestionIndex(questions, { 1: option, 2: 4, 3: 7 }, 3)).toBe(index);
});

/**
 * The same id can be used twice, once for sale and once to let, as one flat may be offered both
 * ways.
 */
const flat = (id: number, isToLet = false): ListingRecord => ({
  id,
  title: `Flat ${id}`,
  status: 'ACTIVE',
  property_category_id: 1,
  user_flats: [{ is_rent: isToLet }],
});

const toasts: unknown[] = [];
// Emptied in place, because the epic below pushes to this very array.
beforeEach(() => void toasts.splice(0));
/**
 * Notes each toast and emits nothing. What an epic emits is dispatched, so letting the toast
 * through would bring it back here without end.
 */
const noteToasts: AppEpic<SellerState> = (received) =>
  received.pipe(
    filter(showNewToast.match),
    tap(({ payload }) => void toasts.push(payload)),
    ignoreElements(),
  );

/** Without listings given, those that the services know. */
const start = async (listings?: readonly ListingRecord[], instead?: StoreOptions<object>['instead']) => {
  const store = await startStore({
    slices: sellerSlices,
    epics: [...packagesEpics, ...ownerListingsEpics, noteToasts],
    person: listings ? 'kiran-dutta' : 'sunita-bose',
    instead,
  });
  // navigateToRecommendationFlow is called without a store, yet what it opens depends on the
  // package in it, so the holder must have this one.
  setStoreInstance(store);
  store.dispatch(setTypeOfUser({ userType: USER_TYPE.OWNER_PC }));
  // An empty array counts as given too; only leaving the argument out uses the listings of the
  // services.
  if (listings) store.dispatch(ownerListingsCame(listings));
  return store;
};
type Store = Awaited<ReturnType<typeof start>>;

const open = async (store: Store, ...shown: [screen: Parameters<typeof renderWith>[1], params?: object]) => {
  const page = renderWith(store, ...shown);
  // The navigation exists only after rendering, and has to be registered before a press that
  // navigates through the ref.
  navigationRefs.setNavigationRef(MODULES.SELLER, { current: page.navigation });
  await settle();
  return page;
};

/** Each at a place of its own: none is the second tap of another. */
let spot = 0;
const press = async (id: string): Promise<void> => {
  spot += 60;
  // Keeps the kit’s touch and replaces its pageY: 60 for the first press in this file, 120 for the
  // second, and so on.
  fireEvent.press(screen.getByTestId(id), { nativeEvent: { ...FINGER.nativeEvent, pageY: spot } });
  await settle();
};

/**
 * Picks one option and goes on, one question after the other. An option that isn’t on screen makes
 * getByTestId throw, so this also checks the order of the questions.
 */
const answer = async (...options: readonly number[]): Promise<void> => {
  for (const option of options) {
    await press(`finderOption_${option}`);
    await press('finderNext');
  }
};

test('who lets is asked other questions, and all that still counts is sent', async () => {
  const bodies: unknown[] = [];
  // One flat, listed for sale and to let. Requests other than the one for the recommendation get
  // undefined here, which leaves them to the kit.
  const store = await start([flat(7), flat(7, true)], ({ url, body }) => {
    if (!url.includes('recommendation')) return undefined;
    bodies.push(JSON.parse(body ?? ''));
    return { status: 200, body: { data: { packageId: 202 } } };
  });
  const page = await open(store, QuestionnaireScreen);
  const [toSell, toLet] = screen.getAllByRole('checkbox');
  if (!toSell || !toLet) throw new Error('There are two listings');
  fireEvent.press(toSell, FINGER);
  await press('finderNext');
  // Option 1 leads to the second question, and option 4 from there past the third to the fourth,
  // which has option 10.
  await answer(1, 4);
  expect(screen.getByTestId('finderOption_10')).toBeOnTheScreen();
  // Back over the second question to the first, as option 1 had been chosen there.
  await press('finderBack');
  await press('finderBack');
  await answer(2);
  // The second question is no longer asked.
  expect(getAnswerList(store.getState())).toEqual({ 1: 2 });
  // Once to the first question and once more to the choice of the listing.
  await press('finderBack');
  await press('finderBack');

  // Queried again, since the list of listings was away while the questions were shown.
  fireEvent.press(screen.getAllByRole('checkbox')[1] ?? toLet, FINGER);
  await press('finderNext');
  // These options belong to the questions for letting. As the answers below show, option 30 leads
  // from question 9 directly to 12.
  await answer(30, 39, 43, 46, 49);
  await press('finderOption_52');
  await press('finderOption_57');
  // The second press takes option 52 back, so only 57 stays. That is the "other" option, which
  // brings up the text box.
  await press('finderOption_52');
  fireEvent.changeText(screen.getByTestId('finderOther'), 'A painter ');
  await press('finderNext');
  // The arrays must have the same length, so no other screen may have opened.
  expect(page.opened).toMatchObject([{ name: 'PACKAGE_RECOMMENDATION' }]);
  const [sent] = bodies as { answers: object[] }[];
  expect(sent).toMatchObject({ listingId: 7, service: 'RENT' });
  // Compares the whole list: the answer for selling, option 52 and the space after "A painter"
  // must all be gone.
  expect(sent?.answers).toEqual([
    { questionId: 9, optionId: 30 },
    { questionId: 12, optionId: 39 },
    { questionId: 13, optionId: 43 },
    { questionId: 14, optionId: 46 },
    { questionId: 15, optionId: 49 },
    { questionId: 16, optionId: 57, otherDetails: 'A painter' },
  ]);
});

// The old state is kept only if isCompleteFlow is set and no package was found yet. Each of the
// other two cases lacks one of these.
test.each([
  ['goes on where they stopped', { isCompleteFlow: true }, {}, 'finderOption_10'],
  ['begins anew', {}, {}, undefined],
  ['begins anew after a package was found', { isCompleteFlow: true }, { packageId: 102 }, undefined],
])('who comes back %s', async (_how, params, found, option) => {
  const store = await start([flat(7)]);
  store.dispatch(setSelectedListingData({ id: 7, service: 'SELL' }));
  store.dispatch(updateAnswerList({ 1: 3 }));
  // Screen 0 is the choice of the listing, so screen 4 is the question at place 3, where option 10
  // is.
  store.dispatch(setCurrentScreenIndex(4));
  store.dispatch(setRecommendedPackage(found));
  await open(store, QuestionnaireScreen, params);
  // getByTestId throws if the option is missing, so it needs no expect around it.
  if (option) screen.getByTestId(option);
  else expect(screen.getByRole('checkbox')).not.toBeChecked();
  expect(getAnswerList(store.getState())).toEqual(option ? { 1: 3 } : {});
});

test('who has no listing without a package posts one', async () => {
  const store = await start();
  const page = await open(store, QuestionnaireScreen);
  screen.getByTestId('noFreeListings');
  // The same button as for the next question, which here opens the page for posting a listing.
  await press('finderNext');
  expect(page.opened).toMatchObject([
    {
      name: 'SELLER_WEBVIEW_SCREEN',
      params: { url: expect.stringContaining('referer=packageRecommendation') },
    },
  ]);
});

/**
 * Moves the fake clock within act, so that the timers that run out and the renders they cause are
 * done before the test looks.
 */
const pass = (time: number): Promise<void> => act(() => jest.advanceTimersByTimeAsync(time));

/** The package’s page, just opened. */
const look = async (store: Store) => {
  store.dispatch(setSelectedListingData({ id: 7, service: 'SELL' }));
  // Rendered without params, so fromDeeplink is false and the page starts with the wait.
  const page = renderWith(store, PackageRecommendationScreen);
  navigationRefs.setNavigationRef(MODULES.SELLER, { current: page.navigation });
  // The outcome comes after this in each test, so the shortest wait starts at 2000 ms.
  await pass(2000);
  return page;
};

test('a package that comes after 2 seconds shows after 6.4, and is bought for the listing', async () => {
  const store = await start([flat(7), flat(8)]);
  const page = await look(store);
  act(() => void store.dispatch(setRecommendedPackage({ packageId: 102 })));
  // 4300 ms are still short of the 4400 that the page waits, and the next 200 go past them.
  await pass(4300);
  screen.getByTestId('planDiscovery');
  await pass(200);
  await settle();
  expect(screen.getByTestId('recommendedPackage')).toHaveTextContent('Premium +');
  await press('buyPackage');
  // The package with id 102 is ordered by its key, for the listing picked in look, and the picked
  // 'SELL' arrives as 'sell'.
  expect(page.opened).toMatchObject([
    {
      name: 'ORDER_REVIEW_SCREEN',
      params: { packageType: 'PREMIUM_PLUS', service: 'sell', item: { id: 7 } },
    },
  ]);
});

// A good reply with empty data means that no package suits. A reply without data counts as failed
// even with status 200.
test.each([
  ['none suits', { status: 200, body: { data: {} } }, FINDER_TEXTS.NONE_FOUND],
  ['the request fails', { status: 500, body: {} }, FINDER_TEXTS.FAILED],
  ['the answer is none', { status: 200, body: { error: true } }, FINDER_TEXTS.FAILED],
])('when %s, the page closes and says so', async (_case, reply, message) => {
  const store = await start([flat(7)], ({ url }) => (url.includes('recommendation') ? reply : undefined));
  const page = await look(store);
  await store.send(fetchRecommendedPackage());
  // The message is in the store before the page acts on it, as the wait isn’t over yet.
  expect(getErrorMessage(store.getState())).toBe(message);
  await pass(4500);
  // The route beneath the page, so the page has closed itself.
  expect(page.navigation.getCurrentRoute()?.name).toBe('before');
  // Cleared along with the toast, so that the next visit doesn’t start with an old message.
  expect(getErrorMessage(store.getState())).toBe('');
  expect(JSON.stringify(toasts)).toContain(message);
});

test('questions of which one can’t be answered begin nothing', async () => {
  const question = { id: 1, question: 'When?', optionList: [{ id: 1, option: 'Soon' }] };
  // The first question is in order, but the second has an option without an id, and that is enough
  // for the whole list to be refused.
  const store = await start([flat(7)], ({ url }) =>
    url.includes('questions')
      ? { body: { data: { questions: [question, { ...question, id: 2, optionList: [{ id: null }] }] } } }
      : undefined,
  );
  await open(store, QuestionnaireScreen);
  expect(screen.getByText('This page didn’t load')).toBeTruthy();
});

test('a link leads to the questions, and to the package once there is one', async () => {
  const store = await start([flat(7)]);
  const opened: unknown[] = [];
  // Has just the two methods that this test needs, and notes the last route of each reset, which
  // is the one on top.
  const navigator = {
    getRootState: () => undefined,
    resetRoot: ({ routes }: { routes: readonly { name: string; params?: object }[] }) =>
      void opened.push(routes.at(-1)),
  };
  navigationRefs.setNavigationRef(MODULES.SELLER, { current: navigator } as never);
  // Called twice with a package set in between, so the difference between the two routes comes
  // from the store alone.
  navigateToRecommendationFlow();
  store.dispatch(setRecommendedPackage({ packageId: 102 }));
  navigateToRecommendationFlow();
  expect(opened).toMatchObject([
    { name: 'QUESTIONNAIRE_SCREEN', params: { isCompleteFlow: false } },
    { name: 'PACKAGE_RECOMMENDATION', params: { fromDeeplink: true } },
  ]);
});
