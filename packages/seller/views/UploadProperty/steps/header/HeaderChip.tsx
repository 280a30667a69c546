/*
 * Draws one step of the form as a chip in the header. createHeaderChipStyle turns the chip's state
 * and its place in the row into colours and a margin; HeaderChip lays these over the fixed styles
 * and adds a tick if the step is done. It keeps no state, and a press hands the item back to the
 * caller, who decides whether it leads anywhere.
 */
import Check from 'lucide-react-native/icons/check';
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import type { getUpdatedHeaderState } from '../../state/uploadPropertySelectors';

/**
 * Taken from what the selector returns, so a change there reaches the chips without a second
 * declaration.
 */
export type StepChip = ReturnType<typeof getUpdatedHeaderState>[number];

interface ChipPlace {
  /** "selected" for the step in sight, else whether it is "done" or still "open". */
  selectionType?: string;
  index: number;
  totalChipCount?: number;
}

interface HeaderChipProps extends ChipPlace {
  item: StepChip;
  onPress: (item: StepChip) => void;
}

const HALF_WHITE = 'rgba(255, 255, 255, 0.5)';

/**
 * The last chip has no gap after it: of three, those at 0 and 1 get 8 and the one at 2 gets 0. If
 * totalChipCount is left out, no chip gets a gap.
 */
export const createHeaderChipStyle = ({
  selectionType = '',
  index,
  totalChipCount = 0,
}: ChipPlace): { chip: ViewStyle; title: TextStyle } => {
  const isSelected = selectionType === 'selected';
  return {
    chip: {
      marginRight: index < totalChipCount - 1 ? 8 : 0,
      borderColor: selectionType === 'open' ? HALF_WHITE : COLORS.white,
      backgroundColor: isSelected ? COLORS.white : undefined,
    },
    title: { color: isSelected ? COLORS.purple : COLORS.white },
  };
};

export const HeaderChip = ({
  item,
  onPress,
  index,
  totalChipCount = 0,
  selectionType = '',
}: HeaderChipProps) => {
  const look = createHeaderChipStyle({ selectionType, index, totalChipCount });
  return (
    <PressArea
      accessibilityRole="tab"
      accessibilityState={{ selected: selectionType === 'selected' }}
      hitSlop={8}
      onPress={() => onPress(item)}
      style={[styles.chip, look.chip]}
      testID={`uploadStep_${item.screen}`}
    >
      {selectionType === 'done' && <Check color={COLORS.white} size={12} />}
      <RoleText kind="note" numberOfLines={1} style={[styles.title, look.title]}>
        {item.title}
      </RoleText>
    </PressArea>
  );
};

/**
 * The radius is half the height, which makes the ends round.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 4,
    height: 28,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 14,
  },
  title: { ...FONTS.getFontStyle('500'), fontSize: 11 },
});
