/*
 * Puts the package shop together: pills choose a shelf, the shelf gives the plans, and the chosen
 * plan fills the bar at the foot. The route's params become a way, which the hooks for the shelf,
 * the trial sheet, the opening and the promised offer share. Choices flow back through the setters
 * of useShelf, and a purchase goes to buyPlan with the store. Scrolling is tracked apart from
 * this, to swap the bar's button and to lead back to the plans.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { createScrollWatch, ScrollWatchContext } from '@tavreno/common/ui/screens/ScrollWatch';
import { WINDOW_HEIGHT } from '@tavreno/common/ui/theme/dimensions';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { getPackageUIExpValue } from '../../shared/remoteSwitches';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { NavigationTitle } from '../myPackages/NavigationTitle';
import type { PackagePlan } from '../owner/packagePlans';
import { hideDiscountBanners } from '../packageKinds';
import { DiscountVoucher } from '../plans/DiscountVoucher';
import { FlashDiscountBanner } from '../plans/FlashDiscountBanner';
import { FomoDiscountSection } from '../plans/FomoDiscountSection';
import { BuyBar } from './BuyBar';
import { buyPlan } from './buyPlan';
import { PreLoginPackageCard } from './GuestCards';
import { OwnerPackageDataLoader } from './OwnerPackageDataLoader';
import { findPlan, getPlansOnShelf, type Shelf } from './plansOnShelf';
import { SHOP_TEXTS } from './SHOP_TEXTS';
import { CategoryPills, ServicePills } from './ShopPills';
import { ShopPlans } from './ShopPlans';
import { ShopRest } from './ShopRest';
import type { ShopRoutes, ShopWay } from './shopRoutes';
import { usePromisedOffer } from './usePromisedOffer';
import { useShelf } from './useShelf';
import { useShopOpening } from './useShopOpening';
import { useShopWay } from './useShopWay';
import { useTrialSheet } from './useTrialSheet';

/** Whether the page was opened for one of the further packages: what it says of packages at large is left out. */
const useIsForMore = ({ packageType = '' }: ShopWay, shelf: Shelf): boolean => {
  // useState keeps the shelf of the first render, so turning the pills later doesn't change the
  // answer. The selector still follows the state, and the answer can turn true once the prices
  // arrive.
  const [first] = useState(shelf);
  return useSellerSelector(
    (state) => findPlan(getPlansOnShelf(state, first).moreScreenPackages, packageType) !== undefined,
  );
};

/** From here on, in points, the plans are far away. */
const FAR = 2000;

/** Knows how far the page is scrolled, and the way back to its plans. */
const usePlansInSight = () => {
  const scroller = useRef<ScrollView>(null);
  // The function itself is passed, not its result, so React calls it for the first render and
  // keeps that one watch for as long as the page lives.
  const [watch] = useState(createScrollWatch);
  const plansAt = useRef(0);
  const [isFar, setFar] = useState(false);
  return {
    scroller,
    watch,
    isFar,
    // Measures the lower edge of the window, not the offset alone: with a window of 800 points, an
    // offset of 1199 is still near and 1200 is far. Setting the same value again causes no new
    // render of the page's content, so this may run on each scroll event.
    follow: (offset: number): void => {
      watch.scrolled();
      setFar(offset + WINDOW_HEIGHT >= FAR);
    },
    // A ref, since the place is needed only at the moment of a press and must not cause a render.
    // It stays 0, the top of the page, until the first layout.
    placePlans: (y: number): void => {
      plansAt.current = y;
    },
    showPlans: (): void => scroller.current?.scrollTo({ y: plansAt.current }),
  };
};

interface OwnerPackagePageProps {
  route: { params?: ShopRoutes['OWNER_PACKAGE_INFO'] };
  /** It is a tab’s first page: nothing lies beneath it. */
  isTab?: boolean;
}

/** An owner compares packages for their listing, and chooses one. */
export const OwnerPackagePage = ({ route: { params }, isTab = false }: OwnerPackagePageProps) => {
  const store = useStore<SellerState>();
  const way = useShopWay(params);
  const { shelf, plans, plan, wantsTrial, choosePlan, turnToService, turnToCategory } = useShelf(way);
  const { service, isCommercial } = shelf;
  const { noteChoice, goBack } = useTrialSheet(way, shelf, wantsTrial);
  const isForMore = useIsForMore(way, shelf);
  const isLoggedIn = Boolean(useSellerSelector(UserSelectors.getLoginAuthToken));
  const hasOldLook = useSellerSelector(getPackageUIExpValue) === 'default';
  const { scroller, watch, isFar, follow, placePlans, showPlans } = usePlansInSight();
  useShopOpening(way, service);
  const isOfferAwaited = usePromisedOffer(way);

  // The choice is noted before buyPlan begins. A plan's packageName travels on under the name
  // packageType, the same name the route uses.
  const buy = ({ packageName: packageType }: PackagePlan): void => {
    noteChoice();
    buyPlan({ service, isCommercial, packageType }, way, store);
  };

  // The sticky index 1 counts the direct children of the ScrollView and means the View with the
  // service pills, whose y is also where showPlans leads. The guest card and the category pills
  // therefore share one View: another child above would make the wrong one stick and needs a new
  // index. The bar appears only with a plan, and turns into the way back only when far down and
  // with the 'default' look. As a tab the page gets its own header and no way back.
  return (
    <Screen
      footer={
        plan && (
          <BuyBar
            isOfferAwaited={isOfferAwaited}
            onBuy={() => buy(plan)}
            onShowPlans={isFar && hasOldLook ? showPlans : undefined}
            plan={plan}
            shelf={shelf}
          />
        )
      }
      header={isTab ? <NavigationTitle title={SHOP_TEXTS.TITLE} /> : undefined}
      onBack={isTab ? undefined : goBack}
      scroll={false}
      style={styles.ground}
      testID="ownerPackages"
      title={SHOP_TEXTS.TITLE}
    >
      <OwnerPackageDataLoader />
      <ScrollWatchContext value={watch}>
        <ScrollView
          ref={scroller}
          onContentSizeChange={watch.resized}
          onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.y)}
          scrollEventThrottle={100}
          stickyHeaderIndices={isLoggedIn ? [1] : undefined}
        >
          <View>
            {!isLoggedIn && <PreLoginPackageCard onRecommendedClick={showPlans} />}
            <CategoryPills
              isBlocked={way.blockedToggle}
              isCommercial={isCommercial}
              onChange={turnToCategory}
            />
          </View>
          <View onLayout={({ nativeEvent }) => placePlans(nativeEvent.layout.y)}>
            <ServicePills isCommercial={isCommercial} onChange={turnToService} service={service} />
          </View>
          {!hideDiscountBanners(shelf) && (
            <View style={styles.discounts}>
              <FomoDiscountSection isCommercial={isCommercial} params={way} service={service} />
              <FlashDiscountBanner />
              <DiscountVoucher />
            </View>
          )}
          <View style={styles.plans}>
            <ShopPlans chosen={plan} onChoose={choosePlan} plans={plans} shelf={shelf} />
            <ShopRest isForMore={isForMore} shelf={shelf} />
          </View>
        </ScrollView>
      </ScrollWatchContext>
    </Screen>
  );
};

const styles = StyleSheet.create({
  ground: { backgroundColor: ROLES.light.page },
  plans: { rowGap: 16, paddingVertical: 16 },
  discounts: { rowGap: 8, paddingHorizontal: 16 },
});
