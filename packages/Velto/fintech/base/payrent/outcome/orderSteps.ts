/*
 * Turns the back end's list of order steps into typed records and finds the words for them.
 * readSteps drops entries that have no state, and getStepText picks a table by the order type and
 * the static flag. A state that the chosen table lacks gives an empty text, not an error.
 */
import { orderTypes } from '@tavreno/common/shared/constants/orderTypes';
import type { OptionalTime } from '@tavreno/common/shared/dates/instant';
import { fieldsOf, numberIn } from '@tavreno/common/shared/utilities/answerFields';

/** A step of an order, as the back end lists it. */
export interface OrderStep {
  readonly stateId: number;
  /** Its text is the app's own. */
  readonly static?: boolean;
  /** When it was reached. */
  readonly date?: OptionalTime;
  readonly statusId?: number;
}

/**
 * A null holds the place of a missing step; readSteps itself makes none.
 */
export type OrderSteps = readonly (OrderStep | null)[];

/** What has no state is no step. */
export const readSteps = (steps: unknown): OrderStep[] =>
  (Array.isArray(steps) ? steps : []).map(fieldsOf).flatMap((step) => {
    const { date } = step;
    const stateId = numberIn(step.stateId);
    // The empty array makes flatMap drop the entry, so later steps move up: three entries with the
    // second lacking a state come out as two.
    if (stateId === undefined) return [];
    return {
      stateId,
      static: step.static === true,
      date: typeof date === 'number' || typeof date === 'string' ? date : undefined,
      statusId: numberIn(step.statusId),
    };
  });

const RENT_STATES: Readonly<Record<number, string>> = {
  1: 'Payment initiated by You',
  2: 'Payment received by Tavreno',
  3: 'Payment initiated to Beneficiary',
  4: 'Payment processed to Beneficiary',
  6: 'Order Processed',
  10: 'Refund Initiated',
  11: 'Refund Processed',
};

const PROTECTION_STATES: Readonly<Record<number, string>> = {
  1: 'Payment Initiated by You',
  2: 'Payment Received by Tavreno',
  6: 'Certificate Generated',
  10: 'Refund Initiated',
  11: 'Refund Processed',
};

const PROTECTIONS: readonly string[] = [orderTypes.RENT_PROTECT, orderTypes.CYBER_INSURANCE];

/**
 * The table is built at each call because two of its texts hold the name.
 */
export const getStaticStateText = (stateId: number, landlordName = ''): string => {
  const texts: Readonly<Record<number, string>> = {
    1: 'Payment Received by Tavreno',
    2: `Message sent to ${landlordName}`,
    3: 'Rent is mostly transferred in a few seconds. But can take up to 2 days.',
    4: 'Payment initiated',
    5: `${landlordName} will receive rent amount within 2 working days`,
  };
  return texts[stateId] ?? '';
};

/** What a step says. Those of a protection are never the app's own. */
export const getStepText = (step: OrderStep, orderType?: string, landlordName?: string): string => {
  // State 3 gives a protection an empty text, though rent has words for it.
  if (orderType && PROTECTIONS.includes(orderType)) return PROTECTION_STATES[step.stateId] ?? '';
  // The flag changes the meaning of a number: state 2 is the message sent when static, otherwise
  // the payment received.
  return step.static ? getStaticStateText(step.stateId, landlordName) : (RENT_STATES[step.stateId] ?? '');
};
