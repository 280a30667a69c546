/*
 * Picks the plans that suit the chosen listing, shows them in one of two layouts and starts the
 * purchase of the one pressed. The listing's type gives the service, the service gives the plans,
 * and both layouts hand a plan back through the same callback. The data loader is mounted with or
 * without plans, so an empty shelf can still fill up.
 */
import { useStore } from 'react-redux';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { getPackageUIExpValue } from '../../../shared/remoteSwitches';
import { SCREENS } from '../../../shared/SCREENS';
import type { SellerState } from '../../../shared/state/SellerState';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import type { PackagePlan } from '../../owner/packagePlans';
import { buyPlan } from '../../shop/buyPlan';
import { OwnerPackageDataLoader } from '../../shop/OwnerPackageDataLoader';
import { getPlansOnShelf, planServiceFrom } from '../../shop/plansOnShelf';
import { NoPlans } from '../../shop/ShopPlans';
import type { BlockerRoutes } from './blockerRoutes';
import { ComparisionPackageUi } from './ComparisionPackageUi';
import { OneLinePackageUi } from './OneLinePackageUi';

interface LeadBlockerScreenProps {
  route: { params?: BlockerRoutes['LEAD_BLOCKER_SCREEN'] };
}

/** Only homes lead here. */
const isCommercial = false;

/** An owner has no free enquiries left: here are the packages that bring more. */
export const LeadBlockerScreen = ({ route: { params } }: LeadBlockerScreenProps) => {
  const store = useStore<SellerState>();
  const service = useSellerSelector(({ chosenListing: { chosen } }) =>
    planServiceFrom(chosen?.selectedListingType),
  );
  const { mainScreenPackages: data } = useSellerSelector((state) =>
    getPlansOnShelf(state, { service, isCommercial }),
  );
  // Any value but variantB gives the one-line layout.
  const isComparison = useSellerSelector(getPackageUIExpValue) === 'variantB';
  // The route's params go along to the purchase. The flag is set after them, so it wins over one
  // they bring; undefined params spread to nothing.
  const onBuyClick = ({ packageName: packageType }: PackagePlan): void =>
    buyPlan({ service, isCommercial, packageType }, { ...params, leadBlockerFLow: true }, store);

  // The comparison scrolls by itself above its footer, so Screen must not scroll then; the
  // one-line layout has no scroll view and needs Screen's.
  const Plans = isComparison ? ComparisionPackageUi : OneLinePackageUi;
  return (
    <Screen
      scroll={!isComparison}
      style={{ backgroundColor: ROLES.light.page }}
      testID={SCREENS.LEAD_BLOCKER_SCREEN}
    >
      <OwnerPackageDataLoader />
      {data.length ? <Plans data={data} onBuyClick={onBuyClick} /> : <NoPlans />}
    </Screen>
  );
};
