/*
 * Plays the flow as a seller would, through presses, the back button and positions of the phone,
 * with the native modules and the watch mocked. Each test calls open for a new store and a newly
 * rendered flow, then moves the phone with stand and looks at the screen or at the plan in the
 * store. The mocked watch keeps its listener in heard: positions go in through it, and its absence
 * shows that the flow has stopped following the phone. After each press settle has to run before
 * anything is checked.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { NativeModules, Platform } from 'react-native';
import { renderWith, settle, startStore } from 'test-kit';
import { setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import { pressBack } from '@tavreno/common/platform/backButton.web';
import type { PhonePosition } from '@tavreno/common/platform/position';
import { ModalBox } from '@tavreno/common/ui/sheets/ModalBox';
import { registerModalBox } from '../../../shared/modalBox';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { BottomSheetManager } from '../../../shared/sheets/BottomSheetManager';
import { sellerSlices } from '../../../slices';
import { defaultListingsFilterOf } from '../../filters/defaultFilters';
import { fetchSellerListings } from '../../listingActions';
import { listingKey } from '../../listingKeys';
import { listingsEpics } from '../../listingsEpics';
import { getListingList } from '../../lists/listingLists';
import { SVSelector } from '../selfVerification';
import { SelfVerificationScreen } from './SelfVerificationScreen';

const { SERVICE_RENT } = SELLER_CONSTANTS;
/**
 * Only the latitude is moved, as a degree of it is about equally long everywhere, while one of
 * longitude shrinks towards the poles. 500 m make about 0.0045 degrees.
 */
const METRES_A_DEGREE = 111_195;

let heard: ((position: PhonePosition) => void) | undefined;
// The flow and pressBack have to share one module, or a press of the back button here wouldn't
// reach the flow.
jest.mock('@tavreno/common/platform/backButton', () =>
  jest.requireActual('@tavreno/common/platform/backButton.web'),
);
jest.mock('@tavreno/common/platform/CameraArea', () => ({ CameraArea: () => null }));
jest.mock('@tavreno/common/platform/heldSideways', () => ({ useIsHeldSideways: () => true }));
jest.mock('@tavreno/common/platform/photoFiles', () => ({
  deleteFile: async () => {},
  readFileData: async () => ({ blobId: 'blob', size: 9, type: 'image/jpeg', name: '' }),
}));
// Stopping empties heard whoever set it, so a new watch must begin after the old one has stopped,
// the order that useSVPosition keeps.
jest.mock('@tavreno/common/platform/watchPosition', () => ({
  watchPosition: (listener: typeof heard) => {
    heard = listener;
    return () => (heard = undefined);
  },
}));

// The ref lives outside the rendered tree, so unmounting doesn't empty it.
afterAll(() => setNavigationRef('SELLER', { current: null }));

const press = async (id: string): Promise<void> => {
  fireEvent.press(screen.getByTestId(id));
  await settle();
};
/**
 * queryByTestId gives null where getByTestId would throw, so absence can be checked too.
 */
const isThere = (id: string): boolean => screen.queryByTestId(id) !== null;

/** The flow for a home of a broker, whose phone hasn’t said yet where it is. */
const open = async () => {
  // An iPhone takes photos as they are.
  jest.replaceProperty(Platform, 'OS', 'ios');
  // Different paths let a test tell a retaken photo from the one it replaces.
  let taken = 0;
  NativeModules.Camera = {
    requestAccess: async () => 'granted',
    takePhoto: async () => ({ path: `/${(taken += 1)}.jpg`, width: 800, height: 600 }),
  };
  NativeModules.PhotoMetadata = { readMetadata: async () => ({}) };
  const store = await startStore({ slices: sellerSlices, epics: listingsEpics, person: 'farah-siddiqui' });
  await store.send(fetchSellerListings(1, SERVICE_RENT, defaultListingsFilterOf(SERVICE_RENT)));
  const listing = getListingList(store.getState(), listingKey(SERVICE_RENT)).items[0];
  const params = { id: listing?.id, service: SERVICE_RENT };
  const page = renderWith(
    store,
    <BottomSheetManager>
      <SelfVerificationScreen route={{ params }} />
      <ModalBox ref={registerModalBox} />
    </BottomSheetManager>,
  );
  setNavigationRef('SELLER', { current: page.navigation } as never);
  await settle();
  const stand = async (metres: number, mocked = false): Promise<void> => {
    // Read at each call, as the store has the start coordinates only once the verification has
    // begun; until then the distance counts from 0, 0.
    const { latitude = 0, longitude = 0 } = SVSelector.getStartCoordinates(store.getState());
    // act lets React finish the updates that the listener sets off outside any press.
    act(() => heard?.({ coords: { latitude: latitude + metres / METRES_A_DEGREE, longitude }, mocked }));
    await settle();
  };
  const plan = () => SVSelector.getCameraConfig(store.getState());
  return { ...page, stand, plan };
};

test('who is there photographs room after room, and may replace a photo', async () => {
  const { stand, plan } = await open();
  await press('svStart');
  // Nobody knows yet where the phone is.
  await press('svShutter');
  expect(plan().flatMap(({ photos }) => photos)).toEqual([]);
  await stand(300);
  // The plan is read once, before the first photo. Each shutter must then move the camera to the
  // next room in the same order, as accept opens the first required room without a photo.
  for (const { name } of plan()) {
    expect(screen.getByTestId('svRoomTag')).toHaveTextContent(name);
    await press('svShutter');
  }
  // One photo in each room: three rooms would have to give [1, 1, 1].
  expect(plan().map(({ photos }) => photos.length)).toEqual(plan().map(() => 1));

  const { name, photos } = plan()[0] ?? { name: '', photos: [] };
  // The strip opens a photo only after its 200 ms timer, so the clock is moved by just that much.
  fireEvent.press(screen.getByTestId(`svPhoto_${name}_0`));
  await act(() => jest.advanceTimersByTimeAsync(200));
  await press('svRetakePhoto');
  // One step back, and the photo is still there.
  act(() => void pressBack());
  await settle();
  expect(plan()[0]?.photos).toEqual(photos);
  await press('svRetakePhoto');
  await press('svShutter');
  // Retaking swaps: the old photo goes and the new one comes, so the number stays at one while the
  // path differs.
  expect(plan()[0]?.photos).toHaveLength(1);
  expect(plan()[0]?.photos).not.toEqual(photos);

  await press('svToReview');
  expect(screen.getByTestId('svUpload')).toBeEnabled();
});

test('a photo from 500 m away isn’t kept, and a false position ends any step', async () => {
  const { stand, plan } = await open();
  await stand(0);
  await press('svStart');
  // The phone moves between the start and the shutter, so it’s the photo that is turned down and
  // not the beginning.
  await stand(500);
  await press('svShutter');
  expect([isThere('svLocationFail'), plan().every(({ photos }) => !photos.length)]).toEqual([true, true]);
  // The place is right and only the flag is set; the failure shows although nothing was uploaded.
  await stand(0, true);
  expect(isThere('svUploadFailure')).toBe(true);
  // On this page back asks whether to leave, and staying leaves the step beneath untouched.
  act(() => void pressBack());
  await settle();
  await press('svStay');
  // A real position lifts the page again, and the camera is where it was.
  await stand(0);
  expect(isThere('svCamera')).toBe(true);
});

test('who is too far away at the start can’t begin', async () => {
  const { stand } = await open();
  await stand(500);
  expect(isThere('svMismatch')).toBe(true);
  // Coming nearer is enough: 300 m lie within the radius, 500 m beyond it, and nothing has to be
  // pressed.
  await stand(300);
  expect(isThere('svMismatch')).toBe(false);
});

test('a place that is found late doesn’t disturb who is busy, and is told at the start', async () => {
  const { stand } = await open();
  await press('svLater');
  // The position arrives between two presses, while the seller is busy with what svLater opened,
  // so the message has to wait for svStart.
  await stand(500);
  expect(isThere('svMismatch')).toBe(false);
  await press('svNoReminder');
  await press('svStart');
  expect(isThere('svMismatch')).toBe(true);
});

test('leaving asks first, for a reason once there are photos, and then stops following the phone', async () => {
  const { stand, navigation } = await open();
  // Without photos, back at the entry step asks a plain question, and staying closes it.
  act(() => void pressBack());
  await settle();
  await press('svStay');
  await stand(0);
  await press('svStart');
  await press('svShutter');
  // From the camera to the photos, and out.
  act(() => void pressBack());
  await settle();
  act(() => void pressBack());
  await settle();
  // With a photo in the plan this first press leads to the question for a reason; only the second
  // one leaves.
  await press('svExit');
  expect(isThere('svExitFeedback')).toBe(true);
  fireEvent.press(screen.getByText('It takes too long'));
  await press('svExit');
  expect(navigation.getCurrentRoute()?.name).toBe('before');
  // Leaving unmounts the flow, whose clean-up stops the watch and so empties heard.
  expect(heard).toBeUndefined();
});
