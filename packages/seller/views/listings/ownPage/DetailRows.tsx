/*
 * Lists facts as rows in a card, label on the left and value on the right, with a line between
 * neighbours but none above the first. An empty list gives a quiet sentence instead of a bare
 * card.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { DetailItem } from './detailItems';

/** What each fact is, and what is known of it. */
export const DetailRows = ({ items }: { items: readonly DetailItem[] }) => (
  <Card testID="detailRows">
    {items.map(({ key, label, value }, index) => (
      <View key={key} style={[styles.row, index > 0 && styles.divided]}>
        <RoleText style={styles.label} tone="quiet">
          {label}
        </RoleText>
        <RoleText style={styles.value}>{value}</RoleText>
      </View>
    ))}
    {items.length === 0 && <RoleText tone="quiet">{SELLER_CONSTANTS.NO_DETAILS}</RoleText>}
  </Card>
);

/**
 * Label and value share the width 2 to 3 after the gap: of 316, 16 go to the gap, 120 to the label
 * and 180 to the value.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: 16, paddingVertical: 10 },
  divided: { borderTopWidth: 1, borderColor: ROLES.light.line },
  label: { flex: 2 },
  value: { flex: 3, textAlign: 'right' },
});
