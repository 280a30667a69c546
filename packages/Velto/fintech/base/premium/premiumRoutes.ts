import type { GameRoutes } from './game/gameRoutes';
import type { HelpRoutes } from './help/helpRoutes';
import type { HomesRoutes } from './homes/homesRoutes';
import type { ManagerRoutes } from './manager/managerRoutes';
import type { ShopRoutes } from './pageV2/pageV2Routes';
import type { PlanPageRoutes } from './planPage/planPageRoutes';
import type { StoryRoutes } from './story/storyRoutes';

export interface PremiumRoutes
  extends PlanPageRoutes, ShopRoutes, ManagerRoutes, GameRoutes, StoryRoutes, HelpRoutes, HomesRoutes {
  /** The host has begun an order on a page of its own: a JSON text tells of it. */
  TP_NATIVE_ORDER_SCREEN: { tpOrderData?: string; fromPage?: string } | undefined;
}
