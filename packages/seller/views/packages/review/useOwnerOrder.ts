import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { getOwnerOrder } from '../order/getOwnerOrder';
import type { OrderWish, OwnerOrder } from '../order/OwnerOrder';

/** An order is added up anew each time. It counts as another one only when its owner would read something else. */
const isSameOrder = (one: OwnerOrder, other: OwnerOrder): boolean => {
  const [before, now] = [one, other].map(({ plan, price, terms }) =>
    JSON.stringify([plan, price, terms.couponCode, terms.gst]),
  );
  return before === now;
};

/** The order as it would be made now. */
export const useOwnerOrder = (wish: OrderWish): OwnerOrder =>
  useSellerSelector((state) => getOwnerOrder(state, wish), isSameOrder);
