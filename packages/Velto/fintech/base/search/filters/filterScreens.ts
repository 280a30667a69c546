import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import type { FilterRoutes } from './filterRoutes';
import { FilterScreen } from './FilterScreen';

export const filterScreens: ScreenRows<FilterRoutes> = {
  FILTER_SCREEN: { getComponent: () => FilterScreen },
};
