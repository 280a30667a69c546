import { beforeEach, expect, jest } from '@jest/globals';

const { getState } = expect;
/** Here no test waits for a real clock. */
const isSellers = getState().testPath?.includes('/packages/seller/');

// Not after a test: what it drew is taken down then, under the clock that it has set.
beforeEach(() => {
  if (isSellers) jest.useFakeTimers();
  else jest.useRealTimers();
});
