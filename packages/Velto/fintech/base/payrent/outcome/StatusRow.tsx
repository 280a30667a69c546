import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';

/** How far something is, in a line: what it is, and how it stands. */
export const StatusRow = ({ text, icon }: { text: string; icon: ReactNode }) => (
  <View style={styles.row}>
    <RoleText accessibilityLiveRegion="polite" kind="heading" style={styles.text}>
      {text}
    </RoleText>
    {icon}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 40 },
  text: { flex: 1 },
});
