/*
 * Ties each route of the lead filters to its screen, through a function that hands over the
 * component when it is called.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { LeadFiltersRevamp } from './LeadFiltersRevamp';
import type { LeadFiltersRoutes } from './leadFiltersRoutes';
import { SellerFiltersScreen } from './SellerFiltersScreen';

export const leadFiltersScreens: ScreenRows<LeadFiltersRoutes> = {
  LEAD_FILTERS: { getComponent: () => LeadFiltersRevamp },
  FILTERS: { getComponent: () => SellerFiltersScreen },
};
