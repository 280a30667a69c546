/*
 * Maps the two card routes to their screens, one for Razorpay and one for Cashfree, each handed
 * over through a function.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import type { CheckoutRoutes } from './checkoutRoutes';
import { CashfreeCheckoutScreen } from './CashfreeCheckoutScreen';
import { NewCardCheckoutScreen } from './NewCardCheckoutScreen';

export const checkoutScreens: ScreenRows<CheckoutRoutes> = {
  CUSTOM_CHECKOUT_NEW: { getComponent: () => NewCardCheckoutScreen },
  CASHFREE_CHECKOUT_NEW: { getComponent: () => CashfreeCheckoutScreen },
};
