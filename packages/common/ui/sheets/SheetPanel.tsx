/*
 * Draws the sheet's moving body: it follows the shared `place` downwards and hands its laid-out
 * height to `measured`, which sets how far a close has to slide.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import type { SheetState } from './useSheet';

interface SheetPanelProps {
  sheet: SheetState;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The sheet itself. */
export const SheetPanel = ({ sheet, style, children }: SheetPanelProps) => {
  const { place, phase, snapHeights, measured } = sheet;
  // A transform leaves the layout alone, so sliding doesn't set off `onLayout`.
  const moved = useAnimatedStyle(() => ({ transform: [{ translateY: place.get() }] }));
  // With snap heights 300 and 500 the panel is 500 high and rests 200 lower to show 300.
  return (
    <Animated.View
      // A second tap on the button that closed it does nothing.
      pointerEvents={phase === 'closing' ? 'none' : 'auto'}
      onLayout={({ nativeEvent }) => measured(nativeEvent.layout.height)}
      style={[styles.panel, snapHeights && { height: Math.max(...snapHeights) }, moved, style]}
    >
      {children}
    </Animated.View>
  );
};

const styles = StyleSheet.create({ panel: { width: '100%', flexShrink: 1 } });
