import { calendarDaysBetween, instant } from '@tavreno/common/shared/dates/instant';

/** The last of its days. */
const LAST_DAY = 3;
const DAYS_AFTER = 7;

/** Stands for the days after a trial. */
export const TRIAL_OVER = LAST_DAY + 1;

const BARE_DAY = /^\d{4}-\d\d-\d\d$/;

/**
 * How far a trial with this end has come: its day, which is 0 when it begins, or `TRIAL_OVER` in the week after it.
 * Nothing for one of long ago.
 */
export const trialStep = (endDate: string, now: number = Date.now()): number | undefined => {
  const end = instant(endDate);
  if (!endDate || !end.isValid()) return undefined;
  const daysLeft = calendarDaysBetween(now, endDate);
  if (now < (BARE_DAY.test(endDate) ? end.endOf('day') : end).valueOf())
    return Math.max(0, LAST_DAY - daysLeft);
  return daysLeft >= -DAYS_AFTER ? TRIAL_OVER : undefined;
};
