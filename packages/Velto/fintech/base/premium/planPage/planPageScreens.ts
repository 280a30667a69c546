import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import type { PlanPageRoutes } from './planPageRoutes';
import { TpMultiAddonScreen } from './TpMultiAddonScreen';
import { TPTeleSalesPage } from './TPTeleSalesPage';

export const planPageScreens: ScreenRows<PlanPageRoutes> = {
  TP_TELESALES_PAGE: { getComponent: () => TPTeleSalesPage },
  TP_MULTI_ADDON_SCREEN: { getComponent: () => TpMultiAddonScreen },
};
