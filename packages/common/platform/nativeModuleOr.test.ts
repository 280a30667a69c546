/*
 * Checks what happens when the host lacks a native module: the caller-ID module is missed in
 * silence, while a missing bridge is logged once and replaced by a substitute. `console.error` is
 * silenced, and its recorded calls are the complaints that the tests count.
 */
import { NativeModules } from 'react-native';
import type * as Bridge from './NewBridgeModule';
import { TruecallerModule } from './TruecallerModule';

const mockComplain = jest.spyOn(console, 'error').mockImplementation(() => {});

beforeEach(() => mockComplain.mockClear());

test('an iPhone without the caller-ID module goes on at once, and without a complaint', () => {
  const goOn = jest.fn();
  TruecallerModule.requestTrueProfile();
  TruecallerModule.renderTruecaller(goOn);
  expect(goOn).toHaveBeenCalledTimes(1);
  expect(mockComplain).not.toHaveBeenCalled();
});

test('without the host’s bridge the app starts with its defaults', async () => {
  const bridge = jest.replaceProperty(NativeModules, 'NewBridgeModule', undefined);
  let alone: typeof Bridge | undefined;
  // An isolated registry makes the module load afresh while the bridge is missing, even if another
  // import has loaded it already.
  jest.isolateModules(() => {
    alone = require('./NewBridgeModule') as typeof Bridge;
  });
  // Restored before the checks, so that a failing one doesn't leave later tests without the
  // bridge.
  bridge.restore();
  expect(alone?.isBridgeSubstitute).toBe(true);
  expect(alone?.NewBridgeModule.getGaid(() => {})).toBeUndefined();
  await expect(alone?.NewBridgeModule.fetchRemoteConfigData('news')).resolves.toBeUndefined();
  expect(mockComplain.mock.calls).toEqual([
    ['NewBridgeModule not found. Please check native packages linking.'],
  ]);
});
