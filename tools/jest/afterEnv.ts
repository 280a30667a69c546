import { beforeEach, jest } from '@jest/globals';

// Not after a test: what it drew is taken down then, under the clock that it has set.
beforeEach(() => {
  jest.useRealTimers();
});
