import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { SELLER_CONSTANTS } from '../shared/SELLER_CONSTANTS';
import { useSellerSelector } from '../shared/state/useSellerSelector';
import { UserSelectors } from '../shared/UserSelectors';
import { MyPackagesScreen } from './myPackages/MyPackagesScreen';

const { PACKAGES } = SELLER_CONSTANTS;

/** Stands where the owners’ shop will be. */
const ComingShop = () => (
  <Screen testID="packagesTab" title={PACKAGES}>
    <Notice text="This page isn’t there yet." title={PACKAGES} />
  </Screen>
);

/** Owners buy packages here, all others see what they have. */
export const PackagesTab = () =>
  useSellerSelector(UserSelectors.getIsOwner) ? <ComingShop /> : <MyPackagesScreen />;
