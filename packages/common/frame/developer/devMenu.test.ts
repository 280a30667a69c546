/*
 * Checks how stored toggles read back, what an untouched phone gives, and how the menu's reducer
 * treats given and missing values.
 */
import { Storage } from '../../platform/storage';
import { DevMenuActions, devMenu, type DevMenuState } from './devMenu';
import { getFendlowServiceName, getIsMainGammaServiceEnabled, setIsMainGammaServiceEnabled } from './toggles';

/**
 * Folds the actions from undefined, so the first one meets the reducer's start state. Without
 * actions the fold gives undefined, and an action of no known type fetches the start state.
 */
const apply = (...actions: { type: string }[]) =>
  actions.reduce<DevMenuState | undefined>(devMenu, undefined) ?? devMenu(undefined, { type: '' });

test.each([
  [1, true],
  ['true', true],
  [undefined, false],
  [0, false],
])('a toggle set to %p reads %p', async (on, read) => {
  await setIsMainGammaServiceEnabled(on);
  expect(getIsMainGammaServiceEnabled()).toBe(read);
});

test('nothing stored, nothing chosen', async () => {
  // Clears what the earlier tests stored, as they share one storage.
  await Storage.removeAll();
  expect(getFendlowServiceName()).toBeUndefined();
});

test('the menu keeps what is set, and a missing value is off', () => {
  expect(apply(DevMenuActions.setShowNetworkLogger(true)).showNetworkLogger).toBe(true);
  expect(apply(DevMenuActions.setShowNetworkLogger()).showNetworkLogger).toBe(false);
  // This action carries the bare boolean, unlike the two above, whose payload wraps it in data.
  expect(apply(DevMenuActions.setDecryptPaymentApi(true)).decryptPaymentsApi).toBe(true);
});
