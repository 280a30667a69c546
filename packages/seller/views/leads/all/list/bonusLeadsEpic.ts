/*
 * Turns a fetchSuggestedLeadsRevamp action into a request with the seller's profile uuid and
 * stores the parsed answer, from which getAllLeadRows later draws its bonus rows.
 */
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { sellerRequest } from '../../../shared/state/sellerRequest';
import { UserSelectors } from '../../../shared/UserSelectors';
import { fetchSuggestedLeadsRevamp, saveSuggestedLeadsRevamp } from '../../leadActions';
import { leadUrls } from '../../leadUrls';
import { parseSuggestedLeadsRevamp } from '../../suggested/parseSuggestedLeads';

/** Bonus leads for the list of all services. Without them it is as good. */
export const bonusLeadsEpic = sellerRequest({
  on: fetchSuggestedLeadsRevamp,
  overlap: 'latest',
  request: (_action, state, { ajax }) =>
    ajax.get(leadUrls.getSuggestedLeadV1(UserSelectors.getProfileUuid(state) ?? '')),
  // An empty answer yields no action, so bonus leads stored earlier stay as they are.
  done: (answer: unknown) =>
    isEmpty(answer) ? [] : saveSuggestedLeadsRevamp(parseSuggestedLeadsRevamp(fieldsOf(answer).data)),
});
