/*
 * Texts for the coupon history and its close button; the two expiry lines are functions, because
 * each sets a formatted date into its sentence.
 */
import { getFromattedDate } from '@tavreno/common/shared/dates/formatDate';
import type { OptionalTime } from '@tavreno/common/shared/dates/instant';

/** What came and went. */
export const couponHistoryStrings = {
  noHistory: 'Here you will see the cashback of your payments.',
  historyFailed: 'The history didn’t load',
  expired: (date: OptionalTime): string => `Expired on ${getFromattedDate(date, true)}`,
  expires: (date: OptionalTime): string => `Expires on ${getFromattedDate(date, true)}`,
  close: 'Close',
} as const;
