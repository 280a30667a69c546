/*
 * Fixes what a field shows for a typed text, with samples run through shapeText and priceInWords.
 * The first table uses one profile's steps for every type; the second test varies steps and flags
 * to show which of them a change depends on. The last covers the words under a price.
 */
import { FIELD_PROFILES } from './fieldProfiles';
import { priceInWords, shapeText } from './shapeText';

/**
 * The three profiles differ in their steps, which is what the second test relies on.
 */
const { form, suite, controlled } = FIELD_PROFILES;

// '91 98765 43210' loses its 91 because ten digits follow it; '9198765432' has just eight after it
// and stays whole. '12/2025' matches none of the early expiry patterns and then loses the 20 of
// its year.
test.each([
  ['price', '1500000', '15,00,000'],
  ['price', '₹ 1,50,0000', '15,00,000'],
  ['price', 'Rs. 5,000/-', '5,000'],
  ['price', '12.', '12.'],
  ['price', '12.50', '12.50'],
  ['price', 'abc', ''],
  ['tel', '+91 98765-43210', '9876543210'],
  ['tel', '+1 (415) 555', '+1415555'],
  ['tel', '098765 43210', '9876543210'],
  ['tel', '91 98765 43210', '9876543210'],
  ['tel', '9198765432', '9198765432'],
  ['number', '12a-3', '123'],
  ['name', 'Asha 2 Rao!', 'Asha  Rao'],
  ['mail', ' a@b.c ', 'a@b.c'],
  ['cardExpiry', '1', '1'],
  ['cardExpiry', '2', '02/'],
  ['cardExpiry', '12', '12/'],
  ['cardExpiry', '1/', '01/'],
  ['cardExpiry', '12//', '12/'],
  ['cardExpiry', '12/2-5', '12/25'],
  ['cardExpiry', '12/2025', '12/25'],
  ['generic', ' a\nb1 ', ' a\nb1 '],
] as const)('%s: %j becomes %j', (type, typed, shown) => {
  // The dial code goes along on each row, but shapeText reads it for tel alone.
  expect(shapeText(typed, { type, steps: form.steps, dialCode: '+91' })).toBe(shown);
});

// onlyNumber and removeNonChar need both the flag and the step. A line break goes with either one:
// the flag in the second case, the step in the fourth.
test('what a field may do to a text depends on its kind and on what it is asked for', () => {
  expect(shapeText('1a\n2', { type: 'generic', steps: form.steps, onlyNumber: true })).toBe('12');
  expect(shapeText('a\nb', { type: 'generic', steps: form.steps, removeNewLineChar: true })).toBe('a b');
  expect(shapeText('a1-2b', { type: 'generic', steps: form.steps, removeNonChar: true })).toBe('a b');
  expect(shapeText('a\nb', { type: 'generic', steps: controlled.steps })).toBe('a b');
  expect(shapeText('Asha2', { type: 'name', steps: suite.steps })).toBe('Asha2');
  expect(shapeText('12', { type: 'cardExpiry', steps: suite.steps })).toBe('12');
});

// A text that fails the price rule gives an empty string, not an error.
test('only a whole price has words', () => {
  expect(['15,00,000', '12.5', ''].map(priceInWords)).toEqual(['Fifteen Lakh only', '', '']);
});
