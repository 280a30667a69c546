/*
 * Draws an exclamation mark in a disc, all measured from one size: 56 gives a radius of 28, a font
 * size of 39.2 and a line height of 56. The sign ignores the reader's font setting, since the disc
 * would not grow with it.
 */
import { StyleSheet, View } from 'react-native';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';

/** A red mark before a warning, which a screen reader passes over: the warning says it all. */
export const WarningMark = ({ size }: { size: number }) => (
  <View
    accessibilityElementsHidden
    importantForAccessibility="no-hide-descendants"
    style={[styles.mark, { width: size, height: size, borderRadius: size / 2 }]}
  >
    <BaseText
      allowFontScaling={false}
      look={[styles.sign, { fontSize: size * 0.7, lineHeight: size }]}
      maxFontSizeMultiplier={1}
    >
      !
    </BaseText>
  </View>
);

const styles = StyleSheet.create({
  mark: { alignItems: 'center', justifyContent: 'center', backgroundColor: VELTO_COLORS.redEA },
  sign: { ...FONTS.getFontStyle('700'), color: VELTO_COLORS.white, textAlign: 'center' },
});
