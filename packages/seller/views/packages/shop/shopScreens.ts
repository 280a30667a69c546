/*
 * Ties both route names to one and the same packages tab, handed over when getComponent is called.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { PackagesTab } from '../PackagesTab';
import type { ShopRoutes } from './shopRoutes';

export const shopScreens: ScreenRows<ShopRoutes> = {
  OWNER_PACKAGE_INFO: { getComponent: () => PackagesTab },
  OWNER_PACKAGE_INFO_SCREEN: { getComponent: () => PackagesTab },
};
