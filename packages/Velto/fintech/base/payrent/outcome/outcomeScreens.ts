import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import type { OutcomeRoutes } from '../payrentRoutes';
import { PaymentErrorRouteModal } from './PaymentErrorRouteModal';
import { TransactionSuccessScreen } from './TransactionSuccessScreen';

export const outcomeScreens: ScreenRows<OutcomeRoutes> = {
  POC_ERROR_MODAL: {
    getComponent: () => PaymentErrorRouteModal,
    // The page beneath stays in sight.
    options: {
      presentation: 'transparentModal',
      animation: 'fade',
      gestureEnabled: false,
      cardStyle: { flex: 1, backgroundColor: 'transparent' },
    },
  },
  TRANSACTION_SUCCESS_SCREEN: {
    getComponent: () => TransactionSuccessScreen,
    // The payment lies behind: nobody swipes back into it.
    options: { gestureEnabled: false },
  },
};
