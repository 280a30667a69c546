/*
 * Turns an arc round a ring without end. Both are the same circle drawn twice, the arc as a single
 * dash, and the View around them is what rotates, so the drawing itself stays as it is.
 */
import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import { COLORS } from '../theme/COLORS';
import { Loading } from './Loading';

interface RingLoaderProps {
  /** Of the arc … */
  strokeColor?: string;
  /** … and of the ring on which it runs. */
  boundaryColor?: string;
  size?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

const A_TURN = 1000;
/**
 * Half the stroke lies outside the radius: 45 + 5 = 50, just the edge of the viewBox. The
 * circumference is about 283, so after a dash of 80 the gap of 240 outlasts the rest and no second
 * arc appears.
 */
const ring = { cx: 50, cy: 50, r: 45, strokeWidth: 10, fill: 'none' } as const;

/** An arc that runs round a ring for as long as something takes. */
export const RingLoader = ({
  strokeColor = COLORS.purpleDark,
  boundaryColor = COLORS.grey23,
  size = 30,
  containerStyle,
}: RingLoaderProps) => {
  const turn = useSharedValue(0);
  useEffect(() => {
    // 360 degrees look like 0, so the jump back isn't seen, and the even pace keeps the arc from
    // slowing at each turn.
    turn.set(withRepeat(withTiming(360, { duration: A_TURN, easing: Easing.linear }), -1));
  }, [turn]);
  const turning = useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.get()}deg` }] }));
  return (
    <Loading style={containerStyle}>
      <Animated.View style={[{ width: size, height: size }, turning]}>
        <Svg height={size} viewBox="0 0 100 100" width={size}>
          <Circle {...ring} stroke={boundaryColor} />
          <Circle {...ring} stroke={strokeColor} strokeDasharray={[80, 240]} strokeLinecap="round" />
        </Svg>
      </Animated.View>
    </Loading>
  );
};
