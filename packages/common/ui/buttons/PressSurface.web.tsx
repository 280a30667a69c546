import type { Insets, ViewStyle } from 'react-native';
import { Pressable, View } from 'react-native';
import type { PressSurfaceProps } from './pressSurfaceProps';

const beyond = (hitSlop: Insets | number): ViewStyle => {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof hitSlop === 'number'
    ? { top: hitSlop, right: hitSlop, bottom: hitSlop, left: hitSlop }
    : hitSlop;
  return { position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left };
};

/** A browser knows no touch area beyond the view, so a clear view widens it; and it has other names for a view's state. */
export const PressSurface = ({
  style,
  opacity,
  fade,
  hitSlop,
  accessibilityState = {},
  children,
  ...rest
}: PressSurfaceProps) => {
  const transition = { opacity, transitionProperty: 'opacity', transitionDuration: `${fade}ms` };
  const { disabled, busy, checked, expanded, selected } = accessibilityState;
  const state = {
    // The browser's Pressable overwrites `aria-disabled`, and heeds this older name of it.
    accessibilityDisabled: disabled,
    'aria-busy': busy,
    'aria-checked': checked,
    'aria-expanded': expanded,
    'aria-selected': selected,
  };
  return (
    <Pressable {...state} {...rest} style={[style, transition]}>
      {hitSlop ? <View style={beyond(hitSlop)} /> : null}
      {children}
    </Pressable>
  );
};
