import { getFromattedDate } from '@tavreno/common/shared/dates/formatDate';
import type { OptionalTime } from '@tavreno/common/shared/dates/instant';

/** Texts of the offers and coupons beside a payment. */
export const offerStrings = {
  // Coupons for the payment at hand
  yourCoupons: 'Your coupons',
  noCoupons: 'You have no coupons now. Cashback of your payments comes as coupons.',
  couponsFailed: 'Your coupons didn’t load',
  feeFailed: 'We couldn’t check the new total. Please try again.',
  apply: 'Apply',
  remove: 'Remove',
  showMore: 'Show more',
  off: (amount: string): string => `${amount} off the fee`,
  validTill: (date: OptionalTime): string => `Valid till ${getFromattedDate(date, true)}`,

  // Offers of brands
  offersFailed: 'The offers didn’t load',
  terms: 'How it works',
} as const;
