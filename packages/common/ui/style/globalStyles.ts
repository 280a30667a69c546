/*
 * Shared layout styles for filling free space and for rows.
 */
import { StyleSheet } from 'react-native';

export const globalStyles = StyleSheet.create({
  flex: { flex: 1 },
  flexRow: { flexDirection: 'row' },
});
