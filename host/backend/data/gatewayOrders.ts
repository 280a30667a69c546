import type { State } from '../state';

/** What a gateway takes money for, beside the rent payments. */
export interface GatewayOrder {
  payer: string;
  /** Rupees. */
  amount: number;
  /** In milliseconds. Absent until somebody was charged. */
  paidAt?: number;
}

const create = () => new Map<string, GatewayOrder>();

/** By the gateway's id. */
export const gatewayOrders = (state: State) => state.own(create);
