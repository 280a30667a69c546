import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import type { LeadFiltersRoutes } from './leadFiltersRoutes';
import { SellerFiltersScreen } from './SellerFiltersScreen';

export const leadFiltersScreens: ScreenRows<LeadFiltersRoutes> = {
  FILTERS: { getComponent: () => SellerFiltersScreen },
};
