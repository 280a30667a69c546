import { createAction } from '@reduxjs/toolkit';
import type { FilterParams } from './FilterParams';

export interface RecentSearch {
  filterParams: FilterParams;
  service?: string;
  isFlatmates?: boolean;
  isCommercial?: boolean;
  /** The search takes this one's place in the list … */
  recentSearchIndex?: number;
  /** … or was opened from here, and comes to the top. */
  positionFromRecentSearch?: number;
}

export const storeRecentSearch = createAction<RecentSearch>('SET_RECENT_SEARCH');
export const changeLastSearchFilter = createAction<{ changedFilters: FilterParams; service: string }>(
  'CHANGE_LAST_SEARCH_FILTER',
);

export const setSearchCount = createAction<number>('SET_SEARCH_COUNT');
export const fetchSearchCount = createAction('FETCH_SEARCH_COUNT');
export const searchCountFailed = createAction('SEARCH_COUNT_ERR');
export const stopSearchCountLoader = createAction('STOP_SEARCH_COUNT_LOADER');
export const setNearbyCount = createAction<{ response?: readonly { hits?: readonly unknown[] | null }[] }>(
  'NEARBY_COUNT',
);
export const setNearbyFetching = createAction<{ value: boolean }>('SET_NEARBY_FETCHING');

/** A typed search, read in the polygon of a city. */
export const textSearch = createAction<{ query: string; polygonUuid: string }>('TEXT_SEARCH');
export const textSearchResults = createAction<{ searchResult: unknown; city_uuid: string }>(
  'TEXT_SEARCH_RESULTS',
);
export const fetchedTextSearchResults = createAction<
  { status: 'success'; filters: FilterParams } | { status: 'failure'; error: true }
>('FETCHED_TEXT_SEARCH_RESULTS');

/** Another service is searched, with filters of its own. */
export const switchService = createAction<{
  service: string;
  isPlotSelected?: boolean;
  isFlatmates?: boolean;
  isCommercial?: boolean;
  /** The search keeps its filters. */
  onlyUpdateService?: boolean;
}>('SWITCH_SERVICE');
