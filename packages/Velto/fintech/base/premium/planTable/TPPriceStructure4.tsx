/*
 * Lays out a plan's price before tax, the struck-through earlier price and a note on the tax,
 * either stacked or in one line. The amounts come from the caller's price break-up, while the tax
 * rate is read from the store by GstPriceInfo. That note turns into a button only if the caller
 * passes a press handler.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BoxedText } from '@tavreno/common/ui/text/BoxedText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Captions, SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { priceWithSymbol } from '../kit/planFormats';
import { strings } from '../kit/strings';
import { getGstValueForTp } from '../state/ConfigDataSelectors';
import type { TpPriceBreakUp } from '../state/planTypes';

/** Says that the tax is still to come. A press tells how much it is. */
const GstPriceInfo = ({ onPress }: { onPress?: () => void }) => {
  // With a rate of 18 the text begins with +18%, followed by the GST label.
  const text = `+${useSuiteSelector(getGstValueForTp)}% ${strings.GST}`;
  // Without a handler the note stays plain text, with no icon or press area that would promise
  // more. The selector is read above this return, so the hook runs in both cases.
  if (!onPress) return <BoxedText look={styles.gst}>{text}</BoxedText>;
  return (
    <PressArea hitSlop={6} onPress={onPress} style={styles.chip} testID="tpGstChip">
      <BoxedText look={styles.gst}>{text}</BoxedText>
      <CircleAlert color={COLORS.white} size={10} />
    </PressArea>
  );
};

interface TPPriceStructure4Props {
  /**
   * Its discountedPriceWithoutGst is the amount shown first. The plain price appears struck
   * through only when it is strictly higher: 999 with an offer of 799 shows both, 999 with 999
   * shows one.
   */
  price: TpPriceBreakUp;
  /** All in one line. */
  isRow?: boolean;
  /**
   * Left out, the tax note can't be pressed.
   */
  onGstPress?: () => void;
  /**
   * Comes after the row or column style, so the caller's values win.
   */
  style?: StyleProp<ViewStyle>;
}

/** What a plan costs without tax, and what it cost before its discount. */
export const TPPriceStructure4 = ({
  price: { price, discountedPriceWithoutGst: offer },
  isRow = false,
  onGstPress,
  style,
}: TPPriceStructure4Props) => (
  <View style={[isRow ? styles.row : styles.column, style]}>
    <BoxedText look={[styles.offer, isRow && styles.large]}>{priceWithSymbol(offer)}</BoxedText>
    {offer < price && (
      <BoxedText accessibilityLabel={`Before: ${priceWithSymbol(price)}`} look={styles.before}>
        {priceWithSymbol(price)}
      </BoxedText>
    )}
    <GstPriceInfo onPress={onGstPress} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  column: { alignItems: 'center', gap: 2 },
  offer: { ...Titles.t14_500, color: COLORS.white },
  large: { fontSize: 18, lineHeight: 22 },
  before: { ...SubTitles.s12_400, color: Generic.white60, textDecorationLine: 'line-through' },
  chip: { flexDirection: 'row', alignItems: 'center', gap: 3, paddingVertical: 2 },
  gst: { ...Captions.c10_400, letterSpacing: 0, color: Generic.white80 },
});
