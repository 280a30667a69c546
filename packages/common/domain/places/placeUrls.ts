import { getServiceUrl } from '../../frame/network/serviceHosts';
import { productionHost } from '../../shared/utilities/productionHost';

/** Where a service's places are asked for; the query follows. */
export interface PlaceUrls {
  searchSuggest: string;
  getRegionsNearMe: string;
  popularLocalities: string;
  rentNearbyLocalities: string;
  nearbyLocalities(uuid: string): string;
  getCityLatLong(uuid: string): string;
  getAddressFromLatLong(latitude: number, longitude: number): string;
}

/** How often, and after how many milliseconds, a request for places is tried again. */
export const AGAIN = { times: 3, delay: 500 } as const;

/** The same for every kind of search. */
export const PLACE_URLS: PlaceUrls = {
  searchSuggest: getServiceUrl('autosuggest', 'suggest'),
  getRegionsNearMe: getServiceUrl('regions', 'polygon/near-me'),
  popularLocalities: getServiceUrl('regions', 'polygon/popular-localities'),
  rentNearbyLocalities: `${productionHost('data')}/nearby_locality/rent`,
  nearbyLocalities: (uuid) =>
    getServiceUrl('regions', `polygon/${encodeURIComponent(uuid)}/nearby-localities`),
  getCityLatLong: (uuid) => getServiceUrl('regions', `polygon/${encodeURIComponent(uuid)}/lat-long`),
  getAddressFromLatLong: (latitude, longitude) =>
    getServiceUrl('regions', `polygon/address?lat=${latitude}&lng=${longitude}`),
};

export const cityListUrl = (): string => getServiceUrl('regions', 'polygon/top/cities/list', 'v2');

/** A query, with what people typed escaped. */
export const queryOf = (fields: Readonly<Record<string, string | number | boolean | undefined>>): string => {
  const pairs = Object.entries(fields).flatMap(([name, value]) =>
    value === undefined ? [] : `${name}=${encodeURIComponent(value)}`,
  );
  return `?${pairs.join('&')}`;
};
