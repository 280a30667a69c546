/*
 * Checks shortening and reading back, where the two readers differ: only formatToNumber knows Lac,
 * and only getValue takes a figure without a unit.
 */
import { categorisePrice, formatNumber, formatToNumber, getValue } from './shortNumbers';

test('numbers are shortened', () => {
  expect([500, 50_000, 150_000, 20_000_000].map((value) => formatNumber(value))).toEqual([
    '500.0',
    '50.0 K',
    '1.5 L',
    '2.0 Cr',
  ]);
  expect([500, 150_000].map(categorisePrice)).toEqual(['500', '1.5 Lakh']);
});

test.each([
  ['2.0 Cr', 20_000_000, 20_000_000],
  ['2.3 L', 230_000, 230_000],
  ['1.5 Lac', NaN, 150_000],
  ['1.5 Lacs', NaN, NaN],
  ['5', 5, NaN],
])('"%s" is read back', (text, value, withUnit) => {
  // toBe compares with Object.is, so an expected NaN matches NaN.
  expect(getValue(text)).toBe(value);
  expect(formatToNumber(text)).toBe(withUnit);
});
