import type { FilterParams } from '@tavreno/common/domain/search/FilterParams';
import { firstPageKeys, freshFilters } from '@tavreno/common/domain/search/getFilterConfig';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { DEFAULT_SERVICE_NAME } from './planServices';

/** A search of earlier as one of now: it asks for the first page of all that it doesn't exclude. */
export const recentSearchDataPolyMapper = (search: unknown): FilterParams & { serviceName: string } => {
  const told = fieldsOf(search) as FilterParams;
  const serviceName = textOf(told.serviceName) || DEFAULT_SERVICE_NAME;
  return {
    ...freshFilters(serviceName, told.isFlatmates),
    ...told,
    serviceName,
    secondaryKeys: firstPageKeys(serviceName, told.isFlatmates),
  };
};
