/*
 * Draws a line with the top border of a view without height; a caller's style comes last and can
 * override it.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';

export const DrawerSeparator = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.line, style]} />
);

const styles = StyleSheet.create({
  line: { height: 0, borderTopWidth: 1, borderTopColor: COLORS.grey22 },
});
