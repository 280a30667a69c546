import { SERVICE_TYPE } from '../../shared/constants/vocabulary';
import { getSerialized, type SearchQuery } from './serializeFilterParams';

/** The addresses that a search of one service can go to. Not every service has them all. */
export interface SearchAddresses {
  filter?: string;
  /** What the commercial service calls its filter. */
  search?: string;
  filterV2?: string;
  filterTrelvis?: string;
  searchCount?: string;
  projectSearch?: string;
  nearby?: string;
  nearbySuggestedSocieties?: string;
}

/** Experiments that send a service's searches to another address. */
export interface SearchSwitches {
  rentRelevanceV2?: boolean;
  trelvisBuyFilter?: boolean;
  trelvisPGFilter?: boolean;
}

export type SearchMode = 'homes' | 'count' | 'nearby' | 'projects' | 'societies';

const endpointOf = (
  addresses: SearchAddresses,
  service: string,
  mode: SearchMode,
  switches: SearchSwitches,
): string | undefined => {
  const { filterTrelvis } = addresses;
  const isTrelvisBuy = switches.trelvisBuyFilter && service === SERVICE_TYPE.BUY_LC;
  const isTrelvisPG = switches.trelvisPGFilter && service === SERVICE_TYPE.PG_LC;
  if (mode === 'count') return addresses.searchCount;
  if (mode === 'projects') return (isTrelvisBuy ? filterTrelvis : undefined) ?? addresses.projectSearch;
  if (mode === 'societies') return addresses.nearbySuggestedSocieties;
  if (mode === 'nearby') return addresses.nearby;
  if (switches.rentRelevanceV2 && service === SERVICE_TYPE.RENT_LC) return addresses.filterV2;
  return isTrelvisBuy || isTrelvisPG ? filterTrelvis : undefined;
};

/** The whole address of a search. What a service has no address for is asked where it finds its homes. */
export const getSearchAddress = (
  query: SearchQuery,
  addresses: SearchAddresses,
  service: string,
  mode: SearchMode = 'homes',
  switches: SearchSwitches = {},
): string => {
  const endpoint =
    endpointOf(addresses, service, mode, switches) ?? addresses.filter ?? addresses.search ?? '';
  if (mode === 'nearby')
    return endpoint + getSerialized({ ...query, p: 1, cursor: '', nearby_polygons: true });
  return endpoint + getSerialized(query) + (service === SERVICE_TYPE.PG_LC ? '&for_bot=false' : '');
};
