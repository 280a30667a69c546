/*
 * Runs the price shortening over rows of amount, options and expected text.
 */
import { formatPrice } from './formatPrice';

// 12,500,000 is 1.25 crore: one decimal rounds it to 1.3, two keep 1.25. From a crore up
// lPrecision has no say, so the general precision applies.
test.each([
  [0, {}, '₹ 0'],
  [999.9, {}, '₹ 999'],
  [5_000, {}, '₹ 5,000'],
  [5_000, { showUnit: true }, '₹ 5.0 K'],
  [5_000, { noNotation: true }, '₹5,000'],
  [5_000, { noNotation: true, noCurrency: true }, '5,000'],
  [100_000, {}, '₹ 1.0 Lac'],
  [100_000, { useUnitCharacter: true }, '₹ 1.0 L'],
  [150_000, {}, '₹ 1.5 Lacs'],
  ['150000', { noCurrency: true }, '1.5 Lacs'],
  [5_000_000, { showUnitInLowercase: true }, '₹ 50.0lacs'],
  [10_000_000, {}, '₹ 1.0 Cr'],
  [12_500_000, {}, '₹ 1.3 Cr'],
  [12_500_000, { cPrecision: 2 }, '₹ 1.25 Cr'],
  [12_500_000, { precision: 2, lPrecision: 0 }, '₹ 1.25 Cr'],
  ['Price On Request', {}, 'Price On Request'],
  [undefined, {}, ''],
])('%p with %j is "%s"', (value, options, text) => {
  expect(formatPrice(value, options)).toBe(text);
});
