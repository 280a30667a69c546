/*
 * Ties the four review routes to two screens: both order routes open the same review, and both
 * selection routes, odd spelling included, open the same listing selection.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { ListingSelectionScreen } from './ListingSelectionScreen';
import { OrderReviewScreen } from './OrderReviewScreen';
import type { ReviewRoutes } from './reviewRoutes';

export const reviewScreens: ScreenRows<ReviewRoutes> = {
  ORDER_REVIEW: { getComponent: () => OrderReviewScreen },
  ORDER_REVIEW_SCREEN: { getComponent: () => OrderReviewScreen },
  PROERTY_SELECTION_SCREEN: { getComponent: () => ListingSelectionScreen },
  PROPERTY_SELECTION: { getComponent: () => ListingSelectionScreen },
};
