/*
 * Confirms the reminder by repeating the chosen day and time. It keeps no state: date and slot
 * come from the chosen visit, and the frame with its button is left to `SVDonePanel`.
 */
import BellRing from 'lucide-react-native/icons/bell-ring';
import { StyleSheet } from 'react-native';
import { fullMonths } from '@tavreno/common/shared/dates/dateNames';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { SVDonePanel } from '../SVDonePanel';
import { REMINDER_CONSTANTS } from './REMINDER_CONSTANTS';
import type { ChosenVisit } from './visitSlots';

interface SVReminderSuccessProps {
  /**
   * Plain numbers instead of a `Date`, so no time zone can shift the day when it is shown.
   */
  selectedDate: ChosenVisit['date'];
  selectedSlot: string;
}

const { REMINDER_INFO, REMINDER_SUCCESS, SUCCESS_DESC } = REMINDER_CONSTANTS;

/**
 * `month` counts from 1 but the array of names from 0, so month 1 takes the entry at index 0. A
 * month of 0 would print “undefined”.
 */
export const SVReminderSuccess = ({ selectedDate: { day, month }, selectedSlot }: SVReminderSuccessProps) => (
  <SVDonePanel Icon={BellRing} buttonTestID="svReminderDone" testID="svReminderSuccess">
    <RoleText kind="heading" style={[styles.text, styles.title]}>
      {REMINDER_SUCCESS}
    </RoleText>
    <RoleText style={styles.text} tone="quiet">
      {SUCCESS_DESC}
    </RoleText>
    <RoleText style={[styles.text, styles.time]}>
      {`${day} ${fullMonths[month - 1]}, ${selectedSlot} ${SELLER_CONSTANTS.VIA_SMS}`}
    </RoleText>
    <RoleText style={styles.text} tone="quiet">
      {REMINDER_INFO}
    </RoleText>
  </SVDonePanel>
);

const styles = StyleSheet.create({
  title: { fontSize: 18 },
  text: { textAlign: 'center' },
  time: { fontFamily: FONTS.appFontMedium },
});
