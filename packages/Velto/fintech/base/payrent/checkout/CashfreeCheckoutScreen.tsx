import { CardCheckoutPage } from './CardCheckoutPage';
import type { CardPageProps } from './CardPage';
import { CashfreeCardNumberField } from './CashfreeCardNumberField';

/** Takes a new card for Cashfree, whose own field keeps the number. */
export const CashfreeCheckoutScreen = ({ route }: CardPageProps) => (
  <CardCheckoutPage cardInGatewayElement NumberField={CashfreeCardNumberField} route={route} />
);
