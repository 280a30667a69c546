import type { FilterParams } from '@tavreno/common/domain/search/FilterParams';
import { freshFilters } from '@tavreno/common/domain/search/getFilterConfig';
import { questionOf } from '../filters/filterParams';

/** Whether neither a place nor a filter was found in a typed text: "asdf". */
export const readsNothing = ({ city_uuid: _city, base, ...found }: FilterParams, service?: string): boolean =>
  !base?.length && questionOf(found) === questionOf(freshFilters(service));
