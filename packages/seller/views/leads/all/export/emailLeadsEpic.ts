/*
 * Sends the requests for mailing leads and for changing the mail address, and turns their outcomes
 * into actions. Both show the loader at the start and hide it when ended. A failure is the success
 * action marked by failed, which emailLeads reads as FAILURE, together with a message for the
 * seller.
 */
import { map } from 'rxjs';
import { updateMailInStore } from '@tavreno/common/frame/state/common/userActions';
import { phoneOS } from '@tavreno/common/platform/platform';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { trackEvent } from '../../../shared/analytics';
import { hideLoader, showErrorMessage, showLoader } from '../../../shared/generalActions';
import { loginHeader } from '../../../shared/loginHeader';
import { Analytics } from '../../../shared/sellerEvents';
import { sellerRequest } from '../../../shared/state/sellerRequest';
import { leadUrls } from '../../leadUrls';
import {
  emailLead,
  emailLeadsSuccess,
  updateEmail,
  updateEmailSuccess,
  type EmailLeadsRequest,
} from './emailLeadsActions';

const { EVENT_ACTION, EVENT_CATEGORY, EVENT_LABEL } = Analytics;
const NO_CONTENT = 204;

/**
 * Copies the action and marks the copy, so the reducer can tell a failure from a success of the
 * same type.
 */
const failed = <Action extends object>(action: Action) => ({ ...action, error: true });

/**
 * The request carries seconds as a text, while Date wants milliseconds: "60" becomes 60000. The
 * result is in the device's time zone.
 */
const momentOf = (seconds: string): string => new Date(Number(seconds) * 1000).toLocaleString('en-IN');

const tellOfMail = ({ service_types, start_time, end_time }: EmailLeadsRequest): void =>
  trackEvent(EVENT_CATEGORY.LEADS, EVENT_ACTION.EMAIL_LEADS, {
    ...EVENT_LABEL.emailLeadsCompleteLabel,
    service_types,
    date_range: [start_time, end_time].map(momentOf).join(' - '),
  });

const mailEpic = sellerRequest({
  on: emailLead,
  begin: () => showLoader(),
  // The category is renamed to property_category_id for the host. The status is packed in with the
  // response because done has to tell an empty result from a sent mail.
  request: ({ payload: { category_types: property_category_id, project_id, ...asked } }, state, { ajax }) =>
    ajax
      .post(leadUrls.emailLeads(), { ...asked, property_category_id, project_id }, loginHeader(state))
      .pipe(map(({ response, status }) => ({ response: { answer: response, status } }))),
  // A 204 means that the request went well but found no leads. It is still marked as failed, so
  // the status doesn't claim a mail, and no analytics event is sent.
  done: ({ answer, status }, { payload }) => {
    if (status === NO_CONTENT)
      return [failed(emailLeadsSuccess(answer)), showNewToast('No leads found for the selected time period')];
    tellOfMail(payload);
    return [emailLeadsSuccess(answer), showNewToast('Leads will be mailed shortly')];
  },
  failed: (err) => [failed(emailLeadsSuccess(err)), showErrorMessage({ err })],
  ended: () => hideLoader(),
});

const addressEpic = sellerRequest({
  on: updateEmail,
  begin: () => showLoader(),
  request: ({ payload: { emailId, login_auth_token, profile_type } }, _state, { ajax }) =>
    ajax.post(leadUrls.updateEmail(), {
      source: phoneOS(),
      login_auth_token,
      method: 'BROKER_APP',
      user: { profiles_attributes: { profile_details: { email_id: emailId }, profile_type } },
    }),
  // Writing the address into the stored user is what makes later mails use it, since mailOf reads
  // the address from there.
  done: (answer: unknown, { payload: { emailId } }) => {
    trackEvent(EVENT_CATEGORY.PROFILE, EVENT_ACTION.EMAIL_UPDATE, EVENT_LABEL.emailUpdateLabel);
    return [updateEmailSuccess(answer), updateMailInStore({ emailId })];
  },
  failed: (err) => [failed(updateEmailSuccess(err)), showErrorMessage({ err })],
  ended: () => hideLoader(),
});

export const emailLeadsEpic = [mailEpic, addressEpic];
