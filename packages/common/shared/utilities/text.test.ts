/*
 * Puts the text helpers through a table of inputs and expected results, with one test for each
 * function in it. Ordinals, floor labels and counted words follow in tests of their own, since
 * they take numbers, lists or options.
 */
import { getSuffix, getValueStringByCount, padTo2Digits } from './counts';
import { getFloorNumber, parseFloorNumbers } from './floorLabels';
import { getNumFromVersionStr } from './getNumFromVersionStr';
import {
  capitalizeFirstLetter,
  convertToLowercase,
  convertToPascalCase,
  convertToSnakeCase,
  snakeToCamel,
  toBold,
} from './textCases';
import {
  filterAlphabets,
  formatPhoneNumber,
  maskNumber,
  removeNonCharacters,
  removeNonNumeric,
} from './textCleaners';
import { boolenChecker, checkIsAlphabet, isNumeric } from './valueChecks';

// A parameter of type never lets functions with different parameters share the table. The given
// values are unknown, so a row can also hold what a function's own type refuses, such as undefined
// for a text.
test.each<[name: string, run: (value: never) => unknown, cases: [given: unknown, expected: unknown][]]>([
  [
    'removeNonNumeric',
    removeNonNumeric,
    [
      ['+91 98-76', '919876'],
      [1.5, '15'],
      [undefined, ''],
    ],
  ],
  [
    'filterAlphabets',
    filterAlphabets,
    [
      ['Ab 1-c', 'Ab c'],
      [undefined, ''],
    ],
  ],
  [
    'removeNonCharacters',
    removeNonCharacters,
    [
      ['a1b--c', 'a b c'],
      ['a  \n b', 'a b'],
      [null, ''],
    ],
  ],
  [
    'formatPhoneNumber',
    formatPhoneNumber,
    [
      ['+919876543210', '9876543210'],
      [undefined, undefined],
    ],
  ],
  [
    'maskNumber',
    maskNumber,
    [
      ['9876543210', '98*****210'],
      ['9876543', '98*****'],
    ],
  ],
  [
    'capitalizeFirstLetter',
    capitalizeFirstLetter,
    [
      ['owner', 'Owner'],
      ['', ''],
      [7, 7],
    ],
  ],
  [
    'convertToLowercase',
    convertToLowercase,
    [
      ['RENT', 'rent'],
      [undefined, ''],
    ],
  ],
  [
    'convertToPascalCase',
    convertToPascalCase,
    [
      ['hELLO wORLD', 'Hello World'],
      [null, null],
    ],
  ],
  ['convertToSnakeCase', convertToSnakeCase, [['Paying Guest', 'paying_guest']]],
  [
    'snakeToCamel',
    snakeToCamel,
    [
      ['USER_ID-no', 'userIdNo'],
      ['floor_2', 'floor_2'],
    ],
  ],
  [
    'toBold',
    toBold,
    [
      ['नA1 ₹', 'न\u{1d400}\u{1d7cf} ₹'],
      [5, ''],
    ],
  ],
  [
    'padTo2Digits',
    padTo2Digits,
    [
      [7, '07'],
      ['123', '123'],
    ],
  ],
  [
    'boolenChecker',
    boolenChecker,
    [
      [true, true],
      ['true', true],
      ['TRUE', false],
      ['1', false],
      [1, false],
    ],
  ],
  [
    'getNumFromVersionStr',
    getNumFromVersionStr,
    [
      ['2.1.0-beta', 210],
      ['1.10.0', 1100],
      ['', Number.NaN],
      [123, 0],
    ],
  ],
  [
    'isNumeric',
    isNumeric,
    [
      ['12', true],
      [' 12 ', true],
      ['', true],
      ['0x1A', true],
      [null, true],
      ['12a', false],
      [undefined, false],
    ],
  ],
  [
    'checkIsAlphabet',
    checkIsAlphabet,
    [
      ['Ab', true],
      ['', false],
      ['a b', false],
    ],
  ],
])('%s', (_name, run, cases) => {
  // Compares the results of all cases at once, in their order. toEqual takes NaN as equal to NaN,
  // which the version case with an empty text needs.
  expect(cases.map(([given]) => run(given as never))).toEqual(cases.map(([, expected]) => expected));
});

test('getSuffix', () => {
  // The teens take "th" whatever their last digit is, also in 111 and 113, while 21, 22 and 101 go
  // by that digit. Negative numbers and fractions get "th" too: -1 is "-1th".
  const numbers = [0, 1, 2, 3, 4, 11, 12, 13, 21, 22, 101, 111, 113, -1, 1.5];
  expect(numbers.map((number) => `${number}${getSuffix(number)}`).join(' ')).toBe(
    '0th 1st 2nd 3rd 4th 11th 12th 13th 21st 22nd 101st 111th 113th -1th 1.5th',
  );
});

test('floors', () => {
  // A floor below zero is a B with its distance from the ground, so -2 is "B2"; 0 has a word of
  // its own and the rest are ordinals. The arrow hands over the floor alone, as a bare map would
  // also pass the index where the options belong.
  expect([-2, -1, 0, 1, 12, 22].map((floor) => getFloorNumber(floor))).toEqual([
    'B2',
    'B1',
    'Ground',
    '1st',
    '12th',
    '22nd',
  ]);
  // The suffix is added just as given, so it has to bring its own blank.
  expect(getFloorNumber(3, { suffix: ' Floor' })).toBe('3rd Floor');
  // One floor takes the singular word, and the next case with two floors takes the plural.
  expect(parseFloorNumbers([3])).toBe('3rd Floor');
  expect(parseFloorNumbers([0, 1])).toBe('Ground, 1st Floors');
  // The second argument is the number of floors in all and goes between the list and the word.
  expect(parseFloorNumbers([0, 1, 2], 10)).toBe('Ground, 1st, 2nd of 10 Floors');
  // An empty list still gets the blank and the plural word.
  expect(parseFloorNumbers()).toBe(' Floors');
  // Without a count the plural is chosen.
  expect(getValueStringByCount({ SINGULAR: 'home', PLURAL: 'homes' })).toBe('homes');
});
