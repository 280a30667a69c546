import { useCheckoutSelector } from '@tavreno/common/domain/checkout/pages/useCheckout';
import type { CheckoutRoot } from '@tavreno/common/domain/checkout/variant/createCheckoutSelectors';
import type { PremiumState } from '../../state/PremiumState';

/** Reads what a page of the plan's checkout shows. */
export const useTpCheckout = <Value>(read: (state: PremiumState) => Value): Value =>
  useCheckoutSelector(read as (state: CheckoutRoot) => Value);
