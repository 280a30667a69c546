/*
 * Shows the foot of the package page in one of two forms. Given onShowPlans, it is a single button
 * that calls it; otherwise it is the plan's price above a buy button that calls onBuy. The page
 * decides between them and does the buying, while the bar itself reads only whether the owner's
 * listings are still on their way.
 */
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { getOwnerListingsRequest } from '../../shared/ownerListings';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import type { PackagePlan } from '../owner/packagePlans';
import { hideDiscountBanners } from '../packageKinds';
import { PriceWithGst } from '../plans/PriceWithGst';
import { areListingsMissing } from './buyPlan';
import type { Shelf } from './plansOnShelf';
import { SHOP_TEXTS } from './SHOP_TEXTS';

interface BuyBarProps {
  shelf: Shelf;
  plan: PackagePlan;
  /** Its price may still change. */
  isOfferAwaited?: boolean;
  onBuy: () => void;
  /** Leads back to the plans, for who has read far on. */
  onShowPlans?: () => void;
}

/** What the chosen package costs, and the way to its order. */
export const BuyBar = ({ shelf, plan, isOfferAwaited = false, onBuy, onShowPlans }: BuyBarProps) => {
  // Both must hold: listings that are there don't wait for a refresh, and a request that ended,
  // even in error, no longer keeps the button busy. The hook stands above the early return because
  // hooks must run in the same order on each render.
  const isWaiting = useSellerSelector(
    (state) => areListingsMissing(state) && getOwnerListingsRequest(state).status === 'pending',
  );
  const { packageName } = plan;
  if (onShowPlans)
    return (
      <View style={styles.bar}>
        <PrimaryButton
          key="view"
          onPress={onShowPlans}
          testID="viewPackages"
          title={SHOP_TEXTS.VIEW_PACKAGES}
        />
      </View>
    );
  // For homes to sell, the key is "falseSELL" and the package name, so another plan or another
  // pill mounts a new button.
  return (
    <View style={styles.bar}>
      <PriceWithGst hideDiscounts={hideDiscountBanners({ ...shelf, planName: packageName })} item={plan} />
      <PrimaryButton
        // A press that was meant for another package buys nothing.
        key={`${shelf.isCommercial}${shelf.service}${packageName}`}
        isBusy={isWaiting || isOfferAwaited}
        onPress={onBuy}
        testID="buyPackage"
        title={SHOP_TEXTS.UPGRADE_TO_BUYERS}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    rowGap: 8,
    padding: 16,
    backgroundColor: ROLES.light.card,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  },
});
