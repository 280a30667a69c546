import { createAction } from '@reduxjs/toolkit';

/** What is mailed, to whom. Times are whole seconds, as texts. */
export interface EmailLeadsRequest {
  readonly profile_uuid: string;
  readonly start_time: string;
  readonly end_time: string;
  readonly poc_details: readonly { readonly name: string; readonly email: string }[];
  readonly login_auth_token: string;
  readonly service_types: readonly string[];
  readonly category_types: string | readonly string[];
  /** Of builders only. */
  readonly project_id?: string;
}

export const emailLead = createAction<EmailLeadsRequest>('EMAIL_LEADS');
export const emailLeadsSuccess = createAction<unknown>('EMAIL_LEADS_SUCCESS');

/** The address to which a seller’s mails go. */
export const updateEmail = createAction<{ emailId: string; login_auth_token: string; profile_type: string }>(
  'UPDATE_EMAIL',
);
export const updateEmailSuccess = createAction<unknown>('UPDATE_EMAIL_SUCCESS');

/** How a builder’s projects fare. */
export const fetchLeadStatsData = createAction('FETCH_LEADS_STATS_DATA');
