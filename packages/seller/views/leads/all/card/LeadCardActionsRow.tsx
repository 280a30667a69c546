/*
 * Shows the next call and the note of a lead, both read from the store by the lead's id, and opens
 * their editors. Whether the entry for the call appears depends on the lead's status, while the
 * entry for the note is there in each case. Nothing is changed here: a press tells the parent
 * which of the two is meant and which view the sheet should show.
 */
import CalendarClock from 'lucide-react-native/icons/calendar-clock';
import NotebookPen from 'lucide-react-native/icons/notebook-pen';
import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { writeTime } from '@tavreno/common/shared/dates/instant';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_TEST_IDS } from '../../../shared/SELLER_TEST_IDS';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { LeadsSelector } from '../../lists/LeadSelectors';
import { LEAD_VIEW, type LeadView } from './LEAD_VIEW';
import { canBeCalledAgain, type StatusInfo } from './leadStatus';

interface LeadCardActionsRowProps {
  /**
   * Keyed by the same lead id as the follow-ups and notes in the store.
   */
  leadsStatusInfoValue: StatusInfo;
  leadDemandUserId: string;
  setChildIndexModal: (view: LeadView) => void;
  /** Else the follow-up. */
  setIsNotesFlow: (isNotesFlow: boolean) => void;
}

interface EntryProps {
  Icon: LucideIcon;
  text: string;
  /**
   * True once there is something to read. The text then has the plain tone; an invitation to add
   * something has the accent one.
   */
  isSet: boolean;
  onPress: () => void;
  testID: string;
}

const Entry = ({ Icon, text, isSet, onPress, testID }: EntryProps) => (
  <PressArea onPress={onPress} style={styles.entry} testID={testID}>
    <Icon color={ROLES.light.accent} size={18} />
    <RoleText numberOfLines={2} style={styles.text} tone={isSet ? 'text' : 'accent'}>
      {text}
    </RoleText>
  </PressArea>
);

/** When a lead is to be called again, and what was said: to read and to change. */
export const LeadCardActionsRow = ({
  leadsStatusInfoValue,
  leadDemandUserId,
  setChildIndexModal,
  setIsNotesFlow,
}: LeadCardActionsRowProps) => {
  const followUp = useSellerSelector(LeadsSelector.getFollowUpDates)[leadDemandUserId];
  const note = useSellerSelector(LeadsSelector.getNotesData)[leadDemandUserId];
  // Returns the handler for one of the two entries. Both share the DATE_NOTES view, so the flag
  // has to be set along with it, or the view would show whichever editor was opened last.
  const open = (isNotesFlow: boolean) => () => {
    setIsNotesFlow(isNotesFlow);
    setChildIndexModal(LEAD_VIEW.DATE_NOTES);
  };
  // A lead without an entry counts as having no call. TypeScript also learns from this constant
  // that followUp is there, which lets the text below read its date.
  const hasCall = followUp?.isFollowUpApplied === true;
  const hasNote = note?.isNotesApplied === true;
  // There are three cases. A lead that can be called again gets the entry; one with status 1, or
  // with no status, which counts as 1, gets the hint; with another status neither is shown.
  const status = leadsStatusInfoValue[leadDemandUserId];
  return (
    <View style={styles.entries}>
      {canBeCalledAgain(status) ? (
        <Entry
          Icon={CalendarClock}
          isSet={hasCall}
          onPress={open(false)}
          testID={SELLER_TEST_IDS.FOLLOW_UP_DETAILS}
          text={
            hasCall
              ? `Next call: ${writeTime(followUp.date.timeStamp * 1000, 'ddd D MMM, h:mm A')}`
              : 'Plan the next call'
          }
        />
      ) : (
        (status?.status_id ?? 1) === 1 && (
          <RoleText kind="note" tone="quiet">
            Once you have been in touch, set the status above. Then you can plan the next call.
          </RoleText>
        )
      )}
      <Entry
        Icon={NotebookPen}
        isSet={hasNote}
        onPress={open(true)}
        testID="leadNotes"
        text={hasNote ? note.notes : 'Write down what was said'}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  entries: { rowGap: 8 },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 10,
    minHeight: 44,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 8,
    backgroundColor: ROLES.light.page,
  },
  text: { flex: 1 },
});
