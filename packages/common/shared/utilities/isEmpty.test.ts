import { isEmpty } from './isEmpty';

test.each([
  [undefined, true],
  [null, true],
  ['', true],
  [[], true],
  [{}, true],
  [new Set(), true],
  [0, false],
  [false, false],
  [' ', false],
  [new Date(0), false],
  [{ a: undefined }, false],
])('isEmpty(%p) is %p', (value, expected) => {
  expect(isEmpty(value)).toBe(expected);
});
