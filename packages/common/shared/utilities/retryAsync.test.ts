/*
 * Runs retryAsync on a task that fails a set number of times, then compares the outcome, the time
 * waited and the number of calls. Fake timers move the clock as well, so the pauses take no real
 * time.
 */
import { retryAsync } from './retryAsync';

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

// Three tries have two pauses of 500 ms between them, hence 1000: none follows the last try. With
// 0 tries the task isn't called and the promise rejects with undefined.
test.each([
  { tries: 3, failures: 2, outcome: 'done', calls: 3, waited: 1000 },
  { tries: 3, failures: 9, outcome: 'failure 3', calls: 3, waited: 1000 },
  { tries: 1, failures: 9, outcome: 'failure 1', calls: 1, waited: 0 },
  { tries: 0, failures: 0, outcome: undefined, calls: 0, waited: 0 },
])('$tries tries of what fails $failures times', async ({ tries, failures, outcome, calls, waited }) => {
  const start = Date.now();
  let count = 0;
  const task = async (): Promise<string> => {
    count += 1;
    if (count <= failures) throw `failure ${count}`;
    return 'done';
  };
  // Both outcomes are handled before the timers run, so a rejection on the way isn't reported as
  // unhandled.
  const ended = retryAsync(task, tries).then(
    (value) => [value, Date.now() - start],
    (error: unknown) => [error, Date.now() - start],
  );
  await jest.runAllTimersAsync();
  expect([...(await ended), count]).toEqual([outcome, waited, calls]);
});
