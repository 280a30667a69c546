import { initFetchFavourites } from '@tavreno/common/domain/accounts/accountActions';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { PROPERTY_TYPE, SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import {
  clearFavouritesDetails,
  fetchedFavourites,
  removeFromFavouritesDetails,
  resetFavouritesDetails,
  updateLastSavedProperty,
  type SavedProperty,
} from './shortlistActions';

export interface FavouritesDetailsState {
  fetching: boolean;
  data: readonly SavedProperty[];
  page: object | undefined;
  lastSavedProperty: Readonly<Record<string, unknown>>;
}

const initialState: FavouritesDetailsState = {
  fetching: false,
  data: [],
  page: undefined,
  lastSavedProperty: {},
};

const KINDS_TO_BUY: readonly string[] = [PROPERTY_TYPE.RESALE_LC, PROPERTY_TYPE.PROJECT_LC];

/** The saved homes, as their page shows them. */
export const favouritesDetails: Slice<FavouritesDetailsState> = {
  reducer: createImmutableReducer<FavouritesDetailsState>(initialState, (on) => {
    on(initFetchFavourites, (state) => ({ ...state, fetching: true }));
    on(fetchedFavourites, (state, { data, page }) => ({ ...state, data, page, fetching: false }));
    on.failed(fetchedFavourites, (state) => ({ ...state, fetching: false }));
    on(removeFromFavouritesDetails, (state, { type, id, isProjectListing, projectListingId }) => ({
      ...state,
      data: state.data.filter((home) =>
        isProjectListing
          ? String(home.projectListingId) !== String(projectListingId)
          : home._id !== `${id}_${type}`,
      ),
    }));
    on(clearFavouritesDetails, (state, { service }) => ({
      ...state,
      data: state.data.filter(({ type }) =>
        service === SERVICE_TYPE.RENT_LC ? type === service : KINDS_TO_BUY.includes(type),
      ),
    }));
    on(resetFavouritesDetails, () => initialState);
    on(updateLastSavedProperty, (state, lastSavedProperty) => ({ ...state, lastSavedProperty }));
  }),
  onSignOut: 'clear',
};
