/*
 * Runs the flow on a phone that denies the camera, and checks that the refusal is shown and the
 * shutter isn't. open prepares the native modules, fills a store with listings, renders the flow
 * for the first of them and returns helpers. Positions reach the flow through heard, which holds
 * the listener of the mocked watch. At the end a reset action is sent, and the plan and tokens
 * must be empty.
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
 * Turns a distance to the north into degrees of latitude: 300 m are 300 / 111195, about 0.0027
 * degrees.
 */
const METRES_A_DEGREE = 111_195;

/**
 * Undefined until the flow starts its watch and again after it stops; stand does nothing then.
 */
let heard: ((position: PhonePosition) => void) | undefined;
jest.mock('@tavreno/common/platform/backButton', () =>
  jest.requireActual('@tavreno/common/platform/backButton.web'),
);
jest.mock('@tavreno/common/platform/CameraArea', () => ({ CameraArea: () => null }));
jest.mock('@tavreno/common/platform/heldSideways', () => ({ useIsHeldSideways: () => true }));
jest.mock('@tavreno/common/platform/photoFiles', () => ({
  deleteFile: async () => {},
  readFileData: async () => ({ blobId: 'blob', size: 9, type: 'image/jpeg', name: '' }),
}));
jest.mock('@tavreno/common/platform/watchPosition', () => ({
  watchPosition: (listener: typeof heard) => {
    heard = listener;
    return () => (heard = undefined);
  },
}));

afterAll(() => setNavigationRef('SELLER', { current: null }));

/**
 * getByTestId throws when nothing is found, so a press on a missing button fails the test at once.
 */
const press = async (id: string): Promise<void> => {
  fireEvent.press(screen.getByTestId(id));
  await settle();
};
const isThere = (id: string): boolean => screen.queryByTestId(id) !== null;

/** The flow for a home of a broker, whose phone hasn’t said yet where it is. */
const open = async () => {
  // An iPhone takes photos as they are.
  jest.replaceProperty(Platform, 'OS', 'ios');
  // Counts the photos, so that each gets a path of its own: /1.jpg, then /2.jpg.
  let taken = 0;
  // Set before the render, so that the flow finds this camera from its first step on.
  NativeModules.Camera = {
    requestAccess: async () => 'denied',
    takePhoto: async () => ({ path: `/${(taken += 1)}.jpg`, width: 800, height: 600 }),
  };
  NativeModules.PhotoMetadata = { readMetadata: async () => ({}) };
  const store = await startStore({ slices: sellerSlices, epics: listingsEpics, person: 'farah-siddiqui' });
  // The list has to be loaded before the next line can take a listing from it.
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
  // The navigation exists only once the page is rendered, so the ref can't be set earlier.
  setNavigationRef('SELLER', { current: page.navigation } as never);
  await settle();
  const stand = async (metres: number, mocked = false): Promise<void> => {
    const { latitude = 0, longitude = 0 } = SVSelector.getStartCoordinates(store.getState());
    act(() => heard?.({ coords: { latitude: latitude + metres / METRES_A_DEGREE, longitude }, mocked }));
    await settle();
  };
  // Reads the store anew at each call, so it shows the plan after the latest action.
  const whole = store; const plan = () => SVSelector.getCameraConfig(store.getState());
  return { ...page, stand, plan, whole };
};


test('refused', async () => {
  const { stand, whole, plan } = await open();
  // At the listing itself, so that the distance can't keep the flow from starting.
  await stand(0);
  await press('svStart');
  expect(isThere('svCameraRefused')).toBe(true);
  expect(isThere('svShutter')).toBe(false);
  // The cast lets an action through that the store's types don't list.
  await whole.send({ type: 'RESET_REDUCER' } as never);
  expect([plan(), SVSelector.getImageToken(whole.getState()), (whole.getState() as any).npsSeller?.selfVerifyToken]).toEqual([[], null, '']);
  screen.debug();
});
