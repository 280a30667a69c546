/*
 * Draws one radio answer as a pressable row with a mark and a title. It keeps no state: the parent
 * says which row is chosen, and has to clear the others itself when onPress comes.
 */
import Circle from 'lucide-react-native/icons/circle';
import CircleDot from 'lucide-react-native/icons/circle-dot';
import { StyleSheet } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';

interface RadioRowProps {
  title: string;
  isChosen: boolean;
  onPress: () => void;
}

/** One of several answers, each on a line of its own. */
export const RadioRow = ({ title, isChosen, onPress }: RadioRowProps) => {
  // The name needs its capital: JSX would take a lower-case one for a built-in element, not for
  // the chosen component.
  const Mark = isChosen ? CircleDot : Circle;
  return (
    <PressArea
      accessibilityRole="radio"
      accessibilityState={{ checked: isChosen }}
      onPress={onPress}
      style={styles.row}
    >
      <Mark color={isChosen ? ROLES.light.accent : ROLES.light.quiet} size={20} />
      <RoleText style={styles.text}>{title}</RoleText>
    </PressArea>
  );
};

/**
 * The title takes the rest of the width, so a long one wraps beside the mark.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 12, minHeight: 44 },
  text: { flex: 1 },
});
