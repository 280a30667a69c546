/*
 * Tests the campaign hooks from the request to the screen. A bundle store with the epic and
 * prepared answers shows what is kept and how many requests go out; the view is rendered to see
 * which banners a type draws and what a press sets off; the dots are rendered at fixed offsets.
 * The store tests share fetchTwice, and the view tests share show and its three hooks.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { makeMutable } from 'react-native-reanimated';
import { answerRequests, type Answer } from '../../../../tools/jest/network';
import { createBundleStore } from '../../frame/state/createBundleStore';
import { getStoriesContentV2 } from './campaignUrls';
import { createCampaignContentEpic } from './createCampaignContentEpic';
import { HookPagination } from './HookPagination';
import { pocCardHook, PocHookSelectors } from './pocCardHook';
import type { Hook } from './PocCardHookActions';
import { PocCardHookActions } from './PocCardHookActions';
import { PocHookView } from './PocHookView';

const campaign = (campaignType: string, id: string, content: unknown = [{ contentUrl: '/a.webp' }]) => ({
  campaignType,
  componentType: 'SINGLE',
  id,
  content,
});

/**
 * Dispatches the fetch twice on a new store and counts the requests. The second dispatch sends one
 * only while no hooks are kept, so a count of 1 means that the first answer was enough.
 */
const fetchTwice = async (...answers: Answer[]) => {
  const { getHooksData } = PocHookSelectors;
  const store = createBundleStore({
    slices: { pocCardHook },
    epics: [createCampaignContentEpic({ url: getStoriesContentV2, getHooksData })],
  });
  // The first request gets the first answer, the second one the next; when the answers run out, an
  // empty object stands in.
  const sent = answerRequests(() => answers[sent.length - 1] ?? {});
  for (let time = 0; time < 2; time += 1) {
    store.dispatch(PocCardHookActions.fetchContentData());
    // Lets the request settle before the next dispatch, which would otherwise find the store still
    // without hooks.
    await new Promise(setImmediate);
  }
  return { requests: sent.length, hooks: getHooksData(store.getState()) };
};

const [first, second, story] = [campaign('HOOKS', '1'), campaign('HOOKS', '2'), campaign('STORY', '3')];
/**
 * Two entries that are no campaigns, one whose content is no list, and one whose hooks have no
 * usable picture. They come after the good ones, so if 4 or 5 got through, it would be the last of
 * its place and the expected id 2 would be wrong.
 */
const malformed = [
  null,
  'HOOKS',
  campaign('HOOKS', '4', 'soon'),
  campaign('HOOKS', '5', [null, { contentUrl: 7 }]),
];
/**
 * BUY holds text and NEWS holds null, so the reader can't count on a page or a service having the
 * right shape.
 */
const content = {
  body: { data: { HOME_PAGE: { RENT: [first, second, story, ...malformed], BUY: 'none' }, NEWS: null } },
};

test.each<[string, Answer[], number, object]>([
  [
    'the last hook of a place counts, and is asked for once',
    [content],
    1,
    { HOME_PAGE: { RENT: expect.objectContaining({ id: '2' }) } },
  ],
  [
    'a failure is tried again',
    [{ status: 500 }, content],
    2,
    { HOME_PAGE: { RENT: expect.objectContaining({ id: '2' }) } },
  ],
  ['so is an answer without campaigns', [{ body: { data: {} } }, { body: {} }], 2, {}],
])('%s', async (_what, answers, requests, hooks) => {
  expect(await fetchTwice(...answers)).toEqual({ requests, hooks });
});

test('a link may be written in capitals, and one that is no text leads nowhere', async () => {
  // Only the scheme is put in small letters: the host keeps its capital T. The hook with 42 stays,
  // but without a link.
  const links = ['HTTPS://Tavreno.example/A', 42];
  const sent = links.map((redirectionUrl) => ({ contentUrl: '/a.webp', redirectionUrl }));
  const { hooks } = await fetchTwice({
    body: { data: { NEWS: { DEFAULT: [campaign('HOOKS', '1', sent)] } } },
  });
  expect(hooks.NEWS?.DEFAULT?.content.map(({ redirectionUrl }) => redirectionUrl)).toEqual([
    'https://Tavreno.example/A',
    undefined,
  ]);
});

/**
 * Hook b has no link. In the dual form its press is told with undefined and opens nothing; in the
 * carousel it is disabled, so its press leaves no entry.
 */
const hooks: Hook[] = ['a', 'b', 'c'].map((name) => ({
  id: name,
  title: name,
  contentUrl: `/${name}.webp`,
  redirectionUrl: name === 'b' ? undefined : `https://tavreno.example/${name}`,
}));

/**
 * Both callbacks write to one list, so the order of its entries also proves that onPress is told
 * before openLink.
 */
const show = (type: string) => {
  const calls: unknown[] = [];
  render(
    <PocHookView
      type={type}
      data={hooks}
      onPress={(url) => calls.push(['pressed', url])}
      openLink={(url) => calls.push(['opened', url])}
    />,
  );
  return calls;
};

const toA = [
  ['pressed', 'https://tavreno.example/a'],
  ['opened', 'https://tavreno.example/a'],
];

test.each([
  ['SINGLE', ['a'], toA],
  ['DUAL', ['a', 'b'], [...toA, ['pressed', undefined]]],
  [
    'CAROUSEL',
    ['a', 'b', 'c'],
    [...toA, ['pressed', 'https://tavreno.example/c'], ['opened', 'https://tavreno.example/c']],
  ],
  ['MOSAIC', [], []],
])('%s shows %j', (type, names, expected) => {
  const calls = show(type);
  const buttons = screen.queryAllByRole('button');
  expect(buttons.map(({ props }) => props.accessibilityLabel as string)).toEqual(names);
  for (const button of buttons) fireEvent.press(button);
  expect(calls).toEqual(expected);
});

test('a hook whose picture is lost leaves no gap', () => {
  show('CAROUSEL');
  fireEvent(screen.getByLabelText('a').findByType(Image), 'error');
  expect(screen.queryByLabelText('a')).toBeNull();
  // The dots are made from the same shown list as the banners, so one of the three goes with its
  // picture.
  expect(screen.getAllByTestId('hookDot')).toHaveLength(2);
});

type Dot = Record<'width' | 'opacity', number>;

test.each([
  [1, [8, 20, 8], [0.5, 1, 0.5]],
  [0.5, [14, 14, 8], [0.75, 0.75, 0.5]],
])('scrolled by %d of an item, the dots are %j wide', (items, widths, opacities) => {
  // Half an item is an offset of 160, equally far from the first two dots: both are 14 wide, while
  // the third rests at 8.
  render(<HookPagination hooks={hooks} itemWidth={320} scrolled={makeMutable(items * 320)} />);
  const dots = screen.getAllByTestId('hookDot').map(({ props }) => props.jestAnimatedStyle.value as Dot);
  expect(dots.map(({ width }) => width)).toEqual(widths);
  expect(dots.map(({ opacity }) => opacity)).toEqual(opacities);
});
