import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { SellerHomeScreen } from './SellerHomeScreen';
import type { ShellRoutes } from './shellRoutes';

export const shellScreens: ScreenRows<ShellRoutes> = {
  sellerHome: { getComponent: () => SellerHomeScreen },
};
