/*
 * Decides whether a search becomes a new entry among the recent ones or replaces the latest.
 * Service and place make a search distinct; other filters only refine it.
 */
import type { SearchedService } from '@tavreno/common/domain/places/placeActions';
import { isPlotSearch } from '@tavreno/common/domain/search/filters/filterSets';
import type { FilterParams } from '@tavreno/common/domain/search/FilterParams';
import { getServiceName } from '@tavreno/common/domain/search/getServiceName';
import { changeLastSearchFilter } from '@tavreno/common/domain/search/searchActions';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import type { SuiteState } from '../../shared/state/SuiteState';
import { setRecentSearch } from '../filters/filterThunks';
import { isSameService } from './SERVICES';

/**
 * Order counts: Baner then Wakad differs from Wakad then Baner. A place without a uuid is told by
 * its id.
 */
const placeOf = ({ city_uuid: city, base = [] }: FilterParams): string =>
  JSON.stringify([city, base.map(({ uuid, id }) => uuid ?? id)]);

/** What a search was for, as it can be chosen. */
export const serviceOfSearch = (search: FilterParams): SearchedService => {
  // Commercial wins over plots, so the result never has both flags, as in SERVICES.
  const { serviceName: name, isFlatmates, isCommercial } = search;
  return { name, isFlatmates, isCommercial, isPlotSelected: !isCommercial && isPlotSearch(search) };
};

/** A search that was only narrowed down takes the place of the last one. */
export const rememberSearch =
  (filters: FilterParams) =>
  (dispatch: Dispatch<SuiteState>, getState: () => SuiteState): void => {
    const { serviceName = SERVICE_TYPE.BUY_LC, isFlatmates } = filters;
    // Only the first entry is compared. An empty or missing list leaves last undefined, and the
    // search is then added as new.
    const [last] = getState().recentSearches.list ?? [];
    const isNarrowed =
      last &&
      isSameService(serviceOfSearch(last), serviceOfSearch(filters)) &&
      placeOf(last) === placeOf(filters);
    if (isNarrowed)
      dispatch(
        changeLastSearchFilter({
          changedFilters: filters,
          service: getServiceName(serviceName, isFlatmates),
        }),
      );
    else dispatch(setRecentSearch({ filterParams: filters, service: serviceName, isFlatmates }));
  };
