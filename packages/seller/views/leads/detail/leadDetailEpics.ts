/*
 * Fetches a lead's page and the text for sharing homes, and turns loosely typed answers into
 * actions or a plain string. One details answer is split into three actions, which the reducer in
 * leadDetailPage.ts merges under the same lead and service. The share text isn't stored: it goes
 * back to whoever asked for it.
 */
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import { fieldsOf, numberIn, recordsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import type { ListingRecord } from '../../listings/ListingRecord';
import { loginHeader } from '../../shared/loginHeader';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { ListedHome } from '../../shared/widgets/SelectableListingCard';
import { leadUrls } from '../leadUrls';
import { parseLeadsData } from '../parseLeads';
import {
  fetchedLeadDetailPage,
  fetchLeadDetailPage,
  getSMSContent,
  leadDetailPageFailed,
  storeLeadDetailInterestedPropData,
  storeLeadDetailPropertyData,
  type LeadKey,
} from './leadDetailActions';

/**
 * Takes just the two fields it names, so anything else in a payload stays out of the address.
 */
const queryFor = ({ leadDemandUserId, service }: LeadKey, more: object = {}): string =>
  queryOf({ service_type: service, lead_demand_user_id: leadDemandUserId, ...more });

const HOME_TEXTS = [
  'title',
  'apartment_type',
  'formatted_size',
  'locality_name',
  'city_name',
  'cover_photo_url',
] as const satisfies readonly (keyof ListedHome)[];

/** Where none fits there may be no list: the lead is there all the same. */
const homesOf = (rows: unknown): ListingRecord[] =>
  (Array.isArray(rows) ? rows : []).map(fieldsOf).flatMap((row) => {
    // A row without a usable id is dropped. For the others the cleaned id and texts are spread
    // after the row, so they replace the raw values.
    const id = numberIn(row.id);
    const home = { ...row, id, ...Object.fromEntries(HOME_TEXTS.map((name) => [name, textOf(row[name])])) };
    return id === undefined ? [] : [home as unknown as ListingRecord];
  });

const detailsEpic = sellerRequest({
  on: fetchLeadDetailPage,
  overlap: 'latest',
  // Has the same form as keyOf in leadDetailPage.ts, such as 70_rent, so one person's rent and buy
  // pages are told apart.
  key: ({ payload: { leadDemandUserId, service } }) => `${leadDemandUserId}_${service}`,
  request: ({ payload }, state, { ajax }) =>
    ajax.get(`${leadUrls.fetchLeadDetails()}${queryFor(payload)}`, loginHeader(state)),
  // Either flag is enough to block, but it must be exactly true. With no leads, leads[0] is
  // undefined and the answer's own flag decides.
  done: (answer: unknown, { payload: { leadDemandUserId, service } }) => {
    const key = { leadDemandUserId, service };
    const told = fieldsOf(fieldsOf(answer).data);
    const leads = parseLeadsData(recordsOf(told.leads));
    return [
      fetchedLeadDetailPage({
        ...key,
        leads,
        blocked: told.blocked === true || leads[0]?.is_blocked === true,
      }),
      storeLeadDetailPropertyData({ ...key, matchingProperties: homesOf(told.matching_properties) }),
      storeLeadDetailInterestedPropData({
        ...key,
        interestedProperties: homesOf(told.interested_properties),
      }),
    ];
  },
  // A 404 is an answer, not a failure: empty leads say that the lead has gone. Other statuses mark
  // the page as failed, so it can be tried again.
  failed: ({ status }, { payload: { leadDemandUserId, service } }) => {
    const key = { leadDemandUserId, service };
    return status === 404
      ? fetchedLeadDetailPage({ ...key, leads: [], blocked: false })
      : leadDetailPageFailed(key);
  },
});

const shareTextEpic = sellerRequest({
  on: getSMSContent,
  request: ({ payload: { buyerName, flatIds, ...key } }, state, { ajax }) =>
    ajax.get(
      `${leadUrls.fetchShareText()}${queryFor(key, { flat_ids: flatIds, buyer_name: buyerName })}`,
      loginHeader(state),
    ),
  answer: (body: unknown) => textOf(fieldsOf(fieldsOf(body).data).text),
});

export const leadDetailEpics = [detailsEpic, shareTextEpic];
