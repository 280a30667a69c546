/*
 * Tests the request sheet through a real store with the seller's slices and epics, while the kit
 * answers the requests, and then the pure helpers of `shortsVideo`. `open` starts the store, loads
 * packages and rental listings, renders the sheet for the first listing and returns readers for
 * what was sent and what the store holds. The tests then press through `choose` and look at the
 * screen, the sent bodies and the listing's status.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, startStore, type Answer, type SentRequest } from 'test-kit';
import { netStatusChanged } from '@tavreno/common/frame/network/netInfo';
import { setTypeOfUser, storeUserRecord } from '@tavreno/common/frame/state/common/userActions';
import { pressBack } from '@tavreno/common/platform/backButton.web';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { UserSelectors } from '../../shared/UserSelectors';
import { sellerSlices } from '../../slices';
import { fetchBrokerPackagesData } from '../../packages/packageActions';
import { packagesEpics } from '../../packages/packagesEpics';
import { defaultListingsFilterOf } from '../filters/defaultFilters';
import { fetchSellerListings } from '../listingActions';
import { listingKey } from '../listingKeys';
import { listingsEpics } from '../listingsEpics';
import type { ListingRecord } from '../ListingRecord';
import { getListingList } from '../lists/listingLists';
import { ADD_PHOTO, setListingsImgData, type PhotoEntry } from '../photos/listingPhotoActions';
import { ShortsVideoRequestSheet } from './ShortsVideoRequestSheet';
import { countApprovedPhotos, getBtnConfig, getCoverImageData, shortsCreatedLink } from './shortsVideo';

// An empty module takes the place of the native web view, so no test here can render a real web
// page.
jest.mock('react-native-webview', () => ({}));
// `pressBack` comes from the web variant. Pointing the plain import there as well makes the sheet
// and the test share one module, and with it one set of back handlers.
jest.mock('@tavreno/common/platform/backButton', () =>
  jest.requireActual('@tavreno/common/platform/backButton.web'),
);

const { SERVICE_RENT } = SELLER_CONSTANTS;

interface Opening {
  person?: string;
  listing?: Partial<ListingRecord>;
  /**
   * Asked before the kit's own answer; `undefined` leaves the request to the kit.
   */
  instead?: (request: SentRequest) => Answer | undefined;
}

/**
 * Without arguments it opens the sheet as a broker. Of the people used here, only `arjun-mehta` is
 * set up as an owner.
 */
const open = async ({ person = 'farah-siddiqui', listing: more, instead }: Opening = {}) => {
  const store = await startStore({
    slices: sellerSlices,
    epics: [...listingsEpics, ...packagesEpics],
    person,
    instead,
  });
  await store.send(
    netStatusChanged('online', true),
    setTypeOfUser({ userType: person === 'arjun-mehta' ? USER_TYPE.OWNER_PC : USER_TYPE.BROKER_PC }),
    fetchBrokerPackagesData(),
    fetchSellerListings(1, SERVICE_RENT, defaultListingsFilterOf(SERVICE_RENT)),
  );
  const key = listingKey(SERVICE_RENT);
  const first = getListingList(store.getState(), key).items[0];
  // The sheet gets a copy. What `more` overrides comes last and wins, but it doesn't reach the
  // store, from which `state` reads.
  const listing = { ...first, shorts_verification_status: '', ...more };
  const params = { listing, service: SERVICE_RENT, isCommercial: false };
  const shown = renderWith(store, ShortsVideoRequestSheet, params);
  await settle();
  // A function, not a list, so that each call sees the requests sent up to then. A request without
  // a body counts as an empty object.
  const asked = () =>
    store.sent
      .filter(({ url }) => url.endsWith('/brevilo-requests'))
      .map(({ body }) => JSON.parse(body ?? '{}') as Record<string, unknown>);
  // Looks the listing up again by its id, as the store may hold a new record after an update.
  const state = () =>
    getListingList(store.getState(), key).items.find(({ id }) => id === first?.id)
      ?.shorts_verification_status;
  return { ...store, ...shown, asked, state };
};

/**
 * Waits only after the last press. Ids in one call are pressed back to back, before an answer has
 * had time to come.
 */
const choose = async (...ids: string[]) => {
  for (const id of ids) fireEvent.press(screen.getByTestId(id));
  await settle();
};
const ask = () => choose('requestShorts');
const chooseHindi = async () => {
  await choose('shortsLanguage');
  fireEvent.press(screen.getByText('Hindi'));
  await settle();
};

test('two quick presses ask for one video, and the card knows of it', async () => {
  const { asked, state } = await open();
  await choose('shortsIMAGE_VIDEO');
  await chooseHindi();
  // The first request is still under way at the second press, so the sheet is busy and `asked`
  // must hold a single entry.
  await choose('requestShorts', 'requestShorts');
  expect(asked()).toEqual([
    expect.objectContaining({ requested_action: 'IMAGE_VIDEO', video_stories_language: 'Hindi' }),
  ]);
  // The status is the requested kind with `_PENDING` added. It is read from the store, which is
  // where the card gets it.
  expect(state()).toBe('IMAGE_VIDEO_PENDING');
  expect(screen.getByText(SELLER_CONSTANTS.VIDEO_REQUEST_SUBMITTED)).toBeTruthy();
});

test('without a connection the sheet says so, and keeps kind and language', async () => {
  const { send, asked } = await open();
  await choose('shortsIMAGE_VIDEO');
  await chooseHindi();
  await send(netStatusChanged('offline'));
  await ask();
  expect(screen.getByText(SELLER_CONSTANTS.INTERNET_ERROR_MESSAGE)).toBeTruthy();
  // The check comes before any sending, so there isn't even a failed request in the list.
  expect(asked()).toEqual([]);
  await send(netStatusChanged('online', true));
  await ask();
  // Nothing is chosen again after the connection returns, so these values can only be the ones
  // kept from before. The array also has to match in length: one request in all.
  expect(asked()).toMatchObject([{ requested_action: 'IMAGE_VIDEO', video_stories_language: 'Hindi' }]);
});

test('one step back from the languages leads to what was chosen', async () => {
  await open();
  await choose('shortsIMAGE_VIDEO', 'shortsLanguage');
  // `void` keeps the result of `pressBack` from `act`, which treats a returned promise differently
  // from nothing.
  act(() => void pressBack());
  await settle();
  expect(screen.getByTestId('shortsIMAGE_VIDEO')).toBeChecked();
});

test('languages are missing only once they have failed to come', async () => {
  let isDown = true;
  // `isDown` is read at every request, so setting it to false lets the next try through without a
  // new store.
  await open({ instead: ({ url }) => (isDown && url.includes('/languages') ? { status: 503 } : undefined) });
  const missing = () => screen.queryByText('The languages didn’t load');
  expect(missing()).toBeTruthy();
  isDown = false;
  fireEvent.press(screen.getByText('Try again'));
  // Checked before settling on purpose: the notice has to go as soon as the new try starts, not
  // when the languages arrive.
  expect(missing()).toBeNull();
  await settle();
  expect(screen.getByTestId('shortsLanguage')).toBeTruthy();
});

test('a broker whose profile lacks a name is told, and nothing is sent', async () => {
  const { dispatch, getState, asked } = await open();
  // The rest of the record is kept, so the empty name alone is what stops the request.
  dispatch(storeUserRecord({ ...UserSelectors.getUserData(getState()), name: '' }));
  await ask();
  expect(screen.getByText(SELLER_CONSTANTS.NAME_AND_PHONE_MISSING)).toBeTruthy();
  expect(asked()).toEqual([]);
});

test('a video that can’t be had is told with its reason, and another kind can be chosen', async () => {
  const { decide, state } = await open();
  const before = state();
  await decide('shortVideo', 'refused');
  await ask();
  // No kind was chosen, so this is the title for the default one: a visit, while the broker has
  // any left.
  expect(screen.getByText(SELLER_CONSTANTS.DC_VIDEO_UNAVAILABLE)).toBeTruthy();
  expect(screen.getByText('We don’t make videos in this city yet')).toBeTruthy();
  // A refusal must not mark the listing as pending.
  expect(state()).toBe(before);
  await choose('shortsGotIt');
  expect(screen.getByTestId('shortsIMAGE_VIDEO')).toBeTruthy();
});

/**
 * The repeated name plays the part of image data, which lets a cover be recognised by a piece of
 * it, such as "aaa".
 */
const photo = (name: string) => ({
  uri: `file:///${name}.jpg`,
  coverImgData: name.repeat(32),
  tag: 'Kitchen',
  tagId: '',
});

test('an owner’s new photos are sent once, however often the video is asked for', async () => {
  let isDown = true;
  const { send, sent, asked } = await open({
    person: 'arjun-mehta',
    listing: { images: [] },
    instead: ({ url }) => {
      if (url.endsWith('/photos/notice')) return { body: { err_msgs: [] } };
      return isDown && url.endsWith('/brevilo-requests') ? { status: 503 } : undefined;
    },
  });
  // With no approved photos and none added, the press must send nothing.
  await ask();
  expect(asked()).toEqual([]);
  await send(...['a', 'b', 'c', 'd', 'e'].map((name) => setListingsImgData({ data: photo(name) as never })));
  await ask();
  expect(screen.getByText(SELLER_CONSTANTS.ERROR_MESSAGE)).toBeTruthy();
  isDown = false;
  await ask();
  // The first try uploads the photos and then fails on the video; the second asks for the video
  // alone. One notice shows that the upload wasn't repeated.
  expect(sent.filter(({ url }) => url.endsWith('/photos/notice'))).toHaveLength(1);
  expect(asked().at(-1)).toMatchObject({ requested_action: 'IMAGE_VIDEO' });
  expect(screen.getByText(SELLER_CONSTANTS.VIDEO_REQUEST_SUBMITTED)).toBeTruthy();
});

test('how many photos a video still needs', () => {
  // The tile comes first, as in the real list, so `selected(4)` has five entries.
  const selected = (count: number): PhotoEntry[] => [
    ADD_PHOTO,
    ...Array.from({ length: count }, () => photo('a') as never),
  ];
  const config = (approvedImageTagCount: number, count: number) =>
    getBtnConfig({ approvedImageTagCount, selectedImgList: selected(count) });
  expect(config(5, 0)).toEqual({ isDisabled: false, btnDisabled: false });
  // Four approved are fewer than five, so photos are missing. Four new ones and the tile make five
  // entries, which isn't more than five, and the button stays disabled; a fifth photo makes six
  // and enables it.
  expect(config(4, 4)).toEqual({ isDisabled: true, btnDisabled: true });
  expect(config(4, 5)).toEqual({ isDisabled: true, btnDisabled: false });
  const images = [{ caption: 'Hall' }, { caption: 'Kitchen' }, { caption: 'Bath', is_private: true }];
  // The hall is under review and the bath is private, which leaves the kitchen. The total of 3
  // isn't used, because `images` is an array.
  expect(countApprovedPhotos({ images, photo_under_review: ['Hall'], total_images_count: 3 })).toBe(1);
  // The cover is taken from the second entry, after the tile, so a list with only the tile yields
  // no picture.
  expect(getCoverImageData({ selectedImgList: selected(0) }).cover_image_url).toBe('');
  expect(getCoverImageData({ selectedImgList: selected(1) }).cover_image_url).toContain('aaa');
});

test('only a finished video has a page', () => {
  expect(shortsCreatedLink({ listingId: 7 })).toBe('');
  // No service is given here, so the link falls back to `rent`.
  expect(shortsCreatedLink({ listingId: 7, viewShortsAvailable: true })).toContain('/shorts/7?service=rent');
});
