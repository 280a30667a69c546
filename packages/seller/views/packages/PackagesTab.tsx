import { useSellerSelector } from '../shared/state/useSellerSelector';
import { UserSelectors } from '../shared/UserSelectors';
import { MyPackagesScreen } from './myPackages/MyPackagesScreen';
import { OwnerPackagePage } from './shop/OwnerPackagePage';
import type { ShopRoutes } from './shop/shopRoutes';

interface PackagesTabProps {
  route: { name: string; params?: ShopRoutes['OWNER_PACKAGE_INFO'] };
}

/** Owners and guests find packages to buy here, all others see what they have. */
export const PackagesTab = ({ route }: PackagesTabProps) => {
  const isShop = useSellerSelector(
    (state) => UserSelectors.getIsOwner(state) || !UserSelectors.getIsLoggedIn(state),
  );
  return isShop ? (
    <OwnerPackagePage isTab={route.name === 'packagesTab'} route={route} />
  ) : (
    <MyPackagesScreen />
  );
};
