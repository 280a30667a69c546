import { instant, writeTime } from '@tavreno/common/shared/dates/instant';

/** The store keeps days as 2027-01-31. */
export const uploadDates = {
  /** A picked day, as 31-01-2027. */
  parseDate: (picked: string): Date => {
    const [day = 1, month = 1, year = 1970] = picked.split('-').map(Number);
    return new Date(year, month - 1, day);
  },
  formatDateForStore: (date: Date): string => writeTime(date, 'YYYY-MM-DD'),
  /** 31 Jan 2027 */
  formatDate: (stored: string): string => writeTime(stored, 'D MMM YYYY'),
  /** Today, before a day is chosen. */
  parseDateString: (stored: string): Date => (stored ? instant(stored).toDate() : new Date()),
  getMinimumDate: (): Date => instant().startOf('day').toDate(),
};
