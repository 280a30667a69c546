/*
 * Keeps the paged list of homes that a search among owners finds, in the `ownerHomes` part of the
 * seller state. Each request is built from the filters, the page number, the broker's slot and,
 * after the first page, the keys stored from the answer before. The answer is checked and cut into
 * a page, and `done` hands its keys to the store, so a later page depends on that step having run.
 */
import { recordsIn } from '@tavreno/common/domain/listings/listingFields';
import { parseListResponse, type ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import type { FilterParams, FilterSecondaryKeys } from '@tavreno/common/domain/search/FilterParams';
import { firstPageKeys } from '@tavreno/common/domain/search/getFilterConfig';
import { questionOf } from '@tavreno/common/domain/search/questionOf';
import {
  createPagedList,
  type Page,
  type PagedList,
  type PagedLists,
} from '@tavreno/common/frame/network/createPagedList';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { fieldsOf, numberIn } from '@tavreno/common/shared/utilities/answerFields';
import { getAPIUrl } from '../../shared/sellerHosts';
import type { SellerState } from '../../shared/state/SellerState';
import { keepOwnerSearchKeys } from '../brokerOwnerActions';
import { getOwnerSearchFilters, getSlotData, isExclusive } from '../brokerOwnerSubscription';
import { getBrokerSubscriptionParams, getServiceKeyObj } from './ownerSearchQuery';

type Lists = PagedLists<ListingHit, FilterParams>;

interface HomesPage extends Page<ListingHit> {
  keys: FilterSecondaryKeys;
}

/**
 * A missing service counts as buy, which is asked at `v7`; any other service is asked at `v1`.
 */
const homesAddress = (service: string = SERVICE_TYPE.BUY_LC): string =>
  getAPIUrl('trelvis', `${service}/index/filter`, service === SERVICE_TYPE.BUY_LC ? 'v7' : 'v1');

/** Some services wrap what they tell. */
export const toldIn = (answer: unknown): unknown => fieldsOf(answer).data ?? answer;

const lists = createPagedList({
  name: 'OWNER_HOMES',
  idOf: ({ id }: ListingHit) => id,
  select: (state: SellerState): Lists => state.ownerHomes,
  request: (filters: FilterParams, page, state, { ajax }) => {
    const { keysObj } = state.brokerOwnerSubscription;
    // Later spreads win. Page 1 goes out with the first-page keys alone, so `keysObj` left by an
    // earlier search can't steer it; page 2 lays the stored keys over them and sets `p` to 2.
    const secondaryKeys = { ...firstPageKeys(filters.serviceName), ...(page > 1 && keysObj), p: page };
    const exclusive = isExclusive(getSlotData(state));
    return ajax.get<unknown>(
      getBrokerSubscriptionParams(
        homesAddress(filters.serviceName),
        { ...filters, secondaryKeys },
        exclusive,
      ),
    );
  },
  parse: (answer: unknown, { filter: { serviceName } }): HomesPage => {
    const told = toldIn(answer);
    const { hits } = fieldsOf(told);
    // Whatever isn't an answer to a search must not look as if no home was found.
    if (!Array.isArray(hits)) throw new Error('The answer tells of no search');
    const { hits: items, is_last_page: isLast, total } = parseListResponse(told);
    // `received` is counted from the raw `hits`, so it doesn't depend on what parsing makes of
    // them in `items`.
    return {
      items,
      received: recordsIn(hits).length,
      total: numberIn(total),
      isLast,
      keys: getServiceKeyObj(told, serviceName),
    };
  },
  done: ({ keys }: HomesPage) => keepOwnerSearchKeys(keys),
});

/** What a broker's search has found among owners. It is opened with the filters, and asked again when they change. */
export const ownerHomes: Slice<Lists> = { reducer: lists.reducer, onSignOut: 'clear' };
export const ownerHomesEpic = lists.epic;
export const ownerHomesActions = lists.actions;

export const getOwnerHomes = (state: SellerState): PagedList<ListingHit, FilterParams> =>
  lists.getList(state);

/** Whether the homes are still those of the search. */
export const areHomesOfSearch = (state: SellerState): boolean => {
  const { filter } = getOwnerHomes(state);
  // A list that holds no filter answers false. Otherwise the two searches are compared by what
  // they ask, so equal filters in different objects still match.
  return filter !== undefined && questionOf(filter) === questionOf(getOwnerSearchFilters(state));
};
