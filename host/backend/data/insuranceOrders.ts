/*
 * Takes orders for insurance and tells later how they stand. orderPolicy checks a request against
 * a plan and files one object both on the state's desk and among the gateway's orders. An order
 * counts as bought once it has a paidAt, which is not set here; boughtPoliciesOf then works out
 * from that time and the clock whether the policy is written. statusOf reads its answer from the
 * same list, so the two agree.
 */
import { randomUUID } from 'node:crypto';
import type { State } from '../state';
import { gatewayOrders, orderSum, type GatewayOrder } from './gatewayOrders';
import { INSURANCE_PLANS, type InsurancePlan } from './insurancePlans';
import type { Person } from './people';
import { nextId } from './rentPayments';

const SECOND = 1000;
const DAY = 24 * 60 * 60 * SECOND;
const WRITING_TIME = 3 * SECOND;

/** How a step of it stands. */
const PENDING = 1;
const DONE = 2;

/** What the app orders. */
export interface OrderBody {
  insurancePlanId?: number;
  orderType?: string;
  amount?: number;
  renewOrderId?: number | string;
  autoRenew?: boolean;
  renewalId?: number | string;
  userDto?: { fullName?: string; email?: string };
}

interface InsuranceOrder extends GatewayOrder {
  id: number;
  plan: InsurancePlan;
  gatewayOrderId: string;
  subscriptionId?: string;
  renewedOrderId?: number | string;
  insured: object;
}

const create = () => ({
  orders: [] as InsuranceOrder[],
  /** What was changed of who is insured, by order. */
  insured: new Map<string, object>(),
});

/** What was ordered on the insurance pages since the start. */
export const insuranceDesk = (state: State) => state.own(create);

/**
 * The id wins over the order type: id 1 together with CYBER_INSURANCE gives plan 1. The type
 * counts only when no plan has the id.
 */
const planOf = ({ insurancePlanId, orderType }: OrderBody): InsurancePlan | undefined =>
  INSURANCE_PLANS.find(({ id }) => id === insurancePlanId) ??
  INSURANCE_PLANS.find((plan) => plan.orderType === orderType);

/** Nothing for a price that the plan doesn't have. */
export const orderPolicy = (state: State, person: Person, body: OrderBody): InsuranceOrder | undefined => {
  const plan = planOf(body);
  // Stays undefined for a plan without a renewal price, so an auto-renewing order for such a plan
  // is refused below.
  const price = body.autoRenew ? plan?.renewal : plan?.price;
  // The amount has to equal the price exactly: Device Protect goes through at 289.1 and not at
  // 289.
  if (!plan || price === undefined || body.amount !== price) return undefined;
  const order: InsuranceOrder = {
    id: nextId(state),
    payer: person.id,
    plan,
    amount: orderSum(state, price),
    gatewayOrderId: `order_${randomUUID()}`,
    subscriptionId: body.autoRenew ? `sub_${randomUUID()}` : undefined,
    renewedOrderId: body.renewOrderId,
    insured: { fullName: person.name, email: person.email, ...body.userDto },
  };
  insuranceDesk(state).orders.push(order);
  // The same object as on the desk and not a copy, so a paidAt written to it through the gateway's
  // orders shows up in boughtPoliciesOf.
  gatewayOrders(state).set(order.gatewayOrderId, order);
  return order;
};

const isPaid = (order: InsuranceOrder): order is InsuranceOrder & { paidAt: number } =>
  order.paidAt !== undefined;

/** The paid orders, as a payer's history tells of them. */
export const boughtPoliciesOf = (state: State, person: Person) =>
  insuranceDesk(state)
    .orders.filter(isPaid)
    .filter(({ payer }) => payer === person.id)
    .map(({ id, plan, amount, paidAt, insured, subscriptionId }) => {
      const writtenAt = paidAt + WRITING_TIME;
      // Worked out anew on each call: a policy paid for at T is unwritten at T + 2999 ms and
      // written at T + 3000. The choice 'pending' holds it back however much time has passed.
      const isWritten = state.choice('policyOrder') !== 'pending' && Date.now() >= writtenAt;
      return {
        id,
        orderId: id,
        // The history knows a yearly policy by its plan.
        orderType: plan.orderType.replace(/_365$/, ''),
        insurancePlanId: plan.id,
        status: isWritten ? 'SUCCESS' : 'PAYMENT_SUCCESSFUL',
        amount,
        totalAmount: amount,
        totalPremiumAmount: amount,
        createdAt: paidAt,
        paymentDate: paidAt,
        paymentModeId: 2,
        autoRenew: subscriptionId !== undefined,
        productName: plan.productName,
        productCode: plan.productCode,
        planCode: plan.planCode,
        userDto: insured,
        paymentResponse: {},
        ...(isWritten && {
          policyNumber: `POL${id}`,
          policyStartDate: paidAt,
          policyEndDate: paidAt + plan.term.days * DAY,
        }),
        orderStatus: [
          { stateId: 1, statusId: DONE, date: paidAt },
          { stateId: 2, statusId: DONE, date: paidAt },
          { stateId: 6, statusId: isWritten ? DONE : PENDING, date: isWritten ? writtenAt : null },
        ],
      };
    });

export const statusOf = (state: State, person: Person, id: string): string | undefined => {
  const isAsked = (order: { id: number }): boolean => String(order.id) === id;
  const order = insuranceDesk(state).orders.find(isAsked);
  // An unknown id and somebody else's order both end here, since a missing order has an undefined
  // payer.
  if (order?.payer !== person.id) return undefined;
  // An order that isn't paid yet is absent from the bought ones, hence the fallback.
  return boughtPoliciesOf(state, person).find(isAsked)?.status ?? 'PAYMENT_INITIATED';
};

/**
 * Replaces what was stored for the order as a whole; fields of an earlier change aren't merged in.
 */
export const changeInsured = (state: State, orderId: string, insured: object): void => {
  insuranceDesk(state).insured.set(orderId, insured);
};
