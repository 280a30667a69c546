/*
 * Lists the price before tax, the add-ons, the tax and, below a line, the total. All amounts come
 * ready from the price break-up; nothing is added up here. The add-on row appears only for an
 * amount above zero. The tax rate is kept as a fraction and rounded after multiplying, because
 * 0.07 * 100 gives 7.000000000000001 in floating point.
 */
import { StyleSheet, View } from 'react-native';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { getGSTString, priceWithSymbol } from '../kit/planFormats';
import { COLUMN_GRADIENT, GRADIENT_CONST } from '../kit/planGradients';
import { strings } from '../kit/strings';
import { TpPriceRow } from '../kit/TpPriceRow';
import type { TpPriceBreakUp } from '../state/planTypes';

/** What a plan costs with its tax, and with what is sold with it. */
export const GstBreakUp = ({ price }: { price: TpPriceBreakUp }) => (
  <Gradient
    colors={COLUMN_GRADIENT.GST_COLOS}
    end={GRADIENT_CONST.XY_10}
    start={GRADIENT_CONST.XY_00}
    style={styles.panel}
  >
    <TpPriceRow price={priceWithSymbol(price.discountedPriceWithoutGst)} title={strings.PRICE} />
    {price.addOnsPrice > 0 && (
      <TpPriceRow price={priceWithSymbol(price.addOnsPrice)} title={strings.ADD_ON} />
    )}
    <TpPriceRow
      price={priceWithSymbol(price.totalApplyingGst)}
      title={getGSTString(Math.round(price.gstValue * 100))}
    />
    <View style={styles.line} />
    <TpPriceRow
      isFinal
      price={priceWithSymbol(price.finalPriceWithGst)}
      title={strings.TOTAL}
      titleStyle={styles.total}
    />
  </Gradient>
);

/**
 * The gap spaces rows and line alike, so a missing add-on row leaves no hole.
 */
const styles = StyleSheet.create({
  panel: { gap: 12, padding: 16, borderRadius: 12 },
  line: { height: 1, backgroundColor: Generic.white20 },
  total: { color: Generic.white50 },
});
