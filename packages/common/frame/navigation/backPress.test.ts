/*
 * Presses back repeatedly and looks at what reaches the mocked host module or the navigation.
 * backPress carries its half second from one call to the next, so both tests run on fake timers.
 */
import { NativeModules, Platform } from 'react-native';
import { BundleInfo } from '../start/BundleInfo';
import { backPress } from './backPress';

const { sendNavigationEvent, enableSwipeBackGesture } = NativeModules.NewBridgeModule as Record<
  string,
  jest.Mock
>;

// Only iOS clears the link flag and answers a link with a plain navigateBack; on Android force
// changes nothing.
test.each([
  { os: 'android', fromLink: false, force: false, action: 'navigateBack', stillLinked: false },
  { os: 'android', fromLink: true, force: true, action: 'navigateToHomeSearch', stillLinked: true },
  { os: 'ios', fromLink: false, force: false, action: 'navigateBack', stillLinked: false },
  { os: 'ios', fromLink: true, force: false, action: 'navigateBack', stillLinked: false },
] as const)('out of a bundle: %j', ({ os, fromLink, force, action, stillLinked }) => {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', os);
  sendNavigationEvent?.mockClear();
  enableSwipeBackGesture?.mockClear();
  BundleInfo.setFromDeeplink(fromLink);

  backPress(undefined, force);
  backPress(undefined, force);
  expect(sendNavigationEvent?.mock.calls).toEqual([[{ action }]]);
  expect(BundleInfo.getFromDeeplink()).toBe(stillLinked);
  expect(enableSwipeBackGesture).toHaveBeenCalledTimes(os === 'ios' ? 1 : 0);
  // Runs out the half second, which would otherwise swallow the first press of the next row.
  jest.advanceTimersByTime(500);
});

test('within a bundle it goes back one screen, once in half a second', () => {
  jest.useFakeTimers();
  sendNavigationEvent?.mockClear();
  const navigation = { canGoBack: () => true, goBack: jest.fn() };
  backPress(navigation);
  // At 499 ms the press is dropped; one more millisecond ends the pause, and the third press goes
  // back again.
  jest.advanceTimersByTime(499);
  backPress(navigation);
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(1);
  backPress(navigation);
  expect(navigation.goBack).toHaveBeenCalledTimes(2);
  expect(sendNavigationEvent).not.toHaveBeenCalled();
});
