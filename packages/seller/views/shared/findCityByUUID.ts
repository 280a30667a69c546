import { listOfCities } from '@tavreno/common/domain/cities/cityRecords';

/** The name of one of the cities in which a seller sells. */
export const findCityByUUID = (operatingCities: unknown, cityUuid: string | undefined): string =>
  listOfCities(operatingCities).find(
    ({ uuid, city_uuid: other }) => Boolean(cityUuid) && [uuid, other].includes(cityUuid),
  )?.name ?? '';
