/*
 * Tells whether a subscription holds, with the title and colour to show for it, and writes out its
 * period. Both the verdict and the period take the end from endOf, so the date that people read is
 * the one that was judged. The state of the payment is looked at before any date.
 */
import { orderStatus } from '@tavreno/common/shared/constants/orderTypes';
import { addDays } from '@tavreno/common/shared/dates/buildDates';
import { isDateExpired } from '@tavreno/common/shared/dates/dateDifferences';
import { parseDateForDtMonYr } from '@tavreno/common/shared/dates/formatDate';
import type { OptionalTime } from '@tavreno/common/shared/dates/instant';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { MTPStrings } from './MTPStrings';
import type { TransactionOrder } from './transactionRecord';

export interface SubscriptionValidity {
  readonly title: string;
  readonly color: string;
  readonly valid: boolean;
  readonly status: 'pending' | 'failure' | 'success';
}

/**
 * In days. A validity of 3 therefore means 90 days, not three calendar months.
 */
const MONTH = 30;

/**
 * A told end wins over the reckoned one. With neither an end nor a creation time there is no end
 * at all.
 */
const endOf = (createdAt: OptionalTime, validity = 0, endDate?: OptionalTime): OptionalTime =>
  endDate ?? (createdAt == null ? undefined : addDays(createdAt, MONTH * validity));

/** Whether a subscription still holds. A failed one counts as valid: its whole quota is left. */
export const getSubscriptionValidityObject = (
  createdAt: OptionalTime,
  validity: number | undefined,
  endDate: OptionalTime = null,
  status = '',
): SubscriptionValidity => {
  if (status === orderStatus.PAYMENT_INITIATED)
    return { title: 'Payment initiated', color: COLORS.yellow7, valid: false, status: 'pending' };
  // Here valid is true although status is 'failure', so neither can be derived from the other.
  if (status === orderStatus.PAYMENT_FAILED)
    return { title: 'Payment failed', color: COLORS.red4, valid: true, status: 'failure' };
  return isDateExpired(endOf(createdAt, validity, endDate) ?? undefined)
    ? { title: MTPStrings.EXPIRED, color: COLORS.red4, valid: false, status: 'failure' }
    : { title: MTPStrings.ACTIVE, color: COLORS.green_36, valid: true, status: 'success' };
};

/** The back end tells the end under one of three names. */
const getSubscriptionEnd = (order: TransactionOrder): OptionalTime =>
  order.subscriptionEndDate ?? order.subscriptionExpectedEndDate ?? order.subscriptionExpiryDate;

/** The same answer for the card and for the details. */
export const getValidityOf = (order: TransactionOrder): SubscriptionValidity =>
  getSubscriptionValidityObject(order.createdAt, order.validity, getSubscriptionEnd(order), order.status);

/**
 * A date that formats to nothing is dropped before the join, so a single date stands without a
 * dash.
 */
export const getSubscriptionPeriod = (order: TransactionOrder): string =>
  [order.createdAt, endOf(order.createdAt, order.validity, getSubscriptionEnd(order))]
    .map(parseDateForDtMonYr)
    .filter(Boolean)
    .join(' - ');
