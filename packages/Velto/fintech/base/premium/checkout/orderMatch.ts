import type { TpOrderRequest } from '../state/planTypes';
import type { OrderMatch } from './tpCheckoutState';

/** What an order is known by. */
export const matchOf = ({ price, tpBundlingValues }: TpOrderRequest): Required<OrderMatch> => ({
  price: price ?? 0,
  tpBundlingValues: tpBundlingValues ?? [],
});

const listed = (names: readonly string[] = []): string => JSON.stringify([...names].sort());

/** Whether the order that was created last is still right. */
export const checkBodyDataForOrderCreationNeed = (body: TpOrderRequest, last: OrderMatch): boolean => {
  const wanted = matchOf(body);
  return wanted.price === last.price && listed(wanted.tpBundlingValues) === listed(last.tpBundlingValues);
};
