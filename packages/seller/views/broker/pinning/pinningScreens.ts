/*
 * Ties each pinning route to its screen. The components sit behind functions, so they are read
 * when `getComponent` is called and not while this table is built. A route added to
 * `PinningRoutes` belongs here too.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { AddProjectPinningScreen } from './AddProjectPinningScreen';
import { AddProjectScreen } from './AddProjectScreen';
import { BrokerVisibilitySlotDetails } from './BrokerVisibilitySlotDetails';
import type { PinningRoutes } from './pinningRoutes';
import { RecommendedProjectsScreen } from './RecommendedProjectsScreen';
import { SearchProjectScreen } from './SearchProjectScreen';

export const pinningScreens: ScreenRows<PinningRoutes> = {
  BROKER_VISIBILITY_SLOT_DETAILS: { getComponent: () => BrokerVisibilitySlotDetails },
  SEARCH_PINNING_PROJECT: { getComponent: () => SearchProjectScreen },
  RECOMMENDED_PINNING_PROJECTS: { getComponent: () => RecommendedProjectsScreen },
  ADD_NEW_PROJECT_PINNING: { getComponent: () => AddProjectPinningScreen },
  ADD_NEW_PROJECT: { getComponent: () => AddProjectScreen },
};
