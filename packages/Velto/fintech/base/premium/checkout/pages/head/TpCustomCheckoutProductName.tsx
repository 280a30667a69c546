import { useEffect, useState } from 'react';
import type { StyleProp, TextLayoutEvent, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';

interface TpCustomCheckoutProductNameProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  onTitleLayout?: (event: TextLayoutEvent) => void;
}

/** The light begins so far left of the chip. */
const WHITE_STRIP_LINE_WIDTH = 35;
const TIMES = 3;
const SWEEP = { duration: 600, easing: Easing.linear };

/** The name of the plan, with a light that sweeps over it. */
export const TpCustomCheckoutProductName = ({
  title = '',
  titleStyle,
  style,
  onTitleLayout,
}: TpCustomCheckoutProductNameProps) => {
  const [size, setSize] = useState({ width: 0, height: 0 });
  const sweep = useSharedValue(0);
  useEffect(() => {
    if (size.width === 0) return undefined;
    sweep.set(0);
    sweep.set(
      withRepeat(withSequence(withTiming(0, { duration: 0 }), withDelay(400, withTiming(1, SWEEP))), TIMES),
    );
    return () => cancelAnimation(sweep);
  }, [size.width, sweep]);
  // Tilted, it reaches out to both sides by half its height.
  const [start, end] = [-WHITE_STRIP_LINE_WIDTH - size.height / 2, size.width + size.height / 2];
  const moved = useAnimatedStyle(() => ({
    transform: [{ translateX: interpolate(sweep.get(), [0, 1], [start, end]) }],
  }));

  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
      style={[styles.chip, style]}
    >
      <Gradient colors={[COLORS.purple6, COLORS.pansyPurple]} style={StyleSheet.absoluteFill} />
      <BaseText look={[styles.title, titleStyle]} onTextLayout={onTitleLayout}>
        {title}
      </BaseText>
      <Animated.View style={[styles.light, moved]}>
        {[13, 5].map((width) => (
          <View key={width} style={[styles.strip, { width, height: 2 * size.height }]} />
        ))}
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  chip: { flexShrink: 1, paddingVertical: 4, paddingHorizontal: 10, borderRadius: 5, overflow: 'hidden' },
  title: {
    fontFamily: FONTS.appFontMedium,
    fontSize: 14,
    lineHeight: 18,
    textAlign: 'center',
    color: COLORS.white80,
  },
  light: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    opacity: 0.25,
    pointerEvents: 'none',
  },
  strip: { backgroundColor: COLORS.white, transform: [{ rotate: '30deg' }] },
});
