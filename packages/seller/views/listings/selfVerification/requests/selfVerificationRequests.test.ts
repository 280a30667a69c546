/*
 * Runs the verification epics against a store whose requests are answered by each test. Every test
 * starts from begin, which loads the listings, starts a verification for the first one and fills a
 * room with nine photos. The tests then upload, break the connection, refuse or leave, and look at
 * the requests sent and at the state. Many of them upload twice, because what has already arrived
 * must not be sent again.
 */
import { settle, startStore, type Answer, type SentRequest } from 'test-kit';
import { netStatusChanged } from '@tavreno/common/frame/network/netInfo';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { sellerSlices } from '../../../slices';
import { defaultListingsFilterOf } from '../../filters/defaultFilters';
import { fetchSellerListings } from '../../listingActions';
import { listingKey } from '../../listingKeys';
import { listingsEpics } from '../../listingsEpics';
import { getListingList } from '../../lists/listingLists';
import { SVProgressSelectors, SVSelector } from '../selfVerification';
import {
  leaveVerification,
  scheduleReminder,
  setCameraConfig,
  startVerification,
  uploadVerification,
  type SVPhoto,
} from '../selfVerificationActions';
import { updateConfigPhotosData } from '../svRoomPlan';

const { SERVICE_RENT } = SELLER_CONSTANTS;
/**
 * More than the three that go up at once, so some photos have to wait for their turn.
 */
const PHOTOS = 9;

const photo = (name: number): SVPhoto => ({
  blobId: '',
  path: `file:///${name}.jpg`,
  roomType: 'Kitchen',
  metadata: {},
});

// A phone's form reads the files itself.
jest.mock('@tavreno/common/platform/photoContent', () => ({
  photoContent: async ({ name }: { name: string }) => new File([name], name),
}));

/**
 * The body is a form here although its type says otherwise, hence the cast. A request without a
 * file gives an empty name.
 */
const photoIn = ({ body }: SentRequest): string => {
  const file = (body as unknown as { get(name: string): unknown }).get('photo');
  return file instanceof File ? file.name : '';
};

/** A verification with nine photos. */
const begin = async (
  answer: (request: SentRequest) => Answer | Promise<Answer> | undefined = () => undefined,
) => {
  const store = await startStore({
    slices: sellerSlices,
    epics: listingsEpics,
    person: 'farah-siddiqui',
    instead: answer,
  });
  // The listings have to be there first, as the target is the first one of the list.
  const { send, getState } = store;
  await send(fetchSellerListings(1, SERVICE_RENT, defaultListingsFilterOf(SERVICE_RENT)));
  const first = getListingList(getState(), listingKey(SERVICE_RENT)).items[0];
  const target = { id: first?.id ?? 0, service: SERVICE_RENT };
  await send(startVerification(target));
  // Reads the configuration anew for each photo, since every update builds on the one before.
  const add = (name: number) =>
    send(setCameraConfig(updateConfigPhotosData(SVSelector.getCameraConfig(getState()), 1, photo(name))));
  for (let name = 1; name <= PHOTOS; name += 1) await add(name);
  // Counts attempts, not successes, in the order in which they were sent.
  const photosSent = (): string[] =>
    store.sent.filter(({ url }) => url.endsWith('/photos')).map((request) => photoIn(request));
  const sentTo = (part: string) => store.sent.filter(({ url }) => url.endsWith(part));
  const upload = () => SVProgressSelectors.getUpload(getState());
  return { ...store, target, photosSent, sentTo, upload };
};

test('after one photo has failed, only that one is sent again, and the listing is renewed', async () => {
  let isDown = true;
  const { send, target, photosSent, sentTo, upload, getState } = await begin((request) => {
    if (request.url.endsWith('/finish')) return { body: { status: '200' } };
    // Status 0 stands for a request that got no answer at all. Only the fifth photo meets it.
    return isDown && request.url.endsWith('/photos') && photoIn(request) === '5.jpg'
      ? { status: 0 }
      : undefined;
  });
  await send(uploadVerification(target));
  // The failure doesn't stop the others: all nine are tried.
  expect(photosSent()).toHaveLength(PHOTOS);
  expect(SVSelector.getImageFailureData(getState())).toEqual([photo(5)]);
  // With a photo missing, the verification must not be finished.
  expect([upload().isRunning, sentTo('/finish').length]).toEqual([false, 0]);
  isDown = false;
  await send(uploadVerification(target));
  // The first nine attempts are cut off, which leaves those of the second upload.
  expect(photosSent().slice(PHOTOS)).toEqual(['5.jpg']);
  const { image_ids: ids } = JSON.parse(sentTo('/finish')[0]?.body ?? '{}') as { image_ids: string[] };
  // A set shows that nine different photos are named, eight from the first upload and one from the
  // second.
  expect(new Set(ids).size).toBe(PHOTOS);
  expect(upload()).toMatchObject({ isRunning: false, status: 200 });
});

// The back end can refuse inside a normal answer or with the HTTP status itself. The first comes
// through done and the second through failed, and both must end alike.
test.each<[string, Answer]>([
  ['a text', { body: { status: '400' } }],
  ['a failure', { status: 400 }],
])(
  'a refusal that comes as %s ends the upload, and the support gets the photos once',
  async (_as, answer) => {
    const { send, target, sentTo, upload } = await begin(({ url }) =>
      url.endsWith('/finish') ? answer : undefined,
    );
    await send(uploadVerification(target));
    expect(upload()).toMatchObject({ isRunning: false, status: 400 });
    expect(sentTo('/refused-images')).toHaveLength(1);
  },
);

test('a lost connection ends the upload at once, and what had arrived isn’t sent again', async () => {
  let isDown = true;
  const waiting: ((answer: Answer) => void)[] = [];
  // Only 9.jpg is answered. The other uploads hang until the test resolves them.
  const { dispatch, send, target, photosSent, upload } = await begin((request) =>
    isDown && request.url.endsWith('/photos') && photoIn(request) !== '9.jpg'
      ? new Promise((resolve) => waiting.push(resolve))
      : undefined,
  );
  dispatch(uploadVerification(target));
  await jest.advanceTimersByTimeAsync(1000);
  expect(upload().isRunning).toBe(true);
  dispatch(netStatusChanged('offline'));
  // Checked without letting any time pass: the upload must not wait for the requests that hang.
  expect(upload()).toMatchObject({ isRunning: false, status: '' });
  // These answers come too late to count. The next upload therefore sends eight photos, all but
  // 9.jpg.
  for (const tell of waiting) tell({ body: { image_id: 'late' } });
  isDown = false;
  const before = photosSent().length;
  await send(netStatusChanged('online'));
  await send(uploadVerification(target));
  expect(photosSent().slice(before)).toHaveLength(PHOTOS - 1);
  expect(upload().status).toBe(200);
});

test('a home with endless rooms doesn’t freeze the phone', async () => {
  // The count is far beyond any home, and each room needs its own entries in the camera
  // configuration.
  const { getState } = await begin(({ url }) =>
    url.endsWith('/self-verifications')
      ? { body: { listing: { bedrooms: 1e21 }, start_coordinates: { latitude: 1, longitude: 1 } } }
      : undefined,
  );
  expect(SVSelector.getCameraConfig(getState()).length).toBeLessThan(50);
});

test('what the back end says of a photo that it doesn’t take is kept until the next attempt', async () => {
  const message = 'Please start again';
  // While this is set, each photo is refused with a message.
  let isOver = true;
  const { send, target, upload } = await begin(({ url }) =>
    isOver && url.endsWith('/photos') ? { status: 404, body: { message } } : undefined,
  );
  await send(uploadVerification(target));
  expect(upload()).toMatchObject({ isRunning: false, message });
  isOver = false;
  await send(uploadVerification(target));
  expect(upload()).toMatchObject({ status: 200 });
  // The second upload succeeds, and the old message must not stay beside its result.
  expect(upload().message).not.toBe(message);
});

test('who leaves stops the upload, and the next listing begins without photos', async () => {
  const answers: ((answer: Answer) => void)[] = [];
  const { dispatch, send, target, photosSent, getState } = await begin(({ url }) =>
    url.endsWith('/photos') ? new Promise((resolve) => answers.push(resolve)) : undefined,
  );
  dispatch(uploadVerification(target));
  // Passes no time, but lets the promises run that read the photos.
  await jest.advanceTimersByTimeAsync(0);
  // Three are on their way and six still wait. Leaving must keep those six from being sent.
  expect(photosSent()).toHaveLength(3);
  dispatch(leaveVerification());
  for (const tell of answers) tell({ body: { image_id: 'late' } });
  await settle();
  await send(startVerification(target));
  // Still the same three: neither the late answers nor the new start have sent another.
  expect(photosSent()).toHaveLength(3);
  expect(SVSelector.getTotalSVImagesCount(getState())).toBe(0);
  expect(SVSelector.getImageSuccessData(getState())).toEqual([]);
});

test('a reminder counts only when the service says so, and an empty one goes nowhere', async () => {
  // This is the status in the answer's body. The HTTP request itself succeeds each time.
  let status = 201;
  const { send, sentTo } = await begin(({ url }) =>
    url.includes('/reminders') ? { body: { data: { status } } } : undefined,
  );
  const onSuccess = jest.fn();
  await send(scheduleReminder({ body: {}, onSuccess }));
  // An empty body stops the reminder before any request.
  expect(sentTo('/reminders')).toEqual([]);
  await send(scheduleReminder({ body: { listing_id: '7' }, onSuccess }));
  // The request was made, but 201 isn't the status that counts as success.
  expect(onSuccess).not.toHaveBeenCalled();
  status = 200;
  await send(scheduleReminder({ body: { listing_id: '7' }, onSuccess }));
  expect(onSuccess).toHaveBeenCalledTimes(1);
});
