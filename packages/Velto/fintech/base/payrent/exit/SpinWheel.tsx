/*
 * Draws a wheel of discounts as SVG segments and turns it to a given one. The angle is a shared
 * value counted in rounds, which the owner gets from useWheel and passes both to SpinWheel, which
 * follows it, and to spinTo, which animates it. Segments run clockwise from the top, where the
 * pointer stands.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, G, Path, Text } from 'react-native-svg';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { SYMBOLS } from '@tavreno/common/shared/strings/SYMBOLS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { spinColorsArr } from './spinStrings';

const SIZE = 232;
const R = SIZE / 2;
const ROUNDS = 4;
const SPIN = { duration: 3200, easing: Easing.out(Easing.cubic) };
const COLOURS = ['#5727D4', '#30274E'] as const;

/** A point of the wheel, by its way around it: 0 is the top, and a whole round is 1. */
const pointAt = (turn: number, radius: number): string => {
  // Sine gives x and cosine y, which puts 0 at the top and runs clockwise. A turn of 0.25 with
  // radius 110 gives "226.0 116.0", the rightmost point.
  const angle = 2 * Math.PI * turn;
  return `${(R + radius * Math.sin(angle)).toFixed(1)} ${(R - radius * Math.cos(angle)).toFixed(1)}`;
};

/** Turns the wheel until this segment stands under the pointer. */
export const spinTo = (
  turned: SharedValue<number>,
  segment: number,
  count: number,
  onEnd: () => void,
): void => {
  // Stops at the middle of the segment. Segment 2 of 8 has its middle at 2.5 / 8 = 0.3125, so the
  // wheel turns 4 - 0.3125 = 3.6875 rounds, and the two add up to whole rounds: the top.
  turned.set(
    withTiming(ROUNDS - (segment + 0.5) / count, SPIN, (isFinished) => {
      // The callback runs on the UI thread, so onEnd is handed over to the React Native one. An
      // animation that was interrupted reports nothing.
      if (isFinished) scheduleOnRN(onEnd);
    }),
  );
};

export const useWheel = () => useSharedValue(0);

interface SpinWheelProps {
  /** Rupees. An even number of them, so that the colours take turns. */
  values: readonly number[];
  /** In rounds. */
  turned: SharedValue<number>;
}

/** The wheel with its discounts, and the pointer above it. */
export const SpinWheel = ({ values, turned }: SpinWheelProps) => {
  const look = useAnimatedStyle(() => ({ transform: [{ rotate: `${360 * turned.get()}deg` }] }));
  // The arcs are drawn with the small-arc flag, so a part may be half a round at most, which takes
  // at least two values. Each label is written at the top and turned to the middle of its segment:
  // index 2 of 8 gives 112.5 degrees.
  const part = 1 / values.length;
  return (
    <View accessibilityElementsHidden importantForAccessibility="no-hide-descendants" style={styles.wheel}>
      <Animated.View style={look}>
        <Svg height={SIZE} width={SIZE}>
          {values.map((value, index) => (
            <G key={index}>
              <Path
                d={`M${R} ${R}L${pointAt(index * part, R - 6)}A${R - 6} ${R - 6} 0 0 1 ${pointAt((index + 1) * part, R - 6)}Z`}
                fill={COLOURS[index % 2]}
              />
              <Text
                fill={VELTO_COLORS.white}
                fontFamily={FONTS.appFontMedium}
                fontSize={16}
                textAnchor="middle"
                transform={`rotate(${360 * (index + 0.5) * part} ${R} ${R})`}
                x={R}
                y={40}
              >
                {SYMBOLS.RUPEE_SYMBOL + value}
              </Text>
            </G>
          ))}
          <Circle
            cx={R}
            cy={R}
            fill="none"
            r={R - 4}
            stroke={spinColorsArr.discountText[1]}
            strokeWidth={6}
          />
          <Circle cx={R} cy={R} fill={spinColorsArr.discountText[0]} r={16} />
        </Svg>
      </Animated.View>
      <View style={styles.pointer} />
    </View>
  );
};

/**
 * The pointer is a box without size whose borders form a triangle pointing down. It lies outside
 * the animated view, so it stays put while the wheel turns.
 */
const styles = StyleSheet.create({
  wheel: { width: SIZE, height: SIZE, alignSelf: 'center', marginTop: 12 },
  pointer: {
    position: 'absolute',
    top: -10,
    alignSelf: 'center',
    borderLeftWidth: 10,
    borderRightWidth: 10,
    borderTopWidth: 20,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderTopColor: VELTO_COLORS.white,
  },
});
