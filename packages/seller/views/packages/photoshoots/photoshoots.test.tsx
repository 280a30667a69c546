/*
 * Runs the photoshoot functions, epics and views against a store from `start`, in which a test can
 * replace single answers. The pure coverage functions come first, then coverage that the
 * disclaimer loads, then the gallery with its cancelling and counting, and last the moving of a
 * photoshoot. The gallery and reschedule helpers send `fetchLRList` before they render, since
 * those views read the list from the store.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { FINGER, renderWith, settle, startStore, type Answer, type SentRequest } from 'test-kit';
import type { ListingRecord } from '../../listings/ListingRecord';
import { sellerSlices } from '../../slices';
import { getCardsSeenCount, getPhotoShootList, getPSServiceableLocalities } from './ownerPhotoShoot';
import {
  fetchLRList,
  setPhotoshootServiceableLocalities,
  setSlotsFetchDate,
  type PhotoshootRequest,
} from './photoshootActions';
import {
  extractCityAndLocalityIds,
  hasServiceableDataForListing,
  isPhotoshootAvailable,
} from './photoshootCoverage';
import { photoshootEpics } from './photoshootEpics';
import { PhotoshootGallery } from './PhotoshootGallery';
import { PhotoshootRescheduleScreen } from './PhotoshootRescheduleScreen';
import { PhotoshootUnavailableDisclaimer } from './PhotoshootUnavailableDisclaimer';

/**
 * A test’s `instead` looks at a request first. Where it returns undefined, the kit’s usual answer
 * stands.
 */
const start = (instead?: (request: SentRequest) => Answer | undefined) =>
  startStore({ slices: sellerSlices, epics: photoshootEpics, person: 'arjun-mehta', instead });

/**
 * Without a locality the hash still names the city but holds null beside it. That isn’t the same
 * as having no hash: the listing’s own fields then no longer count.
 */
const onMap = (locality?: string) => ({
  polygons_hash: { city: { uuid: 'pune' }, locality: locality ? { uuid: locality } : null },
});
const FIELDS = { city_uuid: 'pune', locality_uuid: 'aundh' };
/**
 * Three kinds of entry: real flags, the string 'true', which must not pass for a flag, and an
 * entry without any.
 */
const serviceableLocalities = {
  pune: { aundh: { buy: true, rent: false }, baner: { buy: 'true' }, wakad: {} },
};

// The two booleans are whether coverage is known and whether a photoshoot can be had. With
// `FIELDS` and the map’s wakad, the map wins: wakad has an entry, so it is known, but its entry is
// empty, so nothing is available, although aundh would be.
test.each<[string, Partial<ListingRecord>, boolean, boolean]>([
  ['where photographers come', FIELDS, true, true],
  ['that the map places elsewhere', { ...FIELDS, ...onMap('wakad') }, true, false],
  ['that the map places nowhere', { ...FIELDS, ...onMap() }, false, false],
  ['in a region', { city_uuid: 'pune', region_locality_uuid: 'aundh' }, true, true],
  ['whose answer is no flag', onMap('baner'), true, false],
  ['in an unknown place', onMap('kothrud'), false, false],
])('a home %s', (_where, listingInfo, isKnown, isAvailable) => {
  expect(hasServiceableDataForListing({ listingInfo, serviceableLocalities })).toBe(isKnown);
  expect(isPhotoshootAvailable({ listingInfo, serviceableLocalities })).toBe(isAvailable);
});

test('each locality is asked for once', () => {
  // The first listing names three localities: baner by the map, aundh by its field and west by its
  // region. The second names aundh again, yet the result holds it once.
  const listings = [{ ...FIELDS, ...onMap('baner'), region_locality_uuid: 'west' }, FIELDS];
  expect(extractCityAndLocalityIds({ listings })).toEqual({ pune: ['baner', 'aundh', 'west'] });
});

test('coverage that comes later joins what is known', async () => {
  const store = await start(({ url }) =>
    url.includes('coverage')
      ? { status: 200, body: { data: { pune: { kothrud: { buy: false } } } } }
      : undefined,
  );
  // Kothrud is not among these, so the disclaimer has to ask for it.
  store.dispatch(setPhotoshootServiceableLocalities({ data: serviceableLocalities }));
  const listingInfo = { id: 7, ...onMap('kothrud') };
  renderWith(store, () => (
    <PhotoshootUnavailableDisclaimer
      listingInfo={listingInfo}
      selectedPackage={{ packageName: 'PREMIUM_PLUS' }}
      service="buy"
    />
  ));
  await settle();
  screen.getByTestId('noPhotoshootThere');
  // An answer that replaced the city’s entry would leave kothrud alone. Here the three known
  // localities stay and it joins them at the end.
  expect(Object.keys(getPSServiceableLocalities(store.getState()).pune ?? {})).toEqual([
    'aundh',
    'baner',
    'wakad',
    'kothrud',
  ]);
});

const openGallery = async (store: Awaited<ReturnType<typeof start>>) => {
  await store.send(fetchLRList());
  const page = renderWith(store, PhotoshootGallery);
  await settle();
  return page;
};

test('a photoshoot is cancelled once its owner has said so twice', async () => {
  const store = await start();
  await openGallery(store);
  // Reads the store anew with each call, so the same helper shows the state before and after a
  // press.
  const statuses = () => getPhotoShootList(store.getState()).map(({ bannerType }) => bannerType);
  expect(statuses()).toEqual(['scheduled', 'completed', 'cancelled']);
  const press = async (id: string): Promise<void> => {
    fireEvent.press(screen.getByTestId(id));
    await settle();
  };
  // The first round is called off and must change nothing. Only the second goes through to the
  // end.
  await press('askToCancelPhotoshoot');
  await press('keepPhotoshoot');
  expect(statuses()[0]).toBe('scheduled');
  await press('askToCancelPhotoshoot');
  await press('cancelPhotoshoot');
  expect(statuses()[0]).toBe('cancelled');
});

test('a listing’s banner is counted once in a visit, and once more in the next', async () => {
  const store = await start();
  // Fires the list’s visibility event by hand, with all items that are in view at that moment.
  const see = (...items: readonly Partial<PhotoshootRequest>[]): void => {
    const viewableItems = items.map((item) => ({ item }));
    fireEvent(screen.getByTestId('swipe_PhotoshootGallery'), 'viewableItemsChanged', { viewableItems });
  };
  const counts = () => Object.values(getCardsSeenCount(store.getState()));
  const page = await openGallery(store);
  see({ listingId: 7, bannerType: 'scheduled' });
  // The second report repeats the banner and adds a cancelled one of the same listing. Neither
  // counts: `toEqual` would fail on a 2 as well as on a further key '7_cancelled'.
  see({ listingId: 7, bannerType: 'scheduled' }, { listingId: 7, bannerType: 'cancelled' });
  expect(counts()).toEqual([{ '7_scheduled': 1 }]);
  // Unmounting ends the visit. The store lives on, so the next visit raises the count from 1 to 2.
  page.unmount();
  await openGallery(store);
  see({ listingId: 7, bannerType: 'scheduled' });
  expect(counts()).toEqual([{ '7_scheduled': 2 }]);
});

/**
 * The returned `item` is the photoshoot as it was before any move, to compare with later.
 */
const openReschedule = async (store: Awaited<ReturnType<typeof start>>) => {
  await store.send(fetchLRList());
  const [item] = getPhotoShootList(store.getState());
  const page = renderWith(store, PhotoshootRescheduleScreen, { item });
  await settle();
  return { ...page, item };
};
const days = () => screen.getAllByTestId(/^photoshootDay_/);
/**
 * The `query` form gives an empty list where nothing is found, while the `get` form used for days
 * throws. Tests can so expect no slots at all.
 */
const slots = () => screen.queryAllByTestId(/^photoshootSlot_/);
/**
 * Callers index into lists, and an index past the end gives undefined. That fails here with a
 * plain message.
 */
const pick = async (thing: ReturnType<typeof days>[number] | undefined, pageY: number): Promise<void> => {
  if (!thing) throw new Error('There is nothing to pick');
  fireEvent.press(thing, { nativeEvent: { ...FINGER.nativeEvent, pageY } });
  await settle();
};

test('a photoshoot is moved to a free time, beginning with tomorrow', async () => {
  const store = await start();
  // Of an earlier visit: the same day of another month.
  store.dispatch(setSlotsFetchDate({ selectedDate: '2020-01-05T00:00:00' }));
  const { item, opened } = await openReschedule(store);
  // Seven days, of which only the first is checked: the date of the earlier visit isn’t taken
  // over.
  expect(days().map(({ props }) => props.accessibilityState.checked)).toEqual([
    true,
    ...Array.from({ length: 6 }, () => false),
  ]);
  // One request shows that the old date wasn’t asked for first.
  expect(store.urls().filter((url) => url.includes('photoshoots/slots'))).toHaveLength(1);

  await pick(slots()[0], 100);
  await pick(days()[1], 200);
  // The time was one of the other day.
  expect(screen.getByTestId('movePhotoshoot')).toBeDisabled();
  await pick(slots()[1], 300);
  await pick(screen.getByTestId('movePhotoshoot'), 400);
  expect(opened).toEqual([
    {
      name: 'PHOTOSHOOT_RESCHEDULE_SUCCESS_SCREEN',
      params: { params: { listingId: item?.listingId } },
    },
  ]);
  expect(getPhotoShootList(store.getState())[0]?.visit_start_time).not.toBe(item?.visit_start_time);
});

test('a photoshoot that can’t be moved shows no times of another home', async () => {
  const store = await start();
  const { item, unmount } = await openReschedule(store);
  // Without this check the empty list at the end would prove nothing.
  expect(slots()).not.toHaveLength(0);
  // Its answer comes late.
  fireEvent.press(days()[1] as never, FINGER);
  // Leaves before `settle`, so the second day’s answer is still under way when the next screen
  // opens. It then arrives while a photoshoot with an empty `lrId` is on show, and must not fill
  // its slots.
  unmount();
  renderWith(store, PhotoshootRescheduleScreen, { item: { ...item, lrId: '' } });
  await settle();
  expect(slots()).toHaveLength(0);
});

test.each<[string, Answer]>([
  ['with a failure', { status: 500, body: {} }],
  ['without a word of them', { status: 200, body: { data: null } }],
])(
  'free times that come %s are asked for again, and a refused one leaves the page open',
  async (_how, answer) => {
    // Read anew at each request, so one store can fail, recover and fail again.
    let isDown = true;
    const store = await start(({ url }) => {
      if (!isDown) return undefined;
      if (url.includes('slots')) return answer;
      return url.includes('move') ? { status: 500, body: {} } : undefined;
    });
    const { opened } = await openReschedule(store);
    expect(slots()).toHaveLength(0);
    isDown = false;
    await pick(screen.getByTestId('slotsFailedTryAgain'), 100);
    await pick(slots()[0], 200);
    // Set only after the slots have come and one is picked, so that it is the move itself that is
    // refused.
    isDown = true;
    await pick(screen.getByTestId('movePhotoshoot'), 400);
    expect(opened).toEqual([]);
    expect(screen.getByTestId('movePhotoshoot')).toBeEnabled();
  },
);
