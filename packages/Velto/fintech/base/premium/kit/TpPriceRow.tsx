/*
 * Sets a title at the start of a row and an amount at its end, with room for a small link right
 * after the title. The flags only choose styles: nothing is calculated or formatted here, so signs
 * and currency must already be in `price`. Title and amount start from the same look, and the
 * caller's styles come last and win.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic, TpPremiumColors } from '@tavreno/common/ui/theme/tokens/Generic';
import { Buttons, SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';

interface TpPriceRowProps {
  title?: string;
  /** As it is shown. */
  price?: string;
  /** A discount. */
  isSubtractive?: boolean;
  /** What is paid. */
  isFinal?: boolean;
  /** Paler than the others. */
  isMuted?: boolean;
  isBottomSpace?: boolean;
  /** A line under the row. */
  isBottomLine?: boolean;
  /** What can be done about it. Stands behind the title. */
  link?: { readonly title: string; readonly isActive?: boolean; readonly onPress: () => void };
  /**
   * Applied after the row's own styles, so a padding or border given here replaces what
   * `isBottomLine` sets.
   */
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
  isMuted = false,
  isBottomSpace = false,
  isBottomLine = false,
  link,
  style,
  titleStyle,
  priceStyle,
}: TpPriceRowProps) => {
  // Later entries win: `muted` changes only the colour and keeps the font of `final` or `part`.
  // The green of a discount is added after this, for the amount alone, so a muted discount has a
  // pale title and a green price.
  const look = [isFinal ? styles.final : styles.part, isMuted && styles.muted];
  // Without a link the row is one element to a screen reader, title and price together. With a
  // link it must not be, because an accessible parent would hide the press area inside it.
  return (
    <View
      accessible={!link}
      style={[styles.row, isBottomSpace && styles.space, isBottomLine && styles.line, style]}
    >
      {link ? (
        <View style={styles.linked}>
          <BaseText look={[look, styles.cut, titleStyle]} numberOfLines={1}>
            {title}
          </BaseText>
          <View style={styles.dot} />
          <PressArea accessibilityLabel={`${link.title}: ${title}`} hitSlop={12} onPress={link.onPress}>
            <BaseText look={[styles.link, link.isActive && styles.activeLink]}>{link.title}</BaseText>
          </PressArea>
        </View>
      ) : (
        <BaseText look={[look, styles.title, titleStyle]}>{title}</BaseText>
      )}
      <BaseText look={[look, isSubtractive && !isFinal && styles.discount, priceStyle]}>{price}</BaseText>
    </View>
  );
};

/**
 * `cut` lets a long title shrink to one shortened line, so the dot and the link after it stay in
 * view. A title without a link has `flex: 1` instead and may wrap.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  space: { marginBottom: 10 },
  line: { paddingBottom: 10, borderBottomWidth: 1, borderBottomColor: COLORS.white02 },
  part: { ...SubTitles.s12_400, color: COLORS.white },
  final: { ...Titles.t12_500, color: COLORS.white },
  muted: { color: Generic.white60 },
  title: { flex: 1 },
  discount: { color: COLORS.green_36 },
  linked: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  cut: { flexShrink: 1 },
  dot: { width: 3, height: 3, borderRadius: 1.5, backgroundColor: Generic.white60 },
  link: { ...Buttons.b12_400_u, color: Generic.white80 },
  activeLink: { color: TpPremiumColors.active },
});
