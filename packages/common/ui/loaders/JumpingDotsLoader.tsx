/*
 * Makes three dots jump in a wave. Each Dot has its own height and its own endless loop, and only
 * the wait before the first jump sets them apart. Their rounds are equally long, so the distance
 * between them stays.
 */
import { useEffect } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { COLORS } from '../theme/COLORS';
import { Loading } from './Loading';

/**
 * Milliseconds that a dot stays down before it jumps again.
 */
const REST = 100;

interface JumpProps {
  dotSize?: number;
  dotColor?: string;
  jumpHeight?: number;
  /** Of a rise, and of a fall, in milliseconds. */
  speed?: number;
}

const Dot = ({ index, dotSize, dotColor, jumpHeight, speed }: Required<JumpProps> & { index: number }) => {
  const height = useSharedValue(0);
  useEffect(() => {
    const jump = withSequence(
      withTiming(jumpHeight, { duration: speed }),
      withTiming(0, { duration: speed }),
      withDelay(REST, withTiming(0, { duration: 0 })),
    );
    // The delay stands outside the repeat, so it passes only once. At a speed of 450 the dots
    // start after 0, 225 and 450 ms, and a round takes 450 + 450 + 100 = 1000 ms.
    height.set(withDelay((index * speed) / 2, withRepeat(jump, -1)));
    // The loop has no end of its own: it is stopped when the dot goes, or before another one
    // starts with new timings.
    return () => cancelAnimation(height);
  }, [height, index, jumpHeight, speed]);
  // translateY grows downwards, so a height above the ground is negative.
  const jumping = useAnimatedStyle(() => ({ transform: [{ translateY: -height.value }] }));
  const look: ViewStyle = {
    width: dotSize,
    height: dotSize,
    marginHorizontal: 0.4 * dotSize,
    borderRadius: dotSize / 2,
    backgroundColor: dotColor,
  };
  return <Animated.View style={[look, jumping]} testID="jumpingDot" />;
};

interface JumpingDotsLoaderProps extends JumpProps {
  loading?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Three dots that jump one after the other. */
export const JumpingDotsLoader = ({
  loading = true,
  dotSize = 5,
  dotColor = COLORS.black,
  jumpHeight = 5,
  speed = 450,
  style,
}: JumpingDotsLoaderProps) =>
  loading && (
    <Loading style={[styles.row, style]}>
      {[0, 1, 2].map((index) => (
        <Dot key={index} {...{ index, dotSize, dotColor, jumpHeight, speed }} />
      ))}
    </Loading>
  );

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'center' },
});
