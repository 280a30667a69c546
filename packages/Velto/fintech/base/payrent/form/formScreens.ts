/*
 * Maps the payment form's route to its screen, which is handed over when getComponent is called.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import type { PaymentFormRoutes } from '../payrentRoutes';
import { PaymentFormScreen } from './PaymentFormScreen';

export const formScreens: ScreenRows<PaymentFormRoutes> = {
  FENDLOW_FORM_MODAL: { getComponent: () => PaymentFormScreen },
};
