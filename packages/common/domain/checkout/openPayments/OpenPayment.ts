import { orderPayoutStatus, orderStatus } from '../../../shared/constants/orderTypes';
import { fieldsOf } from '../../../shared/utilities/answerFields';
import type { GatewayPaymentResult } from '../gatewayContract';

/** How an order stands by what the back end says: "unknown" when it says nothing. */
export type Standing = 'paid' | 'over' | 'unpaid' | 'unknown';

/** An order that was handed to a gateway, until its payer has seen how it went. Plain data: it outlives the app. */
export interface OpenPayment<Facts extends object = object, Names extends object = object> {
  readonly id: string;
  /** Whose question it is, and whose outcome: see `createPaymentKind`. */
  readonly kind: string;
  /** Marks of the payer, and of each thing that is bought: nothing can be read from them. */
  readonly owner: string;
  readonly keys: readonly string[];
  readonly orders: readonly { readonly entityId?: unknown; readonly entityType?: unknown }[];
  /** Rupees that the gateway takes, */
  readonly total: number;
  /** and what of it reaches the payee, where that isn't all. */
  readonly amount?: number;
  /** When the pay button was pressed. */
  readonly at: number;
  /** What it is for, after the sum: "to your payee". */
  readonly what: string;
  /** The same thing may be due again within the hour's end: a second rent. */
  readonly canBeDueAgain?: boolean;
  /** What the gateway has said. Nothing, when the app ended before it could. */
  readonly reported?: 'paid' | 'failed';
  readonly result?: GatewayPaymentResult;
  readonly standing?: Standing;
  /** When the back end last said so. */
  readonly toldAt?: number;
  /** The payer knows that they may pay twice. */
  readonly isWaived?: boolean;
  /** What the outcome needs, beside names and accounts. */
  readonly facts?: Facts;
  /** They go with their payer. */
  readonly names?: Names & { readonly what?: string };
}

export const HOUR = 60 * 60 * 1000;
const MOST_AGE = 30 * 24 * HOUR;

const PAID: readonly string[] = [
  orderStatus.SUCCESS,
  orderStatus.PAYMENT_SUCCESSFUL,
  ...Object.values(orderPayoutStatus),
];
const OVER: readonly string[] = [
  'FAILED',
  orderStatus.PAYMENT_FAILED,
  orderStatus.REFUND_INITIATED,
  orderStatus.REFUND_SUCCESSFUL,
];

/** What an order's status says of its money. A real decline leaves the order open, too. */
export const standingOf = (status: unknown): Standing => {
  if (PAID.includes(String(status))) return 'paid';
  return OVER.includes(String(status)) ? 'over' : 'unpaid';
};

/** The same of the list that answers for an order. Without a list there is no answer. */
export const standingIn = (orders: unknown): Standing =>
  Array.isArray(orders) ? standingOf(fieldsOf(orders[0]).status) : 'unknown';

/**
 * What an open payment means for whoever wants to pay for the same: nothing ("free"), or it was paid, just now or
 * longer ago, or waits for its confirmation, or may still go through.
 */
export type Verdict = 'free' | 'paid' | 'paidBefore' | 'unconfirmed' | 'doubtful';

export const judge = (payment: OpenPayment, now = Date.now()): Verdict => {
  const { standing = 'unknown', reported, canBeDueAgain = false, at } = payment;
  const isOld = now - at > HOUR;
  if (standing === 'paid') return isOld ? 'paidBefore' : 'paid';
  if (standing === 'over') return 'free';
  if (reported === 'paid') return canBeDueAgain && isOld ? 'doubtful' : 'unconfirmed';
  return standing === 'unpaid' && (isOld || reported === 'failed') ? 'free' : 'doubtful';
};

/**
 * Nobody will learn any more of it, or nobody needs to. What wasn't paid soon after the press may have been since: only an
 * answer from after the hour ends it.
 */
export const isOver = ({ standing, toldAt = 0, reported, at }: OpenPayment, now = Date.now()): boolean =>
  standing === 'over' ||
  now - at > MOST_AGE ||
  (standing === 'unpaid' && reported !== 'paid' && toldAt - at > HOUR);
