/*
 * Checks the Indian number words, including scales that are left out when empty, and the empty
 * text for zero, non-numbers and ten digits.
 */
import { formatPriceInWords } from './formatPriceInWords';

test.each([
  [25, 'Twenty Five only'],
  [100, 'One Hundred only'],
  ['1,50,000', 'One Lakh Fifty Thousand only'],
  [1000001, 'Ten Lakh One only'],
  [1100000, 'Eleven Lakh only'],
  [123456789, 'Twelve Crore Thirty Four Lakh Fifty Six Thousand Seven Hundred Eighty Nine only'],
  [1_000_000_000, ''],
  ['0', ''],
  ['', ''],
  ['abc', ''],
])('%p reads "%s"', (value, words) => {
  expect(formatPriceInWords(value)).toBe(words);
});
