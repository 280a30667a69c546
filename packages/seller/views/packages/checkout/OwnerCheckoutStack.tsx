import { CheckoutStack } from '@tavreno/common/domain/checkout/pages/CheckoutStack';
import { ownerCheckout } from './ownerCheckout';

/** The pages on which owners pay their packages. */
export const RazorPayModalNavigationStack = () => <CheckoutStack variant={ownerCheckout} />;
