/*
 * Ties the limit routes to their screens. LISTING_CAP_EXCEED_SCREEN shares UpgradePackageScreen:
 * its parameters carry no isZireruziListing, so it shows the text about live listings.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import type { LimitsRoutes } from './limitsRoutes';
import { RepostBlockerScreen } from './RepostBlockerScreen';
import { UpgradePackageScreen } from './UpgradePackageScreen';

export const limitsScreens: ScreenRows<LimitsRoutes> = {
  LISTING_CAP_EXCEED_SCREEN: { getComponent: () => UpgradePackageScreen },
  REPOST_BLOCKER_SCREEN: { getComponent: () => RepostBlockerScreen },
  UPGRADE_PACKAGE: { getComponent: () => UpgradePackageScreen },
};
