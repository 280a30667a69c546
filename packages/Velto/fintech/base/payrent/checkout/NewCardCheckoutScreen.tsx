import { CardCheckoutPage } from './CardCheckoutPage';
import { CardNumberField } from './CardNumberField';
import type { CardPageProps } from './CardPage';

/** Takes a new card for Razorpay. */
export const NewCardCheckoutScreen = ({ route }: CardPageProps) => (
  <CardCheckoutPage NumberField={CardNumberField} route={route} />
);
