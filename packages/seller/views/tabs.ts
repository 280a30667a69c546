import type { TabRow } from '@tavreno/common/domain/shell/BundleTabs';
import { SellerProfileScreen } from './accounts/profilePage/SellerProfileScreen';
import { MortgageDashboardScreen } from './broker/mortgage/dashboard/MortgageDashboardScreen';
import { HomeTab } from './home/HomeTab';
import { LeadsTab } from './leads/LeadsTab';
import { ListingsTab } from './listings/ListingsTab';
import { PackagesTab } from './packages/PackagesTab';
import { MoreTab } from './shell/tabs/MoreTab';
import type { TabRoutes } from './shell/shellRoutes';

/** The first page of each tab. */
export const tabs: Readonly<Record<keyof TabRoutes, Pick<TabRow, 'getComponent'>>> = {
  homeTab: { getComponent: () => HomeTab },
  leadsTab: { getComponent: () => LeadsTab },
  listingsTab: { getComponent: () => ListingsTab },
  moreTab: { getComponent: () => MoreTab },
  MORTGAGE_TAB: { getComponent: () => MortgageDashboardScreen },
  packagesTab: { getComponent: () => PackagesTab },
  profileTab: { getComponent: () => SellerProfileScreen },
};
