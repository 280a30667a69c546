import { calendarDaysBetween, instant, writeTime } from '@tavreno/common/shared/dates/instant';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { getStartOfPeriod } from '../../leadDates';

/** The days whose leads are taken along. */
export interface ExportPeriod {
  /** One of `TIME_PERIOD`. */
  readonly period: string;
  /** Of days that were chosen one by one. */
  readonly from?: Date;
  readonly to?: Date;
}

export const isCustomDateSelected = ({ period }: ExportPeriod): boolean =>
  period === SELLER_CONSTANTS.CUSTOM_DATE;

/** In milliseconds, from the first moment of the first day to the last one. */
export const momentsOf = (chosen: ExportPeriod): { start: number; end: number } => {
  const { period, from, to } = chosen;
  return isCustomDateSelected(chosen) && from && to
    ? { start: instant(from).startOf('day').valueOf(), end: instant(to).endOf('day').valueOf() }
    : { start: getStartOfPeriod(period), end: Date.now() };
};

const inSeconds = (time: number): string => String(Math.round(time / 1000));

/** As a mail wants it. No rounding takes it into the next day. */
export const mailedPeriod = (chosen: ExportPeriod): { start_time: string; end_time: string } => {
  const { start, end } = momentsOf(chosen);
  return { start_time: inSeconds(start), end_time: String(Math.floor(end / 1000)) };
};

/** As a download wants it: 2025-03-31 */
export const downloadedPeriod = (chosen: ExportPeriod): { start_time: string; end_time: string } => {
  const { start, end } = momentsOf(chosen);
  const [start_time, end_time] = [start, end].map((time) => writeTime(time, 'YYYY-MM-DD'));
  return { start_time: start_time ?? '', end_time: end_time ?? '' };
};

export const getDiffOfNumberOfDays = (start: string, end: string): number => calendarDaysBetween(start, end);

/** What stands against the days that were chosen: nothing, also while one is missing. */
export const hasInvalidDays = ({ from, to }: ExportPeriod): boolean =>
  Boolean(from && to && instant(to).isBefore(from, 'day'));

export const monthDiff = ({ from, to }: ExportPeriod): number =>
  from && to ? instant(to).diff(instant(from), 'month', true) : 0;

export const isPeriodComplete = (chosen: ExportPeriod): boolean =>
  !isCustomDateSelected(chosen) || Boolean(chosen.from && chosen.to && !hasInvalidDays(chosen));

/** As analytics hears it. */
export const periodLabel = (chosen: ExportPeriod) => {
  const { start_time, end_time } = downloadedPeriod(chosen);
  return isCustomDateSelected(chosen)
    ? { type: 'custom', value: [start_time, end_time] }
    : { type: 'fixed', value: chosen.period.toLowerCase().split(' ').slice(0, 2).join('_') };
};
