/*
 * Runs the shutter hook against a faked camera, native bridge and file module, and checks what the
 * screen is told and which files are deleted. Each test sets its scene with point, which resets
 * the shared mocks and hands back the callbacks, the shutter and a way to leave. The distance
 * check isn’t mocked, so the positions below go through the real formula.
 */
import { NativeModules, Platform } from 'react-native';
import { renderHook } from '@testing-library/react-native';
import { settle } from 'test-kit';
import { deleteFile } from '@tavreno/common/platform/photoFiles';
import { trackEvent } from '../../../shared/analytics';
import { useCapture, type CaptureScreen } from './useCapture';

jest.mock('../../../shared/analytics', () => ({ trackEvent: jest.fn() }));
// The deletion has to return a promise, because the hook chains a catch onto it without awaiting
// it.
jest.mock('@tavreno/common/platform/photoFiles', () => ({
  deleteFile: jest.fn(async () => {}),
  readFileData: async () => ({ blobId: 'blob', size: 9, type: 'image/jpeg', name: '' }),
}));

const HERE = { latitude: 18.5601, longitude: 73.7881 };
/**
 * Close enough for latitude: 399 m become about 0.00359 degrees. The hook reckons with a slightly
 * larger earth at this latitude and gets about 399.3 m, which is still under its limit of 400.
 */
const METRES_A_DEGREE = 111_195;
const bridge = NativeModules.NewBridgeModule as Record<string, jest.Mock>;

interface Sight {
  os?: 'android' | 'ios';
  /** Between the phone and the listing, in metres. */
  away?: number;
  size?: [width: number, height: number];
  blur?: number;
  light?: number;
}

const point = (camera: Sight = {}) => {
  // With no arguments the photo is accepted. It is smaller than the shrinking limits, and 30 and
  // 50 are the lowest sharpness and light that still pass, so the defaults test those two edges as
  // well.
  const { os = 'android', away = 0, size: [width, height] = [800, 600], blur = 30, light = 50 } = camera;
  jest.replaceProperty(Platform, 'OS', os);
  // Forgets earlier calls but keeps the implementations, so the shared deleteFile still returns
  // its promise.
  jest.clearAllMocks();
  const takePhoto = jest.fn(async () => ({ path: '/camera.jpg', width, height }));
  NativeModules.Camera = { takePhoto };
  NativeModules.PhotoMetadata = { readMetadata: async () => ({ Make: 'Phone' }) };
  bridge.resizeImage = jest.fn(async () => '/smaller.jpg');
  bridge.calculateBlur = jest.fn(async () => blur);
  bridge.calculateBrightness = jest.fn(async () => light);
  const told = {
    onProcessing: jest.fn(),
    onRetake: jest.fn(),
    onAccept: jest.fn(),
    onLocationFail: jest.fn(),
  };
  // Only the latitude is moved, since the length of a degree of longitude would depend on how far
  // north the place is.
  const screen: CaptureScreen = {
    roomType: 'Kitchen',
    orientation: 'LANDSCAPE',
    startCoordinates: HERE,
    currentPosition: { coords: { ...HERE, latitude: HERE.latitude + away / METRES_A_DEGREE } },
    eventRecord: {},
    ...told,
  };
  const { result, unmount } = renderHook(() => useCapture(screen));
  // The shutter is looked up at each press, so it is the one from the latest render.
  return { ...told, takePhoto, leave: unmount, press: () => result.current() };
};

test('two quick presses take one photo', async () => {
  const { press, takePhoto, onAccept } = point();
  // Neither press is awaited. The first sets its running flag before it waits for the camera, so
  // the second finds the flag and returns.
  void press();
  void press();
  await settle();
  expect(takePhoto).toHaveBeenCalledTimes(1);
  expect(onAccept).toHaveBeenCalledTimes(1);
});

test('a photo on its way is thrown away when the camera is left', async () => {
  const { press, leave, onAccept } = point();
  const taking = press();
  // Unmounting while the photo is still pending closes the hook’s open flag, which it reads again
  // before telling the screen anything.
  leave();
  await taking;
  expect(onAccept).not.toHaveBeenCalled();
  expect(deleteFile).toHaveBeenCalledWith('/camera.jpg');
});

test.each([
  [300, true],
  [399, true],
  [500, false],
])('a photo taken %i m away counts: %s', async (away, counts) => {
  const { press, onAccept, onLocationFail } = point({ away });
  await press();
  expect([onAccept.mock.calls.length, onLocationFail.mock.calls.length]).toEqual(counts ? [1, 0] : [0, 1]);
  expect(jest.mocked(deleteFile).mock.calls).toEqual(counts ? [] : [['/camera.jpg']]);
  // Where the seller lives is nobody's business.
  expect(JSON.stringify(jest.mocked(trackEvent).mock.calls)).not.toMatch(/18\.5|73\.7/);
});

// Each value lies one step past its limit: 29 under 30, 49 under 50, 171 over 170. Flaws are
// reported together, not just the first one found.
test.each([
  ['a blurred and dark photo', { blur: 29, light: 49 }, { isBlur: true, isBright: false, isDull: true }],
  ['a glaring photo', { light: 171 }, { isBlur: false, isBright: true, isDull: false }],
])('%s is taken again, for each of its reasons', async (_what, sight, reasons) => {
  const { press, onAccept, onRetake } = point(sight);
  await press();
  expect(onRetake.mock.calls).toEqual([[expect.objectContaining(reasons)]]);
  expect(onAccept).not.toHaveBeenCalled();
});

// On Android this size would be shrunk and these values would ask for a retake. Here only the file
// scheme is put before the path.
test('an iPhone takes every photo as it is', async () => {
  const { press, onAccept } = point({ os: 'ios', size: [4000, 3000], blur: 1, light: 1 });
  await press();
  expect(onAccept).toHaveBeenCalledWith(expect.objectContaining({ path: 'file:///camera.jpg' }));
});

// The limits themselves count as large, and nine tenths of 1280 by 720 is 1152 by 648. One point
// less on both sides keeps the camera’s file, and nothing is deleted.
test.each<[[number, number], string, number[] | undefined]>([
  [[1280, 720], 'file:///smaller.jpg', [1152, 648]],
  [[1279, 719], 'file:///camera.jpg', undefined],
])('a photo of %j is kept as %s', async (size, path, smaller) => {
  const { press, onAccept } = point({ size });
  await press();
  expect(onAccept).toHaveBeenCalledWith(expect.objectContaining({ path, roomType: 'Kitchen' }));
  expect(bridge.resizeImage?.mock.calls).toEqual(smaller ? [['/camera.jpg', ...smaller, 90]] : []);
  expect(jest.mocked(deleteFile).mock.calls).toEqual(smaller ? [['/camera.jpg']] : []);
});

test('a camera that fails can be tried again', async () => {
  const { press, takePhoto, onAccept, onProcessing } = point();
  takePhoto.mockRejectedValueOnce(new Error('Busy'));
  await press();
  // The camera failed before processing was ever announced, yet the screen is still told that it
  // ended.
  expect(onProcessing).toHaveBeenLastCalledWith(false);
  await press();
  expect(onAccept).toHaveBeenCalledTimes(1);
});
