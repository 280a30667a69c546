/*
 * Checks the slider's sums against the limits of the home loan: value to share and back, the ends,
 * and single steps.
 */
import { HOME_LOAN } from '../LOAN_KINDS';
import { nextValue, shareOf, valueAt } from './sliderScale';

const { loanAmount, interestRate, tenure } = HOME_LOAN;

test.each([
  [loanAmount, [100_000, 5_200_000, 100_000_000]],
  [interestRate, [1, 8.5, 20]],
  [tenure, [1, 20, 30]],
])('the knob finds every value again (%#)', (range, values) => {
  expect(values.map((value) => valueAt(range, shareOf(range, value)))).toEqual(values);
  expect([-1, 2].map((share) => valueAt(range, share))).toEqual([range.min, range.max]);
});

test('a value beyond the slider, or none, leaves the knob at an end', () => {
  expect([500_000_000, 5, Number.NaN].map((value) => shareOf(loanAmount, value))).toEqual([1, 0, 0]);
});

// At 5,000,000 a step is 100,000, a tenth of its leading power of ten. A tenure of 30 is already
// the maximum, so a step on stays at 30.
test.each([
  [loanAmount, 5_000_000, 5_100_000, 4_900_000],
  [interestRate, 8.5, 8.6, 8.4],
  [tenure, 30, 30, 29],
])('one step on and back (%#)', (range, value, on, back) => {
  expect([nextValue(range, value, 1), nextValue(range, value, -1)]).toEqual([on, back]);
});
