import type { State } from '../state';
import type { Person } from './people';
import {
  addOnOf,
  PREMIUM_ADD_ONS,
  PREMIUM_PLANS,
  planOrders,
  type PlanOrder,
  type PremiumAddOn,
  type PremiumPlan,
} from './premiumPlans';

const DAY = 24 * 60 * 60 * 1000;

/** How an order stands. What was paid is settled at once, unless a person at the host's page decides otherwise. */
export const statusOfPlanOrder = (state: State, { paidAt }: Pick<PlanOrder, 'paidAt'>): string => {
  if (!paidAt || state.choice('planOutcome') === 'open') return 'PAYMENT_INITIATED';
  return state.choice('planOutcome') === 'failed' ? 'PAYMENT_FAILED' : 'SUCCESS';
};

export const planOf = ({ body }: PlanOrder) =>
  PREMIUM_PLANS.find(({ id }) => String(id) === String(body.productId));

/** The newest comes first. */
const paidOrdersOf = (state: State, person: Person) =>
  planOrders(state)
    .filter(({ payer }) => payer === person.id)
    .flatMap((order) => (order.paidAt ? [{ ...order, paidAt: order.paidAt }] : []))
    .reverse();

const paidPlansOf = (state: State, person: Person) =>
  paidOrdersOf(state, person).flatMap((order) => {
    const plan = planOf(order);
    return plan ? [{ ...order, plan }] : [];
  });

/** The last plan of somebody, with the order that brought it. What it has unlocked stays after its end. */
export const lastPlanOf = (state: State, person: Person) =>
  paidPlansOf(state, person).find((order) => statusOfPlanOrder(state, order) === 'SUCCESS');

/** The one that somebody owns now. */
export const ownPlanOf = (state: State, person: Person) => {
  const last = lastPlanOf(state, person);
  return last && Date.now() < endOfPlan(last) ? last : undefined;
};

/** The same orders, as a payer's history tells of them. */
export const planHistoryOf = (state: State, person: Person) =>
  paidOrdersOf(state, person).map((order) => ({
    id: order.id,
    orderId: order.id,
    orderType: 'TENANT_MONETIZATION',
    status: statusOfPlanOrder(state, order),
    amount: order.amount,
    totalAmount: order.amount,
    createdAt: order.paidAt,
    paymentDate: order.paidAt,
    paymentModeId: 2,
    productName: planOf(order)?.thanksName ?? addOnOf(order.body)?.title,
    userDto: { fullName: person.name },
    paymentDto: { payerDetail: { phone: person.phone } },
    paymentResponse: { gatewayPaymentId: order.gatewayOrderId },
  }));

/** What the app calls the add-ons of a bought plan. */
const ADD_ON_KEYS: Readonly<Record<string, string | undefined>> = {
  CURATED_PROPERTIES: 'curatedProperties',
  MONEYBACK_GUARANTEE: 'moneyBackGuarantee',
  TARGETED_ADDON: 'targetedAddon',
};

/** What came with an order, and what its buyer has added since. */
export const addOnsOf = (state: State, { payer, paidAt = 0, body }: PlanOrder): PremiumAddOn[] => {
  const names = planOrders(state)
    .filter((order) => order.payer === payer && (order.paidAt ?? 0) > paidAt)
    .flatMap((order) => addOnOf(order.body)?.name ?? []);
  return PREMIUM_ADD_ONS.filter(({ name }) => names.includes(name) || body.tpBundlingValues?.includes(name));
};

export const addOnKeysOf = (state: State, order: PlanOrder): string[] =>
  addOnsOf(state, order).flatMap(({ name }) => ADD_ON_KEYS[name] ?? []);

/** One a day: nobody here counts whom a buyer really calls. */
export const contactsLeftOf = ({ plan, paidAt }: { plan: PremiumPlan; paidAt: number }): number =>
  Math.max(plan.contacts - Math.floor((Date.now() - paidAt) / DAY), 0);

export const endOfPlan = ({ plan, paidAt }: { plan: PremiumPlan; paidAt: number }): number =>
  paidAt + plan.validity * DAY;

/** What somebody could have instead of their plan: one that brings more. The best one can only last longer. */
export const plansAbove = (own: PremiumPlan): PremiumPlan[] => {
  const alike = PREMIUM_PLANS.filter(({ list, service }) => list === own.list && service === own.service);
  const better = alike.filter(
    ({ priority, validity }) => priority > own.priority && validity === own.validity,
  );
  if (better.length) return better;
  return alike.filter(({ priority, validity }) => priority === own.priority && validity > own.validity);
};
