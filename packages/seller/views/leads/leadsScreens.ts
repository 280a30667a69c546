import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { leadFiltersScreens } from './filters/leadFiltersScreens';
import type { LeadsRoutes } from './leadsRoutes';

export const leadsScreens: ScreenRows<LeadsRoutes> = { ...leadFiltersScreens };
