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

/** By the gateway's id. */
export const gatewayOrders = (state: State) => state.own(create);
