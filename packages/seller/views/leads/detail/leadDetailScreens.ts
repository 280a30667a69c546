/*
 * Ties the LEAD_DETAIL route to its page through a getter, typed against LeadDetailRoutes.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import type { LeadDetailRoutes } from './leadDetailRoutes';
import { LeadDetailPage } from './LeadDetailPage';

export const leadDetailScreens: ScreenRows<LeadDetailRoutes> = {
  LEAD_DETAIL: { getComponent: () => LeadDetailPage },
};
