import { instant, type OptionalTime, type TimeValue } from './instant';

export const addDays = (time: TimeValue, n = 1): Date => instant(time).add(n, 'day').toDate();

/** Moves the given date itself one day on, keeping its time of day or to the midnight, and returns it. */
export const getNextDate = (date: Date, toMidnight = false): Date => {
  date.setDate(date.getDate() + 1);
  if (toMidnight) date.setHours(0, 0, 0, 0);
  return date;
};

/** The midnight that begins the day before. */
export const getPreviousDate = (time?: TimeValue): number =>
  instant(time).subtract(1, 'day').startOf('day').valueOf();

export const toTimestamp = (time?: TimeValue, startOfDay = false): number =>
  (startOfDay ? instant(time).startOf('day') : instant(time)).valueOf();

export const getDateInTimeStamp = (time: TimeValue): number => toTimestamp(time);

/** UTC midnight of the time's local calendar date. Epoch milliseconds aren't read: they count as now. */
export const toUTCTime = (time?: TimeValue | null): number => {
  const date = instant(time && typeof time !== 'number' ? time : undefined);
  return Date.UTC(date.year(), date.month(), date.date());
};

interface DateParts {
  date: number;
  month: string;
  year: number;
  hour: number;
  min: number;
}

type NoDateParts = { month: null; year: null } & { [Part in 'date' | 'hour' | 'min']?: undefined };

/** The parts of a time, with the full or the short name of its month. */
export const getDateObj = (time: OptionalTime | false, fullMonth = true): DateParts | NoDateParts => {
  const moment = instant(time || NaN);
  if (!moment.isValid()) return { month: null, year: null };
  return {
    date: moment.date(),
    month: moment.format(fullMonth ? 'MMMM' : 'MMM'),
    year: moment.year(),
    hour: moment.hour(),
    min: moment.minute(),
  };
};

/** The parts of a time with its month moved n on. The day stays, also where that month is shorter. */
export const getAddMonthDate = (time: OptionalTime, n = 0): DateParts | Record<string, never> => {
  const parts = getDateObj(time);
  if (!time || parts.month === null) return {};
  const month = instant(time).startOf('month').add(n, 'month');
  return { ...parts, month: month.format('MMMM'), year: month.year() };
};
