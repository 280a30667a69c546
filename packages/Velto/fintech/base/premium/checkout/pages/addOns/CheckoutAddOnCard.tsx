/*
 * Draws one add-on as a checkbox with logo, title and a plus or minus. The card holds no state:
 * isActive comes from the list, and a press reports the add-on's name, whether it is to be added
 * or dropped. Its width leaves room for the next card to peek in: a window of 390 gives 0.65 * 340
 * = 221.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { HighlightedText } from '@tavreno/common/ui/text/HighlightedText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { getWindowWith } from '@tavreno/common/ui/theme/dimensions';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import type { TpPaymentAddOn } from '../../../state/planTypes';
import { AddOnPlusIcon } from './AddOnPlusIcon';

interface CheckoutAddOnCardProps {
  item: TpPaymentAddOn;
  /**
   * Gets the name, since that is how the chosen add-ons are kept; the receiver decides between
   * adding and removing.
   */
  onPress: (name: string) => void;
  style?: StyleProp<ViewStyle>;
  /** It is bought with the plan. */
  isActive?: boolean;
}

/**
 * The words to highlight may come as a list or as a single value. One value becomes a list of one,
 * so HighlightedText gets a list either way.
 */
const wordsOf = (words: unknown): readonly string[] => {
  if (Array.isArray(words)) return words.map(textOf);
  return [textOf(words)];
};

/** Something that can be bought with the plan, or left out again. */
export const CheckoutAddOnCard = ({ item, onPress, style, isActive = false }: CheckoutAddOnCardProps) => {
  // The logo, title and highlights pass through textOf before they are shown. A title that comes
  // out empty is replaced by the name.
  const { name, logoUrl, title, titleHighLights } = item;
  return (
    <PressArea
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isActive }}
      onPress={() => onPress(name)}
      style={[styles.card, { width: 0.65 * (getWindowWith() - 50) }, isActive && styles.active, style]}
      testID={`checkout_addon_${name}`}
    >
      <KitImage resizeMode="stretch" source={textOf(logoUrl)} style={styles.logo} />
      <View style={styles.text}>
        <HighlightedText
          highlightStyle={styles.strong}
          numberOfLines={3}
          style={[TEXT_STYLES.note, styles.title]}
          text={textOf(title) || name}
          wordsToHighlight={wordsOf(titleHighLights)}
        />
      </View>
      <AddOnPlusIcon isActive={isActive} size={18} />
    </PressArea>
  );
};

/**
 * The logo stretches to the height of the card, and overflow cuts it to the round corners.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 56,
    paddingRight: 10,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: COLORS.white,
    backgroundColor: COLORS.white,
    overflow: 'hidden',
  },
  active: { borderColor: COLORS.purple },
  logo: { alignSelf: 'stretch', width: 60, minHeight: 56 },
  text: { flex: 1, paddingVertical: 4 },
  title: { color: COLORS.grey5 },
  strong: { fontFamily: FONTS.appFontMedium, color: COLORS.grey43 },
});
