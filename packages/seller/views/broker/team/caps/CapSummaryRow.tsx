/*
 * Draws the bottom row of the cap table from the rows as they are being edited, so its numbers
 * follow each keystroke. The cells come in the order of getCapColumns, then the two sums, which is
 * the order the header and the rows of people use; changing it in one place would put numbers
 * under the wrong heading.
 */
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import type { SubBrokerSlots } from '../SubBrokerSlots';
import { CAP_HEIGHTS, getCapColumns, listingsIn, sharedOut } from './capColumns';
import { capStyles } from './capStyles';

/** How much of each column is shared out, of how much. */
export const CapSummaryRow = ({ meta, rows }: Pick<SubBrokerSlots, 'meta' | 'rows'>) => {
  const people = Object.values(rows);
  const sumOf = (count: (row: (typeof people)[number]) => number): number =>
    people.reduce((sum, row) => sum + count(row), 0);
  return (
    <View style={capStyles.row} testID="capSummary">
      {getCapColumns(meta).map((column) => {
        // A cap somebody lacks counts as 0: caps of 4, 3 and none give 7, shown as "7 of 10" for a
        // total of 10. Exactly 10 is still fine; 11 turns the text to the danger tone.
        const count = sharedOut(people, column);
        return (
          <View
            key={`${column.key}-${column.index}`}
            style={[capStyles.cell, column.isFirst && capStyles.first, { height: CAP_HEIGHTS.summary }]}
          >
            <RoleText
              tone={count > column.total ? 'danger' : 'text'}
            >{`${count} of ${column.total}`}</RoleText>
          </View>
        );
      })}
      <View style={[capStyles.cell, capStyles.sum, capStyles.first, styles.sum]}>
        <RoleText tone="quiet">{String(sumOf((row) => listingsIn(row.slot_caps)))}</RoleText>
      </View>
      <View style={[capStyles.cell, capStyles.sum, styles.sum]}>
        <RoleText tone="quiet">{String(sumOf((row) => row.active_listings_count))}</RoleText>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({ sum: { height: CAP_HEIGHTS.summary } });
