/*
 * Ties the route of the rent details to its screen, which is handed over when `getComponent` is
 * called.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import type { RentUntilSellRoutes } from './rentUntilSellRoutes';
import { RentUntilSellScreen } from './RentUntilSellScreen';

export const rentUntilSellScreens: ScreenRows<RentUntilSellRoutes> = {
  RENT_UNTIL_SELL_PRICE_DETAIL: { getComponent: () => RentUntilSellScreen },
};
