/*
 * Checks when a downward pull closes the content's container: the scroll position at the start and
 * the length of the pull both count.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { createGestureController } from 'react-native-gesture-handler/jest-utils';
import { PullToCloseScrollView } from './PullToCloseScrollView';

beforeEach(() => jest.useFakeTimers());

// Columns: scroll offset, pull distance, expected calls. From the top, 120 passes the threshold of
// 100 and 60 doesn't; at an offset of 40 even 120 does nothing.
test.each([
  ['far enough at its top', 0, 120, 1],
  ['a little', 0, 60, 0],
  ['while it is scrolled', 40, 120, 0],
])('pulled down %s', (_how, offset, distance, times) => {
  const close = jest.fn();
  render(
    <GestureHandlerRootView>
      <PullToCloseScrollView closeModal={close} useThresholdToClose>
        {null}
      </PullToCloseScrollView>
    </GestureHandlerRootView>,
  );
  // Has to come before the gesture, which reads the offset when it begins.
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), { nativeEvent: { contentOffset: { y: offset } } });
  const finger = createGestureController('pullToClose');
  act(() => {
    finger.begin();
    finger.activate({ translationY: 0 });
    finger.update({ translationY: distance });
    finger.end({ translationY: distance });
  });
  // Lets work that waits on timers run before the calls are counted.
  act(() => jest.advanceTimersByTime(50));
  expect(close).toHaveBeenCalledTimes(times);
});
