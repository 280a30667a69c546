import type { NavigationContainerRef } from '@react-navigation/native';
import { getNavigationRef, MODULES } from '@tavreno/common/frame/navigation/navigationRefs';
import type { SuiteRoutes } from './SuiteRoutes';

/**
 * Leads to the suite's screens from outside of them, also while another bundle lies over it. Nothing while the suite is
 * closed.
 */
export const getSuiteNavigator = (): NavigationContainerRef<SuiteRoutes> | null =>
  getNavigationRef(MODULES.VELTO).current as NavigationContainerRef<SuiteRoutes> | null;
