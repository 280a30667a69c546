/*
 * Draws a thin track with a thumb whose length and position mirror the visible part of the
 * spotlight row. The parent owns the scrolled value; the animated style follows it without
 * rendering the component again.
 */
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { getWindowWith } from '@tavreno/common/ui/theme/dimensions';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { getContentSize, INDICATOR_SIZE } from './spotlightGeometry';

interface ScrollIndicatorProps {
  count: number;
  scrolled: SharedValue<number>;
}

/** Which part of the row is in view. */
export const ScrollIndicator = ({ count, scrolled }: ScrollIndicatorProps) => {
  const content = getContentSize(count);
  const view = getWindowWith();
  // If the row is twice as wide as the window, the thumb is half the track and travels the other
  // half. The row must be wider than the window, or there is no distance to map; clamping keeps
  // the thumb inside the track when the row bounces past its ends.
  const width = (view / content) * INDICATOR_SIZE;
  const moved = useAnimatedStyle(() => ({
    transform: [
      {
        translateX: interpolate(
          scrolled.get(),
          [0, content - view],
          [0, INDICATOR_SIZE - width],
          Extrapolation.CLAMP,
        ),
      },
    ],
  }));
  return (
    <View style={styles.track}>
      <Animated.View style={[styles.thumb, { width }, moved]} />
    </View>
  );
};

const styles = StyleSheet.create({
  track: {
    alignSelf: 'center',
    width: INDICATOR_SIZE,
    height: 3,
    marginTop: 8,
    borderRadius: 2,
    backgroundColor: VELTO_COLORS.white30,
    overflow: 'hidden',
  },
  thumb: { height: '100%', borderRadius: 2, backgroundColor: VELTO_COLORS.white },
});
