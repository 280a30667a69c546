/*
 * Renders a modal's title as a header for screen readers, with the caller's style laid over the
 * defaults.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Titles } from '@tavreno/common/ui/theme/tokens/typography';

/** Over what a modal says. It keeps clear of the cross. */
export const RmModalTitle = ({ title = '', style }: { title?: string; style?: StyleProp<TextStyle> }) => (
  <BaseText accessibilityRole="header" look={[styles.title, style]}>
    {title}
  </BaseText>
);

/**
 * A caller that overrides `marginBottom` alone still keeps the 30 points free on the right.
 */
const styles = StyleSheet.create({
  title: { ...Titles.t16_500, marginRight: 30, marginBottom: 20, color: COLORS.white },
});
