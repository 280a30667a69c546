import type { CardDetails } from './cardDetails';
import type { CheckoutPaymentData } from './checkoutTypes';

/** What the pay button of a card page hands over. */
export interface CardPaymentData {
  responseDtos: CheckoutPaymentData['responseDtos'];
  cardDetails: CardDetails;
  customerId?: string;
  fromSavedCard: boolean;
}

export type CardPageParams =
  | {
      /** A subscription is paid, whose order is there already. */
      cpFlow?: boolean;
      triggerCpRzpLogic?: (payment: CardPaymentData) => void;
    }
  | undefined;

/** Those of the card page that it was opened from, and what is paid there. */
export type EmiPlansParams = NonNullable<CardPageParams> & {
  fromSavedCard: boolean;
  /** Rupees. */
  totalAmount: number;
};

export interface CheckoutRoutes {
  CUSTOM_CHECKOUT_NEW: CardPageParams;
  CASHFREE_CHECKOUT_NEW: CardPageParams;
  CUSTOM_CHECKOUT_SAVED_CARDS: CardPageParams;
  EMI_PLANS_SCREEN: EmiPlansParams;
}
