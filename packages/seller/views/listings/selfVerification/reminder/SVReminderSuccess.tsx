import BellRing from 'lucide-react-native/icons/bell-ring';
import { StyleSheet } from 'react-native';
import { fullMonths } from '@tavreno/common/shared/dates/dateNames';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { hideModalIfVisible } from '../../../shared/modalBox';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { SVPanel } from '../SVPanel';
import { REMINDER_CONSTANTS } from './REMINDER_CONSTANTS';
import type { ChosenVisit } from './visitSlots';

interface SVReminderSuccessProps {
  selectedDate: ChosenVisit['date'];
  selectedSlot: string;
}

const { REMINDER_INFO, REMINDER_SUCCESS, SUCCESS_DESC } = REMINDER_CONSTANTS;
const { OKAY_THANKS, VIA_SMS } = SELLER_CONSTANTS;

export const SVReminderSuccess = ({ selectedDate: { day, month }, selectedSlot }: SVReminderSuccessProps) => (
  <SVPanel
    footer={
      <ActionButton
        containerStyle={styles.button}
        onPress={hideModalIfVisible}
        testID="svReminderDone"
        title={OKAY_THANKS}
        titleColor={ROLES.light.accent}
      />
    }
    testID="svReminderSuccess"
  >
    <BellRing color={ROLES.light.success} size={50} style={styles.icon} />
    <RoleText kind="heading" style={[styles.text, styles.title]}>
      {REMINDER_SUCCESS}
    </RoleText>
    <RoleText style={styles.text} tone="quiet">
      {SUCCESS_DESC}
    </RoleText>
    <RoleText style={[styles.text, styles.time]}>
      {`${day} ${fullMonths[month - 1]}, ${selectedSlot} ${VIA_SMS}`}
    </RoleText>
    <RoleText style={styles.text} tone="quiet">
      {REMINDER_INFO}
    </RoleText>
  </SVPanel>
);

const styles = StyleSheet.create({
  icon: { alignSelf: 'center' },
  title: { fontSize: 18 },
  text: { textAlign: 'center' },
  time: { fontFamily: FONTS.appFontMedium },
  button: { height: 48, borderRadius: 8, backgroundColor: ROLES.light.inset },
});
