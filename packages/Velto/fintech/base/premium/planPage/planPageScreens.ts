import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import type { PlanPageRoutes } from './planPageRoutes';
import { TpMultiAddonScreen } from './TpMultiAddonScreen';
import { TPTeleSalesPage } from './TPTeleSalesPage';

export const planPageScreens: ScreenRows<PlanPageRoutes> = {
  // Who leaves is asked to stay, which a swipe would pass by.
  TP_TELESALES_PAGE: { getComponent: () => TPTeleSalesPage, options: { gestureEnabled: false } },
  TP_MULTI_ADDON_SCREEN: { getComponent: () => TpMultiAddonScreen },
};
