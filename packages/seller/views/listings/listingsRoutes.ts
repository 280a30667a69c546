import type { HighlightsRoutes } from './highlights/highlightsRoutes';
import type { PropertyInsightRoutes } from './insights/propertyInsightRoutes';
import type { ReasonsRoutes } from './reasons/reasonsRoutes';
import type { SheetsRoutes } from './sheets/sheetsRoutes';
import type { ShortsRoutes } from './shorts/shortsRoutes';

export type ListingsRoutes = HighlightsRoutes &
  PropertyInsightRoutes &
  ShortsRoutes &
  ReasonsRoutes &
  SheetsRoutes;
