/*
 * Draws three dots in a row as a plain picture; it handles no press itself, so whatever wraps it
 * must do so.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';

/** Leads to a menu. */
export const TpThreeDots = () => (
  <View style={styles.row}>
    <View style={styles.dot} />
    <View style={styles.dot} />
    <View style={styles.dot} />
  </View>
);

/**
 * A radius of 2 on a 4 by 4 box makes a circle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 3, padding: 6 },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: COLORS.white },
});
