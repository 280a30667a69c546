/*
 * Puts together all insurance policies of a payer: those from the order history and two older ones
 * made up here. Each is then completed with the names and codes of its plan and with the details
 * of the insured person, which the insurance desk keeps by order id.
 */
import type { State } from '../state';
import { historyOf, isPolicyOrder, type HistoryOrder } from './history';
import { insuranceDesk } from './insuranceOrders';
import { INSURANCE_PLANS } from './insurancePlans';
import { pastRentOf } from './pastRent';
import type { Person } from './people';
import { between } from './random';

const DAY = 24 * 60 * 60 * 1000;
const DONE = 2;

/** Policies that only the insurance pages know, of those who have paid before. */
const olderPoliciesOf = (state: State, person: Person): HistoryOrder[] => {
  if (!pastRentOf(state, person).length) return [];
  const now = Date.now();
  // Steps of 20 keep the ids of two people apart unless they draw the same number. A draw of 7
  // gives 900,140, and the policies 900,141 and 900,142.
  const first = 900_000 + between(0, 9999, person.id) * 20;
  const policy = (
    index: number,
    insurancePlanId: number,
    orderType: string,
    daysHeld: number,
    daysLeft: number,
    amount: number,
  ): HistoryOrder => {
    const createdAt = now - daysHeld * DAY;
    return {
      id: first + index,
      orderId: first + index,
      orderType,
      insurancePlanId,
      status: 'SUCCESS',
      amount,
      createdAt,
      paymentModeId: 4,
      userDto: { fullName: person.name, email: person.email },
      policyNumber: `POL${first + index}`,
      policyStartDate: createdAt,
      policyEndDate: now + daysLeft * DAY,
      orderStatus: [1, 2, 6].map((stateId) => ({ stateId, statusId: DONE, date: createdAt })),
    };
  };
  return [
    policy(1, 3, 'RENT_PROTECT_365', 150, 215, 3999),
    // Of a plan that was withdrawn.
    policy(2, 4, 'RENT_PROTECT', 25, 5, 99),
  ];
};

/** All policies of a payer, newest first. */
export const heldPoliciesOf = (state: State, person: Person): HistoryOrder[] => {
  const { insured } = insuranceDesk(state);
  return [...historyOf(state, person).filter(isPolicyOrder), ...olderPoliciesOf(state, person)]
    .sort((a, b) => b.createdAt - a.createdAt)
    .map((order) => {
      // The order type helps where an order has no plan id, or one that is no longer in the list.
      // Without a match the product fields stay undefined.
      const plan = INSURANCE_PLANS.find(
        ({ id, orderType }) => id === order.insurancePlanId || orderType === order.orderType,
      );
      // The order is spread after the plan id, so an id of its own wins. The details given to the
      // desk come last and replace those of the order.
      return {
        // The oldest orders don't name their plan.
        ...(Date.now() - order.createdAt < 60 * DAY && { insurancePlanId: plan?.id }),
        ...order,
        productName: plan?.productName,
        productCode: plan?.productCode,
        planCode: plan?.planCode,
        userDto: { ...(order.userDto as object), ...insured.get(String(order.orderId)) },
      };
    });
};
