import type { FilterParams } from './FilterParams';
import { serializeFilterParams } from './serializeFilterParams';

/** What a search asks of the back end, whichever page of the answer it is. Two that ask the same give the same. */
export const questionOf = (search: FilterParams): string => {
  const { serviceName, isFlatmates = false, isCommercial = false } = search;
  const asked = Object.entries(serializeFilterParams({ ...search, secondaryKeys: undefined }));
  const inOrder = asked.sort(([one], [other]) => (one < other ? -1 : 1));
  return JSON.stringify([serviceName, isFlatmates, isCommercial, Object.fromEntries(inOrder)]);
};
