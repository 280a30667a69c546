import type { LeadFiltersRoutes } from './filters/leadFiltersRoutes';

export type LeadsRoutes = LeadFiltersRoutes;
