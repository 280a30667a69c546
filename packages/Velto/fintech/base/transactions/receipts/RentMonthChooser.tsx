/*
 * Offers three neighbouring months as a row of radio buttons and reports the one pressed. The
 * months are worked out from the date at each render, while the selection belongs to the parent
 * and comes back in as selectedMonth. A parent can call getPrevCurNextMonth with the same date to
 * find its first selection, the middle item.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { getAddMonthDate } from '@tavreno/common/shared/dates/buildDates';
import type { TimeValue } from '@tavreno/common/shared/dates/instant';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';

export interface MonthItem {
  /** January */
  readonly month: string;
  /**
   * Goes with the name because the three months may span two years: next to a January, the
   * December before it belongs to the previous year.
   */
  readonly year: number;
}

/** The month before, that of the date, and the one after. */
export const getPrevCurNextMonth = (date: TimeValue): MonthItem[] =>
  [-1, 0, 1].map((n) => {
    // The defaults here replace undefined, and the ?? on the next line also replaces null, so the
    // result fits MonthItem either way.
    const { month = '', year = 0 } = getAddMonthDate(date, n);
    return { month: month ?? '', year: year ?? 0 };
  });

interface RentMonthChooserProps {
  selectedMonth: MonthItem;
  setSelectedMonth: (item: MonthItem) => void;
  date: TimeValue;
}

/** For which month the rent was. */
export const RentMonthChooser = ({ selectedMonth, setSelectedMonth, date }: RentMonthChooserProps) => (
  <View style={styles.chooser}>
    <RoleText tone="quiet">{otherServicesStrings.payRentFor}</RoleText>
    <ScrollView
      contentContainerStyle={styles.row}
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
    >
      {getPrevCurNextMonth(date).map((item, index) => {
        // The name is enough to compare, since three months in a row never share one. A longer
        // row, of more than twelve months, would need the year here and in the key.
        const isActive = item.month === selectedMonth.month;
        return (
          <PressArea
            key={item.month}
            accessibilityRole="radio"
            accessibilityState={{ checked: isActive }}
            onPress={() => setSelectedMonth(item)}
            style={[styles.month, isActive && styles.active]}
            testID={`rent_month_${index}${isActive ? '_active' : ''}`}
          >
            <RoleText tone={isActive ? 'text' : 'quiet'}>{item.month}</RoleText>
          </PressArea>
        );
      })}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  chooser: { gap: 10 },
  row: { gap: 12 },
  month: { padding: 12, borderWidth: 1, borderColor: VELTO_COLORS.grey37, borderRadius: 10 },
  active: { borderColor: COLORS.purple10, backgroundColor: VELTO_COLORS.darkPurple_3d },
});
