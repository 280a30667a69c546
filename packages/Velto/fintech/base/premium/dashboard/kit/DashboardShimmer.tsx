/*
 * Fills a loading card's place with a faint gradient whose opacity swings for as long as it is
 * mounted. The animation runs on a shared value, so its steps cause no React render.
 */
import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { GRAD_COLORS } from '../dashboardGradients';

const PULSE = { duration: 600, easing: Easing.linear };

/** The place of a card that is still loading. */
export const DashboardShimmer = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const opacity = useSharedValue(0.5);
  const pulsing = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  useEffect(() => {
    // `-1` repeats without end and `true` runs every other pass backwards: 0.5 to 1 in 600 ms,
    // back in another 600, with no jump between.
    opacity.set(withRepeat(withTiming(1, PULSE), -1, true));
    // An endless animation has to be stopped by hand on unmount.
    return () => cancelAnimation(opacity);
  }, [opacity]);
  return (
    <Loading style={[styles.box, style]}>
      <Animated.View style={[StyleSheet.absoluteFill, pulsing]}>
        <Gradient colors={GRAD_COLORS.GRAD_1} style={StyleSheet.absoluteFill} />
      </Animated.View>
    </Loading>
  );
};

const styles = StyleSheet.create({ box: { height: 90, overflow: 'hidden', borderRadius: 10 } });
