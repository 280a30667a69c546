/*
 * Maps each route of SelectionRoutes to the screen shown for it. Each component sits behind a
 * function, so it is looked up when getComponent is called, not when the table is built.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { ListingReviewPage } from './ListingReviewPage';
import { ListingsCustomerSupportScreen } from './ListingsCustomerSupportScreen';
import { ListingsSelectionScreen } from './ListingsSelectionScreen';
import type { SelectionRoutes } from './selectionRoutes';

export const selectionScreens: ScreenRows<SelectionRoutes> = {
  LISTINGS_SELECTION_SCREEN: { getComponent: () => ListingsSelectionScreen },
  listingReview: { getComponent: () => ListingReviewPage },
  listingsSupport: { getComponent: () => ListingsCustomerSupportScreen },
};
