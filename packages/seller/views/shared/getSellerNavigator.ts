import type { NavigationContainerRef } from '@react-navigation/native';
import { getNavigationRef, MODULES } from '@tavreno/common/frame/navigation/navigationRefs';
import type { SellerRoutes } from './SellerRoutes';

/**
 * Leads to the seller app's screens from outside of them, also while another bundle lies over it. Nothing while the app
 * is closed.
 */
export const getSellerNavigator = (): NavigationContainerRef<SellerRoutes> | null =>
  getNavigationRef(MODULES.SELLER).current as NavigationContainerRef<SellerRoutes> | null;
