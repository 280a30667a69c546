/*
 * Fades a row of dots in one by one, then out in the same order, without end. One shared value
 * runs evenly from 0 to twice the number of dots, and each Dot derives its opacity from it. So the
 * dots can't drift apart, and React needn't render for a frame.
 */
import { useEffect } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import Animated, {
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { Loading } from './Loading';

interface DotProps {
  /** Counts fades: first every dot's in, then every dot's out. */
  fades: SharedValue<number>;
  index: number;
  count: number;
  minOpacity: number;
  style: StyleProp<TextStyle>;
}

const Dot = ({ fades, index, count, minOpacity, style }: DotProps) => {
  const faded = useAnimatedStyle(() => {
    // How much of the fade with this number is done, held between 0 and 1.
    const shareOf = (fade: number) => Math.min(1, Math.max(0, fades.value - fade));
    // Of 3 dots, the one at index 1 comes in while the value goes from 1 to 2, and goes out from 4
    // to 5. At 4.5 its shares are 1 and 0.5, which leaves half of the range above minOpacity.
    return { opacity: minOpacity + (1 - minOpacity) * (shareOf(index) - shareOf(count + index)) };
  });
  return <Animated.Text style={[style, faded]}> .</Animated.Text>;
};

interface EllipsisProps {
  numberOfDots?: number;
  /** Of one dot's fade, in milliseconds. */
  animationDelay?: number;
  minOpacity?: number;
  style?: StyleProp<TextStyle>;
}

/** Dots that appear one after the other, and go in the same order. */
export const Ellipsis = ({
  numberOfDots = 3,
  animationDelay = 300,
  minOpacity = 0,
  style = styles.dot,
}: EllipsisProps) => {
  const fades = useSharedValue(0);

  useEffect(() => {
    // A fade in and a fade out for each dot: 3 dots make 6 fades, 1800 ms at 300 each.
    const all = 2 * numberOfDots;
    // Each round begins again at the value where the first one began. After a change of props that
    // has to be 0, not wherever the old run stood.
    fades.set(0);
    fades.set(
      withRepeat(
        // Nothing moves, so it runs for those who asked for less motion too.
        withTiming(all, {
          duration: all * animationDelay,
          easing: Easing.linear,
          reduceMotion: ReduceMotion.Never,
        }),
        -1,
        false,
        undefined,
        ReduceMotion.Never,
      ),
    );
  }, [fades, numberOfDots, animationDelay]);

  return (
    <Loading style={styles.row}>
      {Array.from({ length: numberOfDots }, (_, index) => (
        <Dot
          key={index}
          fades={fades}
          index={index}
          count={numberOfDots}
          minOpacity={minOpacity}
          style={style}
        />
      ))}
    </Loading>
  );
};

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  dot: { color: '#aaa', fontSize: 32 },
});
