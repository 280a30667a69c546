/*
 * Draws a Pressable whose opacity moves to the given value in `fade` milliseconds; coming last, it
 * overrides the opacity in `style`.
 */
import { Pressable } from 'react-native';
import Animated from 'react-native-reanimated';
import type { PressSurfaceProps } from './pressSurfaceProps';

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

export const PressSurface = ({ style, opacity, fade, ...rest }: PressSurfaceProps) => (
  <AnimatedPressable
    {...rest}
    style={[style, { opacity, transitionProperty: 'opacity', transitionDuration: fade }]}
  />
);
