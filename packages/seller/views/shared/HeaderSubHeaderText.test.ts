/*
 * Checks how a text is cut into bold and plain parts, by words and by letters.
 */
import { splitByBold, type BoldIndexes } from './HeaderSubHeaderText';

test.each<[BoldIndexes, boolean, string]>([
  [[], false, 'We will call you'],
  [[1, 3], false, 'We[ will] call[ you]'],
  [[[0, 3]], true, '[We w]ill call you'],
])('%j, by letters: %s', (boldIndexes, splitByCharacter, text) => {
  // Bold parts are put in square brackets before joining, so one string shows where each begins
  // and that no space was lost.
  const parts = splitByBold({ text: 'We will call you', boldIndexes, splitByCharacter });
  expect(parts.map((part) => (part.isBold ? `[${part.text}]` : part.text)).join('')).toBe(text);
});
