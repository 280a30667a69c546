/*
 * Draws a pill that acts as a checkbox and keeps its own checked state. A press flips that state
 * and then tells the parent, so a parent that needs the set of chosen reasons has to keep its own
 * tally.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';

interface NpsOptionPillProps {
  item: { value: string };
  /**
   * Called on choosing and on unchoosing alike, with no argument to tell the two apart.
   */
  onPress: () => void;
}

/** A reason beside a rating. It knows itself whether it is chosen. */
export const NpsOptionPill = ({ item, onPress }: NpsOptionPillProps) => {
  const [isSelected, setSelected] = useState(false);
  const press = (): void => {
    setSelected(!isSelected);
    onPress();
  };
  return (
    <PressArea
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isSelected }}
      onPress={press}
      style={[styles.pill, isSelected && styles.selected]}
    >
      <RoleText>{item.value}</RoleText>
    </PressArea>
  );
};

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: ROLES.light.line,
    borderRadius: 18,
    backgroundColor: ROLES.light.card,
  },
  selected: { borderColor: ROLES.light.inset, backgroundColor: ROLES.light.inset },
});
