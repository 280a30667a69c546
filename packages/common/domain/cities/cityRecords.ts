import type { CityState } from '../../frame/state/common/commonReducers';
import { fieldsOf, textOf } from '../../shared/utilities/answerFields';

/** A city to search in. */
export interface CityRecord extends CityState {
  name?: string;
  city_id?: number | string;
  url_name?: string;
  /** Its polygon: the key of filters and pictures. */
  uuid?: string;
  /** What lookups of a place answer with. */
  city_uuid?: string;
}

/** One without a name is none: nobody could choose it. */
export const listOfCities = (value: unknown): CityRecord[] =>
  Array.isArray(value)
    ? value.map((city) => fieldsOf(city) as CityRecord).filter(({ name }) => textOf(name) !== '')
    : [];

/** The cities of one service, the most asked for first. */
export const citiesOf = (citySelect: object | undefined, service: string | undefined): CityRecord[] => {
  const { top_cities: top, other_cities: others } = fieldsOf(fieldsOf(citySelect)[service ?? '']);
  return [...listOfCities(top), ...listOfCities(others)];
};

/** The city that a lookup named, among those of a service. */
export const findCityData = (
  citySelect: object | undefined,
  service: string | undefined,
  cityUuid: unknown,
): CityRecord | undefined =>
  cityUuid ? citiesOf(citySelect, service).find(({ city_uuid: uuid }) => uuid === cityUuid) : undefined;

/** The city of a filter, in the lists of its service. */
export const getCityByUuid = (
  cityList: object | undefined,
  { serviceName }: { serviceName?: string },
  cityUuid: string | null | undefined,
): CityRecord | undefined =>
  cityUuid
    ? citiesOf(cityList, serviceName).find(
        ({ uuid, city_uuid }) => uuid === cityUuid || city_uuid === cityUuid,
      )
    : undefined;
