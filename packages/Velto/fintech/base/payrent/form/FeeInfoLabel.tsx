/*
 * Draws a title with a small round "i" beside it, and opens the message beneath them when they are
 * pressed. The label has no press handler of its own: it is passed as the button of `InfoPopover`,
 * which does the pressing, placing and closing.
 */
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { InfoPopover } from './InfoPopover';

/** A title with more to read about it. */
export const FeeInfoLabel = ({ title, message }: { title: string; message: string }) => {
  // The mark's border takes its colour from the current roles at render, so it can't stand in the
  // static styles below.
  const { quiet } = useRoles();
  const label = (
    <View style={styles.label}>
      <RoleText tone="quiet">{title}</RoleText>
      <View style={[styles.mark, { borderColor: quiet }]}>
        <RoleText style={styles.sign} tone="quiet">
          i
        </RoleText>
      </View>
    </View>
  );
  return (
    <InfoPopover button={label}>
      <RoleText kind="note" style={styles.message}>
        {message}
      </RoleText>
    </InfoPopover>
  );
};

const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  mark: { width: 14, height: 14, borderRadius: 7, borderWidth: 1, alignItems: 'center' },
  sign: { fontSize: 9, lineHeight: 12 },
  message: { padding: 8 },
});
