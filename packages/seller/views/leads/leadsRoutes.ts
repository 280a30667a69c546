import type { AllLeadsRoutes } from './all/allLeadsRoutes';
import type { LeadDetailRoutes } from './detail/leadDetailRoutes';
import type { LeadFiltersRoutes } from './filters/leadFiltersRoutes';
import type { UnblockRoutes } from './unblock/unblockRoutes';

export type LeadsRoutes = AllLeadsRoutes & LeadDetailRoutes & LeadFiltersRoutes & UnblockRoutes;
