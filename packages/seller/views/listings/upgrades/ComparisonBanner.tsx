/*
 * Sets the listing in front, as it stands for free, beside a package that could be bought for it.
 * `getComparedPackage` picks that package from the listing's prices, and without one the banner
 * draws nothing. The package page can be reached from the button or by way of the sheet behind
 * 'learn more'; both ways go through `open`, so they report the same click and pass on the same
 * listing.
 */
import { StyleSheet, View } from 'react-native';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { goToPackageInfoScreenWithPackages } from '../../packages/home/goToPackageInfoScreen';
import { HOME_OFFER_TEXTS } from '../../packages/home/HOME_OFFER_TEXTS';
import { PackagePriceTag } from '../../packages/home/PackagePriceTag';
import type { PackagePriceInfo } from '../../packages/owner/packagePrices';
import { isAddOnPackages, isPckgTrial } from '../../packages/packageKinds';
import { LeadAssuranceSheet } from '../../packages/renewal/LeadAssuranceSheet';
import { trackEvent } from '../../shared/analytics';
import { hideModal, showModal } from '../../shared/modalBox';
import { SCREENS } from '../../shared/SCREENS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { EA, EC, hookNames } from '../../shared/sellerEvents';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { isCommercial } from '../chosen/ownerListingChoice';
import { getShownListing } from '../chosen/shownListing';
import { visibilityOf } from '../scores/scoreSuggestions';
import { getListingPrices, packageServiceOf } from './listingPrices';

const { LEARN_MORE, SERVICE_BUY, SERVICE_PG } = SELLER_CONSTANTS;
const { COMPARISON_FREE, COMPARISON_ROWS, COMPARISON_TITLE, SEEN_BY, SEE_PACKAGES } = HOME_OFFER_TEXTS;
const { OWNER_DASHBOARD: screen } = SCREENS;

/** The package that most owners take for such a listing. */
export const getComparedPackage = (state: SellerState): PackagePriceInfo | undefined => {
  // Add-ons and trials are known by their plan name, which is the key of the prices. `flatMap`
  // drops them and sheds the names in one go, leaving just the price details.
  const packages = Object.entries(getListingPrices(state, getShownListing(state))).flatMap(
    ([planName, info]) => (isAddOnPackages({ planName }) || isPckgTrial({ planName }) ? [] : [info]),
  );
  // The first one marked popular wins. Of three packages with the second marked, the second is
  // taken; with none marked, the third. An empty list gives undefined, which hides the banner.
  return packages.find(({ isPopular }) => isPopular === true) ?? packages.at(-1);
};

/**
 * `accessible` makes a screen reader take the three texts as one element, so a value is heard
 * together with its label.
 */
const Row = ({ label, now, then }: { label: string; now: string; then: string }) => (
  <View accessible style={styles.row}>
    <RoleText kind="note" style={styles.cell} tone="quiet">
      {label}
    </RoleText>
    <RoleText kind="note" style={styles.value}>
      {now}
    </RoleText>
    <RoleText kind="note" style={[styles.value, styles.strong]} tone="accent">
      {then}
    </RoleText>
  </View>
);

/** The listing in front as it is, beside what a package would add. */
export const ComparisonBanner = () => {
  const listing = useSellerSelector(getShownListing);
  // This selector looks up the shown listing by itself, so the package and the `listing` above
  // belong together.
  const offered = useSellerSelector(getComparedPackage);
  if (!offered) return null;
  // Whatever isn't for sale counts as rent here, a PG included. With no listing it is false.
  const isRent = listing !== undefined && listing.serviceKey !== SERVICE_BUY;
  const isComm = listing !== undefined && isCommercial(listing);

  const open = (): void => {
    trackEvent(EC.COMPARISON_BANNER, EA.CLICK, { screen });
    // The listing and its service go along together or not at all; spreading undefined adds no
    // fields, and the page is then opened without a home.
    goToPackageInfoScreenWithPackages({
      from: hookNames.comparisonBanner,
      hookName: hookNames.comparisonBanner,
      isCommercial: isComm,
      ...(listing && { item: listing, serviceType: packageServiceOf(listing) }),
    });
  };
  const learnMore = (): void =>
    showModal({
      // `open` is handed to `hideModal` as `whenGone` instead of being called here, so leaving the
      // sheet and going to the packages are left to one call.
      renderedComponent: () => (
        <LeadAssuranceSheet
          label={hookNames.comparisonBanner}
          onContinueClick={() => hideModal({ whenGone: open })}
        />
      ),
    });

  // The first row has no label and serves as the heading of the two columns. The visibility row
  // needs a listing and a figure: a package without one, or with 0, goes without the row. The
  // labels of the other rows are their keys and must differ. Discounts are hidden for commercial
  // homes and PGs.
  return (
    <Card
      extra={
        <PressArea hitSlop={12} onPress={learnMore} testID="comparisonLearnMore">
          <RoleText tone="accent">{LEARN_MORE}</RoleText>
        </PressArea>
      }
      style={styles.card}
      title={COMPARISON_TITLE}
    >
      <Row label="" now={COMPARISON_FREE} then={textOf(offered.title)} />
      {listing && offered.visibility ? (
        <Row label={SEEN_BY(isRent)} now={`${visibilityOf(listing)}%`} then={`${offered.visibility}%`} />
      ) : null}
      {COMPARISON_ROWS.map(([label, now, then]) => (
        <Row key={label} label={label} now={now} then={then} />
      ))}
      <View style={styles.foot}>
        <PackagePriceTag hideDiscounts={isComm || listing?.serviceKey === SERVICE_PG} price={offered} />
        <View style={styles.button}>
          <PrimaryButton onPress={open} testID="comparePackages" title={SEE_PACKAGES} />
        </View>
      </View>
    </Card>
  );
};

/**
 * The columns share the width as 1.2 to 1 to 1. A row 320 wide, less two gaps of 8, leaves 304,
 * which gives 114 for the label and 95 for each value. The heading row uses the same cells and so
 * stays in line.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 8,
    paddingVertical: 8,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: ROLES.light.line,
  },
  cell: { flex: 1.2 },
  value: { flex: 1, textAlign: 'center' },
  strong: { fontFamily: FONTS.appFontMedium },
  foot: { flexDirection: 'row', alignItems: 'center', columnGap: 16, marginTop: 12 },
  button: { flex: 1 },
});
