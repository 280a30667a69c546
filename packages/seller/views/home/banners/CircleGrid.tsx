/*
 * Draws a block of equal dots behind other content. It is hidden from screen readers, and a caller
 * places it through the style, which comes last and so wins over its own.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

interface CircleGridProps {
  rows: number;
  columns: number;
  color: string;
  style?: StyleProp<ViewStyle>;
}

/** Rows of small dots, for decoration. */
export const CircleGrid = ({ rows, columns, color, style }: CircleGridProps) => (
  <View aria-hidden importantForAccessibility="no-hide-descendants" style={[styles.grid, style]}>
    {Array.from({ length: rows }, (_row, row) => (
      <View key={row} style={styles.row}>
        {Array.from({ length: columns }, (_column, column) => (
          <View key={column} style={[styles.circle, { backgroundColor: color }]} />
        ))}
      </View>
    ))}
  </View>
);

/**
 * With its margins a dot takes 9 by 9, so 4 rows of 9 columns cover 36 by 81.
 */
const styles = StyleSheet.create({
  grid: { pointerEvents: 'none' },
  row: { flexDirection: 'row', justifyContent: 'center' },
  circle: { width: 3, height: 3, margin: 3, borderRadius: 1.5 },
});
