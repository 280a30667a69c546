import { CheckoutStack } from '@tavreno/common/domain/checkout/pages/CheckoutStack';
import { finCheckout } from './finCheckout';

/** The pages on which protections are paid. */
export const RazorPayModalNavigationStack = () => <CheckoutStack variant={finCheckout} />;
