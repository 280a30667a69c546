/*
 * Tells how each part of a rent payment stands, worked out from its payment time and the clock and
 * not from a saved status. orderOf lays down what the whole payment shares, then spreads the
 * result of partOf over it, so a field of the part wins over one of the same name. partOf chooses
 * by entity type between a policy, a subscription and the payout of the rent.
 */
import type { State } from '../state';
import type { Person } from './people';
import { isPolicy, policyOf } from './protections';
import { isOwnAccount, type Part, type RentPayment } from './rentPayments';

const SECONDS = 1000;
const DAY = 24 * 60 * 60 * SECONDS;
/** From the payment to the payee's account. */
const PAYOUT_TIME = 12 * SECONDS;

/** How a step of it stands. */
const PENDING = 1;
const DONE = 2;

/**
 * Rupees of all parts, add-ons included, and 0 when there are none.
 */
export const totalOf = ({ parts }: RentPayment): number => parts.reduce((sum, { amount }) => sum + amount, 0);

/** Where the money is now. It needs nobody's help to get on. */
const progressOf = (state: State, { paidAt }: RentPayment) => {
  if (paidAt === undefined)
    return { status: 'PAYMENT_INITIATED', orderStatus: [{ stateId: 1, statusId: PENDING }] };
  // Read at each call, so a changed choice also moves payments that were made before it.
  const isHeld = state.choice('payout') === 'held';
  // A payment made at noon arrives at 12:00:12, or at noon of the next day when it is held.
  const arrivesAt = paidAt + (isHeld ? DAY : PAYOUT_TIME);
  const hasArrived = Date.now() >= arrivesAt;
  const steps = [
    { stateId: 1, statusId: DONE, date: paidAt },
    { stateId: 2, statusId: DONE, date: paidAt },
    { stateId: 3, statusId: hasArrived ? DONE : PENDING, date: paidAt },
  ];
  // The arrival is tested first, so a held payment also ends as PAYOUT_SUCCESSFUL once its day is
  // over, and delayPayout turns false with it.
  return {
    status: hasArrived ? 'PAYOUT_SUCCESSFUL' : isHeld ? 'PAYMENT_SUCCESSFUL' : 'PAYOUT_INITIATED',
    delayPayout: isHeld && !hasArrived,
    payoutCreationTime: isHeld ? arrivesAt : paidAt,
    orderStatus: hasArrived ? [...steps, { stateId: 4, statusId: DONE, date: arrivesAt }] : steps,
  };
};

const partOf = (
  state: State,
  person: Person,
  payment: RentPayment,
  { entityId, entityType, amount }: Part,
) => {
  // Has to come before the checks by type, as a policy and a subscription need a payment time.
  // Until then each part reports the initiated payment.
  if (payment.paidAt === undefined) return progressOf(state, payment);
  if (isPolicy(entityType))
    return { totalPremiumAmount: amount, ...policyOf(person, entityId, payment.paidAt) };
  // The amount here is the price of the subscription, and replaces the rent that orderOf has set.
  if (entityType === 'CREDIT_PLUS_SUBSCRIPTION')
    return {
      amount,
      status: 'SUCCESS',
      validity: 3,
      usedDiscount: 0,
      maxDiscount: 1000,
      orderStatus: [{ stateId: 2, statusId: DONE, date: payment.paidAt }],
    };
  return progressOf(state, payment);
};

/** A part of a payment as the app is told of it. */
export const orderOf = (state: State, person: Person, payment: RentPayment, part: Part) => ({
  id: part.entityId,
  orderId: part.entityId,
  orderType: part.entityType,
  amount: payment.amount,
  convenienceFees: payment.fee,
  totalAmount: totalOf(payment),
  rentTypeId: payment.categoryId,
  paymentDate: payment.paidAt,
  createdAt: payment.paidAt,
  tenantName: payment.payerName,
  landlordName: payment.payeeName,
  landLordbankAccounts: payment.payeeAccount,
  utr: `TVR${part.entityId}`,
  selfTransfer: isOwnAccount(person, payment.payeeAccount),
  ...partOf(state, person, payment, part),
});
