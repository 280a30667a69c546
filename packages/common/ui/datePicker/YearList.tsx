/*
 * Offers the years between the bounds in a scrolling grid, as tall as the month grid whose place
 * it takes. It opens near the current year and reports just the number of the pressed one, leaving
 * it to the caller to make a date of it.
 */
import { FlatList, StyleSheet } from 'react-native';
import { PressArea } from '../buttons/PressArea';
import { BoxedText } from '../text/BoxedText';
import { FONTS } from '../theme/FONTS';
import { VELTO_COLORS } from '../theme/VELTO_COLORS';
import { GRID_HEIGHT } from './MonthGrid';
import type { DateBounds } from './monthDays';

interface YearListProps {
  /**
   * The year of the month in sight, which needn't be that of the chosen date.
   */
  value: number;
  bounds: DateBounds;
  color: string;
  onChange: (year: number) => void;
}

const COLUMNS = 4;
/**
 * Cells must really be this tall, because the list computes its scroll offsets from it instead of
 * measuring.
 */
const ROW_HEIGHT = 44;
/** What is offered on a side without a bound. */
const FIRST_YEAR = 1900;
const LAST_YEAR = 2100;

export const YearList = ({ value, bounds: { minimumDate, maximumDate }, color, onChange }: YearListProps) => {
  const first = minimumDate?.getFullYear() ?? FIRST_YEAR;
  const last = maximumDate?.getFullYear() ?? LAST_YEAR;
  // Both ends are included: 2023 to 2024 gives two years.
  const years = Array.from({ length: last - first + 1 }, (_, index) => first + index);
  const rows = Math.ceil(years.length / COLUMNS);
  const rowsInSight = Math.floor(GRID_HEIGHT / ROW_HEIGHT);
  // Rows count from 0, and the list opens two rows above this one. Without bounds, 2024 is in row
  // 124 / 4 = 31 of 51, so the list starts at row 29. The start is capped at 51 - 6 = 45 to fill
  // the view at the end, and at 0 for lists shorter than the view.
  const chosenRow = Math.floor((value - first) / COLUMNS);

  return (
    <FlatList
      data={years}
      getItemLayout={(_, index) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index })}
      initialScrollIndex={Math.max(0, Math.min(chosenRow - 2, rows - rowsInSight))}
      keyExtractor={String}
      numColumns={COLUMNS}
      renderItem={({ item: year }) => {
        const isChosen = year === value;
        return (
          <PressArea
            accessibilityState={{ selected: isChosen }}
            onPress={() => onChange(year)}
            style={styles.cell}
          >
            <BoxedText
              look={[
                styles.text,
                { color: isChosen ? VELTO_COLORS.white : color },
                isChosen && styles.chosen,
              ]}
            >
              {year}
            </BoxedText>
          </PressArea>
        );
      }}
      style={styles.list}
    />
  );
};

const styles = StyleSheet.create({
  list: { height: GRID_HEIGHT, flexGrow: 0 },
  cell: { width: `${100 / COLUMNS}%`, height: ROW_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  text: {
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: 16,
    overflow: 'hidden',
    fontFamily: FONTS.appFont,
    fontSize: 14,
  },
  chosen: { backgroundColor: VELTO_COLORS.purple },
});
