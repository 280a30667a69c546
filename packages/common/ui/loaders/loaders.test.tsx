/*
 * Checks that the loaders show and hide when they should and that their animated dots stand where
 * expected at given times. Visibility is read through the `progressbar` role, so the tests need no
 * knowledge of what a loader draws. The animation tests run on fake timers: they render, move the
 * clock on by a set time and compare the animated style with a tolerance.
 */
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { View } from 'react-native';
import { CreditLoader } from './CreditLoader';
import { Ellipsis } from './Ellipsis';
import { JumpingDotsLoader } from './JumpingDotsLoader';
import { LoaderOverlay } from './LoaderOverlay';
import type { LoadingViewHandle } from './LottieLoadingView';
import { LottieLoadingView } from './LottieLoadingView';
import { getLoaderShowing } from './commonLoader';

const isLoading = () => screen.queryAllByRole('progressbar').length > 0;

test("the app's flag is off until it is there", () => {
  expect(getLoaderShowing({})).toBe(false);
  expect(getLoaderShowing({ common: { loader: { showing: true } } })).toBe(true);
});

test('overlays follow their flag', () => {
  const loaders = (isOn: boolean) => (
    <View>
      <LoaderOverlay show={isOn} />
      <CreditLoader loading={isOn} />
    </View>
  );
  const { rerender } = render(loaders(false));
  expect(isLoading()).toBe(false);
  rerender(loaders(true));
  // Two matches prove that both overlays followed the flag; one alone would satisfy `isLoading`.
  expect(screen.getAllByRole('progressbar', { name: 'Loading' })).toHaveLength(2);
});

test('LottieLoadingView listens to its handle alone, once it is there', () => {
  const handle = createRef<LoadingViewHandle>();
  const { rerender } = render(<LottieLoadingView ref={handle} hideLoader text="Taking you there" />);
  // `showLoader` must change nothing here, because the ref is already attached and only `show` and
  // `hide` count from then on.
  rerender(<LottieLoadingView ref={handle} showLoader text="Taking you there" />);
  expect(isLoading()).toBe(false);
  act(() => handle.current?.show());
  expect(isLoading()).toBe(true);
  expect(screen.getByText('Taking you there')).toBeOnTheScreen();
  act(() => handle.current?.hide());
  expect(isLoading()).toBe(false);
});

// Each row gives the lowest opacity, the time passed and the opacity of the three dots in order.
test.each([
  [0, 300, [1, 0, 0]],
  [0, 900, [1, 1, 1]],
  [0, 1200, [0, 1, 1]],
  [0, 1950, [0.5, 0, 0]],
  [0.3, 1800, [0.3, 0.3, 0.3]],
])('dots that fade down to %p, after %p ms: %p', (minOpacity, ms, expected) => {
  jest.useFakeTimers();
  render(<Ellipsis minOpacity={minOpacity} />);
  act(() => jest.advanceTimersByTime(ms));
  screen.getAllByText(' .').forEach((dot, index) => {
    const { opacity } = dot.props.jestAnimatedStyle.value as { opacity: number };
    // A dot without an expected value is compared with NaN, which is never below 0.12, so it
    // fails.
    expect(Math.abs(opacity - (expected[index] ?? NaN))).toBeLessThan(0.12);
  });
});

// The rows lie 1000 ms apart and expect the same heights, so the jump has to repeat.
test.each([
  [450, [5, 2.5, 0]],
  [1450, [5, 2.5, 0]],
])('after %p ms dots have jumped by about %p', (ms, expected) => {
  jest.useFakeTimers();
  const { rerender } = render(<JumpingDotsLoader />);
  act(() => jest.advanceTimersByTime(ms));
  const heights = screen.getAllByTestId('jumpingDot').map((dot) => {
    const { transform } = dot.props.jestAnimatedStyle.value as { transform: [{ translateY: number }] };
    // A move up is a negative `translateY`, so -2.5 becomes a height of 2.5.
    return -transform[0].translateY;
  });
  expected.forEach((height, index) => expect(Math.abs((heights[index] ?? NaN) - height)).toBeLessThan(0.6));
  rerender(<JumpingDotsLoader loading={false} />);
  expect(screen.queryByTestId('jumpingDot')).toBeNull();
});
