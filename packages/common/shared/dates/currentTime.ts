import { instant } from './instant';
import { ONE_DAY } from './timeSpans';

export const getCurrentDate = (): Date => new Date();

export const getCurrentTime = (): number => Date.now();

/** The start of the current minute, in epoch seconds. */
export const getCurrentTimeInSeconds = (): number => Math.floor(Date.now() / 60_000) * 60;

/** ISO text without a fraction of a second. */
export const getCurrentUTCTime = (): string => `${new Date().toISOString().slice(0, 19)}Z`;

export const getCurrentMonth = (): string => instant().format('MMMM');

export const getNextMonth = (): string => instant().add(1, 'month').format('MMMM');

/** As in Jan '24. */
export const getCurrentMonthWithYear = (): string => instant().format("MMM 'YY");

/** The last second of the current month. */
export const lastDateOfCurrentMonth = (): Date => instant().endOf('month').startOf('second').toDate();

/** In epoch seconds. */
export const getPreviousYearDateInEpoch = (): number =>
  Math.round(instant().subtract(1, 'year').valueOf() / 1000);

export const secondsFiveDaysBefore = (): number => (Date.now() - 5 * ONE_DAY) / 1000;
