/*
 * Wraps its children in an animated view in which one shared value, sprung from 0 to 1, drives
 * both scale and opacity.
 */
import { useEffect, type ReactNode } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withSpring } from 'react-native-reanimated';

const POP = { duration: 300 };

/** Springs up from nothing, a while after it is drawn. */
export const PopIn = ({ delay, children }: { delay: number; children: ReactNode }) => {
  const grown = useSharedValue(0);
  useEffect(() => {
    grown.set(withDelay(delay, withSpring(1, POP)));
  }, [delay, grown]);
  // A spring may overshoot 1: the scale follows it, the opacity is capped. Halfway, at 0.5, the
  // opacity is 0.75.
  const look = useAnimatedStyle(() => ({
    opacity: 0.5 + 0.5 * Math.min(1, grown.get()),
    transform: [{ scale: grown.get() }],
  }));
  return <Animated.View style={look}>{children}</Animated.View>;
};
