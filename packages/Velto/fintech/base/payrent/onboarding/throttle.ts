let isWaiting = false;

/** Drops presses during the wait. The wait is everybody's: what is pressed twice often leads to two places. */
export const throttle =
  <Args extends unknown[]>(action: (...args: Args) => void, ms: number) =>
  (...args: Args): void => {
    if (isWaiting) return;
    isWaiting = true;
    setTimeout(() => {
      isWaiting = false;
    }, ms);
    action(...args);
  };
