/*
 * Ties each route name of the checkout to the screen that shows it. The table is typed by
 * CheckoutRoutes, so names and page parameters are declared there, and getComponent hands over the
 * component when it is called.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { CashfreeCheckoutScreen } from './CashfreeCheckoutScreen';
import type { CheckoutRoutes } from './checkoutRoutes';
import { EmiPlansScreen } from './EmiPlansScreen';
import { NewCardCheckoutScreen } from './NewCardCheckoutScreen';
import { SavedCardsCheckoutScreen } from './SavedCardsCheckoutScreen';

export const checkoutScreens: ScreenRows<CheckoutRoutes> = {
  CUSTOM_CHECKOUT_NEW: { getComponent: () => NewCardCheckoutScreen },
  CASHFREE_CHECKOUT_NEW: { getComponent: () => CashfreeCheckoutScreen },
  CUSTOM_CHECKOUT_SAVED_CARDS: { getComponent: () => SavedCardsCheckoutScreen },
  EMI_PLANS_SCREEN: { getComponent: () => EmiPlansScreen },
};
