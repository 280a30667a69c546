import { CardCheckoutPage, type CardPageProps } from './CardCheckoutPage';
import { CashfreeCardNumberField } from './CashfreeCardNumberField';

/** Takes a new card for Cashfree, whose own field keeps the number. */
export const CashfreeCheckoutScreen = ({ route }: CardPageProps) => (
  <CardCheckoutPage cardInGatewayElement NumberField={CashfreeCardNumberField} route={route} />
);
