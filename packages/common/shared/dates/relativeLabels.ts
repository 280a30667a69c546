import { days } from './dateNames';
import { getDifferenceOfDays } from './dateDifferences';
import { getFromattedDate } from './formatDate';
import { formatTime } from './formatTime';
import { calendarDaysBetween, instant, writeTime, type OptionalTime, type TimeValue } from './instant';
import { ONE_DAY, ONE_HOUR } from './timeSpans';

export const TIME_CONSTANT = {
  JUST_NOW: 'Just Now',
  MINS_AGO: 'mins ago',
  HOURS_AGO: 'hours ago',
} as const;

/** Just Now, 2 mins ago, 3 hours ago, and from a day on the date. */
export const timeDiff = (time: TimeValue): string => {
  const passed = Date.now() - instant(time).valueOf();
  if (passed < 120_000) return TIME_CONSTANT.JUST_NOW;
  if (passed < ONE_HOUR) return `${Math.floor(passed / 60_000)} ${TIME_CONSTANT.MINS_AGO}`;
  if (passed < ONE_DAY) return `${Math.floor(passed / ONE_HOUR)} ${TIME_CONSTANT.HOURS_AGO}`;
  return getFromattedDate(time);
};

const upToAMonthAgo = (passedDays: number): string =>
  passedDays <= 30 ? `${passedDays} days ago` : 'more than a month ago';

/** just now, 3 days ago, more than a month ago. */
export const getDateString = (time: TimeValue): string => {
  const passed = getDifferenceOfDays(time);
  if (Number.isNaN(passed)) return '';
  return passed <= 1 ? 'just now' : upToAMonthAgo(passed);
};

/** The time of day today, then a day ago, 3 days ago, more than a month ago. */
export const getNewDateString = (time: TimeValue): string => {
  const midnights = calendarDaysBetween(time, Date.now());
  if (Number.isNaN(midnights)) return '';
  // Another clock may run ahead of this one, so a later day counts as today.
  if (midnights <= 0) return formatTime(time);
  return midnights === 1 ? 'a day ago' : upToAMonthAgo(getDifferenceOfDays(time));
};

const ago = (count: number, unit: string): string =>
  count === 1 ? `a ${unit} ago` : `${count} ${unit}s ago`;

/** today, 3 days ago, a week ago, 2 months ago, 5+ years ago. */
export const getParsedDate = (time: TimeValue): string => {
  const passed = getDifferenceOfDays(time);
  if (Number.isNaN(passed)) return '';
  if (passed <= 1) return 'today';
  if (passed < 7) return ago(passed, 'day');
  if (passed < 30) return ago(Math.floor(passed / 7), 'week');
  if (passed < 360) return ago(Math.floor(passed / 30), 'month');
  const years = Math.floor(passed / 360);
  return years > 5 ? '5+ years ago' : ago(years, 'year');
};

/** Takes epoch seconds. */
export const getParsedEpochDate = (seconds: number): string =>
  getDifferenceOfDays(seconds * 1000) <= 1 ? 'Today' : getParsedDate(seconds * 1000);

/** Takes epoch seconds: today, yesterday, 20 days ago, 3 weeks ago, more than 3 months ago. */
export const parseEpochDateToString = (seconds: number): string => {
  const time = seconds * 1000;
  const midnights = calendarDaysBetween(time, Date.now());
  if (Number.isNaN(midnights)) return '';
  if (midnights <= 0) return 'today';
  if (midnights === 1) return 'yesterday';
  // Late on the day before yesterday isn't two whole days ago yet.
  const passed = Math.max(2, getDifferenceOfDays(time));
  if (passed < 21) return `${passed} days ago`;
  return passed < 90 ? ago(Math.floor(passed / 7), 'week') : 'more than 3 months ago';
};

/** Whole days, as in 3 days ago; nothing below one day. */
export const getNosOfDaysBetweenTwoDates = (later: number = Date.now(), earlier: number): string => {
  const passed = Math.floor((later - earlier) / ONE_DAY);
  return passed > 0 ? `${passed} days ago` : '';
};

const nearDay = (ahead: number, withTomorrow: boolean): string | undefined => {
  if (ahead === 0) return 'Today';
  if (ahead === -1) return 'Yesterday';
  return ahead === 1 && withTomorrow ? 'Tom' : undefined;
};

/** Fri, 5 Jan, with the name of a near day in place of the weekday: alone, or always with the date. */
export const parseDateForDaysAndMonth = (
  time: OptionalTime,
  { getTommLabel = false, getDateWithLabelAlways = false } = {},
): string => {
  const date = writeTime(time, 'D MMM');
  if (time == null || !date) return '';
  const label = nearDay(calendarDaysBetween(Date.now(), time), getTommLabel);
  if (label && !getDateWithLabelAlways) return label;
  return `${label ?? days[instant(time).day()]}, ${date}`;
};

/** Takes epoch seconds. */
export const convertUTCEpochToLocalDateString = (seconds: number): string =>
  parseDateForDaysAndMonth(seconds * 1000);

/** today, tomorrow, on 7th Jan. Nothing for a past day, nor for the midnights that part these days. */
export const isTodayOrTomo = (time: number): string => {
  const midnight = instant().startOf('day');
  const dayAfterTomorrow = midnight.add(2, 'day').valueOf();
  const tomorrow = midnight.add(1, 'day').valueOf();
  if (time > dayAfterTomorrow) return writeTime(time, '[on] Do MMM');
  if (time > tomorrow && time < dayAfterTomorrow) return 'tomorrow';
  return time > midnight.valueOf() && time < tomorrow ? 'today' : '';
};
