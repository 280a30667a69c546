import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { OwnerOrderReviewSelectors } from '../owner/ownerOrderReview';
import type { PackagePlan } from '../owner/packagePlans';
import { getPackagePricesStatus } from '../owner/packagePrices';
import { fetchOwnerPackagePrices } from '../packageActions';
import { hideDiscountBanners } from '../packageKinds';
import { PackageFeatures } from '../plans/PackageFeatures';
import { PlanCard } from '../plans/PlanCard';
import { PlanStrip } from '../plans/PlanStrip';
import { cardOf, type Shelf } from './plansOnShelf';
import { SHOP_TEXTS } from './SHOP_TEXTS';

const { NO_PACKAGES, NO_PACKAGES_TEXT, NOT_LOADED, NOT_LOADED_TEXT } = SHOP_TEXTS;

/** While there are none. */
export const NoPlans = () => {
  const dispatch = useSellerDispatch();
  const status = useSellerSelector(getPackagePricesStatus);
  // 'init' counts as loading because OwnerPackageDataLoader asks only after the first render.
  // Otherwise the page would open with the notice that there are no packages.
  if (status === 'init' || status === 'pending')
    return (
      <Loading style={styles.loading}>
        <ActivityIndicator color={ROLES.light.accent} size="large" />
      </Loading>
    );
  // Without an error the request has ended and this shelf is simply empty. The texts differ, but a
  // press asks for the prices again in both cases.
  const hasFailed = status === 'error';
  return (
    <Notice
      onPress={() => dispatch(fetchOwnerPackagePrices())}
      testID="noPlans"
      text={hasFailed ? NOT_LOADED_TEXT : NO_PACKAGES_TEXT}
      title={hasFailed ? NOT_LOADED : NO_PACKAGES}
    />
  );
};

interface ShopPlansProps {
  shelf: Shelf;
  plans: readonly PackagePlan[];
  chosen: PackagePlan | undefined;
  onChoose: (key: string) => void;
}

/** The packages beside each other, and what the chosen one brings. */
export const ShopPlans = ({ shelf, plans, chosen, onChoose }: ShopPlansProps) => {
  // Read before the early return, so that the number of hooks stays the same when the plans
  // arrive.
  const cards = useSellerSelector(OwnerOrderReviewSelectors.getOwnerPackageCards);
  if (!plans.length) return <NoPlans />;
  // The strip starts afresh for another shelf, but not for another choice. A card is selected when
  // it is the very same object as chosen, so chosen must come from plans: a copy with an equal
  // name would reach the strip and yet leave its card unselected.
  return (
    <>
      <PlanStrip
        key={`${shelf.isCommercial}${shelf.service}`}
        chosen={chosen?.packageName}
        plans={plans}
        renderPlan={(plan) => (
          <PlanCard
            key={plan.packageName}
            hideDiscounts={hideDiscountBanners({ ...shelf, planName: plan.packageName })}
            item={plan}
            numberOfCards={plans.length}
            onSelect={({ packageName }) => onChoose(packageName)}
            selected={plan === chosen}
          />
        )}
      />
      {chosen && (
        <View style={styles.features}>
          <PackageFeatures selectedPlanData={cardOf(cards, chosen)} />
        </View>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  loading: { paddingVertical: 60 },
  features: { marginHorizontal: 16, padding: 16, borderRadius: 12, backgroundColor: ROLES.light.card },
});
