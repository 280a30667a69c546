/*
 * Lays the cap table out as two blocks side by side: names on the left, and a header, cap rows and
 * the summary passed as children in a sideways scroller on the right. Both blocks lie in one
 * vertical scroller, so they move up and down together. Nothing but CAP_HEIGHTS keeps a name level
 * with its caps, so a height must change on both sides. The table keeps no state: an edited cell
 * becomes a new set of rows for the parent, and saved serves to tell who has been brought to zero.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import type { SubBrokerSlots } from '../SubBrokerSlots';
import { CAP_HEIGHTS, getCapColumns, isBroughtToZero, withCap } from './capColumns';
import { capStyles } from './capStyles';
import { SlotCapHeader } from './SlotCapHeader';
import { SlotCapRow } from './SlotCapRow';

const { CAPS_TOTAL, PARENT_TAG, SUB_BROKERS } = SELLER_CONSTANTS;

interface ListingCapTableProps {
  /** As it is shared out now … */
  data: SubBrokerSlots;
  /** … and as it was. */
  saved: SubBrokerSlots;
  /**
   * Gets the rows of the whole team and not just the changed one. They are a copy with one row
   * replaced, so data stays untouched and the parent can take them as its new state.
   */
  updateSubbrokers: (rows: SubBrokerSlots['rows']) => void;
  /** The last row. */
  children: ReactNode;
}

/** A row for each of the team. The names stay in sight while the rest moves sideways. */
export const ListingCapTable = ({ data, saved, updateSubbrokers, children }: ListingCapTableProps) => {
  // Worked out once and given to each row, so that cells and their keys agree from row to row.
  const columns = getCapColumns(data.meta);
  // The order of the lines comes from order, since rows is keyed by id. An id without a row is
  // dropped: order a, b, c with rows for a and c gives two lines. Names and caps are both drawn
  // from this list, so a gap can't shift one against the other.
  const people = data.order.flatMap((id) => {
    const row = data.rows[id];
    return row ? [{ id, row }] : [];
  });
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      nestedScrollEnabled
      persistentScrollbar
      style={styles.table}
      testID="capTable"
    >
      <View style={capStyles.row}>
        <View style={styles.names}>
          <View style={[styles.name, { height: CAP_HEIGHTS.group }]} />
          <View style={[styles.name, { height: CAP_HEIGHTS.heading }]}>
            <RoleText kind="note" tone="quiet">
              {SUB_BROKERS}
            </RoleText>
          </View>
          {people.map(({ id, row }) => (
            <View key={id} style={[styles.name, styles.person, row.is_parent && capStyles.own]}>
              <RoleText numberOfLines={1} style={styles.words}>
                {row.name}
              </RoleText>
              {row.is_parent && (
                <View style={styles.tag}>
                  <RoleText style={styles.tagText}>{PARENT_TAG.toUpperCase()}</RoleText>
                </View>
              )}
            </View>
          ))}
          <View style={[styles.name, { height: CAP_HEIGHTS.summary }]}>
            <RoleText kind="note" tone="quiet">
              {CAPS_TOTAL}
            </RoleText>
          </View>
        </View>
        <ScrollView horizontal keyboardShouldPersistTaps="handled" persistentScrollbar>
          <View>
            <SlotCapHeader meta={data.meta} />
            {people.map(({ id, row }) => (
              <SlotCapRow
                key={id}
                columns={columns}
                handleCapChange={(column, count) =>
                  updateSubbrokers({
                    ...data.rows,
                    [id]: { ...row, slot_caps: withCap(row.slot_caps, column, count) },
                  })
                }
                isRefused={isBroughtToZero(saved.rows[id], row)}
                row={row}
                subbrokerId={id}
              />
            ))}
            {children}
          </View>
        </ScrollView>
      </View>
    </ScrollView>
  );
};

/**
 * With its borders the table has 298 points inside. Four people take 30 + 45 + 4 × 40 + 60 = 295
 * and fit; a fifth makes it 335, and it scrolls.
 */
const styles = StyleSheet.create({
  table: { maxHeight: 300, borderWidth: 1, borderColor: ROLES.light.line },
  names: { width: 130 },
  name: {
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderBottomWidth: 1,
    borderColor: ROLES.light.line,
  },
  person: { flexDirection: 'row', alignItems: 'center', columnGap: 4, height: CAP_HEIGHTS.person },
  words: { flex: 1 },
  tag: {
    width: 32,
    height: 14,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 3,
    backgroundColor: VELTO_COLORS.pink,
  },
  tagText: { fontSize: 9, lineHeight: 12, color: ROLES.light.card },
});
