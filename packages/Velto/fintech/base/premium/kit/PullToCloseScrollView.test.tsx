import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { createGestureController } from 'react-native-gesture-handler/jest-utils';
import { PullToCloseScrollView } from './PullToCloseScrollView';

test.each([
  ['far enough at its top', 0, 120, 1],
  ['a little', 0, 60, 0],
  ['while it is scrolled', 40, 120, 0],
])('pulled down %s', (_how, offset, distance, times) => {
  const close = jest.fn();
  render(
    <PullToCloseScrollView closeModal={close} useThresholdToClose>
      {null}
    </PullToCloseScrollView>,
  );
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), { nativeEvent: { contentOffset: { y: offset } } });
  const finger = createGestureController('pullToClose');
  act(() => {
    finger.begin();
    finger.activate({ translationY: 0 });
    finger.update({ translationY: distance });
    finger.end({ translationY: distance });
  });
  expect(close).toHaveBeenCalledTimes(times);
});
