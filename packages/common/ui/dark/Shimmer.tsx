/*
 * Moves a gradient band across a clipped box, over and over. A shared value holds the band's
 * offset: the effect starts its endless animation, and the animated style turns it into a shift,
 * so a pass needs no React render.
 */
import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { Gradient } from '../surfaces/Gradient';
import { Generic } from '../theme/tokens/Generic';
import { GRAD_COORDS } from '../theme/tokens/GRAD_COLORS';
import { Size } from '../theme/tokens/Size';

const BAND_WIDTH = 2 * Size.size_100;
/**
 * Transparent at both ends, so the band has no hard edge.
 */
const GLINT = [Generic.transparent, Generic.white100, Generic.transparent];

interface ShimmerProps {
  style?: StyleProp<ViewStyle>;
  shimmerColors?: readonly string[];
  /** Of one pass, in milliseconds; the first one given holds. */
  duration?: number;
}

/** Stands where something is still loading: a box that a glint runs across. */
export const Shimmer = ({ style, shimmerColors = GLINT, duration = 1500 }: ShimmerProps) => {
  // State keeps the first value, so a later `duration` can't restart the animation halfway through
  // a pass.
  const [passDuration] = useState(duration);
  const offset = useSharedValue(-BAND_WIDTH);
  const shifted = useAnimatedStyle(() => ({ transform: [{ translateX: offset.value }] }));

  useEffect(() => {
    // From `-BAND_WIDTH` to `BAND_WIDTH`: in a box no wider than the band, the glint starts and
    // ends out of sight.
    const pass = withTiming(BAND_WIDTH, {
      duration: passDuration,
      easing: Easing.inOut(Easing.quad),
      reduceMotion: ReduceMotion.System,
    });
    // -1 repeats without end, and false makes each pass start from the left again instead of
    // running back.
    offset.set(withRepeat(pass, -1, false, undefined, ReduceMotion.System));
  }, [offset, passDuration]);

  return (
    <View style={[styles.box, style]}>
      <Animated.View style={[styles.band, shifted]}>
        <Gradient {...GRAD_COORDS.verticalCoord} colors={shimmerColors} style={styles.glint} />
      </Animated.View>
    </View>
  );
};

/**
 * The band is absolute and gives the box no height, so the caller's `style` has to. The opacity
 * dims a background from that `style` too.
 */
const styles = StyleSheet.create({
  box: { overflow: 'hidden', opacity: 0.3, borderRadius: Size.size_8 },
  band: { position: 'absolute', width: BAND_WIDTH, height: '100%' },
  glint: { flex: 1 },
});
