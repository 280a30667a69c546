/*
 * Lays out the repayment plan as a table with a row for each year. One list of columns drives both
 * the heading and the cells, so they stay in step, and amounts are shortened to fit. No state is
 * kept; the years arrive already summed up.
 */
import { StyleSheet, View } from 'react-native';
import { formatPrice } from '@tavreno/common/shared/format/formatPrice';
import { SimpleText } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import type { YearOfPlan } from '../sums/emi';

interface RepaymentTableProps {
  /**
   * Each year number may appear once only, as it is the key of its row.
   */
  years: readonly YearOfPlan[];
}

/**
 * Each key is also the field read from a year, so it has to match YearOfPlan by name.
 */
const COLUMNS = [
  { key: 'principal', title: 'Principal' },
  { key: 'interest', title: 'Interest' },
  { key: 'prePayment', title: 'Prepaid' },
  { key: 'balance', title: 'Balance' },
] as const;

/** Short enough for a fifth of the row: 49.04 L, 43,391. */
const shortAmount = (value: number): string =>
  formatPrice(Math.round(value), { noCurrency: true, precision: 2, useUnitCharacter: true });

export const RepaymentTable = ({ years }: RepaymentTableProps) => {
  // One prepayment in any year brings the column into every row. Without it the row has four cells
  // instead of five, and each grows from a fifth to a quarter.
  const columns = COLUMNS.filter(
    ({ key }) => key !== 'prePayment' || years.some(({ prePayment }) => prePayment > 0),
  );
  return (
    <View role="table" testID="repayment_table">
      <View role="row" style={[styles.row, styles.head]}>
        {['Year', ...columns.map(({ title }) => title)].map((title) => (
          <SimpleText key={title} fontType="medium" numberOfLines={1} role="columnheader" style={styles.cell}>
            {title}
          </SimpleText>
        ))}
      </View>
      {years.map((year) => (
        <View key={year.year} role="row" style={styles.row}>
          <SimpleText role="rowheader" style={styles.cell}>
            {year.year}
          </SimpleText>
          {columns.map(({ key }) => (
            <SimpleText key={key} numberOfLines={1} role="cell" style={styles.cell}>
              {shortAmount(year[key])}
            </SimpleText>
          ))}
        </View>
      ))}
    </View>
  );
};

/**
 * Equal flex in every cell keeps the columns aligned, as no widths are measured across rows.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: 10, borderBottomWidth: 1, borderColor: COLORS.grey_f0 },
  head: { borderRadius: 6, borderBottomWidth: 0, backgroundColor: COLORS.paleGrey },
  cell: { flex: 1, textAlign: 'center' },
});
