import dayjs, { type Dayjs } from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import { ONE_DAY } from './timeSpans';

// Writes the day of the month with its ordinal suffix ("Do").
dayjs.extend(advancedFormat);

/** A date-time, epoch milliseconds, or a date text. */
export type TimeValue = Date | number | string;
export type OptionalTime = TimeValue | null | undefined;

const CALENDAR_DAY = /^\d{4}-\d\d-\d\d$/;

/** The time value, by default now, in the device's time zone. */
export const instant = (time: TimeValue = Date.now()): Dayjs =>
  // The platform reads a bare day as midnight in UTC, which west of Greenwich is the day before.
  dayjs(typeof time === 'string' ? new Date(CALENDAR_DAY.test(time) ? `${time}T00:00` : time) : time);

/** Writes the time by a dayjs pattern; nothing for an absent or unreadable time. */
export const writeTime = (time: OptionalTime, pattern: string): string => {
  if (time == null || time === '') return '';
  const moment = instant(time);
  return moment.isValid() ? moment.format(pattern) : '';
};

/** Midnights that lie between two times; negative when the second is the earlier one. */
export const calendarDaysBetween = (from: TimeValue, to: TimeValue): number =>
  // Rounded, for a day on which the clocks change is not 24 hours long.
  Math.round(instant(to).startOf('day').diff(instant(from).startOf('day')) / ONE_DAY);
