/*
 * Shows the name of the chosen file with a cross that removes it, or an empty row. The parent owns
 * the file and hears of a press through onRemove.
 */
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import type { PickedDocument } from '@tavreno/common/platform/documentPicker';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { documentStrings } from './documentStrings';

interface PickedFileRowProps {
  file: PickedDocument | undefined;
  onRemove: () => void;
}

export const PickedFileRow = ({ file, onRemove }: PickedFileRowProps) => {
  const { text } = useRoles();
  // The empty row keeps its minimum height of 16, so what is below doesn't jump when a file is
  // chosen.
  if (!file) return <View style={styles.row} />;
  // A long name is cut in the middle, which keeps its ending in sight. The press area reaches 16
  // beyond the icon on each side: 16 + 16 + 16 = 48.
  return (
    <View style={styles.row}>
      <RoleText ellipsizeMode="middle" numberOfLines={1} style={styles.name}>
        {file.name}
      </RoleText>
      <PressArea accessibilityLabel={documentStrings.remove(file.name)} hitSlop={16} onPress={onRemove}>
        <X color={text} size={16} />
      </PressArea>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { minHeight: 16, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  name: { flexShrink: 1, textDecorationLine: 'underline' },
});
