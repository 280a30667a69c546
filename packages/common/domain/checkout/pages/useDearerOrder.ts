import type { DearerOrder } from '../variant/checkoutState';
import { useCheckout } from './useCheckout';
import { usePayableAmount } from './usePayableAmount';

/** The order that costs more than was shown, until something else is bought. */
export const useDearerOrder = (): DearerOrder | null => {
  const dearer = useCheckout('getDearerOrder');
  return dearer?.total === Number(usePayableAmount()) ? dearer : null;
};
