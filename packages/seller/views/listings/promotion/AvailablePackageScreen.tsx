/*
 * Shows the ways in which one listing can be lifted, on a single page. The route's params name the
 * listing; hooks and selectors add the listing itself, the seller's credits and the bought
 * products, which availableProducts splits into marks and places. Credits get their own card,
 * marks become switches in MarkRows, and a place leads on to the choice of localities. If none of
 * these apply, a notice sends the seller to the packages.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { getAdProducts, type AdProduct } from '../../packages/broker/adProducts';
import { trackEvent } from '../../shared/analytics';
import { SCREENS } from '../../shared/SCREENS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { isPropertyBoosted } from '../card/listingFacts';
import { availableProducts } from './availableProducts';
import { MarkRows } from './MarkRows';
import { PromoteListingUsingCredit } from './PromoteListingUsingCredit';
import type { PromotionRoutes } from './promotionRoutes';
import { useCanBoostListing } from './useCanBoostListing';
import { usePromotedTarget } from './usePromotedTarget';
import { usePromotionCredits } from './usePromotionCredits';

const {
  BOOST_PAGE_TITLE,
  NOTHING_TO_BOOST_WITH,
  NOTHING_TO_BOOST_WITH_TEXT,
  PROMOTE_AS,
  PROMOTE_SHOWCASE_LISTING_CONTENT,
} = SELLER_CONSTANTS;
const { EVENT_CATEGORY, EVENT_ACTION } = Analytics;
/**
 * Names this page in the tracking label, both as the origin and as the screen.
 */
const { AVAILABLE_PACKAGE: from } = SCREENS;

/** What the seller has bought to lift a listing, and which of it the listing has. */
export const AvailablePackageScreen = ({
  route: { params },
}: {
  route: { params: PromotionRoutes['AVAILABLE_PACKAGE'] };
}) => {
  const { navigate } = useSellerNavigation();
  // Everything that needs the listing itself goes through target; params carry just what the route
  // was given.
  const target = usePromotedTarget(params);
  const canBoostListing = useCanBoostListing(target);
  const { userEligible } = usePromotionCredits();
  // The params take part in the split, so what is offered depends on the listing and not on the
  // purchases alone.
  const { marks, places } = availableProducts(useSellerSelector(getAdProducts), params);
  const { flatId, isCommercial } = params;
  // The texts for places ask whether it is a home, the reverse of the flag in the route.
  const isHome = !isCommercial;
  // All four must fail before the notice shows. A boosted listing counts even if nothing is
  // bought, because MarkRows still offers to take off a mark that the listing has.
  const isEmpty = !userEligible && !marks.length && !places.length && !isPropertyBoosted(target.listing);

  // The event and the navigation are both inside the callback, so neither happens unless
  // canBoostListing runs it. Moving the event out would also count presses that lead nowhere.
  const chooseLocality = (product: AdProduct): void =>
    canBoostListing(() => {
      const label = { product: product.productName, from, screen: from };
      trackEvent(EVENT_CATEGORY.BOOST, EVENT_ACTION.AD_LOCALITY_INITIATED, label);
      // The route's params go along whole, so the next page knows the listing. The localities and
      // the product come after the spread and win over entries of the same name.
      navigate('SELECT_LOCALITIES', { ...params, localities: product.locality, product });
    });
  // The product id serves as the key and in the testID, so it must be unique among the places.
  const renderPlace = (product: AdProduct) => (
    <PressArea
      key={product.productId}
      onPress={() => chooseLocality(product)}
      style={styles.place}
      testID={`promoteAs-${product.productId}`}
    >
      <View style={styles.texts}>
        <RoleText kind="heading">{`${PROMOTE_AS(isHome)} ${product.productName}`}</RoleText>
        <RoleText tone="quiet">{PROMOTE_SHOWCASE_LISTING_CONTENT(isHome)}</RoleText>
      </View>
      <ChevronRight color={ROLES.light.text} size={20} />
    </PressArea>
  );

  // The parts are independent of each other: a seller can see the credit card, switches and places
  // together, in this order.
  return (
    <Screen contentStyle={styles.page} testID="availablePackage" title={BOOST_PAGE_TITLE}>
      {userEligible && <PromoteListingUsingCredit flatId={flatId} isCommercial={isCommercial} />}
      <MarkRows bought={marks} target={target} />
      {places.map(renderPlace)}
      {isEmpty && (
        <Notice
          buttonTitle="See packages"
          onPress={() => navigate('MY_PACKAGES_SCREEN')}
          testID="nothingToBoostWith"
          text={NOTHING_TO_BOOST_WITH_TEXT}
          title={NOTHING_TO_BOOST_WITH}
        />
      )}
    </Screen>
  );
};

const styles = StyleSheet.create({
  page: { rowGap: 12, padding: 16, backgroundColor: ROLES.light.page },
  place: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 16,
    padding: 16,
    borderRadius: 10,
    backgroundColor: ROLES.light.card,
  },
  texts: { flex: 1, rowGap: 4 },
});
