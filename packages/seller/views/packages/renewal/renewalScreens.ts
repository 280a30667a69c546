/*
 * Ties each route in `RenewalRoutes` to its component, handed over through a function so that it
 * is looked up only when asked for.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { CaptureSellerDetailsScreen } from './CaptureSellerDetailsScreen';
import { RenewalFeaturesScreen } from './RenewalFeaturesScreen';
import type { RenewalRoutes } from './renewalRoutes';

export const renewalScreens: ScreenRows<RenewalRoutes> = {
  CAPTURE_SELLER_DETAILS_SCREEN: { getComponent: () => CaptureSellerDetailsScreen },
  RENEWAL_FEATURES: { getComponent: () => RenewalFeaturesScreen },
};
