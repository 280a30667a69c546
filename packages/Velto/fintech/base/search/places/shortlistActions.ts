import { createAction } from '@reduxjs/toolkit';

type Id = string | number;

/** A home that somebody saves, or no longer wants. */
export interface SavedHome {
  /** "resale", "rent" or "project". */
  type: string;
  id: Id;
  isProjectListing?: boolean;
  projectListingId?: Id;
}

/** Ids by kind, under the back end's names. */
export type SavedIds = Readonly<
  Partial<Record<'resale' | 'project' | 'rent' | 'project_listing', readonly Id[]>>
>;

export const addToShortlist = createAction<SavedHome & { timestamp?: number }>('ADD_TO_SHORTLIST');
export const removeFromLocalShortlist = createAction<SavedHome>('REMOVE_FROM_LOCAL_SHORTLIST');
export const removeRejectedProperties = createAction<
  Partial<Record<'resale' | 'project' | 'projectListingIds', readonly Id[]>>
>('REMOVE_REJECTED_PROPERTIES_FROM_FAVOURITES');
export const resetFavourites = createAction('RESET_FAVOURITES');

/**
 * Tells the back end of homes that were removed, or else of all saved here that it doesn't know. With `fetchAfter` its
 * own list is asked for next.
 */
export const upSyncShortlist = createAction(
  'UP_SYNC_SHORTLIST',
  (payload: { removed?: SavedIds; fetchAfter?: boolean; isQuiet?: boolean } = {}) => ({ payload }),
);
/** The back end knows these now. */
export const sharedShortlist = createAction<SavedIds>('SHARED_SHORTLIST');

export const fetchedFavourites = createAction<{ data: readonly SavedProperty[]; page?: object }>(
  'FETCH_FAVOURITES',
);
export const removeFromFavouritesDetails = createAction<SavedHome>('REMOVE_FROM_FAVOURITES_DETAILS');
export const clearFavouritesDetails = createAction<{ service: string }>('CLEAR_FAVOURITES_DETAILS');
export const resetFavouritesDetails = createAction('RESET_FAVOURITES_DETAILS');
export const updateLastSavedProperty = createAction<Readonly<Record<string, unknown>>>(
  'UPDATE_LAST_SAVED_PROPERTY',
);

/** A saved home with its details. */
export interface SavedProperty {
  /** Its id and its type, joined by an underscore. */
  _id: string;
  type: string;
  projectListingId?: Id;
  [field: string]: unknown;
}
