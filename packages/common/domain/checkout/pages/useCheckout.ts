import { useSelector, useStore } from 'react-redux';
import type { CheckoutRoot, CheckoutSelectors } from '../variant/createCheckoutSelectors';
import { useCheckoutVariant } from '../variant/CheckoutVariant';

/** Reads what a page shows. One that slides out keeps it: the checkout is empty by then. */
export const useCheckoutSelector = <Value>(read: (state: CheckoutRoot) => Value): Value => {
  const { selectors } = useCheckoutVariant();
  const store = useStore<CheckoutRoot>();
  const hasEnded = (): boolean => selectors.getCheckout(store.getState()).orderType === null;
  return useSelector(read, (before, now) => before === now || hasEnded());
};

/** Reads the checkout of a page, by the name of a selector. */
export const useCheckout = <Name extends keyof CheckoutSelectors>(name: Name) => {
  const { selectors } = useCheckoutVariant();
  return useCheckoutSelector(selectors[name] as (state: CheckoutRoot) => ReturnType<CheckoutSelectors[Name]>);
};
