import type { FilterParams } from './FilterParams';
import { freshFilters } from './getFilterConfig';
import { questionOf } from './questionOf';

/** Whether neither a place nor a filter was found in a typed text: "asdf". */
export const readsNothing = ({ city_uuid: _city, base, ...found }: FilterParams, service?: string): boolean =>
  !base?.length && questionOf(found) === questionOf(freshFilters(service));
