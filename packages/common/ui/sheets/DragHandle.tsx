/*
 * Draws a small centred bar, 5 high with margins of 13 above and below, so it takes up 31 in all
 * unless the caller's style, applied last, changes that.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '../theme/COLORS';

interface DragHandleProps {
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** The bar that tells that a sheet can be dragged. */
export const DragHandle = ({ color = COLORS.lightGrey7, style }: DragHandleProps) => (
  <View style={[styles.handle, { backgroundColor: color }, style]} />
);

const styles = StyleSheet.create({
  handle: { width: 24, height: 5, borderRadius: 5, marginVertical: 13, alignSelf: 'center' },
});
