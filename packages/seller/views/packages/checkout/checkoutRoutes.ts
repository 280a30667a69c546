import type { OrderEnd, OrderWish } from '../order/OwnerOrder';

export interface CheckoutRoutes {
  PAYMENT_STATUS_SCREEN: {
    /** The package is paid. */
    paymentStatus: boolean;
    packageName: string;
    /** Says more of a payment that isn’t known to be paid. */
    end?: OrderEnd;
    /** What can be tried again. */
    wish?: OrderWish;
  };
}
