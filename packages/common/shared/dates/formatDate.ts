import { instant, writeTime, type OptionalTime, type TimeValue } from './instant';

// The examples are for 5 January 2024. An absent or unreadable time gives the empty text.

/** 2024-01-05 */
export const formatDate = (time: OptionalTime): string => writeTime(time, 'YYYY-MM-DD');

/** 2024-01-05 */
export const intlDateFormat = formatDate;

/** 2024-01-05; callers tell a missing date by the record that they get back. */
export function getDateInYYYYMMDDformat(time: TimeValue): string;
export function getDateInYYYYMMDDformat<T>(time: T): string | { date: T };
export function getDateInYYYYMMDDformat(time: OptionalTime | false) {
  return time ? formatDate(time) : { date: time };
}

/** 2024-01-05, by the calendar of UTC. */
export const yyyymmddHiphenSeperated = (time: number = Date.now()): string =>
  // Unlike toISOString, this doesn't throw for an unreadable time.
  (new Date(time).toJSON() ?? '').slice(0, 10);

/** 05-01-2024 */
export const epochToDateFormat = (time: OptionalTime, separator = '-'): string =>
  writeTime(time, 'DD-MM-YYYY').split('-').join(separator);

/** 5/1/2024 */
export const getDDMMYYYYDate = (time: OptionalTime): string => writeTime(time, 'D/M/YYYY');

/** January 5, 2024 */
export const getMonthDayAndYear = (time: OptionalTime): string => writeTime(time, 'MMMM D, YYYY');

/** January 5, 2024; an absent time counts as epoch zero. */
export const getMonthDateString = (time: OptionalTime): string => getMonthDayAndYear(time ?? 0);

/** 5 January 2024 */
export const formatTimeStampToDate = (time: OptionalTime): string => writeTime(time, 'D MMMM YYYY');

/** 5 Jan'24 */
export const getHumanReadableDate = (time: OptionalTime): string => writeTime(time, "D MMM'YY");

/** 5 Jan, 2024 */
export const parseDateForDtMonYr = (time: OptionalTime): string => writeTime(time, 'D MMM, YYYY');

/** 5 Jan 2024 */
export const parseDateForDtMonYrNotComma = (time: OptionalTime): string => writeTime(time, 'D MMM YYYY');

/** 5th Jan, 2024; plain: 5 Jan 2024, or 5 Jan, 2024 with the comma. */
export const getFromattedDate = (
  time: OptionalTime,
  plain = false,
  { showCommaAfterMonth = false }: { showCommaAfterMonth?: boolean } = {},
): string => {
  if (!plain) return writeTime(time, 'Do MMM, YYYY');
  return showCommaAfterMonth ? parseDateForDtMonYr(time) : parseDateForDtMonYrNotComma(time);
};

/** 5th Jan, 2024, or "Started" for a past time unless those are written too. */
export const formattedDate = (
  time: OptionalTime,
  withoutDay = false,
  alsoPast = false,
  monthOnly = false,
  shortMonth = false,
): string => {
  const month = shortMonth ? 'MMM' : 'MMMM';
  const date = writeTime(time, (withoutDay ? '' : 'Do ') + (monthOnly ? month : 'MMM, YYYY'));
  const started = date !== '' && !alsoPast && instant(time ?? undefined).valueOf() <= Date.now();
  return started ? 'Started' : date;
};
