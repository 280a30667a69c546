import { createAction } from '@reduxjs/toolkit';
import type { PickedDocument } from '@tavreno/common/platform/documentPicker';

interface Told {
  /** Once the back end has it. */
  onSuccess?: () => void;
  /** However it went. */
  onEnded?: () => void;
}

/** How far a seller has got with a lead. */
export const updateLeadStatus = createAction<{
  body: { lead_demand_user_id: string; seller_profile_uuid: string; status_id: number };
  callback?: () => void;
  /** Tells analytics. */
  statusGAEvent?: () => void;
  onEnded?: () => void;
}>('UPDATE_LEAD_STATUS');

/** When they will call a lead again, in seconds. Null takes it back. */
export const submitFollowUpDate = createAction<{ leadId: string; date: number | null } & Told>(
  'SUBMIT_FOLLOW_UP_DATE',
);

/** What was said. An empty text takes it back. */
export const submitNotesData = createAction<{ leadId: string; note: string } & Told>('SUBMIT_NOTES_DATA');

/** The statuses of many leads: a line for each, with their number. */
export const uploadCsvLeadDisposition = createAction<{
  file: PickedDocument;
  onUploadSuccess: (hasWorked: boolean) => void;
}>('UPLOAD_CSV_LEAD_DISPOSITION');
