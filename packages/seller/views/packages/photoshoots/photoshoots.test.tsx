import { fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, startStore, type Answer, type SentRequest } from 'test-kit';
import type { ListingRecord } from '../../listings/ListingRecord';
import { sellerSlices } from '../../slices';
import { getCardsSeenCount, getPhotoShootList, getPSServiceableLocalities } from './ownerPhotoShoot';
import { fetchLRList, setPhotoshootServiceableLocalities, type PhotoshootRequest } from './photoshootActions';
import {
  extractCityAndLocalityIds,
  hasServiceableDataForListing,
  isPhotoshootAvailable,
} from './photoshootCoverage';
import { photoshootEpics } from './photoshootEpics';
import { PhotoshootGallery } from './PhotoshootGallery';
import { PhotoshootUnavailableDisclaimer } from './PhotoshootUnavailableDisclaimer';

const start = (instead?: (request: SentRequest) => Answer | undefined) =>
  startStore({ slices: sellerSlices, epics: photoshootEpics, person: 'arjun-mehta', instead });

const onMap = (locality?: string) => ({
  polygons_hash: { city: { uuid: 'pune' }, locality: locality ? { uuid: locality } : null },
});
const FIELDS = { city_uuid: 'pune', locality_uuid: 'aundh' };
const serviceableLocalities = {
  pune: { aundh: { buy: true, rent: false }, baner: { buy: 'true' }, wakad: {} },
};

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
  const listings = [{ ...FIELDS, ...onMap('baner'), region_locality_uuid: 'west' }, FIELDS];
  expect(extractCityAndLocalityIds({ listings })).toEqual({ pune: ['baner', 'aundh', 'west'] });
});

test('coverage that comes later joins what is known', async () => {
  const store = await start(({ url }) =>
    url.includes('coverage')
      ? { status: 200, body: { data: { pune: { kothrud: { buy: false } } } } }
      : undefined,
  );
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
  const statuses = () => getPhotoShootList(store.getState()).map(({ bannerType }) => bannerType);
  expect(statuses()).toEqual(['scheduled', 'completed', 'cancelled']);
  const press = async (id: string): Promise<void> => {
    fireEvent.press(screen.getByTestId(id));
    await settle();
  };
  await press('askToCancelPhotoshoot');
  await press('keepPhotoshoot');
  expect(statuses()[0]).toBe('scheduled');
  await press('askToCancelPhotoshoot');
  await press('cancelPhotoshoot');
  expect(statuses()[0]).toBe('cancelled');
});

test('a listing’s banner is counted once in a visit, and once more in the next', async () => {
  const store = await start();
  const see = (...items: readonly Partial<PhotoshootRequest>[]): void => {
    const viewableItems = items.map((item) => ({ item }));
    fireEvent(screen.getByTestId('swipe_PhotoshootGallery'), 'viewableItemsChanged', { viewableItems });
  };
  const counts = () => Object.values(getCardsSeenCount(store.getState()));
  const page = await openGallery(store);
  see({ listingId: 7, bannerType: 'scheduled' });
  see({ listingId: 7, bannerType: 'scheduled' }, { listingId: 7, bannerType: 'cancelled' });
  expect(counts()).toEqual([{ '7_scheduled': 1 }]);
  page.unmount();
  await openGallery(store);
  see({ listingId: 7, bannerType: 'scheduled' });
  expect(counts()).toEqual([{ '7_scheduled': 2 }]);
});
