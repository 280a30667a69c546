/*
 * Draws the filters of the current tab as a row that can scroll sideways. It holds no state: what
 * a chip looks like follows from the summary of its filter, and presses hand the whole filter to
 * the parent, which opens or clears it. A new `filtersData` is thus all it takes to redraw the
 * row.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import X from 'lucide-react-native/icons/x';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { FILTER_TYPES, type FiltersData, type TransactionFilter } from '../filtersData';
import { mtpScreenTestId } from '../mtpScreenTestId';
import { getFilterSummary } from './filterSummary';

interface ChipProps {
  filter: TransactionFilter;
  onPress: (filter: TransactionFilter) => void;
  onPressClear: (filter: TransactionFilter) => void;
}

/** A filter with what is chosen in it, and a cross that gives it up. */
const TransactionFilterChip = ({ filter, onPress, onPressClear }: ChipProps) => {
  const { name } = filter;
  // The summary doubles as the test for whether anything is chosen. When it is empty, the chip
  // shows the filter's name and an arrow; otherwise it shows the choice and a cross.
  const summary = getFilterSummary(filter);
  if (!summary)
    return (
      <PressArea onPress={() => onPress(filter)} style={styles.chip} testID={name}>
        <RoleText tone="quiet">{name}</RoleText>
        <ChevronDown color={COLORS.warmGrey} size={14} />
      </PressArea>
    );
  // Opening and clearing are two areas side by side, not one inside the other, so that the cross
  // doesn't open the panel as well. The label adds the filter's name, which the visible text no
  // longer shows. The slop of 10 on each side lets the 14-wide cross answer across 34.
  return (
    <View style={[styles.chip, styles.chosen]}>
      <PressArea accessibilityLabel={`${name}: ${summary}`} onPress={() => onPress(filter)} testID={name}>
        <RoleText>{summary}</RoleText>
      </PressArea>
      <PressArea
        accessibilityLabel={`Clear ${name}`}
        hitSlop={10}
        onPress={() => onPressClear(filter)}
        testID={mtpScreenTestId.cross(name)}
      >
        <X color={COLORS.white} size={14} />
      </PressArea>
    </View>
  );
};

interface TransactionFilterBarProps {
  filtersData: FiltersData;
  /** Of the tab in view. Category and status are for payments alone. */
  rootFilterIndex: number;
  onPressFilter: (filter: TransactionFilter) => void;
  onPressClear: (filter: TransactionFilter) => void;
}

const PAYMENTS = 0;
/**
 * `filtersOf` in the tab list sends just entry 3 for tabs other than payments. A selectable filter
 * added here must be let through there too, or its chip would change nothing in the list.
 */
const FOR_ALL: readonly number[] = [0, 3];

export const TransactionFilterBar = ({
  filtersData,
  rootFilterIndex,
  onPressFilter,
  onPressClear,
}: TransactionFilterBarProps) => {
  // Two kinds of number meet here: `rootFilterIndex` is a tab and `id` a filter. With filters 0 to
  // 3, tab 0 shows all four and tab 1 shows 0 and 3.
  const shown = Object.values(filtersData).filter(
    ({ id }) => rootFilterIndex === PAYMENTS || FOR_ALL.includes(id),
  );
  return (
    <ScrollView
      // Each tab begins with its first filter.
      key={rootFilterIndex}
      contentContainerStyle={styles.row}
      horizontal
      scrollEnabled={shown.length > 2}
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
    >
      {shown.map((filter) =>
        filter.type === FILTER_TYPES.TEXT ? (
          <RoleText key={filter.id} testID={mtpScreenTestId.filterByText} tone="quiet">
            {filter.name}
          </RoleText>
        ) : (
          <TransactionFilterChip
            key={filter.id}
            filter={filter}
            onPress={onPressFilter}
            onPressClear={onPressClear}
          />
        ),
      )}
    </ScrollView>
  );
};

/**
 * `flexGrow: 0` stops the scroll view from taking up spare height. A plain chip has a border in
 * its own background colour, so choosing something recolours the border without changing the
 * chip's size.
 */
const styles = StyleSheet.create({
  bar: { flexGrow: 0 },
  row: { alignItems: 'center', gap: 10, paddingHorizontal: 24, paddingVertical: 12 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 36,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: VELTO_COLORS.grey37,
    borderRadius: 18,
    backgroundColor: VELTO_COLORS.grey37,
  },
  chosen: { borderColor: COLORS.purple10, backgroundColor: VELTO_COLORS.darkPurple_3d },
});
