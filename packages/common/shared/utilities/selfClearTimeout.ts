import { EMPTY_STATE } from '../constants/EMPTY_STATE';

/** One call, later. The handle cancels it before it runs. */
export const selfClearTimeout = (
  callback: () => void = EMPTY_STATE.METHOD,
  ms = 800,
): ReturnType<typeof setTimeout> => setTimeout(callback, ms);

export const delayedPromise = (ms: number): Promise<void> =>
  new Promise((resolve) => {
    setTimeout(resolve, ms);
  });
