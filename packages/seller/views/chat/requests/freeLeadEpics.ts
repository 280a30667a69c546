/*
 * Asks the chat incentive service whether a seller may have a free lead, and claims one. Both
 * requests address the seller's own profile through incentiveUrl and send chatServiceHeaders.
 * Their answers end in the chatExtras setters, their failures in an error message.
 */
import { fieldsOf, recordsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { showErrorMessage } from '../../shared/generalActions';
import { getAPIUrl } from '../../shared/sellerHosts';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { setFreeLeadEligibility, setFreeLeadType } from '../chatExtras';
import { fetchChatIncentiveEligibility, fetchChatIncentiveLead } from '../freeLeadActions';
import { chatServiceHeaders } from './sessionEpics';

const TWICE = { times: 2, delay: 0 };

const incentiveUrl = (state: SellerState, path: string): string =>
  getAPIUrl(
    'leads',
    `chat-incentives/${encodeURIComponent(UserSelectors.getProfileUuid(state) ?? '')}/${path}`,
  );

const fetchEligibility = sellerRequest({
  on: fetchChatIncentiveEligibility,
  retry: TWICE,
  request: (_action, state, { ajax }) =>
    ajax.get(incentiveUrl(state, 'eligibility'), chatServiceHeaders(state)),
  // Strictly true counts: a missing field, or the text "true", leaves the seller not eligible.
  done: (answer) => setFreeLeadEligibility(fieldsOf(answer).eligible === true),
  failed: (err) => showErrorMessage({ err }),
});

const fetchLead = sellerRequest({
  on: fetchChatIncentiveLead,
  // A second press is no second lead.
  overlap: 'first',
  retry: TWICE,
  request: (_action, state, { ajax }) =>
    ajax.post(incentiveUrl(state, 'lead'), undefined, chatServiceHeaders(state)),
  done: (answer) => {
    // An empty answer clears the type, so that one from an earlier lead doesn't stay.
    if (!answer) return setFreeLeadType(undefined);
    // If the list has several leads, the first one's type stands for the claim. With an empty list
    // lead is undefined, hence the optional access.
    const [lead] = recordsOf(fieldsOf(answer).incentive_lead_ids);
    return setFreeLeadType(textOf(lead?.lead_type));
  },
  failed: (err) => showErrorMessage({ err }),
});

export const freeLeadEpics = [fetchEligibility, fetchLead];
