/*
 * Plays one animation around its children on mount and then rests at their normal size and angle.
 */
import { useEffect, type ReactNode } from 'react';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

/**
 * Up and down take 700 ms each, 1400 in all, and the tilt's 350 + 700 + 350 comes to the same, so
 * both end together.
 */
const SWELL = { duration: 700, easing: Easing.bezier(0.25, 0.1, 0.25, 1) };
const shake = (duration: number) => ({ duration, easing: Easing.linear });

/** Swells and trembles once, for whoever hasn’t noticed what it holds. */
export const DrawAttention = ({ children }: { children: ReactNode }) => {
  const pulse = useSharedValue(0);
  const tilt = useSharedValue(0);
  useEffect(() => {
    pulse.set(withSequence(withTiming(1, SWELL), withTiming(0, SWELL)));
    tilt.set(withSequence(withTiming(-1, shake(350)), withTiming(1, shake(700)), withTiming(0, shake(350))));
  }, [pulse, tilt]);
  // A pulse of 1 gives a scale of 1.08, a tilt of -1 turns by -3deg.
  const moved = useAnimatedStyle(() => ({
    transform: [{ scale: 1 + 0.08 * pulse.value }, { rotate: `${3 * tilt.value}deg` }],
  }));
  return <Animated.View style={moved}>{children}</Animated.View>;
};
