/*
 * Fetches the filter options of lead lists and the master list of statuses, and spreads each
 * answer over the store. One options request serves a single service and kind, the other the list
 * of all services. Both share the address and the way of unwrapping the answer, and also pass on
 * lead counts for the team when there are any. The slice in leadOptions keeps the options and
 * statuses.
 */
import {
  updateLeadsCountSubBroker,
  updateLeadsCountSubBrokerRevamp,
} from '@tavreno/common/domain/accounts/subBrokers';
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import { phoneOS } from '@tavreno/common/platform/platform';
import { fieldsOf, numberIn, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { fetchSellerNewProjectListings } from '../../listings/listingActions';
import { listingKey, REVAMP_LIST } from '../../listings/listingKeys';
import { hideLoader, showErrorMessage, showLoader } from '../../shared/generalActions';
import { loginHeader } from '../../shared/loginHeader';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerRequest } from '../../shared/state/sellerRequest';
import {
  fetchLeadsFilters,
  fetchLeadsFiltersRevamp,
  fetchLeadStatusMasterList,
  storeLatestBudgetLimitsLeadsRevamp,
} from '../leadActions';
import { leadUrls } from '../leadUrls';
import { leadCategoryOf } from '../lists/leadLists';
import { leadOptionsCame, setLeadStatusMasterList } from './leadOptions';
import { parseLeadOptions, parseSubBrokerDataLeads } from './parseLeadOptions';
import { parseStatusTagsWithColor } from './parseStatusTagsWithColor';

const { SERVICE_PG, SOURCE_NAME, ERROR_MESSAGE } = SELLER_CONSTANTS;

const optionsUrl = (service: string, category: string | undefined): string =>
  `${leadUrls.fetchLeadsFilters()}${queryOf({
    service_type: service,
    platform: phoneOS(),
    source_name: SOURCE_NAME,
    property_category_id: category,
  })}`;

/** Empty where the seller has no leads. */
const toldIn = (answer: unknown): AnswerFields => fieldsOf(fieldsOf(fieldsOf(answer).data).data);

const optionsEpic = sellerRequest({
  on: fetchLeadsFilters,
  overlap: 'latest',
  // Keyed by list, so that the latest request counts within its own list and one for rent needn't
  // displace one for buy.
  key: ({ payload: { service, isCommercial } }) => listingKey(service, isCommercial),
  request: ({ payload: { service, isCommercial = false } }, state, { ajax }) =>
    ajax.get(
      optionsUrl(service, service === SERVICE_PG ? undefined : leadCategoryOf(isCommercial)),
      loginHeader(state),
    ),
  // Lead counts are worked out from the answer and the sub-brokers already in the store for this
  // service. An empty result is not sent on, so it can't overwrite them. Project listings are
  // asked for only when a commercial answer has something in it.
  done: (answer: unknown, { payload: { service, isCommercial = false } }, { subBrokers }) => {
    const told = toldIn(answer);
    const team = parseSubBrokerDataLeads(told.sellers_lead_count, subBrokers.leads[service]);
    return [
      leadOptionsCame({ key: listingKey(service, isCommercial), options: parseLeadOptions(told) }),
      ...(isEmpty(team) ? [] : [updateLeadsCountSubBroker({ subBrokersData: team, service })]),
      ...(isCommercial && !isEmpty(told) ? [fetchSellerNewProjectListings({ isCommercial })] : []),
    ];
  },
  failed: (err) => showErrorMessage({ err }),
});

const revampOptionsEpic = sellerRequest({
  on: fetchLeadsFiltersRevamp,
  overlap: 'latest',
  // Paired with ended below, which hides the loader again; the options request above shows none.
  begin: () => showLoader(),
  request: ({ payload: { service, propertyCategoryId } }, state, { ajax }) =>
    ajax.get(optionsUrl(service, propertyCategoryId), loginHeader(state)),
  done: (answer: unknown, _action, { subBrokers }) => {
    const told = toldIn(answer);
    // Both limits must be numbers to be stored. A minimum of 0 counts, since the check is for
    // undefined: 0 and 500 are stored, but 0 with no maximum is not.
    const [minPrice, maxPrice] = [numberIn(told.min_price), numberIn(told.max_price)];
    const team = parseSubBrokerDataLeads(told.sellers_lead_count, subBrokers.leads.buy);
    return [
      leadOptionsCame({ key: REVAMP_LIST, options: parseLeadOptions(told) }),
      ...(isEmpty(team) ? [] : [updateLeadsCountSubBrokerRevamp({ subBrokersData: team })]),
      ...(minPrice === undefined || maxPrice === undefined
        ? []
        : [storeLatestBudgetLimitsLeadsRevamp({ minPrice, maxPrice })]),
    ];
  },
  failed: () => showErrorMessage({ errorMessage: ERROR_MESSAGE }),
  ended: () => hideLoader(),
});

const statusesEpic = sellerRequest({
  on: fetchLeadStatusMasterList,
  overlap: 'latest',
  request: (_action, state, { ajax }) =>
    ajax.get(leadUrls.fetchLeadStatus(), { ...loginHeader(state), include_inactive: 'true' }),
  // An empty answer gives no action, which leaves the statuses in the store as they are.
  done: (answer: unknown) =>
    isEmpty(answer)
      ? undefined
      : setLeadStatusMasterList(parseStatusTagsWithColor(fieldsOf(fieldsOf(answer).data).statuses)),
});

export const leadOptionsEpics = [optionsEpic, revampOptionsEpic, statusesEpic];
