import type { State } from '../state';
import type { Person } from './people';
import { PREMIUM_ADD_ONS, PREMIUM_PLANS, planOrders, type PlanOrder } from './premiumPlans';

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
    .flatMap((order) => {
      const { paidAt } = order;
      const plan = planOf(order);
      return paidAt && plan ? [{ ...order, paidAt, plan }] : [];
    })
    .reverse();

/** The plan that somebody owns, with the order that brought it. */
export const ownPlanOf = (state: State, person: Person) =>
  paidOrdersOf(state, person).find(
    (order) =>
      statusOfPlanOrder(state, order) === 'SUCCESS' && Date.now() < order.paidAt + order.plan.validity * DAY,
  );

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
    productName: order.plan.thanksName,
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

export const addOnKeysOf = ({ body }: PlanOrder): string[] =>
  PREMIUM_ADD_ONS.filter(({ name }) => body.tpBundlingValues?.includes(name)).flatMap(
    ({ name }) => ADD_ON_KEYS[name] ?? [],
  );
