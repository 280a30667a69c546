/*
 * Tests the queue, its host and the two windows through what is on screen. `Caller` lends the
 * queue's operations to the tests, `show` asks for a sheet named by its text, and `closed` records
 * whose `onClose` has run. Time is moved by hand, so the slide and the pause after it can be
 * looked at separately.
 */
import { useEffect } from 'react';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { createGestureController } from 'react-native-gesture-handler/jest-utils';
import { settle } from 'test-kit';
import { pressBack } from '@tavreno/common/platform/backButton.web';
import { BottomSheetHost } from './BottomSheetHost';
import { BottomSheetManager, useBottomSheet } from './BottomSheetManager';
import type { SheetOperations } from './createSheetQueue';
import { DragDownModalWrapper } from './DragDownModalWrapper';
import { KeyboardAwareModal } from './KeyboardAwareModal';

// Code that imports `backButton` gets the web version, the same module from which `pressBack`
// comes. Otherwise the presses wouldn't reach the dialog.
jest.mock('@tavreno/common/platform/backButton', () =>
  jest.requireActual('@tavreno/common/platform/backButton.web'),
);

let sheets: SheetOperations;
/**
 * Has to stand inside the manager, because `useBottomSheet` throws elsewhere.
 */
const Caller = () => {
  const operations = useBottomSheet();
  useEffect(() => {
    sheets = operations;
  }, [operations]);
  return null;
};

const closed: string[] = [];
const show = (name: string) =>
  sheets.showBottomSheet({ children: <Text>{name}</Text>, onClose: () => void closed.push(name) });
const shown = () => ['first', 'second', 'third'].filter((name) => screen.queryByText(name));
/** Until a sheet has slid out, but not yet through the pause that follows. */
const slideOut = () => act(() => jest.advanceTimersByTimeAsync(230));
/**
 * As long as the queue waits between two sheets.
 */
const pause = () => act(() => jest.advanceTimersByTimeAsync(250));

// The array is emptied in place, since the `onClose` callbacks push into this very one.
beforeEach(() => {
  closed.length = 0;
  render(
    <BottomSheetManager>
      <Caller />
    </BottomSheetManager>,
  );
});

test('sheets come one by one, without the one that was withdrawn', async () => {
  let ids: string[] = [];
  act(() => {
    ids = ['first', 'second', 'third'].map(show);
    sheets.hideBottomSheet(ids[1]);
  });
  // Asked for in one millisecond
  expect(ids.toSorted()).toEqual(ids);
  // Within one millisecond the clock gives the same number, so the queue counts on from its last
  // id: 1000, 1001, 1002.
  expect(new Set(ids).size).toBe(3);
  await settle();
  expect(shown()).toEqual(['first']);

  fireEvent.press(screen.getByLabelText('Close'));
  await slideOut();
  // The first has gone and told its caller, but the next still waits for the pause to end.
  expect([shown(), closed]).toEqual([[], ['first']]);
  await pause();
  expect(shown()).toEqual(['third']);
  act(() => sheets.hideBottomSheet());
  await settle();
  // The second was withdrawn while waiting, so its `onClose` never ran.
  expect(closed).toEqual(['first', 'third']);
});

test('all go at once and tell nobody; the next one comes at once', async () => {
  act(() => {
    show('first');
    show('second');
  });
  await settle();
  act(() => sheets.hideAllBottomSheets());
  expect([shown(), closed]).toEqual([[], []]);
  // Nothing is current any more and no pause is running, so this one is drawn without advancing
  // the time.
  act(() => void show('third'));
  expect(shown()).toEqual(['third']);
});

// Both calls fall into one `act`, before the sheet has mounted. The queue has no view to slide out
// then and closes the record directly, still calling its `onClose`.
test('one that is closed as soon as it is asked for is never seen', async () => {
  act(() => sheets.hideBottomSheet(show('first')));
  await settle();
  expect([shown(), closed]).toEqual([[], ['first']]);
});

test('a host that gives up while another sheet is shown leaves that one open', async () => {
  const hosted = (isModalVisible: boolean) => (
    <BottomSheetManager>
      <Caller />
      <BottomSheetHost isModalVisible={isModalVisible}>
        <Text>second</Text>
      </BottomSheetHost>
    </BottomSheetManager>
  );
  // A second tree beside the one from `beforeEach`: its `Caller` replaces `sheets`, and `screen`
  // follows the latest render.
  const { rerender } = render(hosted(false));
  act(() => void show('first'));
  rerender(hosted(true));
  // The host withdraws by its own id, which is still waiting. Without that id the call would close
  // the first sheet.
  rerender(hosted(false));
  await settle();
  expect(shown()).toEqual(['first']);
  act(() => sheets.hideBottomSheet());
  await settle();
  expect(shown()).toEqual([]);
});

test('the back button is a dialog’s only while that is open', () => {
  const goBack = jest.fn();
  const dialog = (isVisible: boolean) => (
    <KeyboardAwareModal isVisible={isVisible} onBackButtonPress={goBack}>
      <Text>Sure?</Text>
    </KeyboardAwareModal>
  );
  const { rerender } = render(dialog(false));
  // False means that nobody took the press, so a closed dialog must not hold on to the button.
  expect(pressBack()).toBe(false);
  rerender(dialog(true));
  expect(pressBack()).toBe(true);
  expect(goBack).toHaveBeenCalledTimes(1);
});

// The distance must exceed 100, so exactly 100 isn't enough, and a finger moving upwards at the
// end keeps the window open even at 150.
test.each([
  [100, 500, 0],
  [150, -500, 0],
  [150, 500, 1],
])('let go %p down at a speed of %p, a window closes %p times', async (translationY, velocityY, times) => {
  const close = jest.fn();
  render(
    <DragDownModalWrapper visible onRequestClose={close}>
      <Text>content</Text>
    </DragDownModalWrapper>,
  );
  await settle();
  const finger = createGestureController('sheetGrip');
  act(() => {
    finger.begin();
    finger.activate({ translationY: 0 });
    finger.update({ translationY });
    finger.end({ translationY, velocityY });
  });
  await settle();
  expect(close).toHaveBeenCalledTimes(times);
});
