/*
 * Offers a package to owners by setting free and paid listings side by side in a small carousel
 * that plays by itself. On mount it asks for the number of active packages, and it draws nothing
 * until that number is known to be zero. The pager measures its own width before the carousel is
 * mounted, and the carousel’s progress then moves the dots below it. The upgrade button opens the
 * package screen with the same hook fields that the tracked events carry.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Carousel } from '@tavreno/common/ui/lists/Carousel';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { fetchActivePackageCount } from '../../packages/packageActions';
import { OwnerOrderReviewSelectors } from '../../packages/owner/ownerOrderReview';
import { trackEvent } from '../../shared/analytics';
import { SCREENS } from '../../shared/SCREENS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { SELLER_TEST_IDS } from '../../shared/SELLER_TEST_IDS';
import { Analytics, hookNames } from '../../shared/sellerEvents';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { PagerDotIndicator, type PagerIndicatorHandle } from '../../shared/widgets/PagerDotIndicator';

const { EVENT_CATEGORY, EVENT_ACTION } = Analytics;
const { FREE_LISTING, LISTING_COMPARISON_CAROUSEL, LISTINGS, PAID_LISTING, UPGRADE_NOW, VS } =
  SELLER_CONSTANTS;

/**
 * Each entry is one page, with the text for both sides. The number of dots comes from the length
 * of this array, so a page added here gets its dot too.
 */
const PAGES = [
  {
    key: 'visibility',
    free: SELLER_CONSTANTS.FREE_LISTING_VISIBILITY,
    paid: SELLER_CONSTANTS.PAID_LISTING_VISIBILITY,
  },
  { key: 'leads', free: SELLER_CONSTANTS.FREE_LISTING_LEADS, paid: SELLER_CONSTANTS.PAID_LISTING_LEADS },
  { key: 'photos', free: SELLER_CONSTANTS.FREE_LISTING_PHOTOS, paid: SELLER_CONSTANTS.PAID_LISTING_PHOTOS },
];

/**
 * Spread into the tracked events and into the navigation params alike, so that the screen which
 * opens is told of the same hook as the analytics.
 */
const HOOK = { hook_name: hookNames.comparisonUpgrade, hook_screen: LISTINGS };
const tell = (action: string): void =>
  trackEvent(EVENT_CATEGORY.OWNER_PAYMENT, action, {
    from: LISTING_COMPARISON_CAROUSEL,
    screen: SCREENS.LISTINGS_SCREEN,
    ...HOOK,
  });

/**
 * The circle comes last because later siblings are drawn above earlier ones; placed before the two
 * sides it would lie beneath them.
 */
const Page = ({ free, paid }: { free: string; paid: string }) => (
  <View style={styles.panel}>
    <View style={styles.side}>
      <RoleText kind="note" tone="quiet">
        {FREE_LISTING}
      </RoleText>
      <RoleText kind="heading">{free}</RoleText>
    </View>
    <Gradient colors={['#ede9ff', '#d9d1ff']} style={[styles.side, styles.paid]}>
      <RoleText kind="note" tone="accent">
        {PAID_LISTING}
      </RoleText>
      <RoleText kind="heading">{paid}</RoleText>
    </Gradient>
    <View style={styles.versus}>
      <RoleText kind="note">{VS}</RoleText>
    </View>
  </View>
);

/** Shows owners without a package what one brings. */
export const ComparisonCarousel = () => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const count = useSellerSelector(OwnerOrderReviewSelectors.getActivePackageCount);
  // Zero means not measured yet. The carousel needs its width in pixels, so it waits for the first
  // onLayout.
  const [width, setWidth] = useState(0);
  // The handle is kept in state, with setDots as the ref, so that the component renders again once
  // the indicator is attached. Progress comes in fractions and is rounded to a page: 0.4 stays on
  // dot 0, 0.6 moves to dot 1.
  const [dots, setDots] = useState<PagerIndicatorHandle | null>(null);
  useEffect(() => {
    dispatch(fetchActivePackageCount());
    tell(EVENT_ACTION.COMPARISON_CAROUSEL_SEEN);
  }, [dispatch]);
  // A count that is not known yet hides the card just as a count of 1 does, so it doesn’t flash up
  // for owners who have a package. This return has to stay below the hooks, whose order must not
  // change between renders.
  if (count !== 0) return null;

  const upgrade = (): void => {
    navigation.navigate('OWNER_PACKAGE_INFO_SCREEN', {
      originalSource: LISTING_COMPARISON_CAROUSEL,
      from: SCREENS.LISTINGS_SCREEN,
      screen: LISTINGS,
      ...HOOK,
    });
    tell(EVENT_ACTION.COMPARISON_CAROUSEL_CLICKED);
  };
  return (
    <View style={styles.card} testID={SELLER_TEST_IDS.OWNER_LISTING_TAB_CAROUSEL}>
      <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.pager}>
        {width > 0 && (
          <Carousel
            autoPlay
            data={PAGES}
            height={130}
            onProgressChange={(_none, page) => dots?.onPageSelected({ position: Math.round(page) })}
            renderItem={({ item: { free, paid } }) => <Page free={free} paid={paid} />}
            width={width}
          />
        )}
        <PagerDotIndicator ref={setDots} pageCount={PAGES.length} selectedDotStyle={styles.dot} />
      </View>
      <PrimaryButton onPress={upgrade} title={UPGRADE_NOW} />
    </View>
  );
};

/**
 * The sides share the row as 1 to 1.37, so their border lies at 100 / 2.37, about 42.2% from the
 * left. The circle starts at that point and is pulled back by 20, half of its 40, to be centred on
 * it. If the share changes, both numbers have to change.
 */
const styles = StyleSheet.create({
  card: { rowGap: 8, padding: 12, borderRadius: 10, backgroundColor: ROLES.light.card },
  pager: { height: 130 },
  panel: { flexDirection: 'row', minHeight: 95, borderRadius: 10, overflow: 'hidden' },
  side: { flex: 1, justifyContent: 'center', rowGap: 4, padding: 12, backgroundColor: ROLES.light.inset },
  // Its share of the row is 1.37 to 1, with room for the circle.
  paid: { flex: 1.37, paddingLeft: 28 },
  versus: {
    position: 'absolute',
    top: '50%',
    left: `${100 / 2.37}%`,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: -20,
    marginLeft: -20,
    borderRadius: 20,
    backgroundColor: ROLES.light.card,
  },
  dot: { backgroundColor: ROLES.light.accent },
});
