import type { SearchedService } from '@tavreno/common/domain/places/placeActions';
import type { FilterParams } from '@tavreno/common/domain/search/FilterParams';
import { storeRecentSearch, type RecentSearch } from '@tavreno/common/domain/search/searchActions';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { changeFilter, pushNewSerp } from './filterActions';
import { filtersOf } from './filterParams';
import type { FilterState } from './filterState';

/** Remembers a search, as a commercial one if that is what is looked for. */
export const setRecentSearch =
  (search: RecentSearch) =>
  (dispatch: Dispatch, getState: () => Pick<FilterState, 'common'>): void => {
    const { isCommercial } = getState().common.service;
    dispatch(storeRecentSearch({ ...search, isCommercial }));
  };

interface ProjectSearch {
  serpId?: number;
  /** By default the one that was chosen. */
  service?: SearchedService;
  /** Filters that take the place of the page's. */
  filterEntities?: FilterParams;
}

/** Opens a page of results on top: the search of another page with some filters changed. */
export const handleRedirectToProjectSerp =
  ({ serpId = 1, service, filterEntities = {} }: ProjectSearch = {}) =>
  (dispatch: Dispatch, getState: () => Pick<FilterState, 'common' | 'filterParams'>): void => {
    const { common, filterParams } = getState();
    const { name, isFlatmates, isCommercial } = service ?? common.service;
    const { beforeChange: _older, ...page } = filtersOf(filterParams, serpId);
    const filters = { ...page, ...filterEntities, serviceName: name, isFlatmates, isCommercial };
    dispatch(pushNewSerp({ serpId, service: name, isFlatmates }));
    dispatch(changeFilter({ filters }));
    dispatch(storeRecentSearch({ filterParams: filters, service: name, isCommercial, isFlatmates }));
  };
