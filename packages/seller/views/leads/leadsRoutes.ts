/*
 * Joins the route types of the leads features into one, for `leadsScreens` to be checked against.
 * It is types alone and leaves nothing at run time.
 */
import type { AllLeadsRoutes } from './all/allLeadsRoutes';
import type { LeadDetailRoutes } from './detail/leadDetailRoutes';
import type { LeadFiltersRoutes } from './filters/leadFiltersRoutes';
import type { NewProjectsRoutes } from './projects/newProjectsRoutes';
import type { NotificationRoutes } from './notification/notificationRoutes';
import type { BonusLeadsRoutes } from './suggested/bonusLeadsRoutes';
import type { UnblockRoutes } from './unblock/unblockRoutes';

/**
 * A route name declared in two of these would have to meet both declarations at once.
 */
export type LeadsRoutes = AllLeadsRoutes &
  LeadDetailRoutes &
  LeadFiltersRoutes &
  NewProjectsRoutes &
  NotificationRoutes &
  UnblockRoutes &
  BonusLeadsRoutes;
