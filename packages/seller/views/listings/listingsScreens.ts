import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import type { ListingsRoutes } from './listingsRoutes';
import { reasonsScreens } from './reasons/reasonsScreens';

export const listingsScreens: ScreenRows<ListingsRoutes> = { ...reasonsScreens };
