import { consoleLine } from '../../platform/consoleLine';

/** Does a task again until it succeeds, so many times at most. Rejects with what the last try failed with. */
export const retryAsync = async <Value>(
  task: () => Promise<Value>,
  tries = 3,
  delay = 500,
): Promise<Value> => {
  let failure: unknown;
  for (let left = tries; left > 0; left -= 1) {
    try {
      return await task();
    } catch (error) {
      failure = error;
      if (left > 1) await new Promise((resolve) => setTimeout(resolve, delay));
    }
  }
  consoleLine(`Failed after ${tries} attempts:`, failure);
  throw failure;
};
