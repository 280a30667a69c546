/*
 * Draws the price part of an upgrade card: the offered price, the list price struck through if it
 * is higher, the tax note, the validity and the buy button. All figures come from the first entry
 * of the plan's product_detail, and the tax rate comes from the configuration. Presses are passed
 * up, so the card itself changes no state.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import type { StyleProp, TextStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { TP_PKG_PRODUCT_TYPE } from '@tavreno/common/shared/constants/premiumPlan';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Headings, SubTitles } from '@tavreno/common/ui/theme/tokens/typography';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { GRAD_COLORS } from '../dashboard/dashboardGradients';
import { commonStrings } from '../dashboard/dashboardStrings';
import { TpGradientButton } from '../dashboard/kit/TpGradientButton';
import { getValidityText } from '../kit/planFormats';
import { strings } from '../kit/strings';
import { TpValidityRow } from '../kit/TpValidityRow';
import { getGstValueForTp } from '../state/ConfigDataSelectors';
import { discountAmount } from '../state/planPrices';
import type { TpProduct } from '../state/planTypes';

/**
 * Puts the number after the currency sign as it is, without grouping or rounding, so callers pass
 * it ready to show.
 */
const TpPriceText = ({ title, style }: { title: number; style: StyleProp<TextStyle> }) => (
  <BaseText look={style}>{`${strings.RUPEE_SYMBOL} ${title}`}</BaseText>
);

interface TpPlanPriceCardProps {
  item: TpProduct;
  onGstPress: () => void;
  onPkgBuy: () => void;
}

/** What a plan costs, and for how long. */
export const TpPlanPriceCard = ({ item, onGstPress, onPkgBuy }: TpPlanPriceCardProps) => {
  const gst = useSuiteSelector(getGstValueForTp);
  // A plan without details gives an empty object, and the card still renders. The two price fields
  // are taken out, so getValidityText gets only the rest.
  const { default_price, discount, ...detail } = item.product_detail?.[0] ?? {};
  // A missing or unreadable price becomes 0 and not NaN. The comparison below then works on a
  // number: 1000 against an offered 800 shows both prices, while 1000 against 1000 shows just one.
  const listPrice = Number(default_price) || 0;
  // Gets the raw default_price and not listPrice, so it has to cope with a missing value by
  // itself.
  const offeredPrice = discountAmount(default_price, discount);
  // An empty string means there is no period to show, and the row is left out.
  const validity = getValidityText(detail);
  return (
    <View style={styles.card}>
      <Gradient colors={GRAD_COLORS.GRAD_11} style={styles.skin} />
      <View style={styles.prices}>
        <TpPriceText style={styles.price} title={offeredPrice} />
        {listPrice > offeredPrice && <TpPriceText style={styles.listPrice} title={listPrice} />}
        {item.product_type_name !== TP_PKG_PRODUCT_TYPE.PROMISE_V2 && (
          <PressArea hitSlop={12} onPress={onGstPress} style={styles.gst} testID="upgradeGst">
            <BaseText look={styles.note}>{`+${gst}% ${commonStrings.GST}`}</BaseText>
            <CircleAlert color={COLORS.white} size={13} />
          </PressArea>
        )}
      </View>
      {validity !== '' && <TpValidityRow isRow style={styles.validity} title={validity} />}
      <TpGradientButton isGradient onPress={onPkgBuy} testID="upgradeBuy" title={commonStrings.BUY_NOW} />
    </View>
  );
};

/**
 * Shared by the card and its skin. The card doesn't clip its children, so the gradient has to
 * round its own corners to match.
 */
const RADIUS = 12;

/**
 * The opacity sits on the skin and not on the card, because on the card it would fade the prices
 * and the button too. The skin is the first child, so the rest is drawn over it, and it lets
 * presses through. The prices may wrap, which keeps long amounts and the tax note inside a narrow
 * card.
 */
const styles = StyleSheet.create({
  card: { gap: 10, padding: 14, borderRadius: RADIUS },
  skin: { ...StyleSheet.absoluteFill, opacity: 0.14, borderRadius: RADIUS, pointerEvents: 'none' },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 4 },
  price: { ...Headings.h22_500, color: COLORS.white },
  listPrice: { ...SubTitles.s14_400, color: Generic.white60, textDecorationLine: 'line-through' },
  gst: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  note: { ...SubTitles.s12_400, color: COLORS.white },
  validity: { alignSelf: 'flex-start' },
});
