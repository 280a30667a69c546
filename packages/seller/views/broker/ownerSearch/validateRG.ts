import type { FilterParams } from '@tavreno/common/domain/search/FilterParams';

/** What a search among owners can't do without, and still lacks. */
export const missingPlaces = ({ city_uuid: city, base = [] }: FilterParams) => ({
  cityValidation: !city,
  localityValidation: base.length === 0,
});

/** Whether the search can't start yet. */
export const validateRG = (filters: FilterParams): boolean =>
  Object.values(missingPlaces(filters)).includes(true);
