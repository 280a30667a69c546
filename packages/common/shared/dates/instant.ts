import dayjs, { type Dayjs } from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import { ONE_DAY } from './timeSpans';

// Writes the day of the month with its ordinal suffix ("Do").
dayjs.extend(advancedFormat);

/** A date-time, epoch milliseconds (also written out), or a date text. */
export type TimeValue = Date | number | string;
export type OptionalTime = TimeValue | null | undefined;

const CALENDAR_DAY = /^\d{4}-\d\d-\d\d$/;
/** Longer than a year or a day could be. */
const MILLISECONDS = /^\d{9,}$/;

const readText = (text: string): Date => {
  if (MILLISECONDS.test(text)) return new Date(Number(text));
  // The platform reads a bare day as midnight in UTC, which west of Greenwich is the day before.
  return new Date(CALENDAR_DAY.test(text) ? `${text}T00:00` : text);
};

/** The time value, by default now, in the device's time zone. */
export const instant = (time: TimeValue = Date.now()): Dayjs =>
  dayjs(typeof time === 'string' ? readText(time) : time);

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
