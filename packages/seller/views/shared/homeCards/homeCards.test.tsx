/*
 * Renders the home cards against a store built from the seller slices and checks what they show,
 * which analytics events land in the buffer and which actions are dispatched. `start` prepares
 * that store with the home epics plus a listening epic that notes the actions passing through, so
 * a test can count them by type. The tests usually render a card, send an action or press
 * something, wait for `settle`, and only then look. `SeeAllButton` depends on its props alone and
 * is rendered without a store.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { getUserType } from '@tavreno/common/domain/accounts/profileFacts';
import { PocCardHookActions, type HooksData } from '@tavreno/common/domain/campaigns/PocCardHookActions';
import { netStatusChanged } from '@tavreno/common/frame/network/netInfo';
import { saveRemoteConfig } from '@tavreno/common/frame/state/abTesting';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { SHOW_NEW_TOAST } from '@tavreno/common/ui/toasts/toastActions';
import { ignoreElements, tap } from 'rxjs';
import { renderWith, settle, startStore, type Answer } from 'test-kit';
import { sellerSlices } from '../../slices';
import { AnalyticsEventBuffer } from '../analytics';
import { fetchDashboardCards } from '../home';
import { homeContentEpics } from '../homeContentEpics';
import { handleOpenURL } from '../linkActions';
import type { SellerState } from '../state/SellerState';
import { ActionCards } from './ActionCards';
import { HelpCentreCard } from './HelpCentreCard';
import { PocHookCard } from './PocHookCard';
import { SeeAllButton } from './SeeAllButton';
import { SellerNewsCard } from './SellerNewsCard';

/** Without a navigator they wait. */
const events = () => AnalyticsEventBuffer.events.map(({ action, label }) => [action, label]);

// The buffer belongs to the module and outlives a test, so events left by one would appear in the
// expectations of the next.
beforeEach(() => AnalyticsEventBuffer.clear());

/** `answer` stands for the services wherever it knows better. */
const start = async (person: string, answer: (url: string) => Answer | undefined = () => undefined) => {
  // Filled by `note` in the order of dispatch and read through `sentOf`. Each call of `start` has
  // its own list.
  const sent: { type: string; payload?: unknown }[] = [];
  // `ignoreElements` is essential: what an epic emits is dispatched, so passing the actions on
  // would send each of them round again without end.
  const note: AppEpic<SellerState> = (actions) =>
    actions.pipe(
      tap((action) => void sent.push(action)),
      ignoreElements(),
    );
  const store = await startStore({
    slices: sellerSlices,
    epics: [...homeContentEpics, note],
    person,
    instead: ({ url }) => answer(url),
  });
  // The user type is worked out from the person already in the store, and has to be set before a
  // card is rendered that depends on it.
  store.dispatch(setTypeOfUser({ userType: getUserType(store.getState().common.user.data) }));
  return {
    ...store,
    // `act` lets the rendered cards take in the new state, and `settle` waits for what the action
    // sets off, so callers can check right after awaiting.
    send: async (action: FluxAction): Promise<void> => {
      act(() => void store.dispatch(action));
      await settle();
    },
    sentOf: (type: string) => sent.filter((action) => action.type === type),
  };
};

const LINK = 'https://tavreno.example/photos';
const campaign = (componentType: string): HooksData => ({
  SELLER_HOME_PAGE: {
    DEFAULT: {
      campaignType: 'HOOKS',
      componentType,
      content: [{ title: 'Photos', contentUrl: '/a.webp', redirectionUrl: LINK }],
    },
  },
});

test('a campaign shows and is told once it comes, to those who are to see it', async () => {
  const store = await start('ravi-teja');
  renderWith(store, PocHookCard);
  // The campaign is there but the remote config names no variant yet, so the card stays hidden.
  await store.send(PocCardHookActions.fetchContentDataSuccess(campaign('SINGLE')));
  expect(screen.queryByLabelText('Photos')).toBeNull();
  // The campaign is emptied before the variant is switched on. Otherwise the switch alone would
  // show the card and tell of it, and the empty event list below would fail.
  await store.send(PocCardHookActions.fetchContentDataSuccess({}));
  await store.send(saveRemoteConfig({ pocHookSellerHomepage: 'variantA' }));
  expect(events()).toEqual([]);

  // Variant and campaign are now both present. Being seen is told once, before the click, and with
  // an empty label.
  await store.send(PocCardHookActions.fetchContentDataSuccess(campaign('SINGLE')));
  fireEvent.press(screen.getByLabelText('Photos'));
  await settle();
  expect(events()).toEqual([
    ['poc_banner_seen', {}],
    ['poc_banner_click', { url: LINK }],
  ]);
  // The press leaves the card as an action carrying the campaign's `redirectionUrl`.
  expect(store.sentOf(handleOpenURL.type)).toEqual([handleOpenURL({ url: LINK })]);
});

test('news that fail are asked for again, by hand or once the phone is online', async () => {
  // Used up in order: the first request gets a 500, the second an object where a list belongs,
  // which counts as a failure too. After that `shift` gives undefined, so the third request gets
  // the test kit's own answer.
  const answers: Answer[] = [{ status: 500 }, { body: { message: 'no list' } }];
  const store = await start('ravi-teja', (url) =>
    url.includes('get_news_by_slug') ? answers.shift() : undefined,
  );
  const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  // The phone starts online, so that going offline and online again further down is a real change.
  store.dispatch(netStatusChanged('online'));
  renderWith(store, SellerNewsCard);
  await settle();
  // The first failure, which nobody asked for by hand, raises no toast; the failed retry after the
  // press raises one.
  expect(store.sentOf(SHOW_NEW_TOAST)).toHaveLength(0);
  fireEvent.press(screen.getByText('Try again'));
  await settle();
  expect(store.sentOf(SHOW_NEW_TOAST)).toHaveLength(1);

  // Coming back online is what sets off the third request, with no press on "Try again".
  await store.send(netStatusChanged('offline'));
  await store.send(netStatusChanged('online'));
  expect(screen.queryByText('Try again')).toBeNull();
  const [article] = screen.getAllByTestId('newsArticle');
  // The condition only satisfies the type checker: `getAllByTestId` throws when there is no
  // article.
  if (article) fireEvent.press(article);
  await settle();
  expect(opened).toHaveBeenCalledWith(expect.stringMatching(/\/articles\//));
});

// With two things to a column, two of them fill just one column and the button still reads "View
// more"; two in columns of their own read "See all".
test.each([
  [1, false, 'View more'],
  [2, true, 'View more'],
  [2, false, 'See all'],
])('after %d things, two in a column: %s, one reads “%s”', (dataLength, isTwoItemsInOneColumn, text) => {
  const press = jest.fn();
  renderWith(undefined, <SeeAllButton {...{ dataLength, isTwoItemsInOneColumn }} onPress={press} />);
  fireEvent.press(screen.getByText(text));
  // The second press comes 400 ms after the first and must be swallowed, so that a double tap
  // doesn't count twice.
  act(() => jest.advanceTimersByTime(400));
  fireEvent.press(screen.getByText(text));
  expect(press).toHaveBeenCalledTimes(1);
});

test('of the advice that comes, what leads nowhere is left out', async () => {
  const action = { key: 'photos', title: 'Add photos', text: 5, label: 'See them', url: LINK };
  // Covers each way a card can be useless: null, a theme that is no list, a null action and an
  // action with an empty `url`. The one that remains has a number as its `text`, which must not
  // cost it its place.
  const actionCards = [null, { theme: 'photos' }, { theme: [null, { ...action, url: '' }, action] }];
  const store = await start('ravi-teja', (url) =>
    url.includes('dashboard-cards') ? { body: { actionCards } } : undefined,
  );
  renderWith(store, ActionCards);
  await store.send(fetchDashboardCards());
  // `getByTestId` throws on more than one match, so this press also proves that a single action
  // was left.
  fireEvent.press(screen.getByTestId('sellerAction'));
  await settle();
  expect(store.sentOf(handleOpenURL.type)).toEqual([handleOpenURL({ url: LINK })]);
});

test.each([
  ['arjun-mehta', true],
  ['ravi-teja', false],
])('%s finds the help centre: %s', async (person, isThere) => {
  const { opened } = renderWith(await start(person), HelpCentreCard);
  await settle();
  // `queryByTestId` gives null where the card is missing, so the same steps serve both people and
  // the missing one ends with no screen opened.
  const button = screen.queryByTestId('visitHelpCentre');
  if (button) fireEvent.press(button);
  await settle();
  expect(opened.map(({ name }) => name)).toEqual(isThere ? ['SELLER_WEBVIEW_SCREEN'] : []);
});
