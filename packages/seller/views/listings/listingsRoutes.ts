import type { ReasonsRoutes } from './reasons/reasonsRoutes';

export type ListingsRoutes = ReasonsRoutes;
