/*
 * Sends what a seller notes about a lead (status, next call, text, or a file of statuses) and
 * brings the phone's state into line once the back end has answered. Each epic follows the same
 * path: an action carries the data and its callbacks, the request is posted with the login header,
 * and done or failed reports back. Nothing is changed ahead of the answer, so a failure needs no
 * undoing.
 */
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import { phoneOS } from '@tavreno/common/platform/platform';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { hideLoader, showLoader } from '../../../shared/generalActions';
import { loginHeader } from '../../../shared/loginHeader';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { sellerRequest } from '../../../shared/state/sellerRequest';
import type { SellerState } from '../../../shared/state/SellerState';
import { UserSelectors } from '../../../shared/UserSelectors';
import { keepNoteDraft, saveFollowUpDatesToStore, saveNotesDataToStore } from '../../leadActions';
import { leadUrls } from '../../leadUrls';
import { allLeadsActions } from '../list/allLeads';
import {
  submitFollowUpDate,
  submitNotesData,
  updateLeadStatus,
  uploadCsvLeadDisposition,
} from './leadMarkActions';
import { followUpOf, noteOf } from './leadMarks';
import { MARKS } from './MARKS';
import { refusalOf } from './refusalOf';

const statusEpic = sellerRequest({
  on: updateLeadStatus,
  request: ({ payload: { body } }, state, { ajax }) =>
    ajax.post(leadUrls.updateLeadStatus(), body, loginHeader(state)),
  done: (answer: unknown, { payload: { body, callback, statusGAEvent } }) => {
    // An empty answer doesn't count as saved: no callback runs, analytics hears nothing and the
    // row keeps its old status.
    if (isEmpty(answer)) return [];
    callback?.();
    statusGAEvent?.();
    const { lead_demand_user_id: lead, status_id } = body;
    // The row is changed in place instead of loading the list again. It is named by
    // lead_demand_user_id, which is also what idOf in allLeads prefers to the row's own id.
    return [
      allLeadsActions.change(lead, { lead_seller_status_details: { status_id } }),
      showNewToast(MARKS.STATUS_UPDATED),
    ];
  },
  failed: (error) => showNewToast(refusalOf(error)),
  ended: ({ payload }) => payload.onEnded?.(),
});

/**
 * Follow-ups and notes carry platform and source in the query; the status and the file go without
 * them.
 */
const ofSeller = (url: string): string =>
  url + queryOf({ platform: phoneOS(), source_name: SELLER_CONSTANTS.SOURCE_NAME });

/**
 * The state is passed in so that the profile is the one signed in when the request is made.
 */
const noteBody = (state: SellerState, leadId: string) => ({
  lead_demand_user_id: leadId,
  seller_profile_uuid: UserSelectors.getProfileUuid(state),
});

const followUpEpic = sellerRequest({
  on: submitFollowUpDate,
  request: ({ payload: { leadId, date } }, state, { ajax }) =>
    ajax.post(
      ofSeller(leadUrls.setFollowupDate()),
      { ...noteBody(state, leadId), follow_up_date: date },
      loginHeader(state),
    ),
  done: (_answer: unknown, { payload: { leadId, date, onSuccess } }) => {
    onSuccess?.();
    // followUpOf makes the same shape here as for leads that come with a page, so readers of the
    // store needn't tell them apart. A null date, or 0, picks the message for a call taken back.
    return [
      saveFollowUpDatesToStore({ data: { [leadId]: followUpOf(date) } }),
      showNewToast(date ? MARKS.FOLLOW_UP_SCHEDULED : MARKS.FOLLOW_UP_DELETE),
    ];
  },
  failed: () => showNewToast(MARKS.FOLLOW_UP_FAILED),
  ended: ({ payload }) => payload.onEnded?.(),
});

const notesEpic = sellerRequest({
  on: submitNotesData,
  request: ({ payload: { leadId, note } }, state, { ajax }) =>
    ajax.post(
      ofSeller(leadUrls.saveNotes()),
      { ...noteBody(state, leadId), notes: note },
      loginHeader(state),
    ),
  done: (_answer: unknown, { payload: { leadId, note, onSuccess } }, state) => {
    onSuccess?.();
    // More may have been typed since.
    const isAllSaved = state.leads.noteDrafts[leadId]?.trim() === note;
    // keepNoteDraft goes out without a text only if the draft still matches what was sent. With
    // "Call" sent, a draft of "Call " matches, while "Call back" doesn't and is kept. Only the
    // draft is trimmed here, so the note has to come trimmed already.
    return [
      saveNotesDataToStore({ data: { [leadId]: noteOf(note) } }),
      ...(isAllSaved ? [keepNoteDraft({ leadId })] : []),
    ];
  },
  failed: () => showNewToast(MARKS.NOTE_FAILED),
  ended: ({ payload }) => payload.onEnded?.(),
});

/** Files take their time where the network is slow. */
const UPLOAD_PATIENCE = 60_000;

const dispositionEpic = sellerRequest({
  on: uploadCsvLeadDisposition,
  within: UPLOAD_PATIENCE,
  // The loader shown here is hidden in ended, not in done or failed, so both outcomes share one
  // place for it.
  begin: () => showLoader(),
  request: ({ payload: { file } }, state, { ajax }) => {
    const form = new FormData();
    form.append('file', file.content);
    form.append('sellerProfileUuid', UserSelectors.getProfileUuid(state) ?? '');
    return ajax.post(leadUrls.uploadLeadDispositionFile(), form, {
      ...loginHeader(state),
      'Content-Type': 'multipart/form-data',
    });
  },
  // The outcome goes to the caller as a boolean and no toast is shown here: an empty answer counts
  // as failed, just like an error.
  done: (answer: unknown, { payload }) => payload.onUploadSuccess(!isEmpty(answer)),
  failed: (_error, { payload }) => payload.onUploadSuccess(false),
  ended: () => hideLoader(),
});

export const leadMarkEpics = [statusEpic, followUpEpic, notesEpic, dispositionEpic];
