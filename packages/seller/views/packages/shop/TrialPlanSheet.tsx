/*
 * Shows the trial packages for homes to sell or to rent, and lets an owner buy one for a listing
 * of theirs. The tab sets the service, the service sets the shelf, and from the shelf come both
 * the plans and the listings that may be paid for. A press on a plan reports the choice, closes
 * the modal and hands package and listing to buyPlan once the modal is gone. Only the tab and the
 * picked listing are kept as state; the rest is worked out anew at each drawing.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { formatPriceWithCommas } from '@tavreno/common/domain/checkout/pages/formatPriceWithCommas';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { WINDOW_HEIGHT } from '@tavreno/common/ui/theme/dimensions';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { ListingRecord } from '../../listings/ListingRecord';
import { hideModal } from '../../shared/modalBox';
import { SELLER_TEST_IDS } from '../../shared/SELLER_TEST_IDS';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { PillTabs } from '../../shared/tabs/PillTabs';
import type { PackagePlan } from '../owner/packagePlans';
import { BenefitRow } from '../plans/BenefitRow';
import { readBenefit } from '../plans/PackageBenefit';
import { buyPlan } from './buyPlan';
import { getPayableListings } from './listingsForPlan';
import type { PlanService } from './ownerShop';
import { getPlansOnShelf } from './plansOnShelf';
import type { ShopWay } from './shopRoutes';
import { TRIAL_TEXTS } from './TRIAL_TEXTS';

const { BUY_AND_TRY, DAY, PER_DAY, ServiceTypes, START_WITH, STILL_NOT_CONVINCE, TRIAL } = TRIAL_TEXTS;

/**
 * PillTabs speaks in indexes, so this order must match that of ServiceTypes: 0 is Sell, 1 is Rent.
 * If one list changes alone, a tab shows the plans of another service.
 */
const SERVICES: readonly PlanService[] = ['SELL', 'RENT'];

/**
 * Rounded up to whole rupees: 499 for 7 days is 71.28…, shown as 72. A validity of 0 counts as one
 * day, which keeps the division from giving Infinity.
 */
const perDay = ({ price, validity }: PackagePlan): number =>
  Math.ceil(price.discountedPrice / Math.max(1, validity));

interface ListingPickerProps {
  properties: readonly ListingRecord[];
  selected?: ListingRecord;
  onSelect: (listing: ListingRecord) => void;
}

/** For which listing the package is. */
const ListingPicker = ({ properties, selected, onSelect }: ListingPickerProps) => (
  <ScrollView accessibilityRole="radiogroup" contentContainerStyle={styles.listings} horizontal>
    {properties.map((listing) => {
      // Compared by reference. That works because the sheet takes the selected listing out of the
      // same array that it passes as properties.
      const isChosen = listing === selected;
      const color = isChosen ? COLORS.white : ROLES.light.text;
      return (
        <PressArea
          key={listing.id}
          accessibilityRole="radio"
          accessibilityState={{ checked: isChosen }}
          onPress={() => onSelect(listing)}
          style={[styles.listing, isChosen && styles.chosen]}
          testID={`trialListing_${listing.id}`}
        >
          <RoleText kind="note" numberOfLines={1} style={{ color }}>
            {textOf(listing.title) || textOf(listing.apartment_type) || `No. ${listing.id}`}
          </RoleText>
          <RoleText kind="note" numberOfLines={1} style={{ color }}>
            {[listing.locality_name, listing.city_name].filter(Boolean).join(', ')}
          </RoleText>
        </PressArea>
      );
    })}
  </ScrollView>
);

/**
 * One package with its benefits and its button. The head shows the price per day, while the button
 * names the whole price and the number of days.
 */
const TrialPlan = ({ plan, onBuy }: { plan: PackagePlan; onBuy: () => void }) => {
  const { featuresV2, displayPackageName, price, validity } = plan;
  // Benefits that the package lacks are dropped, not shown as missing. The rows can go by index as
  // their key because they hold no choice of the owner.
  const benefits = featuresV2.map(readBenefit).filter(({ isMissing }) => !isMissing);
  return (
    <View style={styles.plan} testID={`trial_${plan.packageName}`}>
      <View style={styles.head}>
        <RoleText style={[styles.strong, styles.fill]}>{displayPackageName}</RoleText>
        <RoleText kind="note" style={styles.tag} tone="accent">
          {TRIAL}
        </RoleText>
        <RoleText style={styles.strong}>{`₹${perDay(plan)}${DAY}`}</RoleText>
      </View>
      {benefits.map((benefit, index) => (
        <BenefitRow key={index} benefit={benefit} hasInfo={false} pckg={{ featuresV2 }} />
      ))}
      <PrimaryButton
        onPress={onBuy}
        testID={SELLER_TEST_IDS.BUY_AND_TRY_BUTTON}
        title={BUY_AND_TRY(formatPriceWithCommas(price.discountedPrice), validity)}
      />
    </View>
  );
};

interface TrialPlanSheetProps {
  /** With which it opens. */
  service: PlanService;
  /**
   * Passed on to buyPlan unchanged; here only the listing that waits to go live is read from it.
   */
  way: ShopWay;
  /** An order begins. */
  onChosen?: () => void;
}

/** Packages of a few days, for an owner who can’t make up their mind. */
export const TrialPlanSheet = ({ service: first, way, onChosen }: TrialPlanSheetProps) => {
  // For buyPlan and for reading the listings; it doesn’t subscribe the sheet to changes.
  const store = useStore<SellerState>();
  // There is no tab for PG, so a sheet opened with it starts on Sell.
  const [service, setService] = useState<PlanService>(first === 'RENT' ? first : 'SELL');
  // Stays undefined until the owner picks one, which lets the waiting listing be the first choice.
  const [chosen, setChosen] = useState<ListingRecord>();
  // Trials are looked up among the plans for homes only, whatever shelf the page behind shows.
  const shelf = { service, isCommercial: false };
  // May be empty. The line with the lowest daily price is then left out, since Math.min of nothing
  // is Infinity.
  const plans = useSellerSelector((state) => getPlansOnShelf(state, shelf)).bottomSheetPackages;
  // Read at the time of drawing: a change of the listings alone doesn’t redraw the sheet.
  const listings = getPayableListings(store.getState(), shelf);
  // A pick made in the sheet goes before the listing that the page was opened for.
  const wanted = chosen ?? way.statusUpdateData?.listingInfo;
  // Looked up again among the listings of the current tab. With listing 2 for sale picked, a
  // change to Rent doesn’t find it there and falls back to the first one to let; back on Sell, 2
  // is selected again. Without any listings this is undefined, and buyPlan looks for one by
  // itself.
  const listing = listings.find(({ id }) => id === wanted?.id) ?? listings[0];
  // onChosen runs first, while the sheet is still open. The purchase waits for whenGone, so that
  // the next screen opens only after the modal has left.
  const buy = ({ packageName }: PackagePlan): void => {
    onChosen?.();
    hideModal({ whenGone: () => buyPlan({ ...shelf, packageType: packageName, listing }, way, store) });
  };
  // The picker shows only where there is something to pick, from two listings on. The service is
  // part of a plan’s key, so a package with the same name on both tabs is mounted anew.
  return (
    <ScrollView contentContainerStyle={styles.content} style={styles.page} testID="trialPlans">
      <View>
        <RoleText kind="heading">{STILL_NOT_CONVINCE}</RoleText>
        {plans.length > 0 && (
          <RoleText tone="quiet">{`${START_WITH}${Math.min(...plans.map(perDay))} ${PER_DAY}`}</RoleText>
        )}
      </View>
      <PillTabs
        initialIndex={SERVICES.indexOf(service)}
        onTabPress={(index) => setService(SERVICES[index] ?? 'SELL')}
        tabContents={ServiceTypes.map(({ id, Title }) => ({ key: id, title: Title }))}
      />
      {listings.length > 1 && <ListingPicker onSelect={setChosen} properties={listings} selected={listing} />}
      {plans.map((plan) => (
        <TrialPlan key={`${service}${plan.packageName}`} onBuy={() => buy(plan)} plan={plan} />
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { maxHeight: 0.8 * WINDOW_HEIGHT, backgroundColor: ROLES.light.card },
  content: { rowGap: 12, padding: 16, paddingTop: 32 },
  listings: { columnGap: 8 },
  listing: {
    width: 152,
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: 8,
    backgroundColor: ROLES.light.inset,
  },
  chosen: { backgroundColor: ROLES.light.accent },
  plan: { rowGap: 6, padding: 12, borderWidth: 1, borderRadius: 12, borderColor: ROLES.light.line },
  head: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  strong: { fontFamily: FONTS.appFontMedium },
  fill: { flexShrink: 1 },
  tag: {
    marginRight: 'auto',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    backgroundColor: ROLES.light.tint,
  },
});
