import type { ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import type { SearchedService } from '@tavreno/common/domain/places/placeActions';
import type { FilterParams } from '@tavreno/common/domain/search/FilterParams';
import { getSearchAddress, type SearchSwitches } from '@tavreno/common/domain/search/getSearchAddress';
import { getServiceName } from '@tavreno/common/domain/search/getServiceName';
import { getServiceUrlTable } from '@tavreno/common/domain/search/searchUrls';
import { serializeFilterParams } from '@tavreno/common/domain/search/serializeFilterParams';
import type { PagedLists } from '@tavreno/common/frame/network/createPagedList';
import type { CommonState } from '@tavreno/common/frame/state/common/commonSlice';
import { PROPERTY_TYPE, SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { filtersOf, serviceOfPage, type FilterParamsState } from './filterParams';

/** What a page of results was opened for. */
export interface SerpQuestion {
  serpId: number;
  service: SearchedService;
  filters: FilterParams;
}

/** The part of the suite's state that a search reads. */
export interface FilterState {
  common: CommonState;
  abTesting: object;
  requirmentGathering?: { isGatheringActive?: boolean; selectedCity?: unknown; service?: unknown };
  filterParams: FilterParamsState;
  serpListings: PagedLists<ListingHit, SerpQuestion>;
}

/** The service of a page: what the request says, then what the page was opened for, then what was chosen last. */
export const serviceSearched = (
  { common, filterParams }: FilterState,
  serpId?: number,
  told: SearchedService = {},
): SearchedService => {
  const page = serviceOfPage(filtersOf(filterParams, serpId));
  const { name, isFlatmates, isCommercial } = page.name ? page : common.service;
  return {
    name: told.name ?? name ?? SERVICE_TYPE.BUY_LC,
    isFlatmates: told.isFlatmates ?? isFlatmates,
    isCommercial: told.isCommercial ?? isCommercial,
  };
};

/** Commercial homes to buy and to rent share one address: the type tells them apart. */
const typeOf = ({ name, isCommercial }: SearchedService, { type }: FilterParams): FilterParams['type'] => {
  if (!isCommercial || type) return type;
  return name === SERVICE_TYPE.RENT_LC
    ? PROPERTY_TYPE.COMMERCIAL_RENT_LC
    : PROPERTY_TYPE.COMMERCIAL_RESALE_LC;
};

/** Where the homes of a search are. */
export const searchAddress = (
  { service, filters }: Omit<SerpQuestion, 'serpId'>,
  { abTesting }: Pick<FilterState, 'abTesting'>,
): string =>
  getSearchAddress(
    serializeFilterParams({ ...filters, type: typeOf(service, filters) }),
    getServiceUrlTable(service),
    getServiceName(service.name, service.isFlatmates) ?? SERVICE_TYPE.BUY_LC,
    'homes',
    abTesting as SearchSwitches,
  );
