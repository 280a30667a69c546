import { StyleSheet, View } from 'react-native';
import Check from 'lucide-react-native/icons/check';
import { COLORS } from '../../../ui/theme/COLORS';

interface TickBoxProps {
  isTicked?: boolean;
  /** One of several can be chosen, not each by itself. */
  isRound?: boolean;
}

/** The mark alone: the row around it takes the presses, and tells a screen reader. */
export const TickBox = ({ isTicked = false, isRound = false }: TickBoxProps) => (
  <View style={[styles.box, isRound && styles.round, isTicked && styles.ticked]}>
    {isTicked && <Check color={COLORS.white} size={14} strokeWidth={3} />}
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
  round: { borderRadius: 10 },
  ticked: { borderColor: COLORS.purple, backgroundColor: COLORS.purple },
});
