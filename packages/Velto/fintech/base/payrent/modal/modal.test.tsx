/*
 * Tests the shared sheet from the outside: `showPocModal` and `hideModal` reach the mounted
 * `PocModalHost` through its registered reference, and the tests look at the screen, the callbacks
 * and `isModalVisible`. Most of them concern one sheet following another, since both use the same
 * `PocModal` and only the content and its key change. Timers are faked, so a sheet is halfway
 * through its slide until `slide` is called.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createGestureController } from 'react-native-gesture-handler/jest-utils';
import { FINGER } from 'test-kit';
import { pressBack } from '@tavreno/common/platform/backButton.web';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PocModalHost } from './PocModalHost';
import { hideModal, isModalVisible, showPocModal } from './showPocModal';
import { useHideOwnModal } from './useHideOwnModal';

// `PocModal` must register its back handler in the very module from which `pressBack` is imported.
jest.mock('@tavreno/common/platform/backButton', () =>
  jest.requireActual('@tavreno/common/platform/backButton.web'),
);

/**
 * 1500 ms is enough for a sheet to finish sliding in or out; `act` applies the renders that this
 * causes.
 */
const slide = () => act(() => jest.advanceTimersByTime(1500));
/**
 * The options are spread last, so a test can put its own `renderedComponent` in the place of the
 * text.
 */
const show = (text: string, options: Parameters<typeof showPocModal>[0] = {}) => {
  act(() => showPocModal({ renderedComponent: () => <Text>{text}</Text>, ...options }));
  slide();
};

beforeEach(() => jest.useFakeTimers());

// This test renders no host, so there is no wrapper to wait for and `hideModal` calls `next` at
// once.
test('without a host nothing opens, and what follows a closing sheet begins', () => {
  const next = jest.fn();
  showPocModal({});
  hideModal(next);
  expect(isModalVisible()).toBe(false);
  expect(next).toHaveBeenCalledTimes(1);
});

test('each sheet tells its own caller once that it is gone, and what follows begins then', () => {
  render(<PocModalHost />);
  const [first, second, next] = [jest.fn(), jest.fn(), jest.fn()];
  show('first', { onModalClose: first });
  // There is no `slide` after this on purpose: the second sheet has to open while the first is
  // still closing.
  act(() => hideModal(next));
  expect(next).not.toHaveBeenCalled();
  // It still slides out.
  show('second', { onModalClose: second });
  // In the order first, next, second. The wrapper opens the modal before it stores the new
  // `onModalClose`, so the interrupted closing is told to the first caller; the other way round,
  // the second would hear of it.
  expect([first, next, second].map((told) => told.mock.calls.length)).toEqual([1, 1, 0]);
  expect(screen.queryByText('first')).toBeNull();
  expect(isModalVisible()).toBe(true);

  act(() => void pressBack());
  slide();
  expect(second).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('second')).toBeNull();
});

test('a sheet that may not be left stays', () => {
  render(<PocModalHost />);
  show('stay', { closeOnPressOutside: false, closeOnAndroidBack: false });
  act(() => void pressBack());
  slide();
  // Without `closeOnPressOutside` the backdrop gets no `onPress`, and so there is no button to
  // find.
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
  expect(screen.getByText('stay')).toBeTruthy();
});

// The two distances lie on either side of the close distance of 100. The grip has to be asked for,
// since `enableGestureHandler` is off by default.
test.each([
  [120, false],
  [60, true],
])('dragged down by %d, it stays: %p', (distance, stays) => {
  render(<PocModalHost />);
  show('drag me', { enableGestureHandler: true });
  const finger = createGestureController('sheetGrip');
  act(() => {
    finger.begin();
    finger.activate({ translationY: 0 });
    finger.update({ translationY: distance });
    finger.end({ translationY: distance });
  });
  slide();
  expect(isModalVisible()).toBe(stays);
});

test('what it shows may have a state of its own, and a new content starts afresh', () => {
  const Counter = () => {
    const [count, setCount] = useState(0);
    return <Text onPress={() => setCount(count + 1)}>{`pressed ${count}`}</Text>;
  };
  render(<PocModalHost />);
  show('', { renderedComponent: Counter });
  fireEvent.press(screen.getByText('pressed 0'));
  expect(screen.getByText('pressed 1')).toBeTruthy();
  // The component is the same function as before, so React would keep the count at 1 if the
  // wrapper didn't raise its key with each opening, here from 1 to 2.
  show('', { renderedComponent: Counter });
  expect(screen.getByText('pressed 0')).toBeTruthy();
});

test('the second tap on what opened a sheet isn’t for what it shows', () => {
  const onPress = jest.fn();
  const showButton = (press: () => void) =>
    showPocModal({ renderedComponent: () => <PressArea onPress={press} testID="button" /> });
  render(<PocModalHost />);
  // The second sheet comes in the place of the first, and its button too.
  act(() => showButton(() => showButton(onPress)));
  slide();
  // Looks the button up anew each time, so the second tap lands on the button of the second sheet,
  // which the first tap has just put there.
  const tap = () => act(() => void fireEvent.press(screen.getByTestId('button'), FINGER));
  tap();
  tap();
  expect(onPress).not.toHaveBeenCalled();
  // Once the new sheet has stood for a while, a tap on the same button counts.
  slide();
  tap();
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a sheet that breaks says so, and takes no other one away', () => {
  // React logs errors that a boundary catches, which would clutter the output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const Broken = () => {
    throw new Error('broken');
  };
  render(<PocModalHost />);
  show('', { renderedComponent: Broken });
  expect(screen.getByText('Try again')).toBeTruthy();
  // The new key mounts a fresh error boundary too, so the failure of the last content doesn't stay
  // on the screen.
  show('whole');
  expect(screen.getByText('whole')).toBeTruthy();
});

test('what comes late for one sheet doesn’t close the next', () => {
  let hide = (): void => {};
  const Waiting = () => {
    hide = useHideOwnModal();
    return <Text>waiting</Text>;
  };
  render(<PocModalHost />);
  show('', { renderedComponent: Waiting });
  const hideFirst = hide;
  show('next');
  // The first content is unmounted by now, so its `useHideOwnModal` knows that the sheet is no
  // longer its own and leaves it open.
  act(hideFirst);
  expect(isModalVisible()).toBe(true);

  show('', { renderedComponent: Waiting });
  act(() => hide());
  expect(isModalVisible()).toBe(false);
});
