/*
 * Tests reposting a listing through the rendered modal, with the seller slices and the listings
 * epics running behind it. `open` starts a store with canned answers, shows the modal and returns
 * helpers that bring in photos, press continue and read what was sent. The tests then compare the
 * requests that went out, or what stands on the screen, with what an owner should get.
 */
import { NativeModules } from 'react-native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, startStore, type Answer, type SentRequest } from 'test-kit';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerSlices } from '../../slices';
import { listingsEpics } from '../listingsEpics';
import { setListingsImgData, uploadListingImage } from '../photos/listingPhotoActions';
import { OwnerRepostModal } from './OwnerRepostModal';

const { SERVICE_BUY, SERVICE_RENT, REPOST_SUCCESS } = SELLER_CONSTANTS;

const photo = (name: string) => ({ uri: `file:///${name}.jpg`, name: `${name}.jpg`, type: 'image/jpeg' });
/**
 * One name serves as file name, `coverImgData` and tag, so a test can recognise a photo by any of
 * them.
 */
const tagged = (name: string) =>
  setListingsImgData({ data: { ...photo(name), coverImgData: name, tag: name, tagId: '' } });

const open = async (service: string, instead?: (request: SentRequest) => Answer | undefined) => {
  const store = await startStore({
    slices: sellerSlices,
    epics: listingsEpics,
    person: 'arjun-mehta',
    // The test's own answer wins. Otherwise notice and status requests succeed with an empty error
    // list, and for other requests nothing is decided here.
    instead: (request) => {
      const own = instead?.(request);
      return own ?? (/notice|v1\/status/.test(request.url) ? { body: { err_msgs: [] } } : undefined);
    },
  });
  const Modal = () => <OwnerRepostModal item={{ id: 7, property_type_id: 1 }} service={service} />;
  renderWith(store, Modal, {});
  await settle();
  // Reads `store.sent` at the moment of the call, so let the store settle first. A request without
  // a body counts as `{}` and still adds to the length.
  const sentTo = (part: string) =>
    store.sent
      .filter(({ url }) => url.includes(part))
      .map(({ body }) => JSON.parse(body ?? '{}') as Record<string, unknown>);
  const goOn = async (): Promise<void> => {
    fireEvent.press(screen.getByTestId('repostContinue'));
    await settle();
  };
  const bring = (...names: string[]): Promise<void> =>
    act(async () => {
      await store.send(...names.map(tagged));
    });
  return { ...store, sentTo, goOn, bring };
};

test('the photo that was chosen stands for the listing, also after it has got another room', async () => {
  const { bring, sentTo, goOn } = await open(SERVICE_RENT);
  await bring('Kitchen', 'Hall');
  fireEvent.press(screen.getByLabelText('Use as cover: Hall'));
  fireEvent.press(screen.getByTestId('photoTag2'));
  fireEvent.press(screen.getByText('Balcony'));
  await goOn();
  // `toMatchObject` also compares the length of an array, so this proves that one notice carried
  // both photos, and the next check that one status request followed.
  expect(sentTo('notice')).toMatchObject([{ files: [{ md5_hash: 'Kitchen' }, { tag: 'Balcony' }] }]);
  expect(sentTo('v1/status')).toMatchObject([
    { cover_image_url: expect.stringContaining('/Hall.jpg') as string, reason_id: 107 },
  ]);
  expect(screen.getByText(REPOST_SUCCESS)).toBeTruthy();
});

test('a repost that failed is tried again without the photos that have gone up', async () => {
  // The answer function reads this variable at each request, so setting it to false lets the
  // second attempt through in the same store.
  let isDown = true;
  const { bring, sentTo, goOn } = await open(SERVICE_BUY, ({ url }) =>
    isDown && url.includes('v1/status') ? { status: 500 } : undefined,
  );
  await bring('Kitchen');
  await goOn();
  isDown = false;
  await goOn();
  expect([sentTo('notice').length, sentTo('v1/status').length]).toEqual([1, 2]);
  // Nobody has asked from when a home for sale is free.
  expect(sentTo('v1/status')[1]).not.toHaveProperty('available_from');
  expect(screen.getByText(REPOST_SUCCESS)).toBeTruthy();
});

test('a repost waits for photos that are on their way, and not for those that fail', async () => {
  const { dispatch, sentTo, goOn } = await open(SERVICE_RENT, ({ url }) =>
    url.includes('photos/tags') ? { status: 500 } : undefined,
  );
  act(() => void dispatch(uploadListingImage({ body: photo('Hall') })));
  // Pressed directly and not with `goOn`, which would settle the upload before the label for a
  // photo on its way could be seen.
  fireEvent.press(screen.getByTestId('repostContinue'));
  expect(screen.getByLabelText('Photo on its way')).toBeTruthy();
  await settle();
  // The upload has failed by now and the first press has sent nothing. The next press goes on
  // without that photo.
  expect(sentTo('v1/status')).toEqual([]);
  await goOn();
  expect(sentTo('v1/status')).toHaveLength(1);
});

test('the box stays open while photos are chosen, and shows them', async () => {
  NativeModules.PhotoPicker = { pickPhotos: () => Promise.resolve([photo('Hall')]) };
  await open(SERVICE_RENT, ({ url }) =>
    url.includes('photos/tags') ? { body: { tag_data: { 1: { md5_hash: 'a', tag: 'Hall' } } } } : undefined,
  );
  fireEvent.press(screen.getByTestId('addListingPhoto'));
  fireEvent.press(screen.getByTestId('photoFrom_gallery'));
  await settle();
  expect(screen.getByLabelText('Use as cover: Hall')).toBeTruthy();
  // `NativeModules` is shared by the tests in this file, so the picker is taken off again.
  delete NativeModules.PhotoPicker;
});
