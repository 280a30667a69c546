/*
 * Draws a small coloured label with the type in capitals.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { BaseText } from '../../../ui/text/BaseText';
import { COLORS } from '../../../ui/theme/COLORS';
import { FONTS } from '../../../ui/theme/FONTS';
import type { Gender } from './cardTexts';

/**
 * The caller's style is applied last and can override the ground colour.
 */
interface GenderBadgeProps {
  type: Gender;
  style?: StyleProp<ViewStyle>;
  /** 0 for the font's own. */
  lineHeight?: number;
}

/**
 * Indexed directly by the type, so a new gender needs a colour here.
 */
const GROUNDS = { boys: COLORS.purple, girls: COLORS.redPink } as const;

/** Who can stay in a PG. */
export const GenderBadge = ({ type, style, lineHeight = 18 }: GenderBadgeProps) => (
  <View style={[styles.badge, { backgroundColor: GROUNDS[type] }, style]}>
    <BaseText look={[styles.text, lineHeight > 0 && { lineHeight }]}>{type.toUpperCase()}</BaseText>
  </View>
);

/**
 * Has no line height of its own: 18 comes from the prop's default, and 0 leaves it out.
 */
const styles = StyleSheet.create({
  badge: { paddingHorizontal: 6, borderRadius: 4 },
  text: { fontFamily: FONTS.appFontMedium, fontSize: 10, color: COLORS.white },
});
