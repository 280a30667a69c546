/*
 * Adds up the route types of the listing areas into one type, which the screens of the same areas
 * are checked against.
 */
import type { CampaignRoutes } from './campaign/campaignRoutes';
import type { ListingFiltersRoutes } from './filterScreen/listingFiltersRoutes';
import type { HighlightsRoutes } from './highlights/highlightsRoutes';
import type { PropertyInsightRoutes } from './insights/propertyInsightRoutes';
import type { LimitsRoutes } from './limits/limitsRoutes';
import type { OwnPageRoutes } from './ownPage/ownPageRoutes';
import type { PromotionRoutes } from './promotion/promotionRoutes';
import type { ReasonsRoutes } from './reasons/reasonsRoutes';
import type { SelectionRoutes } from './selection/selectionRoutes';
import type { SelfVerificationRoutes } from './selfVerification/selfVerificationRoutes';
import type { SheetsRoutes } from './sheets/sheetsRoutes';
import type { ShortsRoutes } from './shorts/shortsRoutes';

/**
 * An intersection has the routes of all its parts. Route names must differ between the parts: a
 * name declared twice would need to meet both declarations at once, and may end up with parameters
 * nobody can supply.
 */
export type ListingsRoutes = CampaignRoutes &
  HighlightsRoutes &
  LimitsRoutes &
  ListingFiltersRoutes &
  OwnPageRoutes &
  PromotionRoutes &
  PropertyInsightRoutes &
  ShortsRoutes &
  ReasonsRoutes &
  SelectionRoutes &
  SelfVerificationRoutes &
  SheetsRoutes;
