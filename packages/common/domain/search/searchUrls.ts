/*
 * Builds the address tables of the five kinds of search and picks one of them. Rows of host, path
 * and version go through getServiceUrl while the module loads, so what they leave behind are
 * finished strings that no longer follow a change of host. In TABLES the addresses of a service
 * lie over the shared ones, and getServiceUrlTable chooses by a name or by a record with flags.
 */
import { getServiceUrl, SERVICE, type ServiceName } from '../../frame/network/serviceHosts';
import { SERVICE_TYPE } from '../../shared/constants/vocabulary';
import type { SearchedService } from '../places/placeActions';
import { PLACE_URLS } from '../places/placeUrls';
import { getServiceName } from './getServiceName';

/** Rows of host, path and version, as the addresses that they give. */
const addresses = <Name extends string>(
  rows: Readonly<Record<Name, readonly [ServiceName, path: string, version: string]>>,
): Readonly<Record<Name, string>> =>
  Object.fromEntries(
    Object.entries<readonly [ServiceName, string, string]>(rows).map(([name, row]) => [
      name,
      getServiceUrl(...row),
    ]),
  ) as Record<Name, string>;

/**
 * Several names share an address: filter and projectSearch, getBulkDetails and fetchFavourites,
 * nearby and nearbyTopProjects. A new path or version has to go into both rows if they are to stay
 * alike.
 */
export const BUY_SEARCH_URLS = {
  ...addresses({
    projectDetails: ['np', 'new-projects', 'v7'],
    resaleDetails: ['flat', 'buy', 'v4'],
    filter: ['search', 'buy/index/filter', 'v7'],
    projectSearch: ['search', 'buy/index/filter', 'v7'],
    filterTrelvis: ['trelvis', 'buy/index/filter', 'v7'],
    getBulkDetails: ['trelvis', 'buy/get_bulk_buy_details', 'v3'],
    getHomePageCities: ['np', 'new-projects/cities', 'v1'],
    staticAds: ['trelvis', 'buy/fixed-static-projects', 'v0'],
    fetchFavourites: ['trelvis', 'buy/get_bulk_buy_details', 'v3'],
    searchCount: ['trelvis', 'buy/search-count', 'v7'],
    nearby: ['trelvis', 'buy/index/nearby_top_projects', 'v5'],
    similiar: ['trelvis', 'buy/similar-properties', 'v2'],
    recomended: ['search', 'buy/recommended', 'v0'],
    localitySEO: ['seo', 'buy/footer_info', 'v2'],
    getBrokersList: ['trelvis', 'buy/top-brokers-in-polygon', 'v1'],
    nearbySuggestedSocieties: ['search', 'buy/nearby-locality-related-projects', 'v5'],
    nearbyTopProjects: ['trelvis', 'buy/index/nearby_top_projects', 'v5'],
    fetchNewProjectHookPdp: ['np', 'new-projects/cities/', 'v1'],
    olderPropertiesTZBuy: ['trelvis', 'buy/tavreno-zero/seen-properties', 'v0'],
  }),
  deeplinkSEO: `${SERVICE.tavreno}/data/v1/buy/seo`,
  deeplinkSearch: `${SERVICE.tavreno}/data/v1/buy/search`,
};

/**
 * The two filter entries differ only in their host.
 */
export const PG_SEARCH_URLS = addresses({
  pgDetails: ['flat', 'flat', 'v1'],
  filter: ['search', 'pg/index/filter', 'v0'],
  filterTrelvis: ['trelvis', 'pg/index/filter', 'v0'],
  searchCount: ['trelvis', 'pg/search-count', 'v0'],
  brands: ['advert', 'pg-brands-mapping', 'v0'],
});

/**
 * Here filter and filterV2 differ only in their version, and projectSearch is the same as filter.
 */
export const RENT_SEARCH_URLS = {
  ...addresses({
    rentDetails: ['flat', 'flat', 'v1'],
    filter: ['trelvis', 'rent/index/filter', 'v1'],
    filterV2: ['trelvis', 'rent/index/filter', 'v2'],
    projectSearch: ['trelvis', 'rent/index/filter', 'v1'],
    getBulkDetails: ['trelvis', 'rent/get_bulk_rent_details', 'v0'],
    fetchFavourites: ['trelvis', 'rent/get_bulk_rent_details', 'v0'],
    searchCount: ['trelvis', 'rent/search-count', 'v0'],
    postCallAskFeedback: ['feedback', 'postcall_feedback/ask', 'v1'],
    postFeedback: ['feedback', 'postcall_feedback/create', 'v1'],
    nearby: ['trelvis', 'rent/nearby-flats', 'v1'],
    similiar: ['trelvis', 'rent/similar-properties', 'v2'],
    recomended: ['search', 'rent/recommended', 'v0'],
    localitySEO: ['seo', 'rent/footer_info', 'v2'],
    rentNearbyProperties: ['trelvis', 'rent/nearby_properties', 'v0'],
    getBrokersList: ['trelvis', 'rent/top-brokers-in-polygon', 'v1'],
    nearbySuggestedSocieties: ['search', 'rent/nearby-locality-related-projects', 'v1'],
    staticAds: ['trelvis', 'rent/fixed-static-projects', 'v0'],
    olderPropertiesTZRent: ['trelvis', 'rent/tavreno-zero/seen-properties', 'v0'],
  }),
  /** Only there, whichever hosts a developer has chosen. */
  rentNearbyLocalities: PLACE_URLS.rentNearbyLocalities,
};

export const FLATMATE_SEARCH_URLS = addresses({
  fmDetails: ['mondrel', 'residential/flatmates', 'v0'],
  filter: ['trelvis', 'flatmate/index/filter', 'v0'],
  searchCount: ['trelvis', 'flatmate/search-count', 'v0'],
});

/**
 * The results are under search here, while the other four tables have them under filter, so code
 * that works with any table must handle both names.
 */
export const COMMERCIAL_SEARCH_URLS = {
  ...addresses({
    nearby: ['trelvis', 'commercial/nearby-properties', 'v2'],
    searchCount: ['trelvis', 'commercial/index/search-count', 'v2'],
    search: ['trelvis', 'commercial/index/filter', 'v2'],
  }),
  // Being a function, this asks getServiceUrl again on each call, unlike the rows above, which are
  // worked out once.
  projectDetails: (id: string | number) => getServiceUrl('mondrel', `commercial/${id}`, 'v0'),
  similarProperties: (id: string | number) =>
    getServiceUrl('trelvis', `commercial/similar-properties/${id}`, 'v2'),
  seller: addresses({ boostProperty: ['mondrel', 'commercial/boost', 'v0'] }),
  // The service becomes part of the path; without one it is SERVICE_TYPE.BUY_LC.
  getBrokersList: (service: string = SERVICE_TYPE.BUY_LC) =>
    getServiceUrl('trelvis', `commercial/${service}/top-brokers-in-polygon`, 'v0'),
};

/** What every service asks about places. */
const EVERY_SERVICE = {
  ...PLACE_URLS,
  ...addresses({
    /** Reads a typed search. */
    lumbrisk: ['autosuggest', 'search', 'v1'],
    localitySEO: ['seo', 'buy/footer_info', 'v2'],
  }),
};

/**
 * The order of the spreads matters, as the later one wins. Renting replaces the shared localitySEO
 * with its own, while pg, flatmate and commercial have none and keep the shared one, which has a
 * buying path. The keys must match what getServiceName gives, or the lookup ends at buying.
 */
const TABLES = {
  buy: { ...EVERY_SERVICE, ...BUY_SEARCH_URLS },
  rent: { ...EVERY_SERVICE, ...RENT_SEARCH_URLS },
  pg: { ...EVERY_SERVICE, ...PG_SEARCH_URLS },
  flatmate: { ...EVERY_SERVICE, ...FLATMATE_SEARCH_URLS },
  commercial: { ...EVERY_SERVICE, ...COMMERCIAL_SEARCH_URLS },
};

/**
 * Taken from the tables themselves, so a service added there is known to the types at once.
 */
type Tables = typeof TABLES;
type Searched = SearchedService | string | null;

/** The addresses of a service, told by its name or its record. Without one, those of buying. */
export function getServiceUrlTable<Name extends keyof Tables>(service: Name): Tables[Name];
/**
 * A name known when compiling gives the exact table; any other value gives a union, of which only
 * the shared names can be read without narrowing.
 */
export function getServiceUrlTable(service?: Searched): Tables[keyof Tables];
export function getServiceUrlTable(service?: Searched): Tables[keyof Tables] {
  // A plain name carries no flags, and null or undefined counts as an empty record.
  const { name, isFlatmates, isCommercial } =
    typeof service === 'string' ? { name: service } : ((service ?? {}) as SearchedService);
  // The commercial flag goes first: a record named 'rent' with isCommercial set gets the
  // commercial table, not the one for renting.
  const key = isCommercial ? SERVICE_TYPE.COM_LC : getServiceName(name, isFlatmates);
  // Asks for own keys only, so an inherited name such as 'toString' leads to the buying table, as
  // does any unknown service.
  return Object.hasOwn(TABLES, key ?? '') ? TABLES[key as keyof Tables] : TABLES.buy;
}
