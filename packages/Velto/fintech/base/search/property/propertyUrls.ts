/*
 * Builds the addresses asked for a home's details, for homes like it, for recommended homes and
 * for its neighbourhood. The first three let serviceOfHome sort the home by its type, then take
 * the base address from the table of that service. In the details addresses the id is part of the
 * path and is escaped first; elsewhere values mostly travel in a query made by queryOf.
 */
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import {
  BUY_SEARCH_URLS,
  COMMERCIAL_SEARCH_URLS,
  FLATMATE_SEARCH_URLS,
  PG_SEARCH_URLS,
  RENT_SEARCH_URLS,
} from '@tavreno/common/domain/search/searchUrls';
import { getServiceUrl } from '@tavreno/common/frame/network/serviceHosts';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import type { DetailsQuestion } from './propertyActions';
import { isProjectType, serviceOfHome } from './serviceOfHome';

type Id = string | number;

const escaped = (id: Id): string => encodeURIComponent(id);

/** Where all is told of a home. */
export const detailsUrl = ({
  type,
  id,
  isComm,
  projectListingId,
  isProjectListing,
}: DetailsQuestion): string => {
  const { name, isFlatmates, isCommercial } = serviceOfHome({ type, isComm });
  // The flags come before the names, because serviceOfHome also gives a commercial home the name
  // of rent or buy, and a flatmate's room the name of rent. Tested later, a room would get the
  // rent address.
  if (isCommercial) return COMMERCIAL_SEARCH_URLS.projectDetails(escaped(id));
  if (isFlatmates) return `${FLATMATE_SEARCH_URLS.fmDetails}/${escaped(id)}`;
  if (name === SERVICE_TYPE.PG_LC) return `${PG_SEARCH_URLS.pgDetails}/${escaped(id)}`;
  if (name === SERVICE_TYPE.RENT_LC) return `${RENT_SEARCH_URLS.rentDetails}/${escaped(id)}`;
  if (!isProjectType(type)) return `${BUY_SEARCH_URLS.resaleDetails}/${escaped(id)}`;
  // A listing id is added only for a project listing that has one; otherwise the address ends with
  // the project's id.
  const listing = isProjectListing && projectListingId ? queryOf({ listing_id: projectListingId }) : '';
  return `${BUY_SEARCH_URLS.projectDetails}/${escaped(id)}${listing}`;
};

/** Where homes like it are; nothing for a room, which has none. */
export const similarUrl = (type: string, id: Id): string | undefined => {
  const { name, isFlatmates, isCommercial } = serviceOfHome({ type });
  if (isCommercial) return COMMERCIAL_SEARCH_URLS.similarProperties(escaped(id));
  if (isFlatmates || name === SERVICE_TYPE.PG_LC) return undefined;
  // Only rent and buy are left here, as commercial homes, rooms and PGs have returned above.
  const { similiar } = name === SERVICE_TYPE.RENT_LC ? RENT_SEARCH_URLS : BUY_SEARCH_URLS;
  return similiar + queryOf({ id, type });
};

/**
 * Only the name is read, so a flatmate's room asks the rent address, and whatever isn't named rent
 * asks the buy one.
 */
export const recommendedUrl = (type: string, id: Id): string => {
  const { recomended } =
    serviceOfHome({ type }).name === SERVICE_TYPE.RENT_LC ? RENT_SEARCH_URLS : BUY_SEARCH_URLS;
  return recomended + queryOf({ id, type });
};

export const neighbourhoodUrl = (latitude: number, longitude: number): string =>
  getServiceUrl('regions', 'neighbourhood') + queryOf({ lat: latitude, lng: longitude });
