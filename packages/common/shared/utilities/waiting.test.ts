/*
 * Checks the helpers that put a call off, limit how often it runs or wait for an answer. The fake
 * clock starts at 0, so the times of calls and runs can be read as plain milliseconds. The last
 * test does without the clock: there the epic settles each promise itself.
 */
import { createPromiseDispatch, wrapperDispatchedPromise, type Waiting } from './createPromiseDispatch';
import { debounce, leadingDebounce } from './debounce';
import { delayedPromise, selfClearTimeout } from './selfClearTimeout';

beforeEach(() => {
  jest.useFakeTimers({ now: 0 });
});

/** Calls at these times, and tells when the operation ran with what. */
const callAt = (times: number[], call: (time: number) => void): void => {
  // The times count from 0 and must not go down, since the clock moves on by the difference to the
  // present one.
  for (const time of times) {
    jest.advanceTimersByTime(time - Date.now());
    call(time);
  }
  // Lets a call that is still pending run before the results are compared.
  jest.runAllTimers();
};

test('debounce waits for a pause and keeps the last call', () => {
  const ran: number[][] = [];
  callAt(
    [0, 100, 200],
    debounce((time: number) => ran.push([time, Date.now()]), 300),
  );
  // Each call starts the 300 ms anew, so only the one made at 200 runs, at 500 and with its own
  // argument.
  expect(ran).toEqual([[200, 500]]);
});

test('leadingDebounce takes the first call and rests', () => {
  const results: (number | undefined)[] = [];
  const tap = leadingDebounce(1000, (time: number) => time);
  callAt([0, 400, 1100], (time) => results.push(tap(time)));
  // The call at 0 runs at once and returns its result. The one at 400 falls into the 1000 ms of
  // rest and gives undefined, and 1100 is past it.
  expect(results).toEqual([0, undefined, 1100]);
});

test('a single wait ends by itself or is called off', async () => {
  const [ran, calledOff, waited] = [jest.fn(), jest.fn(), jest.fn()];
  // Given no time, it waits for the default of 800 ms, one more than the clock is moved first.
  selfClearTimeout(ran);
  clearTimeout(selfClearTimeout(calledOff, 10));
  void delayedPromise(799).then(waited);
  // The async form also lets promise callbacks run, without which the then of the delayed promise
  // wouldn't have been called yet.
  await jest.advanceTimersByTimeAsync(799);
  expect(waited).toHaveBeenCalled();
  expect(ran).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(ran).toHaveBeenCalledTimes(1);
  expect(calledOff).not.toHaveBeenCalled();
});

/**
 * Declares what the caller gives and what kind of answer comes back; the reject that the epic uses
 * comes from Waiting.
 */
interface Question extends Waiting {
  id: number;
  resolve(answer: string): void;
}

test('an action carries the promise that its epic settles', async () => {
  const ask = (payload: Question) => ({ type: 'ASK', payload });
  const epic = ({ payload }: ReturnType<typeof ask>): void => {
    // An id above 0 gets its answer, and 0 takes the way of failure.
    if (payload.id > 0) payload.resolve(`answer ${payload.id}`);
    else payload.reject(new Error('no'));
  };
  // The caller passes the id alone, yet the epic finds resolve and reject in the same payload.
  const answer: string = await createPromiseDispatch(ask, epic, { id: 1 });
  expect(answer).toBe('answer 1');
  await expect(createPromiseDispatch(ask, epic, { id: 0 })).rejects.toThrow('no');
  await expect(wrapperDispatchedPromise(({ resolve }) => resolve('done'))).resolves.toBe('done');
  // @ts-expect-error The question's id is missing.
  void createPromiseDispatch(ask, () => {});
});
