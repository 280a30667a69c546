import { ONE_DAY } from '@tavreno/common/shared/dates/timeSpans';

/** A buyer gets to know their plan first. */
const SETTLED = 3 * ONE_DAY;
const PAUSE = 7 * ONE_DAY;

/** Whether it is time to offer a buyer a better plan, by when theirs began and when they last saw an offer. */
export const isTpUpgradeDue = (
  planStart: number | string | undefined,
  lastOffer: number | null,
  now = Date.now(),
): boolean => {
  const start = new Date(planStart ?? NaN).getTime();
  // The clock may have been set back.
  return now - start >= SETTLED && (lastOffer === null || Math.abs(now - lastOffer) >= PAUSE);
};
