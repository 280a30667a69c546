/*
 * Ties the two home routes to their components through getter functions, in the row form that the
 * navigator takes as its rows.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import type { PayrentHomeRoutes } from '../payrentRoutes';
import { EmptyViewScreen } from './EmptyViewScreen';
import { PayRentHomeScreen } from './PayRentHomeScreen';

export const payrentHomeScreens: ScreenRows<PayrentHomeRoutes> = {
  PAY_ON_CREDIT_V2: { getComponent: () => PayRentHomeScreen },
  EMPTY_VIEW: { getComponent: () => EmptyViewScreen },
};
