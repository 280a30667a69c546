/*
 * Builds the addresses that the property form calls. Each entry is a function, so host, platform
 * and query are worked out at the time of the call. Most go through a helper that adds who is
 * asking, while others call getAPIUrl directly and add just the parameters they name.
 */
import { PLACE_URLS, queryOf } from '@tavreno/common/domain/places/placeUrls';
import { phoneOS } from '@tavreno/common/platform/platform';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { getAPIUrl } from '../../shared/sellerHosts';

type Query = Parameters<typeof queryOf>[0];

/** Who asks. */
export const API_PARAM_CONFIG = { source_name: SELLER_CONSTANTS.SOURCE_NAME, platform: 'mobile' } as const;

/**
 * The caller's query is spread last, so it can replace source_name or platform.
 */
const asked = (service: Parameters<typeof getAPIUrl>[0], path: string, query: Query = {}): string =>
  getAPIUrl(service, path) + queryOf({ ...API_PARAM_CONFIG, ...query });

/** Where the form for a property asks. */
export const uploadUrls = {
  propertyTypes: () => getAPIUrl('flat', 'property-types/categories'),
  featureMappings: () => getAPIUrl('flat', 'property-types/feature-mappings'),
  amenities: () => getAPIUrl('flat', 'amenities'),
  ownerConfig: () => getAPIUrl('supply', 'owner-config'),
  // A short_name in the caller's query wins over this default.
  buildingSearch: (query: Query) => asked('regions', 'building-suggest', { short_name: true, ...query }),
  locationSuggest: (query: Query) => asked('regions', 'location-suggest', query),
  sublocalities: (query: Query) => asked('regions', 'polygon/sublocalities', query),
  sublocalitiesAndLandmarks: (query: Query) => asked('regions', 'landmark-suggest', query),
  buyerCount: (query: Query) => getAPIUrl('leads', 'buyer-count') + queryOf(query),
  costEstimation: () => asked('flat', 'cost-estimation'),
  addressAt: PLACE_URLS.getAddressFromLatLong,
  cityCentre: PLACE_URLS.getCityLatLong,
  // The uuid is encoded because it becomes part of the path: a slash in it would otherwise start a
  // new segment.
  polygon: (uuid: string) => getAPIUrl('regions', `polygon/${encodeURIComponent(uuid)}/details`),
  building: (uuids: string) => asked('regions', 'buildings', { uuids }),
  project: (uuid: string) => asked('np', `projects/${encodeURIComponent(uuid)}/details`),
  projectConfig: (projectId: string) => asked('np', 'project-config', { projectId }),
  listingCap: () =>
    getAPIUrl('flat', 'listing-cap') +
    queryOf({ include_slots: false, platform: phoneOS(), source_name: SELLER_CONSTANTS.SOURCE_NAME }),
  // The platform has a prefix here that listingCap doesn't use: for a phoneOS of android it is
  // app-android there, and plain android for the cap.
  creation: () =>
    getAPIUrl('flat', 'flats') +
    queryOf({
      source_name: SELLER_CONSTANTS.SOURCE_NAME,
      platform: `app-${phoneOS()}`,
      newSelfUpload: true,
    }),
  sharing: () => getAPIUrl('flat', 'flats/share-with-agents'),
  drafts: () => getAPIUrl('leads', 'owner-drafts'),
} as const;
