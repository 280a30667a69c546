import type { Dayjs } from 'dayjs';
import { instant } from '../../shared/dates/instant';

export interface DateBounds {
  minimumDate?: Date;
  maximumDate?: Date;
}

/** The date, or the bound that it lies beyond. */
export const withinBounds = (date: Date, { minimumDate, maximumDate }: DateBounds): Date => {
  if (maximumDate && date > maximumDate) return maximumDate;
  return minimumDate && date < minimumDate ? minimumDate : date;
};

/** The day of the month that `date` has, or the last one of a shorter month. */
export const sameDayIn = (month: Dayjs, date: Date): Date =>
  month.date(Math.min(date.getDate(), month.daysInMonth())).startOf('day').toDate();

/** Whether any moment of the day, month or year around `time` may be chosen. */
export const isOpen = (
  time: Dayjs,
  unit: 'day' | 'month' | 'year',
  { minimumDate, maximumDate }: DateBounds,
): boolean =>
  !(minimumDate && time.isBefore(minimumDate, unit)) && !(maximumDate && time.isAfter(maximumDate, unit));

/** The days of the month around `time` in weeks from Sunday on, with gaps where a week belongs to a neighbour too. */
export const monthWeeks = (time: Date): (Dayjs | undefined)[][] => {
  const first = instant(time).startOf('month');
  const lead = first.day();
  const weeks = Math.ceil((lead + first.daysInMonth()) / 7);
  return Array.from({ length: weeks }, (_, week) =>
    Array.from({ length: 7 }, (_day, weekday) => {
      const date = week * 7 + weekday - lead + 1;
      return date >= 1 && date <= first.daysInMonth() ? first.date(date) : undefined;
    }),
  );
};
