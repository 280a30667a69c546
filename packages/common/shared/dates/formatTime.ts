import { days } from './dateNames';
import { formattedDate } from './formatDate';
import { calendarDaysBetween, instant, writeTime, type OptionalTime, type TimeValue } from './instant';

// The examples are for Friday 5 January 2024 at 09:07.

/** 9:07 AM, or the time of day that many hours later. */
export const formatTime = (time: TimeValue, hoursToAdd = 0): string =>
  writeTime(instant(time).add(hoursToAdd, 'hour').valueOf(), 'h:mm A');

/** 09:07 AM */
export const getLocalDateTime = (time: OptionalTime): string => writeTime(time, 'hh:mm A');

/** Fri Jan 05 2024, 09:07 AM */
export const getDayMonthDateYearTime = (time: OptionalTime): string | null => {
  if (time == null || time === '') return null;
  const date = writeTime(time, 'MMM DD YYYY, hh:mm A');
  return date && `${days[instant(time).day()]} ${date}`;
};

/** 09:07 AM on 5th Jan, 2024 */
export const getPaymentTimeString = (time: OptionalTime): string => {
  const clock = getLocalDateTime(time);
  return clock && `${clock} on ${formattedDate(time, false, true)}`;
};

/** 9:07 AM today, on any other day 5th January, 9:07 AM. */
export const formatTimestampNew = (time: TimeValue): string =>
  writeTime(time, calendarDaysBetween(time, Date.now()) === 0 ? 'h:mm A' : 'Do MMMM, h:mm A');

/** 125 minutes read " 2 hours, 5 mins"; whole hours stay in minutes. The text follows a label, hence its leading blank. */
export const getEstimatedTime = (minutes: number): string => {
  const hours = Math.floor(minutes / 60);
  const rest = minutes % 60;
  return hours && rest ? ` ${hours} hours, ${rest} mins` : ` ${minutes} mins`;
};

/** The time between two instants in either order, as in 2 hrs 5 mins. A begun minute counts. */
export const getDiffInHrMnTime = (from: TimeValue, to: TimeValue): string => {
  const minutes = Math.ceil(Math.abs(instant(to).diff(instant(from))) / 60_000);
  if (Number.isNaN(minutes)) return '';
  const count = (amount: number, unit: string) => `${amount} ${unit}${amount === 1 ? '' : 's'}`;
  const hours = Math.floor(minutes / 60);
  const rest = minutes % 60;
  if (!hours) return count(rest, 'min');
  return rest ? `${count(hours, 'hr')} ${count(rest, 'min')}` : count(hours, 'hr');
};
