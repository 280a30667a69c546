/*
 * Turns what the back end says of calls and notes into the shape the store keeps. The same two
 * readers serve whole pages of leads and the single marks a seller has just saved.
 */
import { numberOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import type { LeadFollowUp, LeadNote } from '../../leadActions';
import { saveFollowUpDatesToStore, saveNotesDataToStore } from '../../leadActions';
import type { LeadRecord } from '../../LeadRecord';

/**
 * A call counts as planned only above 0: 1700 gives true, 0 gives false.
 */
export const followUpOf = (date: unknown): LeadFollowUp => {
  const timeStamp = numberOf(date);
  return { isFollowUpApplied: timeStamp > 0, date: { timeStamp } };
};

export const noteOf = (told: unknown): LeadNote => {
  const notes = textOf(told);
  return { notes, isNotesApplied: notes !== '' };
};

/** What the back end knows of the notes on some leads takes the place of what the phone knew. */
export const keepMarksOf = (leads: readonly LeadRecord[]) => {
  // Somebody who asked twice gets one entry, filled from the last of their leads.
  const byLead = <Mark>(read: (lead: LeadRecord) => Mark): Record<string, Mark> =>
    Object.fromEntries(leads.map((lead) => [lead.lead_demand_user_id, read(lead)]));
  return [
    saveFollowUpDatesToStore({ data: byLead((lead) => followUpOf(lead.follow_up_date)) }),
    saveNotesDataToStore({ data: byLead((lead) => noteOf(lead.notes)) }),
  ];
};
