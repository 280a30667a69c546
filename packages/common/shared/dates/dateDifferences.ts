import { lastDateOfCurrentMonth } from './currentTime';
import { calendarDaysBetween, instant, type OptionalTime, type TimeValue } from './instant';
import { ONE_DAY, ONE_HOUR, ONE_WEEK } from './timeSpans';

/** Milliseconds from one time to the other; negative when the second is the earlier one. */
const span = (from: TimeValue, to: TimeValue): number => instant(to).valueOf() - instant(from).valueOf();

/** An absent time is now. */
const distanceToNow = (time: OptionalTime): number => (time == null ? 0 : Math.abs(span(time, Date.now())));

// Spans in days of 24 hours.

/** Whole days since the time; negative for a future one. */
export const getDifferenceOfDays = (time: TimeValue): number => Math.floor(span(time, Date.now()) / ONE_DAY);

export const dateDiffInDays = (a: TimeValue, b: TimeValue): number =>
  Math.floor(Math.abs(span(a, b)) / ONE_DAY);

/** Takes epoch milliseconds, also as a text. */
export const compareByCurrentData = (time: number | string): number =>
  dateDiffInDays(Number(time), Date.now());

/** From the time to the reference: begun days count, unless rounding down. */
export const getDaysDiff = (
  time: TimeValue,
  reference: TimeValue = Date.now(),
  roundDown = false,
): number => {
  const days = span(time, reference) / ONE_DAY;
  return roundDown ? Math.floor(days) : Math.ceil(days);
};

export const getDaysFromToday = (time?: TimeValue): number => Math.ceil(distanceToNow(time) / ONE_DAY);

export const numberOfDaysBetweenTwoDate = (from: TimeValue, to: TimeValue): number =>
  span(from, to) / ONE_DAY;

/** The first minus the second, both in milliseconds. */
export const numberOfDaysInMS = (a: number, b: number): number => (a - b) / ONE_DAY;

/** The hours are rounded by themselves, so just under two days is 1 day and 24 hours. */
export const getDaysHourDiff = (from: TimeValue, to: TimeValue): { days: number; hours: number } => {
  const exact = numberOfDaysBetweenTwoDate(from, to);
  const days = Math.floor(exact);
  return { days, hours: Math.round((exact - days) * 24) };
};

/** Whole hours, or the text "Less than a". */
export const getDiffInHours = (from: TimeValue, to: TimeValue): number | 'Less than a' => {
  const hours = span(from, to) / ONE_HOUR;
  return hours < 1 ? 'Less than a' : Math.floor(hours);
};

export const getTimeDiffInSeconds = (time?: OptionalTime): number => distanceToNow(time) / 1000;

// Days of the calendar, from midnight to midnight.

export const numberOfDaysBetweenTwoDateTimeStamps = calendarDaysBetween;

/** Days from today to the day that lies n days after the time. */
export const getExpiryTime = (time: TimeValue, n = 1): number => calendarDaysBetween(Date.now(), time) + n;

// What is left of the current month.

export const daysHoursRemainingInCurrentMonth = () => getDaysHourDiff(Date.now(), lastDateOfCurrentMonth());

export const getNosOfDaysLeftForMonth = (): number => getDaysDiff(Date.now(), lastDateOfCurrentMonth());

/** 0 on the last day. */
export const getRemainingDays = (): number => instant().daysInMonth() - instant().date();

// Tests.

export const checkIsMoreThanAWeek = (time: number): boolean => Date.now() - time > ONE_WEEK;

export const checkIfMoreThanXdays = (time: TimeValue, days: number): boolean =>
  distanceToNow(time) > days * ONE_DAY;

export const checkIfMoreThan90days = (time: TimeValue): boolean => checkIfMoreThanXdays(time, 90);

export const checkIfDateFallsInARange = (date: TimeValue, start: TimeValue, end: TimeValue): boolean =>
  span(start, date) >= 0 && span(date, end) >= 0;

/** Whether the time lies on a day before today. */
export const checkIsPreviousDate = (time: OptionalTime): boolean =>
  time != null && calendarDaysBetween(time, Date.now()) > 0;

/** Without a time, now is asked about, which isn't over. */
export const isDateExpired = (time?: TimeValue): boolean => time !== undefined && span(time, Date.now()) > 0;

/** Whether fewer than that many days have passed since the time in epoch seconds. */
export const getIsXDays = (seconds: number, days: number): boolean =>
  Date.now() - seconds * 1000 < days * ONE_DAY;
