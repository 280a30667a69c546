/*
 * Draws principal, interest and fee as a ring with the total in its middle. Two shared values hold
 * the borders between the parts; an effect moves them when the props change, and each Slice turns
 * its borders into a path on the UI thread, so React need not render each frame.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import Animated, { useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { scale } from '@tavreno/common/ui/theme/scaling';
import { sectorPath } from './sectorPath';
import { SLICES, SlicePatterns, type SliceName } from './SLICES';

interface LoanChartProps {
  /** Parts of the whole, from 0 to 1. */
  principal: number;
  interest: number;
  /** In the middle of the ring. */
  total: string;
  /**
   * Read out in place of the whole drawing, since the ring counts as a single image to a screen
   * reader.
   */
  description: string;
}

const AnimatedPath = Animated.createAnimatedComponent(Path);

/**
 * One part of the ring. A missing start means 0 and a missing end means 1, which is how the first
 * and last parts close the circle. The white edge reaches 0.75 beyond the outer radius of 71, so
 * it still fits the half box of 72.
 */
const Slice = ({
  name,
  from,
  to,
}: {
  name: SliceName;
  from?: SharedValue<number>;
  to?: SharedValue<number>;
}) => {
  // Reading the shared values in here ties the path to them; sectorPath has to stay a worklet for
  // this to run.
  const animatedProps = useAnimatedProps(() => ({ d: sectorPath(from?.get() ?? 0, to?.get() ?? 1) }));
  return (
    <AnimatedPath
      animatedProps={animatedProps}
      fill={SLICES[name].fill}
      stroke={COLORS.white}
      strokeWidth={1.5}
    />
  );
};

/** A ring whose parts glide to their new size, away from the script that works the numbers out. */
export const LoanChart = ({ principal, interest, total, description }: LoanChartProps) => {
  const afterPrincipal = useSharedValue(principal);
  // Borders add up: with 0.6 principal and 0.3 interest they lie at 0.6 and 0.9, and the fee takes
  // the rest up to 1.
  const afterInterest = useSharedValue(principal + interest);

  // The starting values above count only for the first render, so later props reach the ring
  // through this effect. Neighbours share a border, so no gap opens between them on the way.
  useEffect(() => {
    afterPrincipal.set(withTiming(principal, { duration: 200 }));
    afterInterest.set(withTiming(principal + interest, { duration: 200 }));
  }, [principal, interest, afterPrincipal, afterInterest]);

  return (
    <View accessible aria-label={description} role="img" style={styles.chart} testID="loan_chart">
      <Svg height="100%" viewBox="0 0 144 144" width="100%">
        <SlicePatterns />
        <Slice name="principal" to={afterPrincipal} />
        <Slice from={afterPrincipal} name="interest" to={afterInterest} />
        <Slice from={afterInterest} name="fee" />
      </Svg>
      <View style={styles.middle}>
        <SimpleText style={styles.caption} type={textTypes.smaller}>
          In total
        </SimpleText>
        <SimpleText fontType="medium" type={textTypes.regular}>
          {total}
        </SimpleText>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  chart: { width: scale(144), height: scale(144) },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  caption: { color: COLORS.grey10, marginBottom: 2 },
});
