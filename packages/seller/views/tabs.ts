import type { TabRow } from '@tavreno/common/domain/shell/BundleTabs';
import { SellerProfileScreen } from './accounts/profilePage/SellerProfileScreen';
import { HomeTab } from './home/HomeTab';
import { LeadsTab } from './leads/LeadsTab';
import { ListingsTab } from './listings/ListingsTab';
import { PackagesTab } from './packages/PackagesTab';
import { comingTabs } from './shared/comingRoutes';
import { ComingTab } from './shell/tabs/ComingTab';
import { MoreTab } from './shell/tabs/MoreTab';
import type { TabRoutes } from './shell/shellRoutes';

type TabPage = Pick<TabRow, 'getComponent'>;
type Coming = (typeof comingTabs)[number];

/** A capability brings its tab’s first page, and strikes the tab from `comingTabs`. */
const own: Readonly<Record<Exclude<keyof TabRoutes, Coming>, TabPage>> = {
  homeTab: { getComponent: () => HomeTab },
  leadsTab: { getComponent: () => LeadsTab },
  listingsTab: { getComponent: () => ListingsTab },
  moreTab: { getComponent: () => MoreTab },
  packagesTab: { getComponent: () => PackagesTab },
  profileTab: { getComponent: () => SellerProfileScreen },
};

export const tabs = {
  ...Object.fromEntries(comingTabs.map((name) => [name, { getComponent: () => ComingTab }])),
  ...own,
} as Readonly<Record<keyof TabRoutes, TabPage>>;
