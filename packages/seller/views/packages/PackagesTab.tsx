import { useState } from 'react';
import { useStore } from 'react-redux';
import type { SellerState } from '../shared/state/SellerState';
import { UserSelectors } from '../shared/UserSelectors';
import { MyPackagesScreen } from './myPackages/MyPackagesScreen';
import { OwnerPackagePage } from './shop/OwnerPackagePage';
import type { ShopRoutes } from './shop/shopRoutes';

interface PackagesTabProps {
  route: { name: string; params?: ShopRoutes['OWNER_PACKAGE_INFO'] };
}

const buysHere = (state: SellerState): boolean =>
  UserSelectors.getIsOwner(state) || !UserSelectors.getLoginAuthToken(state);

/** Owners and guests find packages to buy here, all others see what they have. */
export const PackagesTab = ({ route }: PackagesTabProps) => {
  const { getState } = useStore<SellerState>();
  // Who logs in over it goes on to another page. What they are comes a moment after their login.
  const [isShop] = useState(() => buysHere(getState()));
  return isShop ? (
    <OwnerPackagePage isTab={route.name === 'packagesTab'} route={route} />
  ) : (
    <MyPackagesScreen />
  );
};
