import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';

interface TpPriceRowProps {
  title?: string;
  /** As it is shown. */
  price?: string;
  /** A discount. */
  isSubtractive?: boolean;
  /** What is paid. */
  isFinal?: boolean;
  isBottomSpace?: boolean;
  /** A line under the row. */
  isBottomLine?: boolean;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  priceStyle?: StyleProp<TextStyle>;
}

/** A line of what a price is made of. */
export const TpPriceRow = ({
  title = '',
  price = '',
  isSubtractive = false,
  isFinal = false,
  isBottomSpace = false,
  isBottomLine = false,
  style,
  titleStyle,
  priceStyle,
}: TpPriceRowProps) => {
  const look = isFinal ? styles.final : styles.part;
  return (
    <View accessible style={[styles.row, isBottomSpace && styles.space, isBottomLine && styles.line, style]}>
      <BaseText look={[look, styles.title, titleStyle]}>{title}</BaseText>
      <BaseText look={[look, isSubtractive && !isFinal && styles.discount, priceStyle]}>{price}</BaseText>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  space: { marginBottom: 10 },
  line: { paddingBottom: 10, borderBottomWidth: 1, borderBottomColor: COLORS.white02 },
  part: { ...SubTitles.s12_400, color: COLORS.white },
  final: { ...Titles.t12_500, color: COLORS.white },
  title: { flex: 1 },
  discount: { color: COLORS.green_36 },
});
