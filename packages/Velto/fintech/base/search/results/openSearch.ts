import { getCityByUuid, type CityRecord } from '@tavreno/common/domain/cities/cityRecords';
import { getPopularCities } from '@tavreno/common/domain/cities/popularCities';
import { serviceKey } from '@tavreno/common/domain/places/placeKinds';
import type { FilterParams } from '@tavreno/common/domain/search/FilterParams';
import { switchService } from '@tavreno/common/domain/search/searchActions';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import type { SuiteState } from '../../shared/state/SuiteState';
import { changeFilter } from '../filters/filterActions';
import { searchIn, searchInCity } from '../pickers/searchChoices';
import { serviceOfSearch } from './rememberSearch';

/** The city of an earlier search. Until the cities have come, some have no name. */
export const cityOfSearch = (
  { citySelect }: Pick<SuiteState, 'citySelect'>,
  search: FilterParams,
): CityRecord => {
  const uuid = search.city_uuid ?? undefined;
  return (
    getCityByUuid(citySelect, { serviceName: serviceKey(serviceOfSearch(search)) }, uuid) ??
    getPopularCities().find((city) => city.uuid === uuid) ?? { uuid }
  );
};

/** The search becomes an earlier one again: its service, its city, its places and its filters. */
export const openSearch =
  (search: FilterParams) =>
  (dispatch: Dispatch<SuiteState>, getState: () => SuiteState): void => {
    const { name = SERVICE_TYPE.BUY_LC, ...kind } = serviceOfSearch(search);
    const city = cityOfSearch(getState(), search);
    dispatch(switchService({ service: name, ...kind }));
    dispatch(changeFilter({ filters: search }));
    // Places come last: whoever takes back a filter keeps them.
    searchInCity(city).forEach((action) => dispatch(action));
    searchIn(search.base ?? [], { ...kind, name, isPlotSelected: false }, city).forEach((action) =>
      dispatch(action),
    );
  };
