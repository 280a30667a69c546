/*
 * Checks the zoom arithmetic by itself with a table of cases, then takes one viewer through a
 * failed load, a retry, the back button and its delayed disappearance. The second test runs on
 * fake timers, so each wait has to be advanced by hand.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { pressBack } from '../../platform/backButton.web';
import { PictureViewer } from './PictureViewer';
import { WHOLE, zoomAt } from './zoomedView';

jest.mock('../../platform/backButton', () => jest.requireActual('../../platform/backButton.web'));

/**
 * At scale 2 this room allows offsets of up to 150 across and 250 down, half of what the picture
 * has grown by.
 */
const ROOM = { width: 300, height: 500 };
const MIDDLE = { x: 150, y: 250 };

// In the corner case the finger is at -150 from the middle and the scale shrinks from 3 to 2, so x
// is -150 + 450 * 2 / 3 = 150, just at the limit. At scale 1 the limit is 0, which brings any
// offset back to the middle.
test.each([
  ['the middle stays in the middle', 2, MIDDLE, WHOLE, { scale: 2, x: 0, y: 0 }],
  ['what lies under the fingers stays there', 2, { x: 200, y: 250 }, WHOLE, { scale: 2, x: -50, y: 0 }],
  [
    'a corner can’t be pulled in',
    2,
    { x: 0, y: 0 },
    { scale: 3, x: 300, y: 500 },
    { scale: 2, x: 150, y: 250 },
  ],
  ['never smaller than its room', 0.4, { x: 10, y: 10 }, { scale: 2, x: 90, y: 0 }, WHOLE],
  ['never larger than four times', 9, MIDDLE, WHOLE, { scale: 4, x: 0, y: 0 }],
])('a picture is enlarged: %s', (_case, scale, at, from, expected) => {
  const { x, y, scale: next } = zoomAt(from, scale, at, ROOM);
  // A zero may have a sign.
  expect({ scale: next, x: x + 0, y: y + 0 }).toEqual(expected);
});

test('it shows the picture that was pressed, and lets a lost one be tried again', () => {
  jest.useFakeTimers();
  const onClose = jest.fn();
  const pictures = [
    { source: 'https://a.example/1.webp', caption: 'Kitchen' },
    { source: 'https://a.example/2.webp', caption: 'Balcony' },
  ];
  const viewer = (visible: boolean) => (
    <PictureViewer onClose={onClose} pictures={pictures} start={1} visible={visible} />
  );
  const { rerender } = render(viewer(true));
  expect(screen.getByTestId('pictureCaption')).toHaveTextContent('Balcony');
  // Nothing is laid out in a test, so the list gets its size from this event.
  fireEvent(screen.getByTestId('pictures'), 'layout', { nativeEvent: { layout: ROOM } });
  fireEvent(screen.getByRole('image', { name: 'Balcony' }), 'error');
  fireEvent.press(screen.getByText('Try again'));
  expect(screen.queryByText('Try again')).toBeNull();
  fireEvent(screen.getByRole('image', { name: 'Balcony' }), 'load');
  expect(screen.queryByLabelText('Loading')).toBeNull();

  act(() => jest.advanceTimersByTime(1000));
  act(() => void pressBack());
  expect(onClose).toHaveBeenCalledTimes(1);
  rerender(viewer(false));
  act(() => jest.advanceTimersByTime(300));
  // Hiding isn't immediate: the viewer is still mounted 300 ms after `visible` turns false, and
  // gone by 900 ms.
  expect(screen.queryByTestId('pictureCount')).not.toBeNull();
  act(() => jest.advanceTimersByTime(600));
  expect(screen.queryByTestId('pictureCount')).toBeNull();
});
