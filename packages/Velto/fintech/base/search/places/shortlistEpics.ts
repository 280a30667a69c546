import { distinctUntilChanged, filter, map, mergeMap, scan, switchMap, take, takeUntil } from 'rxjs';
import {
  addShortlistToLocal,
  fetchUserFavourites,
  initFetchFavourites,
} from '@tavreno/common/domain/accounts/accountActions';
import { getIsLoggedIn, getLoginAuthToken, getUserUuid } from '@tavreno/common/domain/accounts/UserSelectors';
import { askForHomes } from '@tavreno/common/domain/listings/bulkHomes';
import type { ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import { AGAIN } from '@tavreno/common/domain/places/placeUrls';
import { getServiceUrl } from '@tavreno/common/frame/network/serviceHosts';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { whenIdle } from '@tavreno/common/platform/whenIdle';
import { REHYDRATE } from 'redux-persist';
import { requestEpic } from '@tavreno/common/frame/network/requestEpic';
import type { PlacesState } from './PlacesState';
import { latestFirst, savedHere, savedIdsOf } from './favourites';
import {
  addToShortlist,
  fetchedFavourites,
  removeFromLocalShortlist,
  sharedShortlist,
  upSyncShortlist,
  type SavedIds,
  type SavedProperty,
} from './shortlistActions';

const hasAny = (ids: SavedIds): boolean => Object.values(ids).some((list) => list.length > 0);

const savedPropertyOf = (home: ListingHit): SavedProperty => ({
  ...home,
  _id: `${home.id}_${home.type}`,
  projectListingId: home.isProjectListing ? home.projectListingId : undefined,
});

type Upload = ReturnType<typeof upSyncShortlist>;

const fetchAfter = ({ payload }: Upload, state: PlacesState): FluxAction[] =>
  payload.fetchAfter ? [fetchUserFavourites({ uuid: getUserUuid(state), isQuiet: payload.isQuiet })] : [];

const uploadShortlist = requestEpic.withTypes<PlacesState>()({
  on: upSyncShortlist,
  retry: AGAIN,
  // Saving a saved home again changes nothing.
  once: false,
  request: ({ payload: { removed = {} } }, state, { ajax }) => {
    const uuid = getUserUuid(state);
    const saved = hasAny(removed) ? {} : savedHere(state.favourites);
    if (!uuid || !(hasAny(saved) || hasAny(removed))) return undefined;
    return ajax
      .post(
        getServiceUrl('login', 'user-favourites'),
        { api_name: 'SAVE_USER_FAVORITES', source: 'mobile', uuid, data: saved, removed },
        { login_auth_token: getLoginAuthToken(state) ?? '' },
      )
      .pipe(map(() => ({ response: saved })));
  },
  done: (saved, action, state) => [sharedShortlist(saved), ...fetchAfter(action, state)],
  skipped: fetchAfter,
  // What it didn't get stays here, beside what it tells.
  failed: (_error, action, state) => fetchAfter(action, state),
});

/** The details of all saved homes, whoever asks and however much of them: a shortlist is short. */
const fetchSavedHomes = requestEpic.withTypes<PlacesState>()({
  on: initFetchFavourites,
  overlap: 'latest',
  retry: AGAIN,
  request: (_action, { favourites }, { ajax }) =>
    askForHomes(
      {
        rent: latestFirst(favourites.rent),
        resale: latestFirst(favourites.resale),
        project: latestFirst(favourites.project),
        projectListingIds: latestFirst(favourites.projectListingIds),
      },
      ajax,
    ),
  done: (homes) => fetchedFavourites({ data: homes.map(savedPropertyOf) }),
  failed: (error) => ({ type: fetchedFavourites.type, payload: error, error: true }),
});

interface Seen {
  uuid?: string;
  isStored: boolean;
  /** They had logged in before this start. */
  isRemembered: boolean;
}

const NOBODY: Seen = { isStored: false, isRemembered: false };

/**
 * After a login the homes that a guest has saved join those that the person has already. At a start they may have saved
 * others meanwhile, on another phone.
 */
const shareAfterLogin: AppEpic<PlacesState> = (actions, state) =>
  actions.pipe(
    scan<FluxAction, Seen>((last, { type }) => {
      const uuid = getIsLoggedIn(state.value) ? getUserUuid(state.value) : undefined;
      const isStored = type === REHYDRATE;
      return { uuid, isStored, isRemembered: uuid === last.uuid ? last.isRemembered : isStored };
    }, NOBODY),
    // What was stored comes back piece by piece.
    filter(({ isStored }) => !isStored),
    distinctUntilChanged((last, { uuid }) => uuid === last.uuid),
    filter(({ uuid }) => Boolean(uuid)),
    // The first screen doesn't need them: it is drawn before.
    mergeMap((seen) => new Promise<Seen>((resolve) => whenIdle(() => resolve(seen)))),
    filter(({ uuid }) => Boolean(getIsLoggedIn(state.value)) && getUserUuid(state.value) === uuid),
    map(({ isRemembered }) => upSyncShortlist({ fetchAfter: true, isQuiet: isRemembered })),
  );

const shareEachChange: AppEpic<PlacesState> = (actions, state) =>
  actions.pipe(
    filter(() => Boolean(getIsLoggedIn(state.value))),
    mergeMap((action) => {
      if (addToShortlist.match(action)) return [upSyncShortlist()];
      if (removeFromLocalShortlist.match(action))
        return [upSyncShortlist({ removed: savedIdsOf(action.payload) })];
      return [];
    }),
  );

/** The back end's list takes the place of the one here. It lacks what was changed after it was asked for. */
const askAgainAfterChange: AppEpic<PlacesState> = (actions) => {
  const answers = actions.pipe(filter(({ type, error }) => type === addShortlistToLocal.type && !error));
  return actions.pipe(
    filter(fetchUserFavourites.match),
    switchMap(() =>
      actions.pipe(
        takeUntil(answers),
        filter((action) => addToShortlist.match(action) || removeFromLocalShortlist.match(action)),
        take(1),
        switchMap(() => answers.pipe(take(1))),
      ),
    ),
    map(() => upSyncShortlist({ fetchAfter: true, isQuiet: true })),
  );
};

export const shortlistEpics: readonly AppEpic<PlacesState>[] = [
  uploadShortlist,
  fetchSavedHomes,
  shareAfterLogin,
  shareEachChange,
  askAgainAfterChange,
];
