/*
 * Runs the highlights screen against a test store and checks what is ticked, toasted and sent.
 * Every test reaches the screen through open, which starts a store, renders the screen with
 * defaults that a test can replace, and waits until things settle. The first test begins at
 * AddHighlightsCard and hands the params of the route it opened on to the screen, so that both
 * ends of the route are checked together.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { ignoreElements, tap } from 'rxjs';
import { renderWith, settle, startStore, type Answer } from 'test-kit';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { SHOW_NEW_TOAST } from '@tavreno/common/ui/toasts/toastActions';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerSlices } from '../../slices';
import { listingsEpics } from '../listingsEpics';
import type { ListingSlot } from '../ListingRecord';
import { AddHighlightsCard } from './AddHighlightsCard';
import type { HighlightsRoutes } from './highlightsRoutes';
import { SpecialHighlightsScreen } from './SpecialHighlightsScreen';

const { SOURCE_ADD_HIGHLIGHTS, SOURCE_MARK_ZIRERUZI, TAVRENO_EXPERT_PRO_ID, PREMIER_ID } = SELLER_CONSTANTS;

const start = async (failure?: Answer) => {
  const toasts: unknown[] = [];
  // Sees each action and passes none on. Without ignoreElements the epic would give every action
  // back to the store, which would go round in circles.
  const watch: AppEpic = (actions) =>
    actions.pipe(
      tap(({ type }) => {
        if (type === SHOW_NEW_TOAST) toasts.push(type);
      }),
      ignoreElements(),
    );
  // Read anew at each request, so repair can turn the failure off while the store is running.
  let wrong = failure;
  const store = await startStore({
    slices: sellerSlices,
    epics: [watch, ...listingsEpics],
    person: 'farah-siddiqui',
    instead: ({ url }) => (url.endsWith('/highlights') ? wrong : undefined),
  });
  return { ...store, toasts, repair: () => void (wrong = undefined) };
};

/**
 * The params are spread last, so they win over the defaults: a test that gives a slotId doesn't
 * get 7.
 */
const open = async (params: Partial<HighlightsRoutes['ADD_HIGHLIGHTS']>, failure?: Answer) => {
  const store = await start(failure);
  const shown = renderWith(store, SpecialHighlightsScreen, {
    flatID: 11,
    id: 5,
    slotId: 7,
    source: SOURCE_ADD_HIGHLIGHTS,
    ...params,
  });
  await settle();
  // Looks at the first request whose url holds /ad-products/. If none was sent, an empty object is
  // parsed and the result is undefined, not an error.
  const slotSent = () => {
    const [written] = store.sent.filter(({ url }) => url.includes('/ad-products/'));
    const { flat } = JSON.parse(written?.body ?? '{}') as { flat?: Record<string, ListingSlot[]> };
    return flat?.flat_slot_details_attributes?.[0];
  };
  return { ...store, ...shown, slotSent };
};

const press = async (what: string) => {
  fireEvent.press(screen.getByText(what));
  await settle();
};
const ticked = () => screen.getAllByRole('checkbox', { checked: true }).length;

test('a listing keeps its mark, whatever else its seller could use', async () => {
  const slot = {
    id: 5,
    extra_info: { boosted_as: 'TAVRENO_EXPERT_PRO', zireruzi_highlights: [1, 2, 4] },
  };
  const place = (productId: number, slotId: number) => ({
    [productId]: { productId, productName: '', locality: [{ slotId }] },
  });
  // The seller has a slot of either product, 70 and 71. This listing is boosted as
  // TAVRENO_EXPERT_PRO, so 71 has to be sent, not 70 and not the default 7.
  const rent = { ...place(PREMIER_ID, 70), ...place(TAVRENO_EXPERT_PRO_ID, 71) };
  const card = renderWith(
    await start(),
    <AddHighlightsCard
      adProducts={{ rent, buy: {} }}
      id={11}
      propertyData={{ id: 11, flat_slot_details: [slot] }}
    />,
  );
  fireEvent.press(screen.getByTestId('addHighlights'));
  const [asked] = card.opened;
  expect(asked?.name).toBe('ADD_HIGHLIGHTS');
  card.unmount();

  const { slotSent, navigation } = await open(asked?.params ?? {});
  expect(ticked()).toBe(3);
  await press('Save changes');
  expect(slotSent()).toEqual({
    flat_id: 11,
    slot_id: 71,
    id: 5,
    _destroy: false,
    extra_info: {
      boosted_as: 'TAVRENO_EXPERT_PRO',
      zireruzi_highlights: [1, 2, 4],
      product_id: TAVRENO_EXPERT_PRO_ID,
    },
  });
  expect(navigation.getCurrentRoute()?.name).toBe('before');
});

test('a fifth highlight waits until another one goes', async () => {
  const { toasts, slotSent } = await open({ zireruziHighlights: [1, 2, 3, 4] });
  await press('Park view');
  expect([ticked(), toasts.length]).toEqual([4, 1]);
  // Without Corner flat, number 2, three are left, so Park view, number 5, now fits: [1, 2, 3, 4]
  // becomes [1, 3, 4, 5].
  await press('Corner flat');
  await press('Park view');
  await press('Save changes');
  expect(slotSent()?.extra_info?.zireruzi_highlights).toEqual([1, 3, 4, 5]);
});

test('a search finds the words that begin with it, and keeps what was chosen', async () => {
  await open({ zireruziHighlights: [1] });
  const found = () => screen.queryAllByRole('checkbox').length;
  const all = found();
  // Neither case nor the place of the word matters: PAR finds the second word of Ample parking.
  // But ark stands inside a word, so it finds nothing.
  fireEvent.changeText(screen.getByTestId('searchHighlights'), 'PAR');
  expect(screen.getByText('Ample parking')).toBeTruthy();
  expect(found()).toBe(2);
  fireEvent.changeText(screen.getByTestId('searchHighlights'), 'ark');
  expect(found()).toBe(0);
  fireEvent.press(screen.getByTestId('searchHighlightsClear'));
  expect([found(), ticked()]).toEqual([all, 1]);
});

test('whoever skips the highlights gets the mark all the same', async () => {
  const { slotSent } = await open({ source: SOURCE_MARK_ZIRERUZI });
  await press('Skip');
  // The screen was opened with id 5, yet null is sent, as nothing was chosen.
  expect(slotSent()).toMatchObject({ id: null, extra_info: { is_zireruzi: true, product_id: PREMIER_ID } });
});

test.each<[string, Answer]>([
  ['didn’t load', { status: 500 }],
  ['can’t be read', { body: { message: 'Later' } }],
])('highlights that %s are asked for again', async (_what, failure) => {
  const { repair } = await open({}, failure);
  expect(screen.queryAllByRole('checkbox')).toEqual([]);
  repair();
  await press('Try again');
  expect(screen.queryAllByRole('checkbox').length).toBeGreaterThan(4);
});
