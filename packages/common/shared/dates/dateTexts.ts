import { months } from './dateNames';
import { instant, writeTime } from './instant';

// Dates that arrive as texts in a fixed order of their fields.

/** Reads day, month and year, then hour, minute and second if given, whatever separates them. */
export const fromDayMonthYear = (text: string | null | undefined): Date => {
  const [day = NaN, month = NaN, year = NaN, hour = 0, minute = 0, second = 0] = (text ?? '')
    .split(/\D+/)
    .map(Number);
  return new Date(year, month - 1, day, hour, minute, second);
};

/** 2024-01-05, with or without a time after it, becomes 05/01/2024. */
export const formatDateInDDMMYYYY = (text: string | null | undefined): string => {
  const [date = ''] = (text ?? '').split(/[ T]/, 1);
  return date.split('-').reverse().join('/');
};

export const formatDateInDDMMYYYYdash = formatDateInDDMMYYYY;

export const getFormattedDateInDDMMYYYYFromYYYYMMDD = formatDateInDDMMYYYY;

/** 05-01-2024 becomes 05 jan'24. */
export const getdateMonthWithYear = (text: string | null | undefined): string => {
  const [, day, month, year] = /^(\d{1,2})-(\d{1,2})-\d\d(\d\d)$/.exec(text ?? '') ?? [];
  const name = months[Number(month) - 1];
  return name ? `${day} ${name.toLowerCase()}'${year}` : '';
};

/** Jan 5, or with the year Jan 5, 2024. The same day of any year reads "Today". */
export const parseDateForMonthAndDays = (text: unknown, withYear = false): string => {
  if (typeof text !== 'string') return '';
  const [date] = text.split(' ', 1);
  const monthAndDay = writeTime(date, 'MMM D');
  if (monthAndDay === instant().format('MMM D')) return 'Today';
  return withYear ? writeTime(date, 'MMM D, YYYY') : monthAndDay;
};

/** A text as 05-01-2024 09:07:45, in epoch seconds. */
export const convertDateStringToUnixTimestamp = (text: string): number =>
  Math.floor(fromDayMonthYear(text).getTime() / 1000);

interface DateOfCreation {
  /** Day, month and year joined by "/". */
  createDate: string | null | undefined;
}

/** 5/1/2024 becomes 7 January. */
export const formatTimeAndDatePlusTwoDays = ({ createDate }: DateOfCreation): string =>
  writeTime(instant(fromDayMonthYear(createDate)).add(2, 'day').toDate(), 'D MMMM');

/** Whether the day that many days after the creation has begun. */
export const isGivenDateisPassed = ({ createDate, days = 0 }: DateOfCreation & { days?: number }): boolean =>
  instant(fromDayMonthYear(createDate)).add(days, 'day').valueOf() <= Date.now();
