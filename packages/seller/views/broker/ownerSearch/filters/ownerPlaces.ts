import { getCityByUuid, type CityRecord } from '@tavreno/common/domain/cities/cityRecords';
import type { FilterParams, LocationEntity } from '@tavreno/common/domain/search/FilterParams';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import type { SellerState } from '../../../shared/state/SellerState';
import { setBrokerOwnerFilterData } from '../../brokerOwnerActions';
import { getOwnerSearchFilters, getSelectedCity } from '../../brokerOwnerSubscription';

type Change = (dispatch: Dispatch<SellerState>, getState: () => SellerState) => void;

/** Owners are looked for in these localities from now on. */
export const moveToPlaces =
  (base: readonly LocationEntity[]): Change =>
  (dispatch, getState) => {
    dispatch(setBrokerOwnerFilterData({ filterParams: { ...getOwnerSearchFilters(getState()), base } }));
  };

/** The search goes to another city, and leaves the localities of the last one. */
export const moveToCity =
  (selectedCity: CityRecord): Change =>
  (dispatch, getState) => {
    const filters = getOwnerSearchFilters(getState());
    if (filters.city_uuid === selectedCity.uuid) return;
    const filterParams = { ...filters, city_uuid: selectedCity.uuid, base: [] };
    dispatch(setBrokerOwnerFilterData({ selectedCity, filterParams }));
  };

/** The city of a search. It has a name once the cities are known. */
export const getSearchedCity = (state: SellerState, filters: FilterParams): CityRecord | undefined => {
  const selected = getSelectedCity(state);
  return selected.uuid === filters.city_uuid && selected.name
    ? selected
    : getCityByUuid(state.citySelect, filters, filters.city_uuid);
};
