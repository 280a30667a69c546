/*
 * Shows a sheet that splits the selected plan's price into plan, add-on, GST and amount payable,
 * with a buy button below. All amounts come from one break-up in the store, so the rows belong to
 * the same calculation. The button hands over to the shared buying hook and asks it to replace
 * this screen.
 */
import { StyleSheet } from 'react-native';
import { SYMBOLS } from '@tavreno/common/shared/strings/SYMBOLS';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { HightImpactBtn } from '../../kit/HightImpactBtn';
import { TpPriceRow } from '../../kit/TpPriceRow';
import { useTpV2OnBuyingHook } from '../flow/useTpV2OnBuyingHook';
import { STRINGS } from '../state/STRINGS';
import {
  detailOf,
  getDefaultSelectedProduct,
  getTpV2PriceBreakUp,
  tpV2Selectors,
} from '../state/tpV2Selectors';
import { ShopSheet } from './ShopSheet';

interface RowProps {
  title: string;
  /** In rupees. */
  amount: number;
  /**
   * Passed on to the price row; set here on the GST row, the last one before the total.
   */
  isBottomLine?: boolean;
  isTotal?: boolean;
}

/**
 * Title and amount share one look, so the total stands out as a whole. The amount is printed as it
 * comes, without thousands separators: 2360 reads ₹2360.
 */
const Row = ({ title, amount, isBottomLine, isTotal }: RowProps) => {
  const look = isTotal ? styles.total : styles.part;
  return (
    <TpPriceRow
      isBottomLine={isBottomLine}
      price={`${SYMBOLS.RUPEE_SYMBOL}${amount}`}
      priceStyle={look}
      style={styles.row}
      title={title}
      titleStyle={look}
    />
  );
};

/** What the price of the chosen plan is made of. */
export const TpV2PriceBreakViewModal = () => {
  const buy = useTpV2OnBuyingHook();
  // Used only for the label of the GST row. The GST amount itself comes from the break-up, so no
  // tax is computed here.
  const gst = useSuiteSelector(tpV2Selectors.getTpV2Gst);
  // Stays empty when there is no plan or name, and the buy button's title is then empty too
  // instead of reading as a bare verb.
  const name = textOf(detailOf(useSuiteSelector(getDefaultSelectedProduct)).name);
  // For a plan of 2000 without an add-on and at 18% GST, the rows read 2000, 360 and 2360. An
  // add-on price of 0 leaves its row out.
  const { discountedPriceWithoutGst, addOnsPrice, totalApplyingGst, finalPriceWithGst } =
    useSuiteSelector(getTpV2PriceBreakUp).getPriceBreakUp();
  return (
    <ShopSheet>
      <BaseText accessibilityRole="header" look={styles.heading}>
        {STRINGS.PRICE_BREAKUP}
      </BaseText>
      <Row amount={discountedPriceWithoutGst} title={STRINGS.PRICE} />
      {addOnsPrice > 0 && <Row amount={addOnsPrice} title={STRINGS.ADD_ON} />}
      <Row amount={totalApplyingGst} isBottomLine title={`${STRINGS.GST} - ${gst}%`} />
      <Row amount={finalPriceWithGst} isTotal title={STRINGS.AMOUNT_PAYABLE} />
      <HightImpactBtn
        long
        onPress={() => buy({ isReplaceCurrentScreen: true })}
        style={styles.button}
        testID="tpV2SheetBuy"
        theme="fuchsia"
        title={name && `${STRINGS.BUY} ${name}`}
      />
    </ShopSheet>
  );
};

const styles = StyleSheet.create({
  heading: { ...Titles.t16_500, marginBottom: 5, color: Generic.white80 },
  row: { paddingVertical: 10 },
  part: { ...SubTitles.s14_400, color: Generic.white80 },
  total: { ...Titles.t14_500, color: Generic.white100 },
  button: { marginTop: 20 },
});
