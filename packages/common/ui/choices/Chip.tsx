import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { PressArea } from '../buttons/PressArea';
import { RoleText } from '../text/RoleText';
import { COLORS } from '../theme/COLORS';
import { useRoles } from '../theme/DarkLook';
import { FONTS } from '../theme/FONTS';

interface ChipProps {
  label: string;
  icon?: ReactNode;
  /** Set on one of a choice: whether it is chosen. */
  isSelected?: boolean;
  /** Others can be chosen beside it. */
  isOneOfMany?: boolean;
  /** It shouldn’t wait. */
  isUrgent?: boolean;
  onPress: () => void;
  testID?: string;
}

/** A short word to press. `TagChip` is the one with a cross. */
export const Chip = ({
  label,
  icon,
  isSelected,
  isOneOfMany = false,
  isUrgent = false,
  onPress,
  testID,
}: ChipProps) => {
  const { inset } = useRoles();
  const role = isOneOfMany ? 'checkbox' : 'radio';
  return (
    <PressArea
      accessibilityRole={isSelected === undefined ? 'button' : role}
      accessibilityState={{ checked: isSelected }}
      activeOpacity={0.6}
      hitSlop={5}
      onPress={onPress}
      style={[styles.chip, { backgroundColor: isSelected ? COLORS.purple : inset }]}
      testID={testID}
    >
      {icon}
      <RoleText style={[styles.label, isSelected && styles.selected]} tone={isUrgent ? 'danger' : 'text'}>
        {label}
      </RoleText>
    </PressArea>
  );
};

interface ChipRowProps {
  /** The room at both ends of the row; it scrolls under it. */
  inset?: number;
  children: ReactNode;
}

/** Chips in a row that scrolls where they don't fit. */
export const ChipRow = ({ inset = 16, children }: ChipRowProps) => (
  <ScrollView
    contentContainerStyle={[styles.row, { paddingHorizontal: inset }]}
    horizontal
    keyboardShouldPersistTaps="handled"
    showsHorizontalScrollIndicator={false}
    style={styles.scroller}
  >
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({
  scroller: { flexGrow: 0 },
  row: { gap: 8 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 36,
    paddingHorizontal: 14,
    borderRadius: 18,
  },
  label: { fontFamily: FONTS.appFontMedium, fontSize: 13, lineHeight: 18 },
  selected: { color: COLORS.white },
});
