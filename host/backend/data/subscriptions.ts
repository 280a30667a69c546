import { randomUUID } from 'node:crypto';
import type { State } from '../state';
import { orderSum } from './gatewayOrders';
import { pastRentOf } from './pastRent';
import type { Person } from './people';
import { nextId, rentDesk, type RentPayment } from './rentPayments';

const DAY = 24 * 60 * 60 * 1000;

/** What the subscription costs, in rupees, and what it takes off the fees, in percent. */
export const SUBSCRIPTION_PLAN = {
  productId: 41,
  name: 'Duruvo Zivo',
  displayPrice: 299,
  discount: 20,
  maxDiscount: 1000,
  maxSavingsOnSinglePurchase: 250,
  validityInMonths: 3,
  maxQuotaTimes: 6,
} as const;

const TYPE = 'CREDIT_PLUS_SUBSCRIPTION';

/** Who pays for it alone: it is no rent of theirs, so it isn't among the payments to repeat. */
const buyerOf = ({ id }: Pick<Person, 'id'>): string => `${id}, a subscriber`;

/** The payments in which a person has bought it alone. */
export const paidAlone = (state: State, person: Person): RentPayment[] =>
  rentDesk(state).payments.filter(({ payer, paidAt }) => payer === buyerOf(person) && paidAt !== undefined);

/** When it was last bought since the start, alone or with a rent. */
const boughtAt = (state: State, person: Person): number | undefined =>
  [...paidAlone(state, person), ...rentDesk(state).payments.filter(({ payer }) => payer === person.id)]
    .filter(({ parts }) => parts.some(({ entityType }) => entityType === TYPE))
    .flatMap(({ paidAt = [] }) => paidAt)
    .sort((one, other) => other - one)[0];

export const hasSubscription = (state: State, person: Person): boolean =>
  boughtAt(state, person) !== undefined;

/** The fee of a subscriber, in whole rupees, and of who becomes one with this payment. */
export const withSubscription = (state: State, person: Person, fee: number, percent = 0): number => {
  const discount = hasSubscription(state, person) ? SUBSCRIPTION_PLAN.discount : percent;
  return discount > 0 ? Math.floor((fee * (100 - discount)) / 100) : fee;
};

/** Who has paid for months had it before: it ran out ten days before the start. */
const OLD = { daysAgo: 10, savings: 1110 };

/** The plan, with what a person has of it. */
export const subscriptionOf = (state: State, person: Person) => {
  const start = boughtAt(state, person);
  const hadIt = pastRentOf(state, person).some(({ status }) => status === 'success');
  const oldEnd = hadIt ? Date.now() - OLD.daysAgo * DAY : null;
  return {
    ...SUBSCRIPTION_PLAN,
    isNewAppSubscribedUser: true,
    subscribed: start !== undefined,
    endDate: start === undefined ? oldEnd : start + SUBSCRIPTION_PLAN.validityInMonths * 30 * DAY,
    usedDiscount: 0,
    totalSavings: hadIt ? OLD.savings : 0,
    renewInAdvance: false,
  };
};

export const orderAlone = (state: State, person: Person): RentPayment => {
  const amount = orderSum(state, SUBSCRIPTION_PLAN.displayPrice);
  const order: RentPayment = {
    payer: buyerOf(person),
    payeeName: '',
    payeeAccount: { accountType: 'UPI', upi: 'plans@tavreno' },
    payerName: person.name,
    categoryId: 0,
    amount,
    fee: 0,
    coupons: [],
    parts: [{ entityId: nextId(state), entityType: TYPE, amount }],
    gateway: 'RAZORPAY',
    gatewayOrderId: `order_${randomUUID()}`,
  };
  rentDesk(state).payments.push(order);
  return order;
};
