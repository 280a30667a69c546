/*
 * Draws a label in a rounded chip with a cross beside it. Only the cross can be pressed. The chip
 * keeps no state, so after `onRemove` it stays until its parent stops rendering it.
 */
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';

interface RemovableChipProps {
  /**
   * Also goes into the cross's spoken label and test ID, so chips side by side need different
   * labels to be told apart.
   */
  label: string;
  onRemove: () => void;
}

/** Something that was chosen, with a cross that takes it back. */
export const RemovableChip = ({ label, onRemove }: RemovableChipProps) => (
  <View style={styles.chip}>
    <RoleText numberOfLines={1} style={styles.label} tone="accent">
      {label}
    </RoleText>
    <PressArea
      accessibilityLabel={`Remove ${label}`}
      hitSlop={10}
      onPress={onRemove}
      style={styles.cross}
      testID={`remove_${label}`}
    >
      <X color={ROLES.light.accent} size={16} />
    </PressArea>
  </View>
);

/**
 * The width limit and the label's `flexShrink` work together: a long label is cut to one line
 * while the cross keeps its size.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 6,
    // A pasted text would push the cross out of sight.
    maxWidth: 260,
    minHeight: 32,
    paddingLeft: 12,
    paddingRight: 6,
    borderWidth: 1,
    borderColor: ROLES.light.line,
    borderRadius: 16,
    backgroundColor: ROLES.light.card,
  },
  label: { flexShrink: 1 },
  cross: { padding: 2, borderRadius: 10, backgroundColor: ROLES.light.tint },
});
