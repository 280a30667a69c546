/*
 * Plays 3000 of a story's 4500 ms, pauses it for a minute, and checks that the remaining 1500 ms,
 * not the whole length, lead to a single call of `onAnimationFinish`.
 */
import { act, render } from '@testing-library/react-native';
import { ReferralStoryOne } from './ReferralStory';

test('a story that was paused for a minute plays on for what was left of it', () => {
  jest.useFakeTimers();
  const onEnd = jest.fn();
  const story = (isPaused: boolean) => <ReferralStoryOne isPaused={isPaused} onAnimationFinish={onEnd} />;
  const pass = (time: number): void => act(() => jest.advanceTimersByTime(time));
  const { rerender } = render(story(false));
  // It begins once its page has slid in.
  pass(500);
  pass(3000);
  rerender(story(true));
  pass(60_000);
  rerender(story(false));
  // This makes 4000 ms, still too short; the next 2000 go past 4500.
  pass(1000);
  expect(onEnd).not.toHaveBeenCalled();
  pass(2000);
  expect(onEnd).toHaveBeenCalledTimes(1);
});
