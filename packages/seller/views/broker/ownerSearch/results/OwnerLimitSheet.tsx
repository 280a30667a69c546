/*
 * Tells in a bottom sheet, with a single button, that the limit of contacts is reached. The parent
 * mounts it to show it and takes it away in onClose, so there is no prop for being open.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Sheet } from '@tavreno/common/ui/sheets/Sheet';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';

const { GOT_IT, OWNER_LIMIT, OWNER_LIMIT_REACHED } = SELLER_CONSTANTS;

/** Tells a broker that no contacts are left. Open as long as it is there. */
export const OwnerLimitSheet = ({ onClose }: { onClose: () => void }) => {
  // The button closes the sheet and does not call onClose itself; the parent hears of it through
  // onClosed. It must then unmount this component, since isOpen stays true here and mounting anew
  // is what opens the sheet again.
  const sheet = useSheet({ isOpen: true, onClosed: onClose });
  return (
    <Sheet sheet={sheet} style={styles.sheet}>
      <View style={styles.content} testID="ownerLimit">
        <CircleAlert color={ROLES.light.danger} size={36} />
        <RoleText kind="title" style={styles.title}>
          {OWNER_LIMIT}
        </RoleText>
        <View style={styles.mark} />
        <RoleText style={styles.message} tone="quiet">
          {OWNER_LIMIT_REACHED}
        </RoleText>
        <PrimaryButton
          onPress={() => sheet.close('button')}
          style={styles.button}
          testID="ownerLimitClose"
          title={GOT_IT}
        />
      </View>
    </Sheet>
  );
};

/**
 * The button is 300 wide unless there is less room: in a sheet 320 wide, the padding of 16 on both
 * sides leaves 288, and maxWidth holds it to that.
 */
const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  content: { alignItems: 'center', paddingTop: 12, paddingBottom: 24, paddingHorizontal: 16 },
  title: { marginTop: 12, fontSize: 18, lineHeight: 20, textAlign: 'center' },
  mark: { width: 18, height: 2, marginVertical: 8, borderRadius: 1, backgroundColor: ROLES.light.line },
  message: { maxWidth: 265, textAlign: 'center' },
  button: { width: 300, maxWidth: '100%', marginTop: 24 },
});
