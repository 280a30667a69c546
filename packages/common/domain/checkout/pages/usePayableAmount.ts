/*
 * Takes the amount from getPayableAmount where the variant's pages bring one, and otherwise from
 * the order in the checkout. The type allows a string, so callers that compare convert it first.
 */
import type { CheckoutRoot } from '../variant/createCheckoutSelectors';
import { useCheckoutVariant } from '../variant/CheckoutVariant';
import { useCheckoutSelector } from './useCheckout';

/** What the payer pays, in rupees. */
export const usePayableAmount = (): number | string | undefined => {
  const { selectors, getPages } = useCheckoutVariant();
  const { getPayableAmount } = getPages();
  return useCheckoutSelector((state: CheckoutRoot) =>
    getPayableAmount ? getPayableAmount(state as never) : selectors.getCheckout(state).razorPayConfig.amount,
  );
};
