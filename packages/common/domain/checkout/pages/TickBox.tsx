import { StyleSheet, View } from 'react-native';
import Check from 'lucide-react-native/icons/check';
import { COLORS } from '../../../ui/theme/COLORS';

/** The mark alone: the row around it takes the presses, and tells a screen reader. */
export const TickBox = ({ isTicked }: { isTicked: boolean }) => (
  <View style={[styles.box, isTicked && styles.ticked]}>
    <Check color={isTicked ? COLORS.white : COLORS.lightGrey3} size={14} strokeWidth={3} />
  </View>
);

const styles = StyleSheet.create({
  box: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: COLORS.lightGrey3,
  },
  ticked: { borderColor: COLORS.purple, backgroundColor: COLORS.purple },
});
