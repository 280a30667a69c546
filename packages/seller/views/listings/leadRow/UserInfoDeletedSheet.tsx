/*
 * Tells the seller that a lead's account is gone, with one button to go back. The sheet knows
 * nothing of the modal it stands in; the function below shows it there and passes in the way to
 * close it.
 */
import UserRoundX from 'lucide-react-native/icons/user-round-x';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { hideModal, showModal } from '../../shared/modalBox';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

const { GO_BACK_TO_LEADS, USER_INFO_DELETED_MSG } = SELLER_CONSTANTS;

/** Whoever asked has no account any more. */
export const UserInfoDeletedSheet = ({ onClose }: { onClose: () => void }) => (
  <View style={styles.content} testID="userInfoDeleted">
    <UserRoundX color={ROLES.light.quiet} size={56} strokeWidth={1.4} />
    <RoleText kind="heading" style={styles.text}>
      {USER_INFO_DELETED_MSG}
    </RoleText>
    <PressArea onPress={onClose} style={styles.button}>
      <RoleText kind="button" tone="accent">
        {GO_BACK_TO_LEADS}
      </RoleText>
    </PressArea>
  </View>
);

/**
 * A plain function without hooks or arguments, so lead cards and chat buttons can hand it on as a
 * callback. The arrow around hideModal keeps the press event from reaching it as an argument.
 */
export const openUserInfoDeleted = (): void =>
  showModal({ renderedComponent: () => <UserInfoDeletedSheet onClose={() => hideModal()} /> });

/**
 * The button's minimum height gives its short text enough room to press.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', rowGap: 16, padding: 16, paddingTop: 32 },
  text: { fontSize: 17, lineHeight: 24, textAlign: 'center' },
  button: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
});
