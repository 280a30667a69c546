/*
 * Builds the list of a payer's orders from several sources: rent and maintenance from before the
 * start, a fixed set of other orders, policies, plans, and payments made since. `historyOf` brings
 * them into one shape, in which `orderStatus` tells how far the money has come, and sorts them.
 * What a payer does later is kept apart in the state: `cancelPolicy` notes a time and
 * `giveAccount` an account. The orders are rebuilt at each call and read those notes, so a change
 * shows the next time the history is asked for.
 */
import type { State } from '../state';
import { boughtPoliciesOf } from './insuranceOrders';
import type { Order } from './orders';
import { pastRentOf } from './pastRent';
import { maintenanceOf } from './payer';
import type { Person } from './people';
import { planHistoryOf } from './premiumBuyers';
import { between } from './random';
import { orderOf } from './rentOrders';
import { accountOf, ADD_ON_PRICES, rentDesk, type PayeeAccount } from './rentPayments';
import { paidAlone } from './subscriptions';

const MINUTE = 60 * 1000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** How a step of the money stands. */
const PENDING = 1;
const DONE = 2;
const FAILED = 3;

interface Step {
  stateId: number;
  statusId: number;
  date?: number | null;
}

export interface HistoryOrder {
  /**
   * A number or a string, which is why the cancelled policies are looked up by `String(id)`.
   */
  id: number | string;
  orderId: number | string;
  orderType: string;
  status: string;
  amount: number;
  createdAt: number;
  orderStatus: Step[];
  rentTypeId?: number;
  convenienceFees?: number;
  totalPremiumAmount?: number;
  policyNumber?: string;
  policyStartDate?: number;
  /**
   * Fields beyond those above are unknown to the compiler, so they need a check or a cast before
   * use.
   */
  [more: string]: unknown;
}

interface GivenAccount {
  accountNumber: string;
  ifscCode: string;
  /**
   * In milliseconds; the trial of the account is counted from here.
   */
  at: number;
}

/**
 * `startedAt` is taken once and then stays, so the made-up orders keep their dates between calls,
 * and a policy that lies ahead does begin as time passes.
 */
const createChanges = () => ({
  startedAt: Date.now(),
  /** Cancelled policies, with the time. */
  cancelled: new Map<string, number>(),
  /** The accounts that were given for a failed payout, oldest first. */
  accounts: new Map<string, GivenAccount[]>(),
});

/** What payers have done about their orders since the start. */
const changesOf = (state: State) => state.own(createChanges);

/** A tiny transfer takes so long. The bank refuses the first account that is given for a payout. */
const TRIAL = 6000;

/**
 * The state follows from the clock and the number of accounts, with no timer. The first account is
 * PENDING for 6 seconds and then FAILED; a second one is PENDING again and then COMPLETED.
 */
export const trialOf = (state: State, id: string): 'NONE' | 'PENDING' | 'FAILED' | 'COMPLETED' => {
  const given = changesOf(state).accounts.get(id) ?? [];
  const last = given.at(-1);
  if (!last) return 'NONE';
  if (Date.now() < last.at + TRIAL) return 'PENDING';
  return given.length === 1 ? 'FAILED' : 'COMPLETED';
};

const step = (stateId: number, statusId: number, date: number | null): Step => ({ stateId, statusId, date });

/** The ways that money can take. */
const WAYS: Readonly<Record<string, (at: number) => Step[]>> = {
  // A step that hasn't been reached has no date; here the first one is already under way, so it
  // has.
  PAYMENT_INITIATED: (at) => [step(1, PENDING, at), step(2, PENDING, null)],
  PAYMENT_FAILED: (at) => [step(1, DONE, at), step(2, FAILED, at + MINUTE)],
  PAYMENT_SUCCESSFUL: (at) => [step(1, DONE, at), step(2, DONE, at), step(3, PENDING, null)],
  // The payout is late.
  PAYOUT_INITIATED: (at) => [step(1, DONE, at), step(2, DONE, at), step(3, DONE, at), step(4, PENDING, null)],
  // The last step comes an hour after the payment, whether it succeeds or fails.
  PAYOUT_SUCCESSFUL: (at) => [
    step(1, DONE, at),
    step(2, DONE, at),
    step(3, DONE, at),
    step(4, DONE, at + HOUR),
  ],
  PAYOUT_FAILED: (at) => [
    step(1, DONE, at),
    step(2, DONE, at),
    step(3, DONE, at),
    step(4, FAILED, at + HOUR),
  ],
  // Refunds turn off after step 2: the steps 10 and 11 take the place of 3 and 4.
  REFUND_INITIATED: (at) => [
    step(1, DONE, at),
    step(2, DONE, at),
    step(10, DONE, at + HOUR),
    step(11, PENDING, null),
  ],
  REFUND_SUCCESSFUL: (at) => [
    step(1, DONE, at),
    step(2, DONE, at),
    step(10, DONE, at + HOUR),
    step(11, DONE, at + 5 * DAY),
  ],
};

/**
 * A status without a way gives no steps. SUCCESS is one of them, so policies bring their own steps
 * and the other orders with that status have none.
 */
const wayOf = (status: string, at: number): Step[] => WAYS[status]?.(at) ?? [];

const FAILURES = ['PAYMENT_FAILED', 'REFUND_SUCCESSFUL', 'REFUND_INITIATED'] as const;

const statusOfRent = (state: State, { id, status }: Order, index: number): string => {
  // Checked before the order's own status, so that the first rent fails at the bank whatever it
  // was before, until a second account has passed its trial.
  if (index === 0 && state.choice('returned') === 'bank')
    return trialOf(state, id) === 'COMPLETED' ? 'PAYOUT_SUCCESSFUL' : 'PAYOUT_FAILED';
  if (status === 'pending') return 'PAYOUT_INITIATED';
  // Nine places in a row share a kind of failure: 0 to 8 PAYMENT_FAILED, 9 to 17
  // REFUND_SUCCESSFUL, 18 to 26 REFUND_INITIATED, then from the beginning.
  return status === 'failed'
    ? (FAILURES[Math.floor(index / 9) % 3] ?? 'PAYMENT_FAILED')
    : 'PAYOUT_SUCCESSFUL';
};

/** The months of rent before the start. */
const rentsOf = (state: State, person: Person): HistoryOrder[] =>
  pastRentOf(state, person).map((order, index) => {
    const landlord = state.people.find(({ id }) => id === order.payee);
    // The account given last replaces the landlord's own, even while its trial is still running.
    const given = changesOf(state).accounts.get(order.id)?.at(-1);
    const status = statusOfRent(state, order, index);
    const own = landlord && accountOf(landlord);
    const account: PayeeAccount = {
      accountType: 'BANK_TRANSFER',
      ifscCode: given?.ifscCode ?? own?.ifscCode ?? '',
      accountNumber: given?.accountNumber ?? own?.accountNumber ?? '',
    };
    // Drawn from the order's id, so that the receipt, the transfer and the payment show the same
    // number at each call.
    const number = 610_000 + between(0, 99_999, order.id);
    // The places 1, 5, 9 and so on have a discount. At place 5, a rent of 20,000 with a fee of 200
    // comes to 20,150 in all.
    const discount = index % 4 === 1 ? 50 : 0;
    // A transfer number appears only once the payout has arrived, and card details only if a card
    // was used.
    return {
      id: order.id,
      orderId: number,
      transactionUuid: order.id,
      orderType: 'TAVRENO_RENT',
      status,
      amount: order.rent,
      convenienceFees: order.fee,
      discounts: { appliedDiscounts: discount ? [{ displayName: 'Flash Discount', amount: discount }] : [] },
      totalAmount: order.rent + order.fee - discount,
      rentTypeId: 1,
      paymentDate: order.paidAt,
      createdAt: order.paidAt,
      tenantName: person.name,
      landlordName: landlord?.name ?? '',
      landLordbankAccounts: account,
      ...(status === 'PAYOUT_SUCCESSFUL' && { utr: `TVR${number}` }),
      paymentModeId: order.mode === 'Credit card' ? 2 : order.mode === 'UPI' ? 4 : 3,
      paymentResponse: {
        gatewayPaymentId: `pay_${number}`,
        ...(order.mode === 'Credit card' && {
          paymentCardDto: {
            cardType: 'credit',
            cardNetwork: 'Visa',
            last4: String(between(1000, 9999, person.id)),
          },
        }),
      },
      orderStatus: wayOf(status, order.paidAt),
    };
  });

/** What the payer pays the society of the house. */
const maintenancesOf = (state: State, person: Person): HistoryOrder[] =>
  pastRentOf(state, person)
    .filter(({ status }) => status === 'success')
    .map((rent, index) => {
      // Each successful rent has one payment of this kind. The places are counted after the
      // filter, and 0, 3, 6 and so on are paid from the wallet.
      const { id, payeeName, account, categoryId, amount, fee, paidAt } = maintenanceOf(person, rent);
      const orderId = 510_000 + between(0, 99_999, id);
      return {
        id,
        orderId,
        orderType: 'TAVRENO_RENT',
        status: 'PAYOUT_SUCCESSFUL',
        amount,
        convenienceFees: fee,
        totalAmount: amount + fee,
        rentTypeId: categoryId,
        paymentDate: paidAt,
        createdAt: paidAt,
        tenantName: person.name,
        landlordName: payeeName,
        landLordbankAccounts: account,
        utr: `TVR${orderId}`,
        ...(index % 3 === 0 && { paymentModeId: 8, walletName: 'Tavreno Wallet' }),
        paymentResponse: { gatewayPaymentId: `pay_${orderId}` },
        orderStatus: wayOf('PAYOUT_SUCCESSFUL', paidAt),
      };
    });

/** One order of each kind that isn't rent, in its several states. Those who have never paid have none. */
const othersOf = (state: State, person: Person): HistoryOrder[] => {
  const { startedAt, cancelled } = changesOf(state);
  // Each person has a block of 20 ids, so an index below has to stay under 20 and be used once. A
  // draw of 7 gives 800,140, and the third order is 800,143.
  const first = 800_000 + between(0, 9999, person.id) * 20;
  // `more` is spread last and can replace any field, even the steps that follow from the status.
  const order = (
    index: number,
    orderType: string,
    days: number,
    amount: number,
    status: string,
    more: Partial<HistoryOrder> = {},
  ): HistoryOrder => {
    // Days may be fractions: 0.5 is twelve hours before the start.
    const createdAt = startedAt - days * DAY;
    return {
      id: first + index,
      orderId: first + index,
      orderType,
      status,
      amount,
      totalAmount: amount,
      createdAt,
      userDto: { fullName: person.name },
      paymentDto: { payerDetail: { phone: person.phone } },
      paymentModeId: 2,
      orderStatus: wayOf(status, createdAt),
      ...more,
    };
  };
  const policy = (
    index: number,
    orderType: keyof typeof ADD_ON_PRICES | 'DEVICE_PROTECT',
    days: number,
    startsIn: number,
    more: Partial<HistoryOrder> = {},
  ): HistoryOrder => {
    // Must be the same key as in `cancelPolicy`, otherwise a cancelled policy would go on as if
    // nothing had happened.
    const cancelledAt = cancelled.get(String(first + index));
    const price = orderType === 'DEVICE_PROTECT' ? 299 : ADD_ON_PRICES[orderType];
    const bought = startedAt - days * DAY;
    // The changed status also keeps a policy from being cancelled twice, because `cancelPolicy`
    // accepts only SUCCESS.
    return order(index, orderType, days, price, cancelledAt ? 'REFUND_INITIATED' : 'SUCCESS', {
      totalPremiumAmount: price,
      policyNumber: `POL${first + index}`,
      policyStartDate: startedAt + startsIn * DAY,
      policyEndDate: startedAt + (startsIn + 30) * DAY,
      orderStatus: cancelledAt
        ? [step(1, DONE, bought), step(2, DONE, bought), step(10, DONE, cancelledAt), step(11, PENDING, null)]
        : [step(1, DONE, bought), step(2, DONE, bought), step(6, DONE, bought + MINUTE)],
      ...more,
    });
  };
  // `days` is also part of the payment id, so two subscriptions of one person need different days.
  const plus = (days: number, validity: number, usedDiscount: number): Partial<HistoryOrder> => ({
    validity,
    usedDiscount,
    maxDiscount: 1000,
    discount: 20,
    paymentResponse: { gatewayPaymentId: `pay_${first + days}` },
  });
  const toFriend = (rentTypeId: number): Partial<HistoryOrder> => ({
    rentTypeId,
    tenantName: person.name,
    landlordName: 'Kavita Rao',
    landLordbankAccounts: { accountType: 'UPI', upi: 'kavita.rao@upi' },
    paymentResponse: {},
  });
  // Only the first policy starts later than the others were bought, 3 days after the start, so it
  // is the one that can still be cancelled. The order of the rows doesn't matter, as `historyOf`
  // sorts them.
  return [
    policy(1, 'RENT_PROTECT', 1, 3),
    policy(2, 'CYBER_INSURANCE', 2, -2, { policyNumber: undefined, proposalNumber: `PRO${first}` }),
    policy(3, 'DEVICE_PROTECT', 26, -26),
    policy(4, 'CYBER_INSURANCE', 90, -90),
    order(5, 'CREDIT_PLUS_SUBSCRIPTION', 100, 299, 'SUCCESS', plus(100, 3, 240)),
    order(6, 'CREDIT_PLUS_SUBSCRIPTION', 101, 299, 'PAYMENT_FAILED', plus(101, 3, 0)),
    order(7, 'CREDIT_PLUS_SUBSCRIPTION', 200, 299, 'SUCCESS', plus(200, 3, 870)),
    order(8, 'TENANT_MONETIZATION', 12, 1499, 'SUCCESS'),
    order(9, 'TENANT_MONETIZATION', 13, 1499, 'PAYMENT_INITIATED'),
    order(10, 'TENANT_MONETIZATION', 60, 999, 'REFUND_SUCCESSFUL'),
    order(12, 'TAVRENO_RENT', 0, 45_000, 'PAYMENT_INITIATED', toFriend(3)),
    order(13, 'TAVRENO_RENT', 0.5, 15_000, 'PAYMENT_SUCCESSFUL', {
      ...toFriend(4),
      payoutCreationTime: startedAt + DAY,
    }),
    order(11, 'BNPL', 44, 20_000, 'PAYOUT_SUCCESSFUL', { creditLineEnhancementStatus: 'DONE' }),
  ];
};

/**
 * A payment with several parts becomes as many orders, all with its time and gateway id. Those not
 * yet paid are left out, so the 0 below only satisfies the compiler.
 */
const paidSinceStart = (state: State, person: Person): HistoryOrder[] =>
  [...rentDesk(state).payments.filter(({ payer }) => payer === person.id), ...paidAlone(state, person)]
    .filter(({ paidAt }) => paidAt !== undefined)
    .flatMap((payment) =>
      payment.parts.map((part) => ({
        ...orderOf(state, person, payment, part),
        createdAt: payment.paidAt ?? 0,
        paymentResponse: { gatewayPaymentId: payment.gatewayOrderId },
      })),
    );

/** Every order of a payer, newest first. */
export const historyOf = (state: State, person: Person): HistoryOrder[] => {
  const rents = rentsOf(state, person);
  // A payer without earlier rents gets none of the made-up orders, but still sees what was bought
  // since the start.
  const others = rents.length ? othersOf(state, person) : [];
  const policies = boughtPoliciesOf(state, person);
  const plans = planHistoryOf(state, person).map((order) => ({
    ...order,
    orderStatus: wayOf(order.status, order.createdAt),
  }));
  // The array is new, so sorting it in place touches none of the sources. Orders of the same
  // moment keep the sequence written here.
  return [
    ...paidSinceStart(state, person),
    ...policies,
    ...plans,
    ...rents,
    ...maintenancesOf(state, person),
    ...others,
  ].sort((a, b) => b.createdAt - a.createdAt);
};

export const isPolicyOrder = ({ orderType }: HistoryOrder): boolean =>
  ['RENT_PROTECT', 'CYBER_INSURANCE', 'DEVICE_PROTECT'].includes(orderType);

/** A policy that has begun stays. */
export const cancelPolicy = (state: State, order: HistoryOrder): boolean => {
  // A missing start date counts as 0 and thus as begun. In that case nothing is noted and the
  // answer is false.
  const isOpen = order.status === 'SUCCESS' && (order.policyStartDate ?? 0) > Date.now();
  if (isOpen) changesOf(state).cancelled.set(String(order.id), Date.now());
  return isOpen;
};

/** The payouts that wait for another account. */
export const failedPayoutsOf = (state: State, person: Person): HistoryOrder[] =>
  rentsOf(state, person).filter(({ status }) => status === 'PAYOUT_FAILED');

/**
 * Added to the earlier accounts instead of replacing them, because `trialOf` counts them: with
 * only the latest one kept, the trial would fail forever.
 */
export const giveAccount = (state: State, id: string, account: Omit<GivenAccount, 'at'>): void => {
  const { accounts } = changesOf(state);
  accounts.set(id, [...(accounts.get(id) ?? []), { ...account, at: Date.now() }]);
};
