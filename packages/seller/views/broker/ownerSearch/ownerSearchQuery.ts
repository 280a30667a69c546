import type { FilterParams, FilterSecondaryKeys } from '@tavreno/common/domain/search/FilterParams';
import {
  getSerialized,
  serializeFilterParams,
  type SearchQuery,
} from '@tavreno/common/domain/search/serializeFilterParams';
import { gaId } from '@tavreno/common/frame/network/gaId';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { getPreviousDate } from '@tavreno/common/shared/dates/buildDates';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';

/** Homes of owners who let brokers call them, and whom not too many have called yet. */
const OWNERS = { contact_person_id: 2, show_to_brokers: true, owner_contact_cap_exceeded: false };

/** Until when a home must have come in: brokers see it a day after it has, or two. */
export const yesterdayInSeconds = (exclusive = true): number => {
  const yesterday = getPreviousDate();
  return (exclusive ? yesterday : getPreviousDate(yesterday)) / 1000;
};

const ownersQuery = (params: FilterParams, exclusive: boolean): SearchQuery => ({
  // Whoever picks a locality doesn't mean those around it.
  ...serializeFilterParams({ ...params, radius: undefined }),
  ...OWNERS,
  max_date_added_in_seconds: yesterdayInSeconds(exclusive),
});

/** Where the homes of a search among owners are. */
export const getBrokerSubscriptionParams = (base = '', params: FilterParams = {}, exclusive = true): string =>
  base + getSerialized({ ...ownersQuery(params, exclusive), ga_id: gaId(), only_paid_projects: true });

/** Where they are counted. */
export const ownerCountAddress = (base: string, params: FilterParams, exclusive: boolean): string =>
  base + getSerialized(ownersQuery({ ...params, secondaryKeys: undefined }, exclusive));

const BUY_KEYS = ['cursor', 'np_offset', 'resale_offset', 'np_total_count', 'resale_total_count'];
const OTHER_KEYS = ['cursor', 'algo_type', 'algo_profile', 'exclude_ids'];

/** What the next page has to say again. */
export const getServiceKeyObj = (answer: unknown, service: string | undefined): FilterSecondaryKeys => {
  const told = fieldsOf(answer);
  const isBuy = service === SERVICE_TYPE.BUY_LC;
  return {
    ...Object.fromEntries((isBuy ? BUY_KEYS : OTHER_KEYS).map((key) => [key, told[key]])),
    ...(!isBuy && { results_per_page: 10 }),
  };
};
