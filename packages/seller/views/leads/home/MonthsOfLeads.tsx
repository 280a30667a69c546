/*
 * Draws a stacked bar for each month of leads, with the total above, the month's first word below
 * and a legend under the chart. One table of kinds feeds the segments, the spoken label and the
 * legend, so their words and colours agree. Bars share one scale, set by the month with the most
 * leads.
 */
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import type { MonthOfLeads } from '../all/export/builderStats';

/**
 * Height of the tallest bar. The others are a share of it: with 12 leads in the highest month, 3
 * paid ones take 96 * 3 / 12 = 24.
 */
const HEIGHT = 96;

/** From the top of a bar to its foot. */
const KINDS = [
  { kind: 'blocked', text: 'Blocked', color: VELTO_COLORS.grey167 },
  { kind: 'free', text: 'Free', color: VELTO_COLORS.dot_light_purple },
  { kind: 'paid', text: 'Paid', color: ROLES.light.accent },
] as const;

const countOf = (month: MonthOfLeads): number => month.blocked + month.free + month.paid;

/**
 * What a screen reader says in place of the bar. Kinds without leads are left out: 2 blocked, 0
 * free and 3 paid in "March 2025" give "March 2025: 2 blocked, 3 paid".
 */
const labelOf = (month: MonthOfLeads): string => {
  const parts = KINDS.filter(({ kind }) => month[kind] > 0).map(
    ({ kind, text }) => `${month[kind]} ${text.toLowerCase()}`,
  );
  // An empty join is falsy, so a month without leads reads "no leads".
  return `${month.monthName}: ${parts.join(', ') || 'no leads'}`;
};

/** A bar for the leads of each month. */
export const MonthsOfLeads = ({ months }: { months: readonly MonthOfLeads[] }) => {
  // At least 1, since months without leads would otherwise divide 0 by 0, and an empty list would
  // give -Infinity.
  const highest = Math.max(1, ...months.map(countOf));
  return (
    <View style={styles.chart} testID="monthsOfLeads">
      <View style={styles.months}>
        {months.map((month) => (
          <View
            key={month.monthName}
            accessible
            accessibilityLabel={labelOf(month)}
            accessibilityRole="text"
            style={styles.month}
          >
            <RoleText kind="note">{countOf(month)}</RoleText>
            <View style={styles.bar}>
              {KINDS.map(({ kind, color }) => (
                <View
                  key={kind}
                  style={{ height: (HEIGHT * month[kind]) / highest, backgroundColor: color }}
                />
              ))}
            </View>
            <RoleText kind="note" numberOfLines={1} tone="quiet">
              {month.monthName.split(' ')[0]}
            </RoleText>
          </View>
        ))}
      </View>
      <View aria-hidden style={styles.kinds}>
        {KINDS.toReversed().map(({ kind, text, color }) => (
          <View key={kind} style={styles.kind}>
            <View style={[styles.dot, { backgroundColor: color }]} />
            <RoleText kind="note" tone="quiet">
              {text}
            </RoleText>
          </View>
        ))}
      </View>
    </View>
  );
};

/**
 * The bar's minHeight keeps a thin line for a month without leads, and its hidden overflow rounds
 * the corners of the whole stack, not of each segment.
 */
const styles = StyleSheet.create({
  chart: { rowGap: 12, marginTop: 16 },
  months: { flexDirection: 'row', alignItems: 'flex-end', columnGap: 8 },
  month: { flex: 1, alignItems: 'center', rowGap: 4 },
  bar: {
    width: '70%',
    maxWidth: 32,
    minHeight: 2,
    overflow: 'hidden',
    borderRadius: 4,
    backgroundColor: ROLES.light.line,
  },
  kinds: { flexDirection: 'row', justifyContent: 'center', columnGap: 16 },
  kind: { flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
