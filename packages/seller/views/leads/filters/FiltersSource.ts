import type { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

/** Whose filter is edited. */
export type FiltersSource =
  typeof SELLER_CONSTANTS.FILTERS_SOURCE_LEADS | typeof SELLER_CONSTANTS.FILTERS_SOURCE_LISTINGS;
