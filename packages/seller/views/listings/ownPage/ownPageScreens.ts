/*
 * Ties the two page names to their components through getters; the row type keeps the names in
 * step with OwnPageRoutes.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { OwnListingScreen } from './OwnListingScreen';
import type { OwnPageRoutes } from './ownPageRoutes';
import { ProjectDetailsScreen } from './ProjectDetailsScreen';

export const ownPageScreens: ScreenRows<OwnPageRoutes> = {
  propDetails: { getComponent: () => OwnListingScreen },
  projectDetails: { getComponent: () => ProjectDetailsScreen },
};
