/*
 * Lays its children in the middle of the parent, over a dark layer that fills it. One shared value
 * runs from 0 to 1 after mounting and drives both the dimming and the growing, so the two stay in
 * step. Closing is up to the caller, who stops rendering it; it then vanishes without an
 * animation.
 */
import { useEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';

const APPEAR = { duration: 300, easing: Easing.inOut(Easing.quad) };
const DIM = 0.78;

/** Asks something over a page that stays in sight. A press beside it does nothing: the question wants an answer. */
export const PopUpModalWrapper = ({ children }: { children: ReactNode }) => {
  const shown = useSharedValue(0);
  useEffect(() => shown.set(withTiming(1, APPEAR)), [shown]);
  // Half way, at 0.5, the opacity is 0.39; it ends at 0.78.
  const dimming = useAnimatedStyle(() => ({ opacity: shown.get() * DIM }));
  const growing = useAnimatedStyle(() => ({ transform: [{ scale: shown.get() }] }));
  return (
    <View accessibilityViewIsModal style={styles.whole}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, dimming]} />
      <Animated.View style={growing}>{children}</Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  whole: { ...StyleSheet.absoluteFill, zIndex: 2, alignItems: 'center', justifyContent: 'center' },
  backdrop: { backgroundColor: COLORS.black0 },
});
