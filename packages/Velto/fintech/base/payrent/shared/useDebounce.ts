import { useEffect, useState } from 'react';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { debounce } from '@tavreno/common/shared/utilities/debounce';

type Callback<Args extends unknown[]> = (...args: Args) => unknown;

const createHeldDebounce = <Args extends unknown[]>(ms: number) => {
  let held: Callback<Args> | undefined;
  return {
    run: debounce((...args: Args) => held?.(...args), ms),
    hold: (callback?: Callback<Args>): void => {
      held = callback;
    },
  };
};

/**
 * The same function for as long as the screen stands. It runs the callback of the latest drawing, once calls have paused
 * for so long, and not at all when the screen has gone.
 */
export const useDebounce = <Args extends unknown[]>(
  callback: Callback<Args> = EMPTY_STATE.METHOD,
  ms = 800,
): ((...args: Args) => void) => {
  const [{ run, hold }] = useState(() => createHeldDebounce<Args>(ms));
  useEffect(() => {
    hold(callback);
    return () => hold();
  }, [hold, callback]);
  return run;
};
