import { StyleSheet, View } from 'react-native';
import Check from 'lucide-react-native/icons/check';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';

/** The mark alone: the row around it takes the presses, and tells a screen reader. */
export const CardCheckBox = ({ isActive = false }: { isActive?: boolean }) => (
  <View style={[styles.box, isActive && styles.active]}>
    {isActive && <Check color={COLORS.white} size={14} strokeWidth={3} />}
  </View>
);

const styles = StyleSheet.create({
  box: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 6,
    borderColor: COLORS.silver,
  },
  active: { borderColor: COLORS.purple, backgroundColor: COLORS.purple },
});
