/*
 * Shows a dashed box with an icon, a button for choosing a file and the description of what to
 * upload. The modal uses it for a first certificate and again after a failed attempt. It keeps no
 * state and hands the press to `onPick`.
 */
import FileUp from 'lucide-react-native/icons/file-up';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

const { UPLOAD_DESCRIPTION, UPLOAD_FROM_GALLERY } = SELLER_CONSTANTS;

export const ReraUploadPicker = ({ onPick }: { onPick: () => void }) => (
  <View style={styles.box}>
    <FileUp color={ROLES.light.accent} size={36} strokeWidth={1.5} style={styles.icon} />
    <PrimaryButton onPress={onPick} testID="pickCertificate" title={UPLOAD_FROM_GALLERY} />
    <RoleText kind="note" style={styles.text} tone="quiet">
      {UPLOAD_DESCRIPTION}
    </RoleText>
  </View>
);

/**
 * A column stretches its children by default, so the icon centres itself.
 */
const styles = StyleSheet.create({
  box: {
    rowGap: 12,
    padding: 20,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 8,
    borderColor: COLORS.grey19,
    backgroundColor: COLORS.grey22,
  },
  text: { textAlign: 'center' },
  icon: { alignSelf: 'center' },
});
