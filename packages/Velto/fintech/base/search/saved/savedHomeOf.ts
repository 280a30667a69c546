import {
  isProject,
  isRent,
  isResaleProp,
  wordOf,
  type Listing,
} from '@tavreno/common/domain/listings/listingFields';
import { PROPERTY_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import type { SavedHome } from '../places/shortlistActions';

export type SavedKind = 'resale' | 'rent' | 'project';

const kindOf = (home: Listing): SavedKind | undefined => {
  if (isRent(home)) return 'rent';
  if (isResaleProp(home)) return 'resale';
  return isProject(home) || home.type === PROPERTY_TYPE.PROJECT_LT ? 'project' : undefined;
};

/** How a home is named to the back end, and in the lists of what a person did with it. */
export const homeKeyOf = (home: Listing): SavedHome => {
  const projectListingId = home.isProjectListing ? wordOf(home.projectListingId) : '';
  return {
    type: kindOf(home) ?? wordOf(home.type),
    id: wordOf(home.id),
    ...(projectListingId && { isProjectListing: true, projectListingId }),
  };
};

/** The same for a home that can be saved: there is no place for a PG, a room or an office. */
export const savedHomeOf = (home: Listing): (SavedHome & { type: SavedKind }) | undefined => {
  const key = homeKeyOf(home);
  const type = kindOf(home);
  return type && key.id && !home.isComm ? { ...key, type } : undefined;
};
