import type { ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import type { PropertyParams } from './propertyRoutes';

/** How the page of a home in a list is opened. */
export const paramsOfHome = (item: ListingHit, source: string): PropertyParams => {
  const { id, type, isProjectListing, projectListingId, isComm } = item;
  return {
    id,
    type,
    item,
    isComm: isComm === true,
    ...(isProjectListing && { isProjectListing, projectListingId }),
    source,
    analyticsData: { source },
  };
};
