/*
 * Draws small rounded buttons and the row that scrolls them sideways. Leaving isSelected out makes
 * a chip a plain button, while true or false makes it a tab, so undefined and false look alike but
 * are announced differently.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { scale } from '@tavreno/common/ui/theme/scaling';
import { textStyles } from './textStyles';

interface ChipProps {
  label: string;
  icon?: ReactNode;
  /** Set on a tab: whether it is the chosen one. */
  isSelected?: boolean;
  onPress: () => void;
  testID?: string;
}

/**
 * The selected styles stand last in their lists because later entries win: they replace the pale
 * background and the grey text when isSelected is true.
 */
export const Chip = ({ label, icon, isSelected, onPress, testID }: ChipProps) => (
  <PressArea
    accessibilityRole={isSelected === undefined ? 'button' : 'tab'}
    accessibilityState={{ selected: isSelected }}
    activeOpacity={0.6}
    hitSlop={5}
    onPress={onPress}
    style={[styles.chip, isSelected && styles.selected]}
    testID={testID}
  >
    {icon}
    <BaseText look={[textStyles.label, styles.label, isSelected && styles.selectedLabel]}>{label}</BaseText>
  </PressArea>
);

/** Chips in a row that scrolls where they don't fit. */
export const ChipRow = ({ children }: { children: ReactNode }) => (
  <ScrollView
    contentContainerStyle={styles.row}
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.scroller}
  >
    {children}
  </ScrollView>
);

/**
 * The radius of 18 is half the minimum height of 36, which gives the chip round ends. flexGrow 0
 * keeps the scroller from taking the free height of a column.
 */
const styles = StyleSheet.create({
  scroller: { flexGrow: 0 },
  row: { gap: scale(8), paddingHorizontal: scale(16) },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 36,
    paddingHorizontal: 14,
    borderRadius: 18,
    backgroundColor: COLORS.paleGrey,
  },
  selected: { backgroundColor: COLORS.purple },
  label: { fontSize: 13, lineHeight: 18, color: COLORS.grey20 },
  selectedLabel: { color: COLORS.white },
});
