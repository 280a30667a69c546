/*
 * Counts leads for the tabs, for each quick filter and for a filter still being chosen, and puts
 * the numbers into the store. The totals per service come from a url of their own. The other two
 * ask the list of leads for a page of one and read total_lead_count, so they take the same
 * criteria as the list itself. An empty answer to those two leaves the last number standing.
 */
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import { phoneOS } from '@tavreno/common/platform/platform';
import { PROPERTY_CATEGORY_TYPES } from '@tavreno/common/shared/constants/vocabulary';
import { fieldsOf, numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { getFilters } from '../../listings/filters/filters';
import { defaultValuesLeadsRevamp } from '../../listings/filters/defaultFilters';
import { getLeadsFilterParamsRevamp } from '../../listings/filters/leadQueryBuilders';
import { showErrorMessage } from '../../shared/generalActions';
import { getCommercialLeadsMetaInStore, getLeadsMetaInStore } from '../../shared/home';
import { loginHeader } from '../../shared/loginHeader';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerRequest } from '../../shared/state/sellerRequest';
import { UserSelectors } from '../../shared/UserSelectors';
import {
  fetchCountDateRange,
  fetchLeadCounts,
  fetchLeadCountsForCommercial,
  getCountLeadsWithFilters,
} from '../leadActions';
import { LEADS } from '../LEADS';
import { leadUrls } from '../leadUrls';
import { setCountLeadsWithFilters, storeQuickFilterCount } from './leadCounts';

const { SOURCE_NAME } = SELLER_CONSTANTS;

const countsEpic = sellerRequest({
  on: [fetchLeadCounts, fetchLeadCountsForCommercial],
  overlap: 'latest',
  // Residential and commercial counts have an action each. Keyed by its type, one is not taken for
  // a newer request of the other.
  key: ({ type }) => type,
  request: ({ type }, state, { ajax }) => {
    // Without a login token there is nothing to ask, so no url is built.
    if (!UserSelectors.getLoginAuthToken(state)) return undefined;
    // Only the commercial request names a category; for residential it is left undefined.
    const query = queryOf({
      platform: phoneOS(),
      source_name: SOURCE_NAME,
      property_category_id:
        type === fetchLeadCountsForCommercial.type ? PROPERTY_CATEGORY_TYPES.COMMERCIAL.id : undefined,
    });
    return ajax.get(`${leadUrls.fetchLeadsCounts()}${query}`, loginHeader(state));
  },
  done: (answer: unknown, { type }) => {
    const told = fieldsOf(fieldsOf(answer).data);
    const leadsBuyCount = numberOf(told.total_buy_lead_count);
    const leadsRentCount = numberOf(told.total_rent_lead_count);
    const leadsPgCount = numberOf(told.total_pg_lead_count);
    // Commercial listings have no PGs, so this sum is their total, and PGs are added for
    // residential only. With 3 to buy, 2 to rent and 4 PGs, commercial gives 5 and residential 9.
    const leadsCount = leadsBuyCount + leadsRentCount;
    return type === fetchLeadCountsForCommercial.type
      ? getCommercialLeadsMetaInStore({ commercialsLeadsMeta: { leadsBuyCount, leadsRentCount, leadsCount } })
      : getLeadsMetaInStore({
          leadsMeta: { leadsBuyCount, leadsRentCount, leadsPgCount, leadsCount: leadsCount + leadsPgCount },
        });
  },
  failed: (err) => showErrorMessage({ err }),
});

/** Counts without the leads themselves. */
const countUrl = (service: string, category: string, criteria: string): string =>
  `${leadUrls.fetchLeads()}${queryOf({
    per_page: 1,
    page_number: 1,
    service_type: service,
    property_category_id: category,
  })}${criteria}`;

const countIn = (answer: unknown): number => numberOf(fieldsOf(fieldsOf(answer).data).total_lead_count);

const quickFilterCountsEpic = sellerRequest({
  on: fetchCountDateRange,
  overlap: 'latest',
  // Several quick filters are counted at once, one action for each. The key keeps them apart, so a
  // count for this month doesn't displace the one for today.
  key: ({ payload: { key } }) => key,
  request: ({ payload }, state, { ajax }) => {
    const { key, service, propertyCategoryType, startTime, endTime, propertyId } = payload;
    // Each piece starts with "&" because countUrl puts it behind a query that has already begun.
    // Times of 100 and 200 give "&start_date=100&end_date=200".
    const span = `&start_date=${startTime}&end_date=${endTime}`;
    // The new leads are narrowed by status as well as by time; the other periods go by time alone.
    const onlyNew = key === LEADS.NEW ? '&lead_seller_status_ids=1' : '';
    // Without a listing the count covers all of the seller's leads in the service and category.
    // The id is encoded since it is put into the query by hand: "a b" becomes "a%20b".
    const listing = isEmpty(propertyId) ? '' : `&service_object_id=${encodeURIComponent(propertyId ?? '')}`;
    return ajax.get(
      countUrl(service, propertyCategoryType, `${span}${onlyNew}${listing}`),
      loginHeader(state),
    );
  },
  // The count is stored under the key it was asked with, which is how getQuickFilterCounts hands
  // it out.
  done: (answer: unknown, { payload: { key } }) =>
    isEmpty(answer) ? undefined : storeQuickFilterCount({ count: countIn(answer), key }),
});

const countWithFiltersEpic = sellerRequest({
  on: getCountLeadsWithFilters,
  overlap: 'latest',
  // The filters come with the action and not from the store, since they haven't been applied yet.
  request: ({ payload: { service = '', propertyCategoryType, filters = {} } }, state, { ajax }) => {
    // The same limits as in getAskedAllLeads, with the same fallback, so that the number agrees
    // with what the list would show under these filters.
    const limits = getFilters(state).defaultValuesLeadsRevamp ?? defaultValuesLeadsRevamp;
    const criteria = getLeadsFilterParamsRevamp(filters, propertyCategoryType, limits);
    return ajax.get(countUrl(service, propertyCategoryType, criteria), loginHeader(state));
  },
  done: (answer: unknown) => (isEmpty(answer) ? undefined : setCountLeadsWithFilters(countIn(answer))),
});

export const leadCountsEpics = [countsEpic, quickFilterCountsEpic, countWithFiltersEpic];
