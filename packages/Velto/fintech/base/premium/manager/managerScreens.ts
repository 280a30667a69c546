/*
 * Registers the report modal as a transparent screen that fades in over the page beneath, with the
 * closing gesture turned off and the card's background cleared.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import type { ManagerRoutes } from './managerRoutes';
import { TpRmReportModal } from './report/TpRmReportModal';

export const managerScreens: ScreenRows<ManagerRoutes> = {
  TP_RM_ACTIVITY_REPORT_MODAL: {
    getComponent: () => TpRmReportModal,
    // The page beneath stays in sight.
    options: {
      presentation: 'transparentModal',
      animation: 'fade',
      gestureEnabled: false,
      cardStyle: { flex: 1, backgroundColor: 'transparent' },
    },
  },
};
