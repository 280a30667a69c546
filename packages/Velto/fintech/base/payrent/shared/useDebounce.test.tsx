/*
 * Checks with fake timers that one debounced function outlives a redraw, fires once per burst with
 * the last arguments, and stays silent after unmounting.
 */
import { renderHook } from '@testing-library/react-native';
import { useDebounce } from './useDebounce';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the last call of a burst runs the latest callback, unless the screen has gone', () => {
  const [first, latest] = [jest.fn(), jest.fn()];
  const { result, rerender, unmount } = renderHook(
    ({ run }: { run: (value: string) => void }) => useDebounce(run, 300),
    { initialProps: { run: first } },
  );
  const debounced = result.current;
  debounced('a');
  debounced('b');
  // The swap comes while 'b' is still pending, so the callback has to be looked up when the timer
  // fires, not when the call is made.
  rerender({ run: latest });
  expect(result.current).toBe(debounced);
  jest.advanceTimersByTime(300);
  expect(first).not.toHaveBeenCalled();
  expect(latest.mock.calls).toEqual([['b']]);

  debounced('c');
  unmount();
  jest.advanceTimersByTime(300);
  expect(latest).toHaveBeenCalledTimes(1);
});
