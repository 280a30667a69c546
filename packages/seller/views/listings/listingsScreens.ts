/*
 * Merges the screens of the listing areas into one record, typed by ListingsRoutes. An area's
 * routes and its screens are joined in two separate places, so a new area has to be added to both.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { campaignScreens } from './campaign/campaignScreens';
import { listingFiltersScreens } from './filterScreen/listingFiltersScreens';
import { highlightsScreens } from './highlights/highlightsScreens';
import { propertyInsightScreens } from './insights/propertyInsightScreens';
import { limitsScreens } from './limits/limitsScreens';
import type { ListingsRoutes } from './listingsRoutes';
import { ownPageScreens } from './ownPage/ownPageScreens';
import { promotionScreens } from './promotion/promotionScreens';
import { reasonsScreens } from './reasons/reasonsScreens';
import { selectionScreens } from './selection/selectionScreens';
import { selfVerificationScreens } from './selfVerification/selfVerificationScreens';
import { sheetsScreens } from './sheets/sheetsScreens';
import { shortsScreens } from './shorts/shortsScreens';

/**
 * The order of the spreads matters only if two areas use the same route name: the later one would
 * then silently replace the earlier.
 */
export const listingsScreens: ScreenRows<ListingsRoutes> = {
  ...campaignScreens,
  ...highlightsScreens,
  ...limitsScreens,
  ...listingFiltersScreens,
  ...ownPageScreens,
  ...promotionScreens,
  ...propertyInsightScreens,
  ...shortsScreens,
  ...reasonsScreens,
  ...selectionScreens,
  ...selfVerificationScreens,
  ...sheetsScreens,
};
