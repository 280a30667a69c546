/*
 * Maps the routes of the promotion pages to their components, and gives the content sheet a
 * transparent modal look. The type demands a row for the routes in `PromotionRoutes`, so the two
 * change together.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { transparentModalScreenOption } from '../../shared/screenOptions';
import { AvailablePackageScreen } from './AvailablePackageScreen';
import { ListingContentSheet } from './ListingContentSheet';
import { PremiumMarkingScreen } from './PremiumMarkingScreen';
import type { PromotionRoutes } from './promotionRoutes';
import { SelectLocalitiesScreen } from './SelectLocalitiesScreen';

export const promotionScreens: ScreenRows<PromotionRoutes> = {
  AVAILABLE_PACKAGE: { getComponent: () => AvailablePackageScreen },
  zireruziHighlight: { getComponent: () => PremiumMarkingScreen },
  SELECT_LOCALITIES: { getComponent: () => SelectLocalitiesScreen },
  LISTING_CONTENT_SHEET: {
    getComponent: () => ListingContentSheet,
    // The other rows set no options of their own.
    options: () => transparentModalScreenOption,
  },
};
