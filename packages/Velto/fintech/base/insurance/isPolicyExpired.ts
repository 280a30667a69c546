import { calendarDaysBetween } from '@tavreno/common/shared/dates/instant';
import type { Policy } from './insuranceTypes';

/** A policy holds to the end of its last day. One without an end is live. */
export const isPolicyExpired = ({ order }: Policy): boolean =>
  order.policyEndDate != null && calendarDaysBetween(order.policyEndDate, Date.now()) > 0;
