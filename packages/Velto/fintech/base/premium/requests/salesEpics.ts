/*
 * Passes leads to the sales team, counts the homes a search finds and fetches the orders for the
 * chat. Each request is declared through premiumRequest with the action that starts it and the way
 * repeats are handled. Results leave by two routes: sendLead and countLastSearch return actions
 * for the store, while fetchChatOrders answers through the callback in its action. The lead and
 * the orders carry the login token in their headers; the two counts are sent without it.
 */
import { from, mergeMap } from 'rxjs';
import { getLoginAuthToken } from '@tavreno/common/domain/accounts/UserSelectors';
import { getSearchAddress, type SearchSwitches } from '@tavreno/common/domain/search/getSearchAddress';
import { getServiceName } from '@tavreno/common/domain/search/getServiceName';
import { getServiceUrlTable } from '@tavreno/common/domain/search/searchUrls';
import { serializeFilterParams } from '@tavreno/common/domain/search/serializeFilterParams';
import { getLocalitiesAndPropertyCount } from '@tavreno/common/frame/host/getLocalitiesAndPropertyCount';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import * as Actions from '../premiumPlanActions';
import type { PremiumState } from '../state/PremiumState';
import { recentSearchDataPolyMapper } from '../state/recentSearchDataPolyMapper';
import { premiumRequest } from './premiumRequest';
import { getTPChatOrders, teleCrmLeadUrl } from './premiumUrls';

/** Tells the sales team of somebody, and of what they searched on the host's screens. */
const sendLead = premiumRequest({
  on: Actions.sendLeadToTeleCrm,
  once: true,
  // Without a login token the host isn't asked either, and no request is returned. Otherwise the
  // host's answer has to come first, since it is part of what is posted. It is spread after body,
  // so it wins where both have a key: { a: 1 } and { a: 2 } give { a: 2 }.
  request: ({ payload: { body = {}, priority = 'High' } }, state, { ajax, dispatch }) =>
    getLoginAuthToken(state)
      ? from(getLocalitiesAndPropertyCount(dispatch)).pipe(
          mergeMap((searched) =>
            ajax.post<unknown>(
              teleCrmLeadUrl(priority),
              { ...body, ...searched },
              headersWithAuthToken(state),
            ),
          ),
        )
      : undefined,
  // The time is noted only if the caller wants it and the back end confirms it; "SUCCESS" and
  // "success" both count.
  done: (answer, { payload: { saveTime } }) =>
    saveTime && textOf(fieldsOf(answer).data).toLowerCase() === 'success'
      ? Actions.sendLeadToTeleCrmSuccess(Date.now())
      : undefined,
});

/** The address is the host's. It may lead anywhere, so nobody is told there who asks. */
const countAtAddress = premiumRequest({
  on: Actions.getBulkSearchCount,
  once: true,
  request: ({ payload: { urlParams = '' } }, _state, { ajax }) => ajax<unknown>(urlParams),
});

/**
 * A count belongs to the search asked for last. An older one that came in late would give the
 * wrong number, hence the "latest" overlap.
 */
const countLastSearch = premiumRequest({
  on: Actions.getSearchCountTp,
  overlap: 'latest',
  request: ({ payload: { data, serviceName } }, { abTesting }, { ajax }) => {
    // A serviceName inside data wins over the separate one, because data is spread last. An empty
    // or missing serviceName adds no key.
    const search = recentSearchDataPolyMapper({ ...(serviceName && { serviceName }), ...data });
    const { serviceName: name, isFlatmates, isCommercial } = search;
    return ajax.get<unknown>(
      getSearchAddress(
        serializeFilterParams(search),
        getServiceUrlTable({ name, isFlatmates, isCommercial }),
        getServiceName(name, isFlatmates) ?? name,
        'count',
        abTesting as SearchSwitches,
      ),
    );
  },
  // The total may stand at the top or within data. The top one wins even when it is 0, as only
  // null and undefined are passed over. { data: { total: "42" } } gives 42, and a text that is no
  // number gives 0.
  done: (answer) => {
    const { total, data } = fieldsOf(answer);
    return Actions.setSearchCountTp({ count: Number(total ?? fieldsOf(data).total) || 0, loading: false });
  },
  // A failure has to end the loading too, and counts as nothing found.
  failed: () => Actions.setSearchCountTp({ count: 0, loading: false }),
});

const SLIP = 800;

/** The orders that somebody may need help with. */
const fetchChatOrders = premiumRequest({
  on: Actions.getChatOrdersAction,
  debounce: SLIP,
  request: (_action, state, { ajax }) => ajax.get<unknown>(getTPChatOrders(), headersWithAuthToken(state)),
  // The callback takes an error first: null and the whole answer here, a text and an empty object
  // on failure.
  done: (answer, { payload: { callback } }) => callback?.(null, answer),
  failed: (_error, { payload: { callback } }) => callback?.(otherServicesStrings.somethingWentWrongError, {}),
});

/** The sales team’s leads, and how many homes a search finds. */
export const salesEpics: readonly AppEpic<PremiumState>[] = [
  sendLead,
  countAtAddress,
  countLastSearch,
  fetchChatOrders,
];
