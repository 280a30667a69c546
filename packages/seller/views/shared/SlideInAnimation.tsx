/*
 * Slides its child in from one window width to the right, on a spring that starts after a delay.
 */
import { useEffect, type ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';

interface SlideInAnimationProps {
  /** Until then it waits beside the window. */
  startAnimationOnMount?: boolean;
  /** In milliseconds. */
  animationDelay?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactElement;
}

/**
 * Critical damping here would be 2 × √(200 × 5), about 63. With 100 the spring is overdamped and
 * settles without swinging past its place.
 */
const SPRING = { stiffness: 200, damping: 100, mass: 5 };

/** Comes in from the right. */
export const SlideInAnimation = ({
  startAnimationOnMount = true,
  animationDelay = 300,
  style,
  children,
}: SlideInAnimationProps) => {
  const offset = useSharedValue(WINDOW_WIDTH);
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: offset.value }] }));
  useEffect(() => {
    if (!startAnimationOnMount) return undefined;
    // Turning `startAnimationOnMount` on later starts the delay from that moment.
    const timer = setTimeout(() => offset.set(withSpring(0, SPRING)), animationDelay);
    return () => {
      clearTimeout(timer);
      cancelAnimation(offset);
    };
  }, [startAnimationOnMount, animationDelay, offset]);
  // A `transform` in `style` would replace the slide, as the later style wins.
  return <Animated.View style={[moved, style]}>{children}</Animated.View>;
};
