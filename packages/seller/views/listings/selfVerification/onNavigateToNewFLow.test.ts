/*
 * Runs the opening of the flow against a fake navigator, a silenced alert and mocked native
 * modules, and counts what was opened and what was told. The function returns before its
 * permission questions are answered, so the checks wait for `settle` first.
 */
import { Alert, NativeModules, Platform } from 'react-native';
import { settle } from 'test-kit';
import { setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import { onNavigateToNewFLow } from './onNavigateToNewFLow';

const navigate = jest.fn();
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});

beforeEach(() => {
  // This forgets the calls but keeps the implementations, so the alert stays silenced.
  jest.clearAllMocks();
  setNavigationRef('SELLER', { current: { navigate } } as never);
});
afterAll(() => setNavigationRef('SELLER', { current: null }));

const onIphone = (position: boolean, camera: 'granted' | 'denied'): void => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  NativeModules.RNCGeolocation = {
    requestAuthorization: (granted: () => void, refused: () => void) => (position ? granted() : refused()),
  };
  NativeModules.Camera = { requestAccess: async () => camera };
};

test('an iPhone opens the flow only with camera and position, and else leads to the settings', async () => {
  onIphone(true, 'granted');
  onNavigateToNewFLow(true, { id: 7, isWebView: true }, 'rent');
  await settle();
  // `isWebView` was passed in but isn’t handed on by the iPhone’s way.
  expect(navigate.mock.calls).toEqual([['SELF_VERIFICATION_FLOW', { id: 7, service: 'rent' }]]);
  for (const [position, camera] of [
    [false, 'granted'],
    [true, 'denied'],
  ] as const) {
    onIphone(position, camera);
    onNavigateToNewFLow(true, { id: 7 }, 'rent');
    await settle();
  }
  // The counts include the granted case above: one navigation from there, and one alert for each
  // of the two refusals.
  expect([navigate.mock.calls.length, alert.mock.calls.length]).toEqual([1, 2]);
});

test('without a connection nothing opens, and only who can be told is told', async () => {
  const tell = jest.fn();
  onNavigateToNewFLow(false, { id: 7 }, 'rent', tell);
  onNavigateToNewFLow(false, { id: 7 }, 'rent');
  await settle();
  expect([tell.mock.calls.length, navigate.mock.calls.length]).toEqual([1, 0]);
});
