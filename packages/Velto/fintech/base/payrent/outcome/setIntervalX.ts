/** Calls again and again, `count` times in all, the first time after one `delay`. The handle ends it earlier. */
export const setIntervalX = (
  callback: () => void,
  delay: number,
  count: number,
): ReturnType<typeof setInterval> => {
  let calls = 0;
  const timer = setInterval(() => {
    calls += 1;
    if (calls >= count) clearInterval(timer);
    callback();
  }, delay);
  return timer;
};
