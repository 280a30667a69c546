/*
 * Lays out one label and its value at the two ends of a line, and colours the value as danger when
 * it is urgent. Both texts may shrink, so a long title or value wraps instead of pushing the other
 * out.
 */
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';

interface FactRowProps {
  title: string;
  value: number | string;
  /** It shouldn’t wait. */
  isUrgent?: boolean;
}

/** One thing that a card tells of a package. */
export const FactRow = ({ title, value, isUrgent = false }: FactRowProps) => (
  <View style={styles.row}>
    <RoleText style={styles.title} tone="quiet">
      {title}
    </RoleText>
    <RoleText style={styles.value} tone={isUrgent ? 'danger' : 'text'}>
      {value}
    </RoleText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', columnGap: 16 },
  title: { flexShrink: 1 },
  value: { flexShrink: 1, textAlign: 'right' },
});
