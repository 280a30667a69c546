/*
 * Draws a short text in a small pink pill with rounded ends, as wide as its text and padding.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';

interface SpotlightTagPillProps {
  title?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * Without a title the pill is still drawn, empty. The caller's style comes last and so wins over
 * the pill's own.
 */
export const SpotlightTagPill = ({ title = '', style }: SpotlightTagPillProps) => (
  <View style={[styles.pill, style]}>
    <BaseText look={styles.title}>{title}</BaseText>
  </View>
);

/**
 * Without alignSelf the pill would stretch across a column parent.
 */
const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    paddingHorizontal: 6,
    paddingVertical: 1,
    borderWidth: 1,
    borderColor: '#C20267',
    borderRadius: 10,
    backgroundColor: '#D42F78',
  },
  title: { ...FONTS.getFontStyle('500'), fontSize: 8, lineHeight: 11, color: VELTO_COLORS.white },
});
