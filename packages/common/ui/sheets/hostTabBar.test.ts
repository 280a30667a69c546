/*
 * Checks which calls reach the host's tab bar: on iOS, repeats and shows from another source are
 * dropped; on Android each call passes.
 */
import { NativeModules, Platform } from 'react-native';
import { hideShowTab, resetTabBarStateValues } from './hostTabBar';

const asked = jest.mocked(NativeModules.NewBridgeModule.hideBottomTab as (hidden: boolean) => void);

// The module remembers who hid the bar from one test to the next.
beforeEach(() => {
  resetTabBarStateValues();
  asked.mockClear();
});
afterEach(() => jest.restoreAllMocks());

/**
 * On iOS 'a' holds the bar, so both calls from 'b' are dropped, and the last finds it shown
 * already.
 */
const calls: [hide: boolean, source: string][] = [
  [true, 'a'],
  [true, 'b'],
  [false, 'b'],
  [false, 'a'],
  [false, 'a'],
];

test.each([
  ['ios', [true, false]],
  ['android', [true, true, false, false, false]],
] as const)('on %s the host is asked to hide its tab bar: %p', (os, expected) => {
  jest.replaceProperty(Platform, 'OS', os);
  for (const [hide, source] of calls) hideShowTab(hide, source);
  expect(asked.mock.calls.flat()).toEqual(expected);
});

test('once forgotten, a hidden bar is hidden anew', () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  hideShowTab(true, 'a');
  // Without this the next hide would count as a repeat.
  resetTabBarStateValues();
  hideShowTab(true, 'b');
  expect(asked.mock.calls.flat()).toEqual([true, true]);
});
