import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { RequirementFlowScreen } from './RequirementFlowScreen';
import type { RequirementRoutes } from './requirementRoutes';

export const requirementScreens: ScreenRows<RequirementRoutes> = {
  REQUIRMENT_GATHERING_1_SCREEN: {
    getComponent: () => RequirementFlowScreen,
    // A swipe would leave without the question whether to stay.
    options: { gestureEnabled: false },
  },
};
