import type { Ref } from 'react';
import type { PressableProps, StyleProp, View, ViewStyle } from 'react-native';
import { Pressable } from 'react-native';
import Animated from 'react-native-reanimated';

export interface PressSurfaceProps extends Omit<PressableProps, 'style'> {
  ref?: Ref<View>;
  style?: StyleProp<ViewStyle>;
  opacity: number;
  /** How long a new opacity takes, in milliseconds. */
  fade: number;
}

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

export const PressSurface = ({ style, opacity, fade, ...rest }: PressSurfaceProps) => (
  <AnimatedPressable
    {...rest}
    style={[style, { opacity, transitionProperty: 'opacity', transitionDuration: fade }]}
  />
);
