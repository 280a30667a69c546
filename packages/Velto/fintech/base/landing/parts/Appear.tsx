/*
 * Fades its children in while they move up to their place, both driven by one shared value.
 */
import type { ReactNode } from 'react';
import { useEffect } from 'react';
import Animated, {
  cancelAnimation,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

/** Its children rise into view, after a while. */
export const Appear = ({ delay, children }: { delay: number; children: ReactNode }) => {
  // At 0 the children are invisible and 16 lower, at 0.5 half visible and 8 lower, at 1 in place.
  const shown = useSharedValue(0);
  const rising = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{ translateY: (1 - shown.get()) * 16 }],
  }));
  useEffect(() => {
    shown.set(withDelay(delay, withTiming(1, { duration: 300 }), ReduceMotion.System));
    // Stops an animation that still waits or runs when the view goes or the delay changes.
    return () => cancelAnimation(shown);
  }, [delay, shown]);
  return <Animated.View style={rising}>{children}</Animated.View>;
};
