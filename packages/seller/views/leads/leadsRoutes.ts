import type { LeadDetailRoutes } from './detail/leadDetailRoutes';
import type { LeadFiltersRoutes } from './filters/leadFiltersRoutes';

export type LeadsRoutes = LeadDetailRoutes & LeadFiltersRoutes;
