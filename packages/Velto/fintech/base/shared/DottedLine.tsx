/*
 * Draws a dashed line from plain views, across or downwards: each step is a dash followed by a
 * gap. It is decoration only, so it is hidden from screen readers by one property for iOS and
 * another for Android.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';

interface DottedLineProps {
  /**
   * Each step takes 6 for the dash and 4 for the gap, so the usual three make a line of 30, with a
   * gap at its end.
   */
  numberOfDotes?: number;
  dotColor?: string;
  isVertical?: boolean;
  /**
   * Can change the size or shape, but not the background: dotColor is applied after it.
   */
  dotStyle?: StyleProp<ViewStyle>;
  /**
   * Styles the gap after each dash, the last one included.
   */
  emptyDotStyle?: StyleProp<ViewStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
}

/** Parts one thing from the next, or joins the steps of one. What doesn't fit into its place is cut off. */
export const DottedLine = ({
  numberOfDotes = 3,
  dotColor = COLORS.seafoamBlue,
  isVertical = false,
  dotStyle,
  emptyDotStyle,
  wrapperStyle,
}: DottedLineProps) => (
  <View
    accessibilityElementsHidden
    importantForAccessibility="no-hide-descendants"
    style={[isVertical ? styles.column : styles.row, wrapperStyle]}
  >
    {Array.from({ length: numberOfDotes }, (_dot, index) => (
      <View key={index} style={isVertical ? styles.column : styles.row}>
        <View style={[isVertical ? styles.dashDown : styles.dash, dotStyle, { backgroundColor: dotColor }]} />
        <View style={[isVertical ? styles.gapDown : styles.gap, emptyDotStyle]} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  column: { alignItems: 'center', justifyContent: 'center' },
  dash: { width: 6, height: 1 },
  gap: { width: 4, height: 1 },
  dashDown: { width: 1, height: 6 },
  gapDown: { width: 1, height: 4 },
});
