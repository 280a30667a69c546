/*
 * Draws a button of the intro box, either plain or on a grey ground.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { SELLER_TEST_IDS } from '../../shared/SELLER_TEST_IDS';

interface OwnerIntroBoxButtonProps {
  title?: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  /**
   * Adds the grey ground, centres the label and changes its colour; without it the label stands at
   * the left.
   */
  isBg?: boolean;
  /**
   * Give one where two of these buttons stand together, as both would otherwise carry the same
   * default.
   */
  testID?: string;
}

export const OwnerIntroBoxButton = ({
  title = '',
  onPress,
  style,
  isBg = false,
  testID = SELLER_TEST_IDS.OWNER_INTRO_BOX_CTA,
}: OwnerIntroBoxButtonProps) => (
  <PressArea onPress={onPress} style={[styles.button, isBg && styles.filled, style]} testID={testID}>
    <BaseText look={[styles.label, { color: isBg ? COLORS.purple20 : COLORS.black2 }]}>{title}</BaseText>
  </PressArea>
);

/**
 * The label's line height equals the button's height, which centres it vertically; change them
 * together. The caller's style comes last and wins over these.
 */
const styles = StyleSheet.create({
  button: { minWidth: 100, height: 40, alignItems: 'flex-start', borderRadius: 8 },
  filled: { alignItems: 'center', backgroundColor: COLORS.grey22 },
  label: { fontFamily: FONTS.appFontMedium, fontSize: 12, lineHeight: 40 },
});
