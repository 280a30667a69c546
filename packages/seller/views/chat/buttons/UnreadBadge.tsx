/*
 * Draws a small pill with a number, or nothing when the count is zero. The caller's style comes
 * after the badge's own, so it can change position, size and colour.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';

/**
 * The highest number written out: 99 stays 99 and 100 becomes 99+, while the spoken label keeps
 * the exact count.
 */
const MOST = 99;

/** How much is unread: nothing is drawn for none. */
export const UnreadBadge = ({ count, style }: { count: number; style?: StyleProp<ViewStyle> }) =>
  count > 0 ? (
    <View accessibilityLabel={`${count} unread`} style={[styles.badge, style]}>
      <BaseText look={styles.count}>{count > MOST ? `${MOST}+` : count}</BaseText>
    </View>
  ) : null;

const styles = StyleSheet.create({
  badge: {
    minWidth: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: 10,
    backgroundColor: ROLES.light.accent,
  },
  count: { fontFamily: FONTS.appFontMedium, fontSize: 11, lineHeight: 14, color: ROLES.light.card },
});
