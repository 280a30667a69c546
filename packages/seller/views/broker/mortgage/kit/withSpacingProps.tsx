/*
 * Wraps a component so that layout styles can be given as plain props, and exports four such
 * wrappers around View. On each render the props are split by LAYOUT_KEYS: the listed ones become
 * a style, the rest go on to the wrapped component.
 */
import type { ComponentType } from 'react';
import { View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';
import { splitProps } from '@tavreno/common/ui/style/splitProps';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';

/**
 * LayoutProps is derived from this list, so a new key is added here alone. The satisfies clause
 * turns a name that ViewStyle lacks into a compile error.
 */
const LAYOUT_KEYS = [
  'padding',
  'paddingTop',
  'paddingLeft',
  'paddingRight',
  'paddingBottom',
  'paddingHorizontal',
  'paddingVertical',
  'margin',
  'marginTop',
  'marginLeft',
  'marginRight',
  'marginBottom',
  'marginHorizontal',
  'marginVertical',
  'justifyContent',
  'alignItems',
  'flexWrap',
  'gap',
  'flex',
  'backgroundColor',
  'borderRadius',
] as const satisfies readonly (keyof ViewStyle)[];

type LayoutProps = Pick<ViewStyle, (typeof LAYOUT_KEYS)[number]>;

/** Takes its layout as properties. What is fixed wins over them, and the caller’s `style` over all. */
export const withSpacingProps = <Props extends { style?: StyleProp<ViewStyle> }>(
  Wrapped: ComponentType<Props>,
  fixed: ViewStyle = {},
) => {
  const Spaced = (props: Props & LayoutProps) => {
    const [layout, { style, ...rest }] = splitProps(props, LAYOUT_KEYS);
    // Later entries win. On Center, an alignItems prop of 'flex-start' loses to the fixed
    // 'center', while the same value inside style takes effect.
    return <Wrapped {...(rest as unknown as Props)} style={[layout, fixed, style]} />;
  };
  return Spaced;
};

export const Row = withSpacingProps<ViewProps>(View, { flexDirection: 'row' });
export const Column = withSpacingProps<ViewProps>(View, { flexDirection: 'column' });
export const Center = withSpacingProps<ViewProps>(View, { alignItems: 'center', justifyContent: 'center' });
/**
 * As fixed values win, a padding prop can't replace this one; style can.
 */
export const Container = withSpacingProps<ViewProps>(View, { padding: scale(16) });
