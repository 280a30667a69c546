/*
 * Ties the blocker's route name to its screen, which is handed out on request.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import type { BlockerRoutes } from './blockerRoutes';
import { LeadBlockerScreen } from './LeadBlockerScreen';

export const blockerScreens: ScreenRows<BlockerRoutes> = {
  LEAD_BLOCKER_SCREEN: { getComponent: () => LeadBlockerScreen },
};
