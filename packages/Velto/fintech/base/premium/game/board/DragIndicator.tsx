/*
 * Draws a hand that glides up to the left and back again for as long as it is mounted, and lets
 * touches through to the cards beneath.
 */
import Pointer from 'lucide-react-native/icons/pointer';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { WINDOW_HEIGHT } from '@tavreno/common/ui/theme/dimensions';

/** A hand that shows which way a card goes. */
export const DragIndicator = () => {
  const way = useSharedValue(0);
  useEffect(() => {
    // -1 repeats without end, and true makes each second run go backwards, so the hand doesn't
    // jump.
    way.set(withRepeat(withTiming(2, { duration: 2000 }), -1, true));
    return () => cancelAnimation(way);
  }, [way]);
  // From 0 to 2 the hand goes from 0 to -80 across and from 50 to -150 down the screen.
  const moved = useAnimatedStyle(() => ({
    transform: [{ translateX: -40 * way.get() }, { translateY: 50 - 100 * way.get() }],
  }));
  return (
    <Animated.View style={[styles.hand, moved]}>
      <Pointer color={COLORS.white} size={40} />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  hand: { position: 'absolute', top: WINDOW_HEIGHT / 2, right: 100, pointerEvents: 'none' },
});
