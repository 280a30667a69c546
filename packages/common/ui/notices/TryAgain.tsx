/*
 * Draws an alert row with a message and a press area that calls `onPress`. One value, `isLight`,
 * picks the colours of the row, the message and the action together, and comes from the prop or
 * else from the `DarkLook` context.
 */
import { use } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '../buttons/PressArea';
import { BaseText } from '../text/BaseText';
import { COLORS } from '../theme/COLORS';
import { DarkLook } from '../theme/DarkLook';
import { FONTS } from '../theme/FONTS';

interface TryAgainProps {
  text?: string;
  onPress: () => void;
  /** On a dark background. By itself it follows `DarkLook`. */
  isLight?: boolean;
  /**
   * Stands last in the row's style array, so it wins over the row's own values, the light
   * background included.
   */
  style?: StyleProp<ViewStyle>;
}

/** One line in place of a section or a list that didn't load. */
export const TryAgain = ({
  text = 'This section didn’t load',
  onPress,
  isLight: asked,
  style,
}: TryAgainProps) => {
  const isDark = use(DarkLook);
  // Only a missing prop falls back to the context: an explicit `false` keeps the grey row even
  // inside a dark look.
  const isLight = asked ?? isDark;
  return (
    <View
      accessibilityLiveRegion="polite"
      accessibilityRole="alert"
      style={[styles.line, isLight && styles.lightLine, style]}
    >
      <BaseText look={[styles.text, isLight && styles.light]}>{text}</BaseText>
      <PressArea hitSlop={12} onPress={onPress}>
        <BaseText look={[styles.action, isLight && styles.light]}>Try again</BaseText>
      </PressArea>
    </View>
  );
};

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 14,
    borderRadius: 12,
    backgroundColor: COLORS.paleGrey,
  },
  lightLine: { backgroundColor: '#ffffff26' },
  text: { flexShrink: 1, fontFamily: FONTS.appFont, fontSize: 14, lineHeight: 19, color: COLORS.grey20 },
  action: { fontFamily: FONTS.appFontMedium, fontSize: 14, lineHeight: 19, color: COLORS.purple },
  light: { color: COLORS.white },
});
