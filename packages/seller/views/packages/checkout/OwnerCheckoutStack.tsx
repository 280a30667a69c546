import { useEffect } from 'react';
import { CheckoutStack } from '@tavreno/common/domain/checkout/pages/CheckoutStack';
import { overlays } from '../../shared/overlays';
import { ownerCheckout } from './ownerCheckout';

/** The pages on which owners pay their packages. They give way to a link: else they would cover what it opens. */
export const RazorPayModalNavigationStack = () => {
  useEffect(() => overlays.subscribe(ownerCheckout.stack.drop), []);
  return <CheckoutStack variant={ownerCheckout} />;
};
