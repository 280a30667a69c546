/*
 * Checks the sums behind the sliders on four ranges: two of amounts without a step, one starting
 * at 0, and two with fixed steps.
 */
import { nextValue, shareOf, valueAt } from './sliderScale';

const amount = { min: 100_000, max: 100_000_000 };
const budget = { min: 0, max: 50_000_000 };
const rate = { min: 1, max: 20, step: 0.1 };
const years = { min: 1, max: 30, step: 1 };

test.each([
  [amount, [100_000, 5_200_000, 100_000_000]],
  [budget, [0, 300_000, 7_500_000, 50_000_000]],
  [rate, [1, 8.5, 20]],
  [years, [1, 20, 30]],
])('the knob finds every value again (%#)', (range, values) => {
  // Going to a share and back must give the same value, or a knob would settle beside its number.
  // Shares outside 0 to 1 end at the limits.
  expect(values.map((value) => valueAt(range, shareOf(range, value)))).toEqual(values);
  expect([-1, 2].map((share) => valueAt(range, share))).toEqual([range.min, range.max]);
});

test('a value beyond the slider, or none, leaves the knob at an end', () => {
  expect([500_000_000, 5, Number.NaN].map((value) => shareOf(amount, value))).toEqual([1, 0, 0]);
});

// Without a step the size follows the value: 5,000,000 has seven digits, so its second digit moves
// by 100,000. At a limit, a step outwards stays put.
test.each([
  [amount, 5_000_000, 5_100_000, 4_900_000],
  [budget, 0, 100_000, 0],
  [rate, 8.5, 8.6, 8.4],
  [years, 30, 30, 29],
])('one step on and back (%#)', (range, value, on, back) => {
  expect([nextValue(range, value, 1), nextValue(range, value, -1)]).toEqual([on, back]);
});
