/*
 * Splits one style between two helpers. createGradientViewStyle drops the border widths and makes
 * padding of them where the style leaves that open, while GradientBorder gets the widths and radii
 * and paints them as a ring. The ring comes before the children, so they are drawn over it.
 */
import type { ViewProps, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import type { Border } from './borderRing';
import { createGradientViewStyle } from './createGradientViewStyle';
import type { BorderGradient } from './GradientBorder';
import { GradientBorder } from './GradientBorder';

const BORDER_KEYS = [
  'borderWidth',
  'borderTopWidth',
  'borderRightWidth',
  'borderBottomWidth',
  'borderLeftWidth',
  'borderRadius',
  'borderTopLeftRadius',
  'borderTopRightRadius',
  'borderBottomRightRadius',
  'borderBottomLeftRadius',
] as const satisfies readonly (keyof Border)[];

const borderOf = (style: ViewStyle): Border => {
  const border: Border = {};
  for (const key of BORDER_KEYS) {
    const value = style[key];
    // A style may also hold a radius such as `'50%'`, which borderRing can't calculate with. It is
    // left out here, and borderRing then uses its own fallback.
    if (typeof value === 'number') border[key] = value;
  }
  return border;
};

interface GradientViewProps extends ViewProps {
  gradientProps?: BorderGradient;
}

/** A view with a gradient for its border, which is as wide and as round as the style says. */
export const GradientView = ({ gradientProps, style, children, ...rest }: GradientViewProps) => {
  const mainStyle = StyleSheet.flatten(style) ?? {};
  return (
    <View {...rest} style={createGradientViewStyle({ mainStyle }).mainViewStyle}>
      <GradientBorder gradientProps={gradientProps} {...borderOf(mainStyle)} />
      {children}
    </View>
  );
};
