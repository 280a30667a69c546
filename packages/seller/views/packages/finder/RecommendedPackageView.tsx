/*
 * Shows the recommended package, the listing it is meant for, and a bar that leads to the order.
 * Head, price, benefits and buy bar all read the same plan from the store, and benefits marked as
 * missing are left out. Buying joins the plan with the picked listing and service and hands them
 * to buyPlan. Without a plan NoPlans takes its place and the buy bar is gone, while the listing
 * still shows if there is one.
 */
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SCREENS } from '../../shared/SCREENS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { CloseIcon } from '../../shared/widgets/CloseIcon';
import { SelectableListingCard, type ListedHome } from '../../shared/widgets/SelectableListingCard';
import type { PackagePlan } from '../owner/packagePlans';
import { hideDiscountBanners } from '../packageKinds';
import { BenefitRow } from '../plans/BenefitRow';
import { readBenefit, type PackageFeaturesV2 } from '../plans/PackageBenefit';
import { PriceView } from '../plans/PriceView';
import { BuyBar } from '../shop/BuyBar';
import { buyPlan } from '../shop/buyPlan';
import { OwnerPackageDataLoader } from '../shop/OwnerPackageDataLoader';
import { NoPlans } from '../shop/ShopPlans';
import { FINDER_TEXTS } from './FINDER_TEXTS';
import {
  getRecommendedPackageDetails,
  getSelectedListingData,
  getSelectedService,
} from './ownerRecommendations';

const { RESULT_FOR, RESULT_SUBHEADING } = FINDER_TEXTS;
const { SERVICE_BUY, SERVICE_RENT } = SELLER_CONSTANTS;

/** What it brings. */
const RecommendedPackageFeatures = ({ data }: { data: PackageFeaturesV2 }) => (
  <View style={styles.card} testID="recommendedFeatures">
    {data.featuresV2
      .map(readBenefit)
      .filter(({ isMissing }) => !isMissing)
      .map((benefit, index) => (
        <BenefitRow key={`${benefit.id || benefit.name}_${index}`} benefit={benefit} pckg={data} />
      ))}
  </View>
);

/**
 * The name on show and the name used as a key differ: the tests expect "Premium +" on this page
 * and PREMIUM_PLUS in the order. The key decides whether discounts are hidden.
 */
const PackageHead = ({ plan }: { plan: PackagePlan }) => (
  <View style={styles.head}>
    <RoleText kind="note" tone="quiet">
      {RESULT_SUBHEADING}
    </RoleText>
    <RoleText accessibilityRole="header" style={styles.name} testID="recommendedPackage">
      {plan.displayPackageName}
    </RoleText>
    <PriceView hideDiscounts={hideDiscountBanners({ planName: plan.packageName })} item={plan} />
  </View>
);

interface RecommendedPackageViewProps {
  /**
   * Called by the close icon and the back gesture alike, so both leave the same way. The caller
   * decides how many screens that takes.
   */
  onClose: () => void;
  originalSource: string;
}

/** The recommended package, and the way to its order. */
export const RecommendedPackageView = ({ onClose, originalSource }: RecommendedPackageViewProps) => {
  // The whole store rather than its dispatch, because buyPlan takes it as an argument.
  const store = useStore<SellerState>();
  // May be empty, since a visit from a link comes here without the parent’s check for a package.
  // Footer and body each test for it.
  const plan = useSellerSelector(getRecommendedPackageDetails);
  const listing = useSellerSelector(getSelectedListingData);
  // For the listing card, 'RENT' becomes SERVICE_RENT and everything else, a missing service
  // included, becomes SERVICE_BUY.
  const service = useSellerSelector(getSelectedService);
  // Shared by the buy bar and the order, so that both speak of the same service.
  const shelf = { service, isCommercial: false };
  // The plan’s packageName goes on as packageType, the name that the order uses. The second
  // argument says from which source and screen the purchase began.
  const buy = ({ packageName: packageType }: PackagePlan): void =>
    buyPlan(
      { ...shelf, packageType, listing },
      { originalSource, hook_screen: SCREENS.PACKAGE_RECOMMENDATION },
      store,
    );
  return (
    <Screen
      contentStyle={styles.content}
      footer={plan && <BuyBar onBuy={() => buy(plan)} plan={plan} shelf={shelf} />}
      header={<CloseIcon onClose={onClose} />}
      onBack={onClose}
      style={styles.ground}
      testID="recommendedPlan"
    >
      <OwnerPackageDataLoader />
      {plan ? (
        <>
          <PackageHead plan={plan} />
          <RecommendedPackageFeatures data={plan} />
        </>
      ) : (
        <NoPlans />
      )}
      {listing && (
        <View>
          <RoleText kind="heading" style={styles.for}>
            {RESULT_FOR}
          </RoleText>
          <SelectableListingCard
            borderRadius={12}
            containerStyles={styles.listing}
            item={listing as ListedHome}
            service={service === 'RENT' ? SERVICE_RENT : SERVICE_BUY}
          />
        </View>
      )}
    </Screen>
  );
};

/**
 * The listing card’s margins are set to zero because the content already gives 16 at the sides and
 * 16 between its parts.
 */
const styles = StyleSheet.create({
  ground: { backgroundColor: ROLES.light.page },
  content: { rowGap: 16, paddingHorizontal: 16 },
  head: { alignItems: 'center', rowGap: 6, paddingTop: 20 },
  name: { fontFamily: FONTS.appFontBold, fontSize: 24, lineHeight: 30, textAlign: 'center' },
  card: { rowGap: 6, padding: 16, borderRadius: 12, backgroundColor: ROLES.light.card },
  for: { marginBottom: 8 },
  listing: { marginHorizontal: 0, marginBottom: 0 },
});
