import type { Criteria } from './sellerListingSearch';

/** Its query has the same criteria under names of its own. */
const NAMES: Readonly<Record<string, string>> = {
  propertyTypeId: 'property_type_ids',
  property_type_advanced_filter: 'property_type_ids',
  locality_uuid: 'region_locality_uuid',
  poly: 'region_locality_uuid',
  hasImage: 'listings_with_images',
  status: 'status_ids',
  expiring_soon: 'expiring_soon',
};
const OWN_NAMES: Readonly<Record<string, string>> = {
  seller_profile_uuids: 'profile_uuid',
  'price.min': 'minimum_price',
  'price.max': 'maximum_price',
  'expected_rent.min': 'minimum_price',
  'expected_rent.max': 'maximum_price',
};

const renamed = (query: URLSearchParams, names: Readonly<Record<string, string>>): Criteria =>
  Object.fromEntries(
    [...query]
      .filter(([name, text]) => text !== '' && name in names)
      .map(([name, text]) => [names[name] ?? name, name.includes('.') ? text : text.split(',')]),
  );

/** The commercial search is asked by an address, and tells its services by numbers. */
export const commercialCriteria = (query: URLSearchParams): Criteria => {
  const service = query.get('service_id') ?? query.get('serviceId');
  return {
    ...renamed(query, NAMES),
    ...(service && { service_type: service === '2' ? 'buy' : 'rent' }),
    user_flats: renamed(query, OWN_NAMES),
  };
};
