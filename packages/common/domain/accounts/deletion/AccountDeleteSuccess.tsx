/*
 * Shows that the account is gone, with a check mark, two texts and one button. It keeps no state,
 * and `onOk` is handed to the button alone: the screen gets a null header and a back handler of
 * its own, so going back doesn't count as a press on OK.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet, View } from 'react-native';
import { BUTTONS_TXT } from '../../../shared/strings/BUTTONS_TXT';
import { SECTIONS_HEADER } from '../../../shared/strings/SECTIONS_HEADER';
import { EMPTY_STATE } from '../../../shared/constants/EMPTY_STATE';
import { PrimaryButton } from '../../../ui/buttons/PrimaryButton';
import { Screen } from '../../../ui/screens/Screen';
import { RoleText } from '../../../ui/text/RoleText';
import { ROLES } from '../../../ui/theme/roles';

interface AccountDeleteSuccessProps {
  /**
   * Left out, it counts as light, for the screen as well as for the colour of the check mark.
   */
  dark?: boolean;
  onOk: () => void;
}

/**
 * Read once when the module loads, so a later change to the strings wouldn't show here.
 */
const { title, subtitle } = SECTIONS_HEADER.DELETE_USER_ACCOUNT.ACCOUNT_DELETE_SUCCESS;

/** Says goodbye. Only its button leads on. */
export const AccountDeleteSuccess = ({ dark = false, onOk }: AccountDeleteSuccessProps) => (
  <Screen
    contentStyle={styles.content}
    dark={dark}
    footer={
      <View style={styles.footer}>
        <PrimaryButton onPress={onOk} testID="accountDeletedOk" title={BUTTONS_TXT.OK_UC} />
      </View>
    }
    header={null}
    onBack={EMPTY_STATE.METHOD}
    testID="accountDeleted"
  >
    <CircleCheck color={ROLES[dark ? 'dark' : 'light'].success} size={64} strokeWidth={1.5} />
    <RoleText kind="title">{title}</RoleText>
    <RoleText style={styles.text} tone="quiet">
      {subtitle}
    </RoleText>
  </Screen>
);

const styles = StyleSheet.create({
  content: { alignItems: 'center', justifyContent: 'center', rowGap: 12, paddingHorizontal: 32 },
  text: { textAlign: 'center' },
  footer: { padding: 16 },
});
