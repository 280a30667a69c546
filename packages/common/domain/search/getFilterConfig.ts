import { SERVICE_TYPE } from '../../shared/constants/vocabulary';
import {
  BUY_FILTER_CONFIG,
  FLATMATE_FILTER_CONFIG,
  PG_FILTER_CONFIG,
  RENT_FILTER_CONFIG,
  type FilterConfig,
} from './filterDefinitions';
import type { FilterParams, FilterSecondaryKeys } from './FilterParams';

/** The filter definitions of a service. Flatmates go before it. */
export const getFilterConfig = (serviceName?: string | null, isFlatmates = false): FilterConfig => {
  if (isFlatmates) return FLATMATE_FILTER_CONFIG;
  if (serviceName === SERVICE_TYPE.BUY_LC) return BUY_FILTER_CONFIG;
  return serviceName === SERVICE_TYPE.RENT_LC ? RENT_FILTER_CONFIG : PG_FILTER_CONFIG;
};

/** The filters of a search that has just begun. State is never changed in place, so they may share their lists. */
export const freshFilters = (serviceName?: string | null, isFlatmates = false): FilterParams => ({
  ...getFilterConfig(serviceName, isFlatmates).initialState,
});

export const firstPageKeys = (serviceName?: string | null, isFlatmates = false): FilterSecondaryKeys => ({
  ...getFilterConfig(serviceName, isFlatmates).initialState.secondaryKeys,
});
