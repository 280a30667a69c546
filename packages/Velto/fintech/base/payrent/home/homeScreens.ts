/*
 * Registers one modal under two route names with the same options. The component comes through a
 * function, so it is read when the screen is wanted. Gestures are off, so a swipe doesn't take the
 * page away.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import type { NewPaymentRoutes } from '../payrentRoutes';
import { NewPaymentModal } from './NewPaymentModal';

/** The home beneath stays in sight. */
const overThePage: StackNavigationOptions = {
  presentation: 'transparentModal',
  animation: 'none',
  gestureEnabled: false,
  cardStyle: { flex: 1, backgroundColor: 'transparent' },
};

export const newPaymentScreens: ScreenRows<NewPaymentRoutes> = {
  NEW_PAYMENT_MODAL: { getComponent: () => NewPaymentModal, options: overThePage },
  /** The same under the name that links know. */
  NEW_PAYMENT_PURIFY_MODAL: { getComponent: () => NewPaymentModal, options: overThePage },
};
