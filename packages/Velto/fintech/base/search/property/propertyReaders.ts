/*
 * Reads a home out of the store's details and what the route brought along, and picks from it the
 * fields that analytics takes. Both functions only read, and cope with a home of which little is
 * known.
 */
import { configsOf, recordsIn, wordOf, type Listing } from '@tavreno/common/domain/listings/listingFields';
import { getPropertyKey } from '@tavreno/common/domain/listings/parseListResponse';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import type { DedicatedState } from '../places/dedicated';
import type { PropertyParams } from './propertyRoutes';

type Id = string | number;

interface OpenedHome {
  type?: string;
  id?: Id;
  detail: DedicatedState;
  routeParams?: Partial<PropertyParams>;
  isProjectListing?: boolean;
  projectListingId?: Id;
}

/** What is known of an opened home. With `forceFetch` there is more to ask for. */
export const getPropertyDetails = ({
  type,
  id,
  detail,
  routeParams,
  isProjectListing = false,
  projectListingId,
}: OpenedHome): Listing => {
  // An id of 0 counts as missing, like an empty type.
  if (!type || !id) return {};
  const known = detail[getPropertyKey(type, id, isProjectListing, projectListingId)];
  // The gallery marks a home whose details have come. An empty list is enough.
  if (known?.gallery_images) return known;
  // Stored values win over those from the list, and id and type come last so that neither source
  // can change them.
  return { ...routeParams?.item, ...known, forceFetch: true, id, type };
};

/** What analytics wants to know of a home. */
export const getPropertyData = (details: Listing): Listing => {
  const place = fieldsOf(details.polygon_data);
  // The first configuration gives the price and apartment type; without one the home's own price
  // is used.
  const [config] = configsOf(details);
  return Object.fromEntries(
    Object.entries({
      property_id: details.id,
      property_type: details.type,
      property_name: wordOf(details.name) || wordOf(details.title),
      price: config?.price ?? details.price,
      apartment_type_id: config?.apartment_type_id,
      locality: place.primary_polygon_name,
      locality_id: place.primary_polygon_uuid,
      seller_types: recordsIn(details.sellers_info).map(({ seller_label: label }) => label),
    }).filter(([, value]) => !isEmpty(value)),
  );
};
