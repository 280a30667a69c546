import { createAction } from '@reduxjs/toolkit';
import type { ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import type { FilterParams } from '@tavreno/common/domain/search/FilterParams';
import type { Answering } from '@tavreno/common/shared/utilities/createPromiseDispatch';

type Id = string | number;

interface HomeKey {
  type: string;
  id: Id;
}

export interface DetailsQuestion extends HomeKey {
  isProjectListing?: boolean;
  projectListingId?: Id;
  isComm?: boolean;
}

/** Asks for all that is known of a home. It answers with the home, or with nothing when there is none any more. */
export const fetchDedicated = createAction<DetailsQuestion & Partial<Answering<ListingHit | undefined>>>(
  'INIT_FETCH_DEDICATED',
);

export const getLocalityNeighbourhood = createAction<
  DetailsQuestion & { latitude: unknown; longitude: unknown }
>('FETCH_NEIGHBOURHOOD');

/** Homes like one that somebody looks at. */
export const fetchSimilarProperties = createAction<
  HomeKey & { details?: Readonly<Record<string, unknown>>; source?: string }
>('FETCH_SIMILIAR_PROPERTIES');

// More homes for the page of one. They gather in its entry, each list under a name of its own.
export const fetchRecentlyAdded = createAction<HomeKey>('FETCH_RECENTLY_ADDED_PROPERTIES');
export const fetchOwnerListings = createAction<HomeKey>('FETCH_OWNER_LISTINGS_PROPERTIES');
export const fetchProjectListings = createAction<HomeKey & { service: string; serpId: number }>(
  'FETCH_PROJ_LISTINGS',
);
export const fetchResaleListings = createAction<HomeKey>('FETCH_RESALE_LISTINGS');

export const MORE_HOMES = {
  recent: 'recent',
  owner: 'owner',
  resale: 'resale',
} as const;

/** Homes to suggest to somebody who has looked at this one. */
export const fetchSuggestedProperties = createAction<
  HomeKey & { from: string; serviceName: string; filters?: FilterParams; serpId?: number }
>('FETCH_SUGGESTED_PROPERTIES');
