/*
 * Fills one view of the sheet with either the note editor or the date picker, as isNotesFlow says.
 * It reads both marks of the lead from the store, puts defaults where the lead has none, and hands
 * them down. The title's back button and the editors share one close, which leads back to the card
 * and leaves the sheet open.
 */
import { StyleSheet, View } from 'react-native';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { getPreSelectedDateObject } from '../../leadDates';
import type { LeadRecord } from '../../LeadRecord';
import { LeadsSelector } from '../../lists/LeadSelectors';
import { FollowUpDatePicker } from './FollowUpDatePicker';
import { LEAD_VIEW, type LeadView } from './LEAD_VIEW';
import { LeadNotesEditor } from './LeadNotesEditor';
import { ViewTitle } from './ViewTitle';

interface LeadDateNotesViewProps {
  /** Else the follow-up is planned. */
  isNotesFlow?: boolean;
  /**
   * Matters to the note editor alone, which makes its text box lower.
   */
  isKeyboardOpended: boolean;
  lead?: Partial<LeadRecord>;
  setChildIndexModal: (view: LeadView) => void;
}

/**
 * Default for an absent lead, since destructuring undefined would throw.
 */
const NOBODY: Partial<LeadRecord> = {};

/** Changes what a seller notes on a lead: the next call, or what was said. */
export const LeadDateNotesView = ({
  isNotesFlow = false,
  isKeyboardOpended,
  lead: { lead_demand_user_id: leadId = '' } = NOBODY,
  setChildIndexModal,
}: LeadDateNotesViewProps) => {
  // A lead without an entry yields an empty object, from which the defaults on the left are taken.
  const { isFollowUpApplied = false, date } = useSellerSelector(LeadsSelector.getFollowUpDates)[leadId] ?? {};
  const { notes = '', isNotesApplied = false } = useSellerSelector(LeadsSelector.getNotesData)[leadId] ?? {};
  const close = (): void => setChildIndexModal(LEAD_VIEW.CARD);
  // Whole seconds of a call that is planned: 1700000000.6 becomes 1700000000. Without one it is
  // undefined, even if an old date is still in the entry.
  const time = isFollowUpApplied && date?.timeStamp ? Math.floor(date.timeStamp) : undefined;
  return isNotesFlow ? (
    <View style={[styles.view, styles.notes]} testID="leadNotesView">
      <ViewTitle onBack={close} title="Notes" />
      <LeadNotesEditor
        isKeyboardOpended={isKeyboardOpended}
        isNotesApplied={isNotesApplied}
        leadId={leadId}
        notes={notes}
        onClose={close}
      />
    </View>
  ) : (
    <View style={styles.view} testID="leadFollowUpView">
      <ViewTitle hasCross onBack={close} title="When will you call again?" />
      <FollowUpDatePicker
        isFollowUpApplied={isFollowUpApplied}
        leadId={leadId}
        onClose={close}
        preSelectedDate={getPreSelectedDateObject(time)}
      />
    </View>
  );
};

const styles = StyleSheet.create({ view: { rowGap: 16 }, notes: { marginTop: 10 } });
