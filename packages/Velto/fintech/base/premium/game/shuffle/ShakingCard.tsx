/*
 * Moves its children along a path and tells when they have arrived. A single progress value runs
 * from 0 to numberOfShake, and the animated style looks up both coordinates from it. Path and
 * numberOfShake must therefore use the same scale.
 */
import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { CardPath } from '../cardPlaces';

interface ShakingCardProps {
  path: CardPath;
  /** Where the path ends. */
  numberOfShake: number;
  /** In milliseconds. */
  duration: number;
  delay?: number;
  onAnimationFinish?: () => void;
  children: ReactNode;
}

/** Carries a card along its path. */
export const ShakingCard = ({
  path,
  numberOfShake,
  duration,
  delay = 0,
  onAnimationFinish,
  children,
}: ShakingCardProps) => {
  const progress = useSharedValue(0);
  // Calls the newest callback without being a dependency of the effect, so a parent that passes a
  // new function doesn't restart the run.
  const finish = useEffectEvent(() => onAnimationFinish?.());
  useEffect(() => {
    const end = (): void => finish();
    // The game goes on when the cards rest: without motion they would never be seen.
    const run = { duration, easing: Easing.inOut(Easing.quad), reduceMotion: ReduceMotion.Never };
    // Runs on the UI thread, hence the scheduled call. An interrupted run has isComplete false and
    // reports nothing.
    const told = (isComplete?: boolean): void => {
      'worklet';
      if (isComplete) scheduleOnRN(end);
    };
    progress.set(withDelay(delay, withTiming(numberOfShake, run, told), ReduceMotion.Never));
  }, [progress, numberOfShake, duration, delay]);

  // Progress 4.5 lies between steps 2 and 5, which share a corner, so card 1 stays at x -75.5 and
  // y -122.5.
  const { interpolate: steps, xVal, yVal } = path;
  const moved = useAnimatedStyle(() => ({
    transform: [
      { translateX: interpolate(progress.get(), steps, xVal, 'clamp') },
      { translateY: interpolate(progress.get(), steps, yVal, 'clamp') },
    ],
  }));
  return <Animated.View style={[styles.card, moved]}>{children}</Animated.View>;
};

/**
 * Absolute, so that the cards don't push each other aside and are all moved from the same origin.
 */
const styles = StyleSheet.create({ card: { position: 'absolute' } });
