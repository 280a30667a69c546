import type { ManagerRoutes } from './manager/managerRoutes';
import type { ShopRoutes } from './pageV2/pageV2Routes';
import type { PlanPageRoutes } from './planPage/planPageRoutes';

export interface PremiumRoutes extends PlanPageRoutes, ShopRoutes, ManagerRoutes {
  /** The host has begun an order on a page of its own: a JSON text tells of it. */
  TP_NATIVE_ORDER_SCREEN: { tpOrderData?: string; fromPage?: string } | undefined;
}
