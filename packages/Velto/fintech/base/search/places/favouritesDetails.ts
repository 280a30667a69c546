/*
 * Keeps the homes that the page of favourites shows and how the two requests behind them stand.
 * `listStatus` follows the person's list of ids, while `fetching` and `status` move together for
 * the homes themselves. A removal or a change of service trims the homes already held, without
 * waiting for a new answer.
 */
import {
  addShortlistToLocal,
  fetchUserFavourites,
  initFetchFavourites,
} from '@tavreno/common/domain/accounts/accountActions';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import type { Asked } from '@tavreno/common/frame/network/requestStatus';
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
  /** How the last request for them stands. */
  status: Asked['status'];
  /** The same of the person’s own list, which tells which homes they are. */
  listStatus: Asked['status'];
  data: readonly SavedProperty[];
  /**
   * Taken from the answer as it is, and undefined if the answer brings none.
   */
  page: object | undefined;
  lastSavedProperty: Readonly<Record<string, unknown>>;
}

const initialState: FavouritesDetailsState = {
  fetching: false,
  status: 'init',
  listStatus: 'init',
  data: [],
  page: undefined,
  lastSavedProperty: {},
};

/**
 * Renting has a single type, but buying covers two, so they can't be compared with the service
 * directly.
 */
const KINDS_TO_BUY: readonly string[] = [PROPERTY_TYPE.RESALE_LC, PROPERTY_TYPE.PROJECT_LC];

/** The saved homes, as their page shows them. */
export const favouritesDetails: Slice<FavouritesDetailsState> = {
  reducer: createImmutableReducer<FavouritesDetailsState>(initialState, (on) => {
    // Without a uuid the status stays as it was and doesn't turn to pending.
    on(fetchUserFavourites, (state, { uuid }) => (uuid ? { ...state, listStatus: 'pending' } : state));
    on(addShortlistToLocal, (state) => ({ ...state, listStatus: 'success' }));
    on.failed(addShortlistToLocal, (state) => ({ ...state, listStatus: 'error' }));
    on(initFetchFavourites, (state) => ({ ...state, fetching: true, status: 'pending' }));
    on(fetchedFavourites, (state, { data, page }) => ({
      ...state,
      data,
      page,
      fetching: false,
      status: 'success',
    }));
    // The homes and the page of an earlier answer stay in place after a failure.
    on.failed(fetchedFavourites, (state) => ({ ...state, fetching: false, status: 'error' }));
    // A listing within a project is found by its own id, compared as text because 8 and "8" both
    // occur. Any other home is found by id and type together, such as "1_resale", so the rented
    // home with id 1 stays.
    on(removeFromFavouritesDetails, (state, { type, id, isProjectListing, projectListingId }) => ({
      ...state,
      data: state.data.filter((home) =>
        isProjectListing
          ? String(home.projectListingId) !== String(projectListingId)
          : home._id !== `${id}_${type}`,
      ),
    }));
    // Any service but renting keeps the homes to buy.
    on(clearFavouritesDetails, (state, { service }) => ({
      ...state,
      data: state.data.filter(({ type }) =>
        service === SERVICE_TYPE.RENT_LC ? type === service : KINDS_TO_BUY.includes(type),
      ),
    }));
    on(resetFavouritesDetails, () => initialState);
    // The new record replaces the old one whole; nothing is merged.
    on(updateLastSavedProperty, (state, lastSavedProperty) => ({ ...state, lastSavedProperty }));
  }),
  onSignOut: 'clear',
};
