import type { State } from '../state';

/** What a gateway takes money for, beside the rent payments. */
export interface GatewayOrder {
  payer: string;
  /** Rupees. */
  amount: number;
  /** In milliseconds. Absent until somebody was charged. */
  paidAt?: number;
}

/** The details of a home, sold one by one: the native app creates this order, and hands it over to be paid. */
export const HOME_DETAILS = { entityId: 990_001, orderId: 'order_home_details', amount: 99 } as const;

const create = () =>
  new Map<string, GatewayOrder>([[HOME_DETAILS.orderId, { payer: '', amount: HOME_DETAILS.amount }]]);

const MINUTE = 60 * 1000;

/** By the gateway's id. */
export const gatewayOrders = (state: State) => {
  const orders = state.own(create);
  const home = orders.get(HOME_DETAILS.orderId);
  // The native app has created another one for the next home.
  if (home?.paidAt && Date.now() - home.paidAt > MINUTE) delete home.paidAt;
  return orders;
};

/** What an order costs: the price that was shown, unless a person at the host's page made it dearer since. */
export const orderSum = (state: State, price: number): number =>
  price + (state.choice('orderSum') === 'dearer' ? 100 : 0);
