import { dateDiffInDays } from '@tavreno/common/shared/dates/dateDifferences';
import { instant, type OptionalTime, type TimeValue } from '@tavreno/common/shared/dates/instant';
import type { PackagePriceInfo } from '../owner/packagePrices';

const SECOND = 1000;
const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** Days, hours, minutes and seconds: 01, 02, 03 and 04. */
export const timePartsOf = (seconds: number): string[] =>
  [seconds / DAY, (seconds % DAY) / HOUR, (seconds % HOUR) / MINUTE, seconds % MINUTE].map((part) =>
    String(Math.floor(part)).padStart(2, '0'),
  );

/** The same between a time and now. The end date counts where one is asked for. */
export const getTimerDate = (start = 0, usesEndDate = false, endDate: TimeValue = ''): string[] => {
  const time = usesEndDate && endDate ? instant(endDate).valueOf() : start;
  return timePartsOf(Math.floor(Math.abs(Date.now() - time) / SECOND));
};

/** A countdown that was shown a day ago may be shown again. */
export const isNeedToResetTimer = (date: OptionalTime): boolean =>
  date != null && date !== '' && dateDiffInDays(date, Date.now()) >= 1;

/** How much lower a price is, in whole per cent. */
export const getDisPercent = (full: number, discounted: number): number =>
  full ? Math.floor(((full - discounted) * 100) / full) : 0;

/** Valid till 5 Jan 2024: so many days from today. */
export const getValidityText = (days?: number | null): string =>
  days == null ? '' : `Valid till ${instant().add(days, 'day').format('D MMM YYYY')}`;

/** Visible to 80% Buyers */
export const getVisibilityText = (
  { data, visibility }: { data?: PackagePriceInfo; visibility?: number },
  isRent = false,
): string => `Visible to ${data?.visibility || visibility || 0}% ${isRent ? 'Tenants' : 'Buyers'}`;
