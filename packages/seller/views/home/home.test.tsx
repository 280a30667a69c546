/*
 * Tests the home as a whole, with a real store and made-up cards and openings. The two registries
 * are mocked as empty containers that each test fills before it opens the home; what is then read
 * is the text on the screen, the buffered analytics events or the list of things opened. The
 * containers and the buffer are shared, so they are emptied before each test.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { StackActions } from '@react-navigation/native';
import { Text } from 'react-native';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { enterCover } from '@tavreno/common/ui/sheets/openSheets';
import { renderWith, settle, startStore } from 'test-kit';
import { homeOpenings } from '../homeOpenings';
import { homeSections } from '../homeSections';
import { AnalyticsEventBuffer } from '../shared/analytics';
import { setShowTutorialVideoTooltips } from '../shared/home';
import { sellerSlices } from '../slices';
import type { HomeOpening, HomeSection } from './HomeSection';
import { HomeTab } from './HomeTab';
import type { HomeSectionName } from './sectionOrder';

jest.mock('../homeSections', () => ({ homeSections: {} }));
jest.mock('../homeOpenings', () => ({ homeOpenings: [] }));

/**
 * The same object that the home imports, so a card put in here is found there under its section
 * name.
 */
const cards = homeSections as Record<string, HomeSection>;
const openings = homeOpenings as HomeOpening[];

const card = (text: string, isShown: () => boolean = () => true): HomeSection => ({
  isShown,
  getComponent: () => () => <Text>{text}</Text>,
  seen: () => [['home', 'seen', { card: text }]],
});

beforeEach(() => {
  // Emptied in place: the home holds on to the mocked object, and a new one would not reach it.
  for (const name of Object.keys(cards)) delete cards[name];
  openings.splice(0);
  AnalyticsEventBuffer.clear();
});

const open = async (userType: string) => {
  const store = await startStore({ slices: sellerSlices, epics: [] });
  // The type of user decides which order of sections applies, so it is set before the first
  // render.
  store.dispatch(setTypeOfUser({ userType }));
  const page = renderWith(store, HomeTab);
  await settle();
  return { ...store, ...page };
};

test('one of several has a place, and a card that fails says so there', async () => {
  let isBroken = true;
  Object.assign(cards, {
    HOME_SECTION_29: card('news'),
    MONETIZATION_SECTION: card('offers'),
    PACKAGE_RENEWAL_SECTION: card('renewal'),
    HOME_SECTION_1: card('quality', () => {
      if (isBroken) throw new Error('No score');
      return true;
    }),
    // An owner's, and a builder's.
    OWNER_LISTING_CARD: card('listing'),
    BUILDER_STATS_SECTION: card('projects'),
  } satisfies Partial<Record<HomeSectionName, HomeSection>>);
  const reported = jest.spyOn(console, 'error').mockImplementation(() => {});
  await open('Broker');
  // Matches the cards' single words and the failure text. "Try again" has a space in it and so
  // stays out of the list.
  const texts = () =>
    screen.getAllByText(/^(\w+|This section didn’t load)$/).map(({ props }) => props.children as string);
  // The order is that of BROKER_SECTIONS, not the one in which the cards were added. Renewal and
  // offers share a place where renewal comes first, so offers is left out, and the owner's and the
  // builder's cards are in no broker's place.
  expect(texts()).toEqual(['This section didn’t load', 'renewal', 'news']);
  isBroken = false;
  fireEvent.press(screen.getByText('Try again'));
  expect(texts()).toEqual(['quality', 'renewal', 'news']);
  reported.mockRestore();
});

test('a card is seen once, and only with the home in front', async () => {
  Object.assign(cards, {
    HOME_SECTION_8: card('proof'),
    HOME_SECTION_13: card('hook'),
    HOME_SECTION_29: card('news'),
  });
  const { navigation } = await open('Broker');
  const seenAfter = async (move: () => void): Promise<string[]> => {
    act(move);
    await settle();
    return AnalyticsEventBuffer.events.map(({ label }) => (label as { card: string }).card);
  };
  // Calls the list's own handler with the names in view, since nothing is really scrolled here.
  const scrollTo = (...names: HomeSectionName[]) =>
    seenAfter(() =>
      screen
        .getByTestId('homeCards')
        .props.onViewableItemsChanged({ viewableItems: names.map((item) => ({ item })), changed: [] }),
    );
  await scrollTo('HOME_SECTION_8', 'HOME_SECTION_13');
  // The hook is in view for the second time, yet adds no second event.
  expect(await scrollTo('HOME_SECTION_13')).toEqual(['proof', 'hook']);
  // Taken before the other screen is pushed, so that the handler can still be called with the home
  // behind it.
  const list = screen.getByTestId('homeCards').props;
  await seenAfter(() => navigation.dispatch(StackActions.push('before')));
  const late = { viewableItems: [{ item: 'HOME_SECTION_8' }, { item: 'HOME_SECTION_29' }], changed: [] };
  expect(await seenAfter(() => list.onViewableItemsChanged(late))).toEqual(['proof', 'hook']);
  // News came into view while the home was covered, so it counts only on the way back. Proof was
  // seen before and isn't counted again.
  expect(await seenAfter(() => navigation.goBack())).toEqual(['proof', 'hook', 'news']);
});

test('one thing opens by itself in a visit, once nothing lies over the home', async () => {
  const opened: string[] = [];
  const opening = (key: string, isDue: HomeOpening['isDue']): HomeOpening => ({
    key,
    isDue,
    after: 3000,
    open: () => () => void opened.push(key),
  });
  // The order matters: once both are due, the tour goes before the card.
  openings.push(
    opening('tour', ({ home }) => home.showTutorialVideoTooltips),
    opening('card', () => true),
  );
  const { dispatch } = await open('Broker');
  const pass = (time: number): void => act(() => jest.advanceTimersByTime(time));
  let leave = (): void => {};
  act(() => {
    leave = enterCover();
  });
  // Longer than the wait of 3000, so it is the cover that holds the card back.
  pass(5000);
  expect(opened).toEqual([]);
  act(() => leave());
  pass(2900);
  // The tour becomes due 100 ms before the card would open, and its own wait begins here. After
  // 2900 ms nothing has opened, and 100 ms later the tour does.
  act(() => void dispatch(setShowTutorialVideoTooltips(true)));
  pass(2900);
  expect(opened).toEqual([]);
  pass(100);
  expect(opened).toEqual(['tour']);
  pass(9000);
  // The card is still due, but the one opening of this visit is used up.
  expect(opened).toEqual(['tour']);
});
