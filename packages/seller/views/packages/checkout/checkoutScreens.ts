/*
 * Ties the status route to its page; the component is handed over only when getComponent is
 * called.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import type { CheckoutRoutes } from './checkoutRoutes';
import { PaymentStatusScreen } from './PaymentStatusScreen';

export const checkoutScreens: ScreenRows<CheckoutRoutes> = {
  PAYMENT_STATUS_SCREEN: { getComponent: () => PaymentStatusScreen },
};
