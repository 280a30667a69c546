import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { CloseArea } from './CloseArea';
import { restingPlaces } from './sheetPlaces';
import type { SheetState } from './useSheet';

interface SheetBackdropProps {
  sheet: SheetState;
  /** While the sheet rests … */
  opacity?: number;
  /** … and when it's out of sight. */
  minOpacity?: number;
  style?: StyleProp<ViewStyle>;
  /** Without it the backdrop only keeps touches from the screen beneath. */
  onPress?: () => void;
}

/** Darkens what lies behind a sheet, and clears as the sheet moves down. */
export const SheetBackdrop = ({ sheet, opacity = 1, minOpacity = 0, style, onPress }: SheetBackdropProps) => {
  const { place, away } = sheet;
  const lowest = Math.max(...restingPlaces(sheet.snapHeights));
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(
      place.get(),
      [lowest, Math.max(away.get(), lowest + 1)],
      [opacity, minOpacity],
      Extrapolation.CLAMP,
    ),
  }));
  return (
    <Animated.View style={[StyleSheet.absoluteFill, style, fade]}>
      {onPress && <CloseArea onPress={onPress} />}
    </Animated.View>
  );
};
