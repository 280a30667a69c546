import { parseDateForDtMonYrNotComma } from '@tavreno/common/shared/dates/formatDate';
import { calendarDaysBetween, type OptionalTime } from '@tavreno/common/shared/dates/instant';
import { addRupeeSymbol } from '@tavreno/common/shared/format/amountText';
import { numberWithCommas } from '@tavreno/common/shared/format/numberWithCommas';

export const duruvoZivoStrings = {
  totalSaved: 'Total saved',
  subscribeNow: 'Subscribe now',
  renew: 'Renew now',
  renewAdvance: 'Renew in advance',
} as const;

/** What the subscription's sheet is opened for. */
export const TYPES = {
  onlySubscription: 'onlySubscription',
  /** With an earlier payment that is repeated. */
  rentWithSubscription: 'rentWithSubscription',
} as const;

export const knowmore = 'Know more';
export const knowMoreWithArrow = 'Know more →';
export const remainingDiscount = 'Discount left';

export const amountWithRupee = (amount: number): string => addRupeeSymbol(numberWithCommas(amount), false);

/** Before the plan is known, it is promised without sums. */
export const subscribedAndSave = (displayPrice = 0, maxSavings = 0): string =>
  displayPrice > 0 && maxSavings > 0
    ? `Subscribe for ${amountWithRupee(displayPrice)} and save up to ${amountWithRupee(maxSavings)} on a payment`
    : 'Subscribe and save on the fee of each payment';

export const getOfAmount = (total: number): string => `of ${amountWithRupee(total)}`;

/** Empty without a date that can be read. */
export const getExpiryText = (endDate: OptionalTime): string => {
  const day = parseDateForDtMonYrNotComma(endDate);
  if (!day || endDate == null) return '';
  return `${calendarDaysBetween(endDate, Date.now()) > 0 ? 'Expired' : 'Valid till'} ${day}`;
};
