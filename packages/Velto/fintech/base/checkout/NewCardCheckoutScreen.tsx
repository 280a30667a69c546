import { CardCheckoutPage, type CardPageProps } from './CardCheckoutPage';
import { CardNumberField } from './CardNumberField';

/** Takes a new card for Razorpay. */
export const NewCardCheckoutScreen = ({ route }: CardPageProps) => (
  <CardCheckoutPage NumberField={CardNumberField} route={route} />
);
