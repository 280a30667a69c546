import { useEffect, useState } from 'react';
import { isBroker, isBuilder } from '@tavreno/common/domain/accounts/profileFacts';
import { BundleTabs } from '@tavreno/common/domain/shell/BundleTabs';
import { startHome } from '../../home/startHome';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { tabs } from '../../tabs';
import { SellerDrawer } from '../drawer/SellerDrawer';
import { HomeHeader } from '../header/HomeHeader';
import { getTabItems, isTab } from './getTabItems';
import { SellerTabBar } from './SellerTabBar';

/** A seller's tabs, with what lies around them. */
export const SellerHomeScreen = () => {
  const dispatch = useSellerDispatch();
  const userType = useSellerSelector(UserSelectors.getUserType);
  const items = useSellerSelector(getTabItems);
  const [isDrawerOpen, setDrawerOpen] = useState(false);
  useEffect(() => dispatch(startHome), [dispatch]);

  const hasDrawer = isBroker(userType) || isBuilder(userType);
  const openDrawer = hasDrawer ? () => setDrawerOpen(true) : undefined;
  const pages = (
    <BundleTabs
      renderBar={(bar) => <SellerTabBar {...bar} />}
      renderHeader={({ route }) => route === 'homeTab' && <HomeHeader onOpenDrawer={openDrawer} />}
      rows={items.filter(isTab).map((route) => ({ route, ...tabs[route] }))}
    />
  );
  if (!hasDrawer) return pages;
  return (
    <SellerDrawer isOpen={isDrawerOpen} onChange={setDrawerOpen}>
      {pages}
    </SellerDrawer>
  );
};
