/*
 * Draws a row of dots whose width and opacity follow the scroll offset in a shared value, so that
 * scrolling needs no React render. A dot compares that offset with its own index times the item
 * width.
 */
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { COLORS } from '../../ui/theme/COLORS';
import type { Hook } from './PocCardHookActions';

interface Position {
  /** How far the list is scrolled. */
  scrolled: SharedValue<number>;
  itemWidth: number;
}

const Dot = ({ index, scrolled, itemWidth }: Position & { index: number }) => {
  const stretched = useAnimatedStyle(() => {
    // With items of 320, dot 1 has its stops at 0, 320 and 640: at offset 160 it is 14 wide with
    // an opacity of 0.75. Clamping holds the dots further away at 8 and 0.5.
    const around = [(index - 1) * itemWidth, index * itemWidth, (index + 1) * itemWidth];
    return {
      width: interpolate(scrolled.get(), around, [8, 20, 8], Extrapolation.CLAMP),
      opacity: interpolate(scrolled.get(), around, [0.5, 1, 0.5], Extrapolation.CLAMP),
    };
  });
  return <Animated.View testID="hookDot" style={[styles.dot, stretched]} />;
};

/** A dot for each hook. They follow the finger: the one in view is a pill. */
export const HookPagination = ({ hooks, ...position }: Position & { hooks: readonly Hook[] }) => (
  <View style={styles.row}>
    {hooks.map(({ id }, index) => (
      <Dot key={`dot${id ?? index}`} {...position} index={index} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', marginTop: 8, marginBottom: 10 },
  dot: { height: 8, borderRadius: 4, marginHorizontal: 2, backgroundColor: COLORS.grey },
});
