/*
 * Draws a radio button's ring, with a dot inside and a changed ring colour when selected; it holds
 * no state.
 */
import { StyleSheet, View } from 'react-native';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';

/** The mark alone: whoever draws it takes the presses, and tells a screen reader. */
export const RadioMark = ({ isSelected }: { isSelected: boolean }) => (
  <View style={[styles.ring, isSelected && styles.selected]}>
    {isSelected && <View style={styles.dot} />}
  </View>
);

/**
 * The ring's border leaves 14 of its 16 points inside, so the dot of 10 has 2 around it.
 */
const styles = StyleSheet.create({
  ring: {
    width: 16,
    height: 16,
    borderRadius: 8,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: VELTO_COLORS.grey167,
  },
  selected: { borderColor: VELTO_COLORS.dot_light_purple },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: VELTO_COLORS.dot_light_purple },
});
