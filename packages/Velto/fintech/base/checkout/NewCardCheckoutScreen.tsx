import { CardCheckoutPage } from './CardCheckoutPage';
import type { CardPageProps } from './CardPage';
import { CardNumberField } from './CardNumberField';

/** Takes a new card for Razorpay. */
export const NewCardCheckoutScreen = ({ route }: CardPageProps) => (
  <CardCheckoutPage NumberField={CardNumberField} route={route} />
);
