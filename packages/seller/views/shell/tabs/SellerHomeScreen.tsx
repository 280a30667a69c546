import { useEffect, useState } from 'react';
import { BundleTabs } from '@tavreno/common/domain/shell/BundleTabs';
import { startHome } from '../../home/startHome';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { tabs } from '../../tabs';
import { SellerDrawer } from '../drawer/SellerDrawer';
import { HomeHeader } from '../header/HomeHeader';
import { getRoleTabs, isTab } from './getRoleTabs';
import { SellerTabBar } from './SellerTabBar';

/** Who signs out sees their own until the next page is there. */
const useRoleTabs = () => {
  const isLoggedIn = useSellerSelector(UserSelectors.getIsLoggedIn);
  const current = useSellerSelector(getRoleTabs);
  const [shown, setShown] = useState(current);
  if (isLoggedIn && shown !== current) setShown(current);
  return shown;
};

/** A seller's tabs, with what lies around them. */
export const SellerHomeScreen = () => {
  const dispatch = useSellerDispatch();
  const roleTabs = useRoleTabs();
  const [isDrawerOpen, setDrawerOpen] = useState(false);
  useEffect(() => dispatch(startHome), [dispatch]);

  const hasDrawer = ['broker', 'builder'].includes(roleTabs.role);
  const openDrawer = hasDrawer ? () => setDrawerOpen(true) : undefined;
  const pages = (
    <BundleTabs
      renderBar={(bar) => <SellerTabBar {...bar} tabs={roleTabs} />}
      renderHeader={({ route }) => route === 'homeTab' && <HomeHeader onOpenDrawer={openDrawer} />}
      rows={roleTabs.items.filter(isTab).map((route) => ({ route, ...tabs[route] }))}
    />
  );
  if (!hasDrawer) return pages;
  return (
    <SellerDrawer isOpen={isDrawerOpen} onChange={setDrawerOpen}>
      {pages}
    </SellerDrawer>
  );
};
