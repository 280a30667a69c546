/*
 * Merges the screens of the leads features into one object, which the compiler checks against
 * `LeadsRoutes`.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { allLeadsScreens } from './all/allLeadsScreens';
import { leadDetailScreens } from './detail/leadDetailScreens';
import { leadFiltersScreens } from './filters/leadFiltersScreens';
import type { LeadsRoutes } from './leadsRoutes';
import { notificationScreens } from './notification/notificationScreens';
import { newProjectsScreens } from './projects/newProjectsScreens';
import { bonusLeadsScreens } from './suggested/bonusLeadsScreens';
import { unblockScreens } from './unblock/unblockScreens';

/**
 * A later spread silently replaces an earlier row of the same name, so names must differ between
 * features. A feature added here needs its routes in `LeadsRoutes` too.
 */
export const leadsScreens: ScreenRows<LeadsRoutes> = {
  ...allLeadsScreens,
  ...bonusLeadsScreens,
  ...leadDetailScreens,
  ...leadFiltersScreens,
  ...newProjectsScreens,
  ...notificationScreens,
  ...unblockScreens,
};
