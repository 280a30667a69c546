import type { CheckoutPaymentData } from './checkoutTypes';
import type { CardDetails } from './cardDetails';

/** What the pay button of a card page hands over. */
export interface NewCardPaymentData {
  responseDtos: CheckoutPaymentData['responseDtos'];
  cardDetails: CardDetails;
  customerId?: string;
  fromSavedCard: false;
}

type CardPageParams =
  | {
      /** A subscription is paid, whose order is there already. */
      cpFlow?: boolean;
      triggerCpRzpLogic?: (payment: NewCardPaymentData) => void;
    }
  | undefined;

export interface CheckoutRoutes {
  CUSTOM_CHECKOUT_NEW: CardPageParams;
  CASHFREE_CHECKOUT_NEW: CardPageParams;
}
