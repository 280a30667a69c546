/*
 * Mounts the shared box through `registerModalBox` and drives it with the module's functions, as
 * the app would. Two records are kept: `closed` holds what each `onModalClose` was told, `opened`
 * the open states sent through `OwnerModalsHandler`. Both are judged mainly by their last entries,
 * since what matters is the state the listeners end up with.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { settle } from 'test-kit';
import { ModalBox } from '@tavreno/common/ui/sheets/ModalBox';
import { hideModal, hideModalIfVisible, isModalVisible, registerModalBox, showModal } from './modalBox';
import { OwnerModalsHandler } from './OwnerModalsHandler';

const opened: boolean[] = [];
const closed = jest.fn();
const show = (text: string) =>
  showModal({
    renderedComponent: () => <Text>{text}</Text>,
    // The text is put first, so the calls show which box has heard of its end.
    onModalClose: (...args) => closed(text, ...args),
  });

beforeEach(() => {
  closed.mockClear();
  opened.length = 0;
  // Old listeners go before the new one is added; otherwise each state would be recorded once per
  // test run so far.
  OwnerModalsHandler.clear();
  OwnerModalsHandler.on('owner-modal-state', ({ open }) => void opened.push(open));
});

test('what takes the place of a box in the same turn is open, and each hears of its own end', async () => {
  render(<ModalBox ref={registerModalBox} />);
  // All three calls share one `act`, so the second box is asked for before the first has been
  // rendered away.
  act(() => {
    show('first');
    hideModal({ reason: 'next' });
    show('second');
  });
  await settle();
  expect(screen.getByText('second')).toBeOnTheScreen();
  expect(screen.queryByText('first')).toBeNull();
  expect(isModalVisible()).toBe(true);
  // Closed by code: `byUser` is false and the reason given to `hideModal` arrives, at the first
  // box only.
  expect(closed.mock.calls).toEqual([['first', false, { reason: 'next' }]]);
  expect(opened.at(-1)).toBe(true);

  fireEvent.press(screen.getByLabelText('Close'));
  await settle();
  // Closed by the user: the flag is true and the object empty, so the earlier reason hasn't leaked
  // into this box.
  expect(closed.mock.calls.slice(1)).toEqual([['second', true, {}]]);
  expect(opened.at(-1)).toBe(false);
  // Nothing is open any more, so this must not call `onModalClose` again.
  act(() => hideModalIfVisible());
  expect(closed).toHaveBeenCalledTimes(2);
});

test('a box that goes while it is open isn’t taken for open', () => {
  const { unmount } = render(<ModalBox ref={registerModalBox} />);
  act(() => show('first'));
  unmount();
  // Unmounting hands the ref null. That sends `open: false`, and without a box there is no
  // visibility to report, hence undefined.
  expect([opened.at(-1), isModalVisible()]).toEqual([false, undefined]);
  // With no box `showModal` returns early and must not announce an open one.
  expect(() => show('second')).not.toThrow();
  expect(opened.at(-1)).toBe(false);
});
