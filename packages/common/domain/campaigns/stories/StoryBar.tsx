import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { COLORS } from '../../../ui/theme/COLORS';

interface StoryBarProps {
  isActive: boolean;
  /** Its slide was already shown. */
  isVisited: boolean;
  /** Stops and goes on where it is. */
  isRunning: boolean;
  /** Of the whole way, in milliseconds. */
  duration: number;
  onFinish: () => void;
}

/** How far one slide of a story has come. */
export const StoryBar = ({ isActive, isVisited, isRunning, duration, onFinish }: StoryBarProps) => {
  const progress = useSharedValue(0);
  const filled = useAnimatedStyle(() => ({ width: `${progress.get() * 100}%` }));
  const finish = useEffectEvent(onFinish);

  useEffect(() => {
    progress.set(isVisited && !isActive ? 1 : 0);
  }, [progress, isActive, isVisited]);

  useEffect(() => {
    if (!isActive || !isRunning || duration <= 0) return undefined;
    const end = (): void => finish();
    const options = {
      duration: (1 - progress.get()) * duration,
      easing: Easing.linear,
      // The bar is a clock: without motion every slide would be over at once.
      reduceMotion: ReduceMotion.Never,
    };
    progress.set(
      withTiming(1, options, (isComplete) => {
        if (isComplete) scheduleOnRN(end);
      }),
    );
    return () => cancelAnimation(progress);
  }, [progress, isActive, isRunning, duration]);

  return (
    <View style={styles.track}>
      <Animated.View style={[styles.fill, filled]} />
    </View>
  );
};

const styles = StyleSheet.create({
  track: { flex: 1, height: 3, borderRadius: 2, overflow: 'hidden', backgroundColor: '#ffffff59' },
  fill: { height: '100%', backgroundColor: COLORS.white },
});
