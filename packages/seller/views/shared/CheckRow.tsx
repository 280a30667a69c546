/*
 * Draws a full-width row with a tick box and a name, pressed as a whole. It holds no state: the
 * caller says whether it is chosen and must change that itself in onPress, which is told nothing
 * about the new value.
 */
import Check from 'lucide-react-native/icons/check';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';

interface CheckRowProps {
  name: string;
  isChosen: boolean;
  onPress: () => void;
}

export const CheckRow = ({ name, isChosen, onPress }: CheckRowProps) => {
  const { accent, card, line, quiet } = useRoles();
  return (
    <PressArea
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isChosen }}
      activeOpacity={0.6}
      onPress={onPress}
      style={[styles.row, { borderColor: line }]}
    >
      <View
        style={[
          styles.box,
          { borderColor: isChosen ? accent : quiet, backgroundColor: isChosen ? accent : card },
        ]}
      >
        {isChosen && <Check color={card} size={14} strokeWidth={3} />}
      </View>
      <RoleText style={styles.name}>{name}</RoleText>
    </PressArea>
  );
};

/**
 * The box keeps its size and border in both states, so the name does not shift when the tick comes
 * or goes. A long name wraps in the remaining width and the row grows beyond 48.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    marginHorizontal: 16,
    borderBottomWidth: 1,
  },
  box: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
  },
  name: { flex: 1 },
});
