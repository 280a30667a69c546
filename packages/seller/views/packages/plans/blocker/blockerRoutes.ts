/*
 * Says what the blocker's route may be opened with: shop params or nothing.
 */
import type { ShopWay } from '../../shop/shopRoutes';

export interface BlockerRoutes {
  LEAD_BLOCKER_SCREEN: ShopWay | undefined;
}
