/*
 * Checks how amounts become display text and back again. A missing price turns into the request
 * text, a known one gets Indian grouping with an optional rupee sign, and the removers strip signs
 * and commas.
 */
import { addRupeeSymbol, getFormattedPrice, removeCommas, removeRupeeSymbolFromAmount } from './amountText';

test('an undisclosed price is asked for, and never carries a rupee sign', () => {
  expect([undefined, '', 'Price On Request'].map((value) => getFormattedPrice(value))).toEqual(
    Array(3).fill('Price On Request'),
  );
  expect(addRupeeSymbol('Price On Request')).toBe('Price On Request');
  expect(addRupeeSymbol(null)).toBeNull();
});

test('the rupee sign stands with a blank, without one, or not at all', () => {
  expect(getFormattedPrice(25000)).toBe('₹ 25,000');
  expect(getFormattedPrice(25000, true, false)).toBe('₹25,000');
  expect(getFormattedPrice(25000, false)).toBe('25,000');
  expect(addRupeeSymbol(0)).toBe('₹ 0');
});

// The text '1,289.00' counts as a whole number, so it skips the rounding and keeps the decimals it
// was written with.
test.each([
  [289.1, '₹ 289.10'],
  ['1289.1', '₹ 1,289.10'],
  [1289.005, '₹ 1,289.01'],
  ['1,289.00', '₹ 1,289.00'],
])('%p reads %p', (value, text) => expect(getFormattedPrice(value)).toBe(text));

test('signs are taken out again', () => {
  expect(removeRupeeSymbolFromAmount('₹ 10 - ₹20')).toBe('10 - 20');
  expect(removeCommas('1,50,000')).toBe('150000');
  // A number isn't a text, so it gives the empty text, not '1500'.
  expect(removeCommas(1500)).toBe('');
});
