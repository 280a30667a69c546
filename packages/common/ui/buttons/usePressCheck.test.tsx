/*
 * Tries the press check through the components that rely on it: buttons, a text, a slider and the
 * area that closes a sheet. Whatever accepts a press adds its name to `pressed`, and the tests
 * compare that list with the presses that should count. Time is faked, so that pauses are exact to
 * the millisecond. The check remembers the last press across the whole module, even from one test
 * to the next, which is why the clock has to move on between them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { createGestureController } from 'react-native-gesture-handler/jest-utils';
import { ValueSlider } from '../choices/ValueSlider';
import { CloseArea } from '../sheets/CloseArea';
import { ModalWindow } from '../sheets/ModalWindow';
import { BaseText } from '../text/BaseText';
import { PressArea } from './PressArea';

// A fixed height of 30 lets the tests choose places that are exactly one status bar apart.
jest.mock('../theme/dimensions', () => ({
  ...jest.requireActual<object>('../theme/dimensions'),
  STATUS_BAR_HEIGHT: 30,
}));

type Finger = { pageX?: number; pageY?: number; timestamp?: number; detail?: number };

const SPOT: Finger = { pageX: 100, pageY: 300 };
const pressed: string[] = [];
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
/**
 * Sends no `pressIn` first, so the check takes the moment of the press itself as the time of the
 * touch.
 */
const press = (name: string, finger: Finger = SPOT) =>
  fireEvent.press(screen.getByTestId(name), { nativeEvent: finger });
const Button = ({ name }: { name: string }) => (
  <PressArea onPress={() => pressed.push(name)} testID={name}>
    <Text>{name}</Text>
  </PressArea>
);
const TWO = (
  <>
    <Button name="first" />
    <Button name="second" />
  </>
);

/**
 * Grows by ten seconds for each test: the first begins at 10,000, the second at 20,000. A test
 * must use up less than that, or the next could begin before its last press.
 */
let startsAt = 0;
beforeEach(() => {
  jest.useFakeTimers();
  // Each test's clock begins at 0, and the last press of the test before is still known.
  startsAt += 10_000;
  jest.advanceTimersByTime(startsAt);
  pressed.length = 0;
});

// The rows sit at the limits. A shift of 16 and 17 is about 23.3 points, within the 24 allowed,
// while 25 is beyond it. A pause of 349 ms is still a second tap, and 350 no longer is.
test.each<[string, Finger, pause: number, counts: boolean]>([
  ['at the same spot', SPOT, 150, false],
  ['as near as a finger is broad', { pageX: 116, pageY: 317 }, 349, false],
  ['at leisure', SPOT, 350, true],
  ['elsewhere', { pageX: 100, pageY: 325 }, 150, true],
  ['as far away as the status bar is high, in the same window', { pageX: 100, pageY: 330 }, 150, true],
  ['without a place', {}, 150, true],
  ['with a key, in a browser', { pageX: 100, pageY: 300, detail: 0 }, 150, true],
])('after one button another is pressed %s', (_how, finger, pause, counts) => {
  render(TWO);
  // Lets both buttons stand longer than the 300 ms in which a new one counts as unseen, so that
  // only the pause and the place decide.
  wait(1000);
  press('first');
  wait(pause);
  press('second', finger);
  expect(pressed).toEqual(counts ? ['first', 'second'] : ['first']);
});

test('one button may be pressed at any speed, also right after another', () => {
  render(TWO);
  wait(1000);
  press('first');
  wait(400);
  for (let count = 0; count < 5; count += 1) {
    press('second');
    wait(50);
  }
  // What didn't count is forgotten.
  press('first');
  // The refused press left the second button as the last one that counted, so this is a repeat on
  // the same thing. With the five from the loop that makes six.
  press('second');
  expect(pressed).toEqual(['first', ...Array<string>(6).fill('second')]);
});

test('what has only just appeared takes no press where the last one was, however long ago', () => {
  const pay = (price: number) => (
    <View>
      <Button key={price} name={`pay ${price}`} />
    </View>
  );
  const { rerender } = render(pay(100));
  wait(1000);
  press('pay 100');
  wait(3000);
  // Another price is another `key`, so React mounts a new button, whose age starts again at 0. It
  // refuses the press at 250 ms and takes the one at 300.
  rerender(pay(200));
  wait(250);
  press('pay 200');
  wait(50);
  press('pay 200');
  expect(pressed).toEqual(['pay 100', 'pay 200']);
});

test('it counts when the finger came down, also where the app hears of that late', () => {
  render(TWO);
  wait(1000);
  const pressSlowly = (timestamp?: number) => {
    fireEvent(screen.getByTestId('second'), 'pressIn', { nativeEvent: { ...SPOT, timestamp } });
    wait(200);
    press('second');
  };
  press('first');
  wait(300);
  // The finger comes down 300 ms after the first press and lifts at 500. The earlier moment
  // decides, so it is refused.
  pressSlowly();
  press('first');
  const tappedAt = performance.now() + 100;
  wait(400);
  // Heard of after 400 ms, but the touch is stamped 100 ms after the last press, and that stamp is
  // what counts: refused.
  pressSlowly(tappedAt);
  // This phone has another clock for touches.
  pressSlowly(performance.now() - 1e7);
  expect(pressed).toEqual(['first', 'first', 'second']);
});

test('texts, sliders and the room around a sheet heed it too, and in a window beneath the status bar', async () => {
  const note = (name: string) => () => pressed.push(name);
  render(
    <GestureHandlerRootView>
      <Button name="opens" />
      <BaseText look={{}} onPress={note('text')} testID="text">
        text
      </BaseText>
      <ValueSlider
        name="Tenure"
        onChange={note('slider')}
        range={{ min: 0, max: 10 }}
        testID="slider"
        value={0}
        valueText=""
      />
      <ModalWindow onClose={() => {}}>
        <CloseArea onPress={note('close')} />
      </ModalWindow>
    </GestureHandlerRootView>,
  );
  wait(1000);
  // All three are at the spot of `SPOT`. The one in the modal window says 270, as that window
  // counts from below the status bar: 270 and 30 make 300.
  const presses = [
    () => press('text'),
    () => fireEvent.press(screen.getByLabelText('Close'), { nativeEvent: { pageX: 100, pageY: 270 } }),
    () => {
      const finger = createGestureController('slider_drag');
      const place = { x: 200, absoluteX: 100, absoluteY: 300 };
      act(() => {
        finger.begin();
        finger.activate(place);
        finger.end(place);
      });
    },
  ];
  press('opens');
  // A refused press isn't remembered, so each of the three is measured against the button that
  // opened them.
  presses.forEach((one) => one());
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(pressed).toEqual(['opens']);
  wait(400);
  for (const one of presses) {
    one();
    // Without the pause, each would be refused as a second tap on the one before it.
    await act(() => jest.advanceTimersByTimeAsync(400));
  }
  expect(pressed).toEqual(['opens', 'text', 'close', 'slider']);
});
