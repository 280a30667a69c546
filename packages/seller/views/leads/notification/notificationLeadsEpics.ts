/*
 * Fetches the leads whose ids the store holds and puts them there. Both outcomes empty the ids, so
 * a later fetch sends nothing until they are set again.
 */
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import { fieldsOf, recordsOf } from '@tavreno/common/shared/utilities/answerFields';
import { loginHeader } from '../../shared/loginHeader';
import { sellerRequest } from '../../shared/state/sellerRequest';
import { UserSelectors } from '../../shared/UserSelectors';
import { leadUrls } from '../leadUrls';
import {
  addNotificationLeads,
  fetchNotificationLeads,
  notificationLeadsFailed,
  resetNotificationLeadIds,
} from './notificationLeads';

const readNotificationLeads = sellerRequest({
  on: fetchNotificationLeads,
  // Whoever opens the next push wants to see that one.
  overlap: 'latest',
  request: ({ payload: { service } }, state, { ajax }) => {
    const { uniqueLeadUserIds: ids } = state.notificationLeads;
    // Without ids or a login token there is no request.
    if (!ids.length || !UserSelectors.getLoginAuthToken(state)) return undefined;
    // The ids travel as one value: 11 and 12 become 11,12.
    const query = queryOf({ service_type: service, lead_demand_user_id: ids.join(',') });
    return ajax.get(leadUrls.fetchLeads() + query, loginHeader(state));
  },
  // A missing data or leads field is read through fieldsOf and recordsOf rather than directly.
  done: (answer: unknown) => [
    resetNotificationLeadIds(),
    addNotificationLeads({ leads: recordsOf(fieldsOf(fieldsOf(answer).data).leads) }),
  ],
  failed: () => [resetNotificationLeadIds(), notificationLeadsFailed()],
});

export const notificationLeadsEpics = [readNotificationLeads];
