import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import type { GradientPair } from '@tavreno/common/ui/theme/gradient';
import { GradientText, type LineLook } from './GradientText';

interface Bounce {
  /** Before it begins, in milliseconds. */
  delay: number;
  /** How deep it sinks, in points. */
  displacement: number;
  /** Of the way down, in milliseconds. */
  duration: number;
  look: LineLook;
  /** One colour, or two that run into each other. */
  color: string | GradientPair;
}

/** Every second half of its time it rests. */
const BouncingLetter = ({ text, delay, displacement, duration, look, color }: Bounce & { text: string }) => {
  const way = useSharedValue(0);
  useEffect(() => {
    const half = withTiming(2, { duration, easing: Easing.inOut(Easing.quad) });
    way.set(withDelay(delay, withRepeat(half, -1, true)));
    return () => cancelAnimation(way);
  }, [way, delay, duration]);
  const moved = useAnimatedStyle(() => ({
    transform: [{ translateY: displacement * Math.max(0, way.get() - 1) }],
  }));
  return (
    <Animated.View style={moved}>
      {typeof color === 'string' ? (
        <BaseText look={[look, { color }]}>{text}</BaseText>
      ) : (
        <GradientText colors={color} look={look}>
          {text}
        </GradientText>
      )}
    </Animated.View>
  );
};

const STEP = 50;

/** A line whose words bounce, one after the other. */
export const BouncingText = ({ text, delay, ...bounce }: Bounce & { text: string }) => (
  <View accessibilityLabel={text} accessible style={[styles.line, { columnGap: bounce.look.fontSize / 4 }]}>
    {text.split(' ').map((word, index) => (
      <BouncingLetter key={`${index} ${word}`} {...bounce} delay={STEP * index + delay} text={word} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
});
