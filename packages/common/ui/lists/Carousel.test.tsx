/*
 * Checks on fake timers when a carousel turns its pages by itself. The real scrolling is replaced
 * by a spy, and draw returns a function that reads which pages were asked for so far.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList, Text } from 'react-native';
import { Carousel } from './Carousel';

const pages = (count: number) => Array.from({ length: count }, (_, index) => ({ key: String(index) }));

const draw = (count: number, autoPlay: boolean) => {
  const turned = jest.spyOn(FlatList.prototype, 'scrollToIndex').mockImplementation(() => {});
  // A method that is already spied on can give back the same mock, with the calls of an earlier
  // test still in it.
  turned.mockClear();
  render(
    <Carousel autoPlay={autoPlay} data={pages(count)} renderItem={({ item }) => <Text>{item.key}</Text>} />,
  );
  return () => turned.mock.calls.map(([{ index }]) => index);
};

beforeEach(() => jest.useFakeTimers());

test.each([
  [3, true, [1, 2, 0]],
  [3, false, []],
  [0, true, []],
])('%d pages, turning by themselves: %s', (count, autoPlay, turned) => {
  const getTurned = draw(count, autoPlay);
  // Room for three turns of the default 5000 ms: to 1, to 2 and back to 0.
  act(() => jest.advanceTimersByTime(15_000));
  expect(getTurned()).toEqual(turned);
});

test('nothing turns under the finger', () => {
  const getTurned = draw(3, true);
  const list = screen.UNSAFE_getByType(FlatList);
  fireEvent(list, 'momentumScrollBegin');
  act(() => jest.advanceTimersByTime(15_000));
  expect(getTurned()).toEqual([]);
  fireEvent(list, 'momentumScrollEnd');
  // The interval starts from zero once the swipe ends, so a whole 5000 ms has to pass.
  act(() => jest.advanceTimersByTime(5000));
  expect(getTurned()).toEqual([1]);
});
