/*
 * Checks where a sheet settles when let go, or that it closes, for a close distance of 150.
 */
import { placeAfterRelease, restingPlaces } from './sheetPlaces';

const AWAY = undefined;

// Heights 300 and 500 rest at 200 and 0, so the limit is 200 + 150 = 350.
test.each([
  ['a sheet of one height', [], 150, 0],
  ['a sheet of one height', [], 151, AWAY],
  ['a sheet of one height', [], -40, 0],
  ['one that rests at 300 and 500', [300, 500], 90, 0],
  ['one that rests at 300 and 500', [300, 500], 110, 200],
  ['one that rests at 300 and 500', [300, 500], 350, 200],
  ['one that rests at 300 and 500', [300, 500], 351, AWAY],
])('%s %p, let go %p down, goes to %p', (_what, heights, place, expected) => {
  expect(placeAfterRelease(place, restingPlaces(heights), 150)).toBe(expected);
});
