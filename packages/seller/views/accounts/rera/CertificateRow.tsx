/*
 * Draws one certificate as a badge icon beside its number and, in smaller type, its state. It gets
 * the certificate from its parent and reads no store, so the profile card and the replace view
 * share it.
 */
import FileBadge from 'lucide-react-native/icons/file-badge';
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { ReraCertificate } from './reraActions';

/** Which certificate it is. */
export const CertificateRow = ({ certificate }: { certificate: ReraCertificate }) => (
  <View style={styles.row}>
    <FileBadge color={ROLES.light.accent} size={36} strokeWidth={1.4} />
    <View style={styles.words}>
      <RoleText style={FONTS.getFontStyle('500')}>{certificate.rera_number}</RoleText>
      <RoleText kind="note" numberOfLines={1} tone="quiet">
        {certificate.state}
      </RoleText>
    </View>
  </View>
);

/**
 * `flex: 1` limits the words to the width beside the icon, so a long state is cut to one line
 * there.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  words: { flex: 1, rowGap: 2 },
});
