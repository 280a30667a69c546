/*
 * Shows a broker's credits as four figures in a two-column grid: earned, added, used and left. The
 * figures are read from the seller store through one selector and passed down as they are, with no
 * arithmetic here. CreditSummaryItem decides how each figure is written, so this card only picks
 * the colour, the sign and the extras for it.
 */
import { StyleSheet, View } from 'react-native';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { ListingExtraSelectors } from '../../listings/extras/listingExtras';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { CreditSummaryItem } from './CreditSummaryItem';

const { ADDED_FOR_PACKAGE, CREDIT_SUMMARY, EARNED_FROM_SV, TOTAL_CREDITS_LEFT, USED_FOR_PROMOTION } =
  SELLER_CONSTANTS;
const { black2, green900, redEA } = VELTO_COLORS;

/** Where a broker’s credits come from, and where they went: as the back end tells it. */
export const CreditSummaryCard = () => {
  // The back end's field names are shortened here, so the rest of the card doesn't depend on them.
  // `total` goes only to the last item, where it stands behind the balance.
  const {
    added_by_package_activation: added,
    balance_credits: balance,
    earned_by_self_verification: earned,
    total_credits: total,
    used_for_listing_promotions: used,
  } = useSellerSelector(ListingExtraSelectors.getCreditSummaryData);
  return (
    <View style={styles.card} testID="creditSummary">
      <View style={styles.header}>
        <KitImage source={COMMON_ICONS.svCoinImg} style={styles.coin} />
        <RoleText kind="heading">{CREDIT_SUMMARY}</RoleText>
      </View>
      <View style={styles.grid}>
        <View style={styles.left}>
          <CreditSummaryItem cta sign description={EARNED_FROM_SV} textColor={green900} value={earned} />
        </View>
        <View style={styles.right}>
          <CreditSummaryItem sign description={ADDED_FOR_PACKAGE} textColor={green900} value={added} />
        </View>
        <View style={styles.left}>
          <CreditSummaryItem description={USED_FOR_PROMOTION} textColor={redEA} value={used} />
        </View>
        <View style={styles.right}>
          <CreditSummaryItem
            description={TOTAL_CREDITS_LEFT}
            textColor={black2}
            total={total}
            value={balance}
          />
        </View>
      </View>
    </View>
  );
};

/**
 * The widths of `left` and `right` add up to 100%, which puts two items on each wrapped row. A
 * column gap in `grid` would exceed that and push the right item onto a row of its own; the space
 * between them is therefore padding inside `left`.
 */
const styles = StyleSheet.create({
  card: { rowGap: 16, padding: 20 },
  header: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  coin: { width: 24, height: 24 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 20 },
  left: { width: '55%', paddingRight: 12 },
  right: { width: '45%' },
});
