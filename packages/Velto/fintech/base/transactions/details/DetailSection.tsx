import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';

/** A heading whose line fills the rest of its row, and what belongs to it. */
export const DetailSection = ({ title, children }: { title: string; children: ReactNode }) => {
  const { line } = useRoles();
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <RoleText accessibilityRole="header" kind="note" style={FONTS.getFontStyle('500')}>
          {title}
        </RoleText>
        <View style={[styles.line, { backgroundColor: line }]} />
      </View>
      {children}
    </View>
  );
};

/** What something is called, and its value. Without one there is no row. */
export const RenderRowV2 = ({ title, value }: { title: string; value?: number | string }) =>
  value === undefined || value === '' ? null : (
    <View style={styles.row}>
      <RoleText kind="note" tone="quiet">
        {title}
      </RoleText>
      <RoleText kind="note" selectable style={styles.value}>
        {value}
      </RoleText>
    </View>
  );

const styles = StyleSheet.create({
  section: { gap: 6 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 2 },
  line: { flex: 1, height: 1 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  value: { flexShrink: 1, textAlign: 'right' },
});
