/*
 * Turns a choice of city or places into the actions that make it the search. Nothing is dispatched
 * here: the screens send the actions one by one in the order given. Whoever needs both calls
 * `searchInCity` before `searchIn`, since the former empties the places.
 */
import { setSelectedCity } from '@tavreno/common/domain/cities/cityActions';
import type { CityRecord } from '@tavreno/common/domain/cities/cityRecords';
import {
  setCityUuid,
  setHistory,
  setLocality,
  type SearchedService,
} from '@tavreno/common/domain/places/placeActions';
import { serviceKey, showPlotContent } from '@tavreno/common/domain/places/placeKinds';
import { PLOTS } from '@tavreno/common/domain/search/filters/filterSets';
import type { LocationEntity } from '@tavreno/common/domain/search/FilterParams';
import type { UnknownAction } from 'redux';
import { addLocalities, FilterActions } from '../filters/filterActions';

const FIRST_PAGE = 1;

/** The search moves to another city, and leaves the places of the old one behind. */
export const searchInCity = (city: CityRecord, cityChanged = false): readonly UnknownAction[] => [
  addLocalities(FIRST_PAGE, []),
  setSelectedCity(cityChanged ? { ...city, cityChanged } : city),
  setCityUuid({ uuid: city.uuid }),
];

/** The search covers these places, and no others. */
export const searchIn = (
  places: readonly LocationEntity[],
  service: SearchedService,
  city: CityRecord,
): readonly UnknownAction[] => {
  // The last place alone becomes the locality. With no places that action is left out, while the
  // search is still emptied.
  const last = places.at(-1);
  // The history keeps the city with each place, which lets `LocalitySelectScreen` show only recent
  // ones of the current city.
  return [
    addLocalities(FIRST_PAGE, places),
    ...(last ? [setLocality({ ...last })] : []),
    setHistory({
      data: places.map((place) => ({ ...place, city_uuid: city.uuid })),
      service: serviceKey(service),
    }),
    ...(showPlotContent(service.isPlotSelected)
      ? [FilterActions.changePropertyType({ selectedIds: PLOTS })]
      : []),
  ];
};
