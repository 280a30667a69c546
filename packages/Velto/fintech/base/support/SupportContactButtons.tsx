/*
 * Shows up to two equal buttons, one for a call and one for a mail, both drawn by the same small
 * component. The call button depends on showCallOption, while the mail button stands whenever the
 * row is drawn. A mail that can't be opened ends in a toast with the address, so the payer can
 * still write by other means. The whole row is wrapped by withPayRentAppOnly.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { openUrl } from '@tavreno/common/platform/openUrl';
import { APP_CONSTANTS } from '@tavreno/common/shared/constants/APP_CONSTANTS';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { onCallClick, showCallOption } from '@tavreno/common/shared/utilities/contactLinks';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { supportStrings } from './supportStrings';
import { withPayRentAppOnly } from './withPayRentAppOnly';

interface ContactProps {
  title: string;
  subtitle: string;
  onPress: () => void;
  testID: string;
}

/**
 * The background comes from the roles of the current look, so it can't sit in the static styles
 * below. An activeOpacity of 1 keeps the button from fading while it is pressed.
 */
const Contact = ({ title, subtitle, onPress, testID }: ContactProps) => {
  const { inset } = useRoles();
  return (
    <PressArea
      activeOpacity={1}
      onPress={onPress}
      style={[styles.contact, { backgroundColor: inset }]}
      testID={testID}
    >
      <RoleText kind="heading" style={styles.centred}>
        {title}
      </RoleText>
      <RoleText kind="note" style={styles.centred} tone="quiet">
        {subtitle}
      </RoleText>
    </PressArea>
  );
};

const { supportTavrenoEmail, callUsSubtitle, emailUsSubtitle } = otherServicesStrings;

/** How to reach our people. Somebody picks up the phone at certain hours only. */
export const SupportContactButtons = withPayRentAppOnly(() => {
  const dispatch = useDispatch();

  // Phones say of some mail apps that they aren't there, so it is tried in any case.
  const write = (): void => {
    // The catch handles a rejected promise from openUrl. The toast names the same address that the
    // link uses.
    openUrl(`mailto:${supportTavrenoEmail}?subject=`).catch(() =>
      dispatch(showNewToast(supportStrings.writeTo(supportTavrenoEmail))),
    );
  };

  // Without the call button the mail button fills the row, as both take their width from flex 1.
  // Note that onCallClick is called while drawing, and what it returns is the press handler.
  return (
    <View style={styles.contacts}>
      {showCallOption() && (
        <Contact
          onPress={onCallClick(APP_CONSTANTS.CONTACT_CUSTOMER_SUPPORT_NUMBER)}
          subtitle={callUsSubtitle}
          testID="supportCall"
          title={supportStrings.callUs}
        />
      )}
      <Contact
        onPress={write}
        subtitle={emailUsSubtitle}
        testID="supportMail"
        title={supportStrings.emailUs}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  contacts: { flexDirection: 'row', columnGap: 12 },
  contact: { flex: 1, rowGap: 4, padding: 14, borderRadius: 12 },
  centred: { textAlign: 'center' },
});
