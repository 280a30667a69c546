/** Runs the operation once calls have paused for so long, with what the last one was given. */
export const debounce = <Args extends unknown[]>(operation: (...args: Args) => unknown, ms: number) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return (...args: Args): void => {
    clearTimeout(timer);
    timer = setTimeout(operation, ms, ...args);
  };
};

/** Runs the operation at once, then ignores calls for so long: a double tap counts as one. */
export const leadingDebounce = <Args extends unknown[], Result>(
  ms: number,
  operation: (...args: Args) => Result,
) => {
  let resting = false;
  return (...args: Args): Result | undefined => {
    if (resting) return undefined;
    resting = true;
    setTimeout(() => {
      resting = false;
    }, ms);
    return operation(...args);
  };
};
