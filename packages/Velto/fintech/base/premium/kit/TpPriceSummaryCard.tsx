/*
 * Shows the amount to pay in a header that can be pressed, and below it, when open, the rows that
 * explain the amount. The card keeps no state: a press calls `toggleExpandable`, and the caller
 * must answer with a new `isExpandable`. No amount is added up or checked here either, so the
 * caller must pass a package price, add-on, tax and total that agree. Amounts go through
 * `priceWithSymbol`, and the rows put a plus before what is added.
 */
import BadgePercent from 'lucide-react-native/icons/badge-percent';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { StyleSheet, View } from 'react-native';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import type { Amount } from '@tavreno/common/shared/format/numberWithCommas';
import { otherServicesStrings as texts } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BackgroundWrapper } from '@tavreno/common/ui/surfaces/BackgroundWrapper';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { GRAD_COLORS, gradientCoords } from '@tavreno/common/ui/theme/tokens/GRAD_COLORS';
import { SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { priceWithSymbol } from './planFormats';
import { TpPriceRow } from './TpPriceRow';

interface TpToPayHeaderProps {
  price: Amount;
  isExpanded: boolean;
  onPress: () => void;
}

/**
 * The bottom line is drawn only while the card is open, since it parts the header from the rows.
 * The chevron turns by 180 degrees at the same time, and `expanded` tells a screen reader the
 * same.
 */
const TpToPayHeader = ({ price, isExpanded, onPress }: TpToPayHeaderProps) => (
  <PressArea
    accessibilityState={{ expanded: isExpanded }}
    activeOpacity={0.8}
    onPress={onPress}
    style={[styles.header, isExpanded && styles.line]}
    testID="tpToPay"
  >
    <View style={styles.texts}>
      <BaseText look={styles.title}>{texts.toPay}</BaseText>
      <BaseText look={styles.note}>{texts.includingTaxes}</BaseText>
    </View>
    <BaseText look={styles.price}>{priceWithSymbol(price)}</BaseText>
    <ChevronDown color={COLORS.white} size={18} style={isExpanded ? styles.up : undefined} />
  </PressArea>
);

interface TpPriceSummaryCardProps {
  /** What is paid. All amounts are rupees. */
  finalPriceIncludedGst: Amount;
  /**
   * Stands in the total row, above the tax. That row has no line of its own, so total and tax read
   * as one block.
   */
  finalPriceBeforeGst: Amount;
  totalApplyingGst: Amount;
  /**
   * Shown only above 0: with 0, the default, or a negative number the whole line about the saving
   * is left out.
   */
  totalSaving?: number;
  packageName: string;
  packagePrice: Amount;
  /** Empty when there is none. */
  addOnName?: string;
  /**
   * Counts only together with `addOnName`. With an empty name the row is not drawn, whatever the
   * price is.
   */
  addOnPrice?: Amount;
  /** Left out when there is no other. */
  onEditPackage?: () => void;
  /**
   * Unlike `onEditPackage`, this has a default, so leaving it out doesn't take the link away: a
   * named add-on always shows "remove". Without `onEditPackage` the package row gets no link at
   * all.
   */
  onRemoveAddOn?: () => void;
  /** It shows what the price is made of. */
  isExpandable?: boolean;
  /**
   * Called on each press of the header, without arguments. The card looks the same until
   * `isExpandable` changes.
   */
  toggleExpandable?: () => void;
}

/** What is to be paid, and on demand why. */
export const TpPriceSummaryCard = ({
  finalPriceIncludedGst,
  finalPriceBeforeGst,
  totalApplyingGst,
  totalSaving = 0,
  packageName,
  packagePrice,
  addOnName = '',
  addOnPrice = 0,
  onEditPackage,
  onRemoveAddOn = EMPTY_STATE.METHOD,
  isExpandable = false,
  toggleExpandable = EMPTY_STATE.METHOD,
}: TpPriceSummaryCardProps) => (
  <BackgroundWrapper
    borderColors={GRAD_COLORS.tpProductBorderGradient}
    borderStyles={styles.border}
    contentGradientColors={GRAD_COLORS.mediumImpactBgGradient2}
    contentGradientEnd={gradientCoords.coord3.end}
    contentGradientStart={gradientCoords.coord3.start}
    contentStyle={styles.card}
  >
    <TpToPayHeader isExpanded={isExpandable} onPress={toggleExpandable} price={finalPriceIncludedGst} />
    {isExpandable && (
      <>
        <TpPriceRow
          isFinal
          link={onEditPackage && { title: `${texts.edit} ›`, isActive: true, onPress: onEditPackage }}
          price={priceWithSymbol(packagePrice)}
          style={[styles.row, styles.line]}
          title={packageName}
        />
        {addOnName !== '' && (
          <TpPriceRow
            isMuted
            link={{ title: texts.remove, onPress: onRemoveAddOn }}
            price={`+${priceWithSymbol(addOnPrice)}`}
            style={[styles.row, styles.line]}
            title={addOnName}
          />
        )}
        <TpPriceRow
          isMuted
          price={priceWithSymbol(finalPriceBeforeGst)}
          style={styles.total}
          title={texts.total}
        />
        <TpPriceRow
          isMuted
          price={`+${priceWithSymbol(totalApplyingGst)}`}
          style={[styles.row, styles.line]}
          title={texts.plusGST}
        />
        {totalSaving > 0 && (
          <View accessible style={styles.saving}>
            <BadgePercent color={COLORS.green_36} size={16} />
            <BaseText look={styles.savingText}>
              {`${texts.yourSaving} ${priceWithSymbol(totalSaving)} ${texts.onThisPayment}`}
            </BaseText>
          </View>
        )}
      </>
    )}
  </BackgroundWrapper>
);

/**
 * Shared by the border and the content within it, so that their corners stay in step.
 */
const RADIUS = 16;

/**
 * `line` is used by the header and by the rows. `total` has padding at its top only, because the
 * tax row beneath brings 16 of its own; `row` there would double the gap.
 */
const styles = StyleSheet.create({
  border: { marginBottom: 8, borderWidth: 1, borderRadius: RADIUS, overflow: 'hidden' },
  card: { paddingHorizontal: 16, borderRadius: RADIUS, overflow: 'hidden' },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 16 },
  texts: { flex: 1 },
  title: { ...Titles.t12_500, color: COLORS.white },
  note: { ...SubTitles.s12_400, color: Generic.white60 },
  price: { ...Titles.t14_500, color: Generic.white80 },
  up: { transform: [{ rotate: '180deg' }] },
  line: { borderBottomWidth: 0.5, borderBottomColor: Generic.white10 },
  row: { paddingVertical: 16 },
  total: { paddingTop: 16 },
  saving: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 16 },
  savingText: { ...SubTitles.s12_400, flex: 1, color: Generic.white80 },
});
