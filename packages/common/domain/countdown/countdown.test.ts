/*
 * Checks the countdown's plain functions without drawing anything: cell widths, texts, the place
 * of the counter, and pausing with the app's state. Cell widths depend on the screen, so their
 * cases set its width first.
 */
import { Dimensions } from 'react-native';
import { appStateHookCallback } from './appStateHookCallback';
import { getLastOfferTxt, secondsToTimeFormat } from './countdownTexts';
import { getRequiredStyle } from './discountItemMapper';
import { getCounterStyles } from './getCounterStyles';

const onPhone = (width: number): void => {
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height: 640, scale: 2, fontScale: 1 });
};

// With four stages, index 1 gets (10 - 3 + 1) / 10 = 0.8. A width of 310 still counts as narrow,
// so there the cells are equal.
test.each([
  [360, 4, [0, 0.8, 0.9, 1]],
  [360, 3, [0, 0.9, 1]],
  [360, 1, [1]],
  [310, 4, [1, 1, 1, 1]],
])('on a phone %d wide the cells of %d stages share the row', (width, count, shares) => {
  onPhone(width);
  expect(shares.map((_share, index) => getRequiredStyle(index, count))).toEqual(shares);
});

// Part seconds are cut off, not rounded, so 59.7 never reads "0:60"; an hour stays in minutes.
test.each([
  [125, '2:05'],
  [59.7, '0:59'],
  [3600, '60:00'],
])('%d seconds are written as %s', (seconds, text) => {
  expect(secondsToTimeFormat(seconds)).toBe(text);
});

test('the offer takes its place however its marker is written', () => {
  expect(getLastOfferTxt('<Offer> off, yes: <OFFER>', '10%')).toBe('10% off, yes: 10%');
});

// The counter needs 35 beside the line: 300 - 250 leaves 50, 300 - 270 only 30, which sends it to
// 20 + 1 = 21 below.
test.each([
  ['at the end of the title', 300, 250, 1, { top: 0, left: 254 }],
  ['under it, when there is no room', 300, 270, 1, { top: 21, left: 0 }],
  ['at the end of the second line', 300, 100, 2, { top: 20, left: 104 }],
])('the time stands %s', (_case, title, width, noLines, place) => {
  const { viewWrapperStytle, counterStyle } = getCounterStyles(
    { width: title },
    { width, height: 20, noLines },
  );
  expect(viewWrapperStytle).toMatchObject(place);
  expect(counterStyle).toMatchObject({ width: 43, height: 22, opacity: 1 });
  expect(getCounterStyles({ width: title }, undefined).counterStyle).toEqual({ opacity: 0 });
});

test('a countdown stands still in the background, and goes on only on the page in front', () => {
  const setPauseState = jest.fn();
  appStateHookCallback({ setPauseState, isFocused: false }).onBackground?.();
  appStateHookCallback({ setPauseState, isFocused: false }).onActive?.();
  appStateHookCallback({ setPauseState, isFocused: true }).onActive?.();
  // Three events, two calls: coming back to a page that isn't in front must not resume.
  expect(setPauseState.mock.calls).toEqual([[true], [false]]);
});
