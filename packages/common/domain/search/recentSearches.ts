/*
 * Keeps the last search of each service and a short list of the latest searches that had a place.
 * A stored search is stripped of passing notes, filed under its service and, if it has a place,
 * given to withSearch, which swaps it in, moves it up or puts it in front. Two searches are the
 * same when questionOf gives the same text for both.
 */
import type { Slice } from '../../frame/state/createBundleStore';
import { createImmutableReducer } from '../../frame/state/createImmutableReducer';
import type { FilterParams } from './FilterParams';
import { firstPageKeys } from './getFilterConfig';
import { getServiceName } from './getServiceName';
import { questionOf } from './questionOf';
import { changeLastSearchFilter, storeRecentSearch } from './searchActions';

type ServiceKey = 'buy' | 'rent' | 'pg' | 'flatmate' | 'commercial';

/** The last search of each service, and the latest ones that had a place. */
export type RecentSearchesState = { readonly [Service in ServiceKey]?: FilterParams } & {
  readonly list?: readonly FilterParams[];
};

const MOST = 3;

/**
 * Gives the position of the same search in the list, or -1.
 */
export const isNewSearchExist = (list: readonly FilterParams[], search: FilterParams): number =>
  list.map(questionOf).indexOf(questionOf(search));

/** The first of each kind, as far as the list goes. */
const latest = (list: readonly FilterParams[]): readonly FilterParams[] =>
  list.filter((search, index) => isNewSearchExist(list, search) === index).slice(0, MOST);

const withSearch = (
  list: readonly FilterParams[],
  search: FilterParams,
  replaced: number,
  opened: number,
): readonly FilterParams[] => {
  const known = isNewSearchExist(list, search);
  const updated = list.map((other, index) => (index === replaced ? search : other));
  // A new search takes over the replaced entry or goes in front: [4, 3, 2] with 5 at index 1
  // becomes [4, 5, 2]. The default -1 is in no list.
  if (known < 0) return latest(replaced in list ? updated : [search, ...list]);
  const top = updated[opened] ?? search;
  // A known search moves to the top and its old entry is left out; any double that a replacement
  // made is dropped by latest.
  return latest([top, ...updated.filter((_other, index) => index !== (opened in list ? opened : known))]);
};

export const recentSearches: Slice<RecentSearchesState> = {
  reducer: createImmutableReducer<RecentSearchesState>({}, (on) => {
    on(storeRecentSearch, (state, { filterParams, service = 'buy', isFlatmates, isCommercial, ...from }) => {
      const { beforeChange: _taken, filterCount: _count, ...filters } = filterParams;
      const search: FilterParams = {
        ...filters,
        secondaryKeys: firstPageKeys(service, isFlatmates),
        serviceName: service,
        isCommercial: isCommercial || undefined,
        isFlatmates: isFlatmates || undefined,
      };
      const { recentSearchIndex: replaced = -1, positionFromRecentSearch: opened = -1 } = from;
      const { list = [] } = state;
      return {
        ...state,
        [getServiceName(service, isFlatmates)]: search,
        list: search.base?.length ? withSearch(list, search, replaced, opened) : list,
      };
    });
    // Only the newest entry of the list takes the change. If that makes it equal to an older one,
    // the older one goes.
    on(changeLastSearchFilter, (state, { changedFilters, service }) => {
      const { list = [] } = state;
      const [last, ...older] = list;
      return {
        ...state,
        [service]: { ...state[service as ServiceKey], ...changedFilters },
        list: last ? latest([{ ...last, ...changedFilters }, ...older]) : list,
      };
    });
  }),
  stored: { key: 'recentSearches' },
  onSignOut: 'clear',
};
