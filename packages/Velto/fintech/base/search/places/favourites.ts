/*
 * Holds the shortlist as ids with times, by kind, together with the ids that the back end is still
 * to hear of. Saving and removing change both parts at once. `sharedShortlist` takes ids off the
 * waiting ones, and `addShortlistToLocal` puts the back end's list in place of the local one but
 * keeps the homes that wait. `savedIdsOf` and `savedHere` turn homes into the shape in which they
 * are sent, where a listing within a project goes under `project_listing`. The state is stored
 * under its own key and cleared when the person signs out.
 */
import { addShortlistToLocal } from '@tavreno/common/domain/accounts/accountActions';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import {
  addToShortlist,
  removeFromLocalShortlist,
  removeRejectedProperties,
  resetFavourites,
  sharedShortlist,
  type SavedHome,
  type SavedIds,
} from './shortlistActions';

/**
 * Counted for each kind by itself, not for the whole shortlist.
 */
const MOST = 50;
/** Of what the back end knows: older than anything saved on the phone. */
const SYNCED = 1;

export const SHORTLIST_KINDS = ['resale', 'project', 'rent', 'projectListingIds'] as const;
type Kind = (typeof SHORTLIST_KINDS)[number];

/** Ids, with the time at which they were saved. */
type Times = Readonly<Record<string, number>>;
type Lengths = Record<`${Kind}Length`, number>;

/** The shortlist. The lengths are those that it had when it was last emptied. */
export type FavouritesState = Readonly<
  Record<Kind, Times> &
    Lengths & {
      /** Homes that the back end hasn't heard of yet. */
      unshared: Readonly<Record<Kind, readonly string[]>>;
    }
>;

const EMPTY: Readonly<Record<Kind, Times>> = { resale: {}, project: {}, rent: {}, projectListingIds: {} };

const NONE_UNSHARED: FavouritesState['unshared'] = {
  resale: [],
  project: [],
  rent: [],
  projectListingIds: [],
};

/**
 * Types outside the four kinds come in with actions too; the handlers leave the state as it is for
 * them.
 */
const isKind = (kind: string): kind is Kind => SHORTLIST_KINDS.some((known) => known === kind);

/** The kind and the key of a saved home. */
const placeOf = (home: SavedHome, inProject: boolean): [string, string] =>
  inProject ? ['projectListingIds', String(home.projectListingId)] : [home.type, String(home.id)];

/**
 * Ids that look like numbers come out of a record in the order of the numbers, whatever went in: the times alone say
 * which is the oldest.
 */
const oldestFirst = (times: Times): [string, number][] =>
  Object.entries(times).toSorted(([, one], [, other]) => one - other);

/**
 * Homes with equal times, as all synced ones have, come out in the reverse of the record's order:
 * { 5: 1, 9: 1, 2: 1000 } gives 2, 9, 5.
 */
export const latestFirst = (times: Times): string[] =>
  oldestFirst(times)
    .map(([id]) => id)
    .toReversed();

/**
 * A record's keys are strings, so ids given as numbers must become strings before they are
 * compared.
 */
const without = (times: Times, ids: readonly unknown[]): Times => {
  const gone = new Set(ids.map(String));
  return Object.fromEntries(Object.entries(times).filter(([id]) => !gone.has(id)));
};

/**
 * Anything but a list counts as an empty one, and entries such as null are passed over.
 */
const idsIn = (list: unknown): string[] =>
  (Array.isArray(list) ? list : [])
    .filter((id) => typeof id === 'string' || typeof id === 'number')
    .map(String);

/** What the back end knows, and what it is still to hear of. */
const synced = (state: FavouritesState, kind: Kind, told: unknown): Times => {
  const known = new Set(idsIn(told));
  // A waiting home counts only while it is still held and the back end hasn't named it. Any other
  // home that the back end leaves out is dropped, which is how a removal made elsewhere arrives.
  const waiting = state.unshared[kind].filter((id) => id in state[kind] && !known.has(id));
  // Waiting homes have the first claim on the places. With one waiting and 60 told, 49 places are
  // left and the last 49 of the told ids fill them.
  const room = MOST - waiting.length;
  // The check for room is needed because `slice(-0)` would return the whole list. A told id gets
  // the time 1 even if it was saved here with a later one; a waiting id keeps its own.
  return Object.fromEntries([
    ...(room > 0 ? [...known].slice(-room) : []).map((id) => [id, SYNCED] as const),
    ...waiting.map((id) => [id, state[kind][id] ?? SYNCED] as const),
  ]);
};

/** Without the homes that the back end has heard of. */
const stillUnshared = ({ unshared }: FavouritesState, shared: SavedIds): FavouritesState['unshared'] => {
  // A kind that wasn't mentioned gives an empty set, so its homes go on waiting.
  const left = (kind: Kind, ids: unknown): string[] => {
    const known = new Set(idsIn(ids));
    return unshared[kind].filter((id) => !known.has(id));
  };
  return {
    resale: left('resale', shared.resale),
    project: left('project', shared.project),
    rent: left('rent', shared.rent),
    projectListingIds: left('projectListingIds', shared.project_listing),
  };
};

export const favourites: Slice<FavouritesState> = {
  reducer: createImmutableReducer<FavouritesState>(
    {
      ...EMPTY,
      resaleLength: 0,
      projectLength: 0,
      rentLength: 0,
      projectListingIdsLength: 0,
      unshared: NONE_UNSHARED,
    },
    (on) => {
      on(addToShortlist, (state, { timestamp = Date.now(), ...home }) => {
        // A listing within a project that brings no id of its own is filed by its type and id
        // instead.
        const [kind, id] = placeOf(home, Boolean(home.isProjectListing && home.projectListingId));
        if (!isKind(kind)) return state;
        const held = oldestFirst(state[kind]);
        // Only a new home in a full kind pushes out the oldest. One that is held already just gets
        // the new time, so the count stays at 50.
        const kept = held.length >= MOST && !(id in state[kind]) ? held.slice(1) : held;
        const times: Times = { ...Object.fromEntries(kept), [id]: timestamp };
        // The set keeps a home that is saved twice from waiting twice, and the filter lets go of
        // the home that was just pushed out.
        const waiting = [...new Set([...state.unshared[kind], id])].filter((key) => key in times);
        return { ...state, [kind]: times, unshared: { ...state.unshared, [kind]: waiting } };
      });
      on(removeFromLocalShortlist, (state, home) => {
        const [kind, id] = placeOf(home, Boolean(home.isProjectListing));
        if (!isKind(kind) || !(id in state[kind])) return state;
        // It must stop waiting too, or it would stay on the list of homes to be told of.
        const waiting = state.unshared[kind].filter((key) => key !== id);
        return {
          ...state,
          [kind]: without(state[kind], [id]),
          unshared: { ...state.unshared, [kind]: waiting },
        };
      });
      on(sharedShortlist, (state, shared) => ({ ...state, unshared: stillUnshared(state, shared) }));
      // Both helpers read the state as it was before this answer; `synced` needs the waiting ids
      // that `stillUnshared` is about to drop.
      on(addShortlistToLocal, (state, answer) => {
        const told = fieldsOf(answer);
        return {
          ...state,
          resale: synced(state, 'resale', told.resale),
          project: synced(state, 'project', told.project),
          rent: synced(state, 'rent', told.rent),
          projectListingIds: synced(state, 'projectListingIds', told.project_listing),
          unshared: stillUnshared(state, told),
        };
      });
      // The waiting ids aren't touched here. `savedHere` and `synced` pass over those that are no
      // longer held.
      on(removeRejectedProperties, (state, { resale = [], project = [], projectListingIds = [] }) => ({
        ...state,
        resale: without(state.resale, resale),
        project: without(state.project, project),
        projectListingIds: without(state.projectListingIds, projectListingIds),
      }));
      // The lengths are counted from the old state, in the same step that empties it.
      on(resetFavourites, (state) => ({
        ...EMPTY,
        unshared: NONE_UNSHARED,
        resaleLength: Object.keys(state.resale).length,
        projectLength: Object.keys(state.project).length,
        rentLength: Object.keys(state.rent).length,
        projectListingIdsLength: Object.keys(state.projectListingIds).length,
      }));
    },
  ),
  stored: { key: 'favourites' },
  onSignOut: 'clear',
};

/** How the back end is told of one home. */
export const savedIdsOf = (home: SavedHome): SavedIds => {
  // The same choice as for saving: the listing's own id counts only if there is one. Listing "p7"
  // of project 7 gives { project_listing: ["p7"] }, and an unknown type gives an empty object.
  const inProject = home.isProjectListing && home.projectListingId;
  if (!inProject && !isKind(home.type)) return {};
  return { [inProject ? 'project_listing' : home.type]: [inProject ? home.projectListingId : home.id] };
};

/** What the back end is still to hear of. */
export const savedHere = ({ unshared, ...saved }: FavouritesState): SavedIds => {
  const ids = (kind: Kind): string[] => unshared[kind].filter((id) => id in saved[kind]);
  return {
    resale: ids('resale'),
    project: ids('project'),
    rent: ids('rent'),
    project_listing: ids('projectListingIds'),
  };
};

export interface RecentItem {
  id: string;
  timestamp: number;
  type: string;
}

const RECENT = 10;

/** The ten homes saved last, those of one kind together. */
export const toRecentItems = (shortlist: Readonly<Record<string, Times>>): RecentItem[] => {
  // The cut to ten comes before the grouping, so a kind whose homes are all older may be missing
  // altogether.
  const latest = Object.entries(shortlist)
    .flatMap(([type, times]) => Object.entries(times).map(([id, timestamp]) => ({ id, timestamp, type })))
    .toSorted((one, other) => other.timestamp - one.timestamp)
    .slice(0, RECENT);
  // The kinds stand in the order of their latest home, and within a kind the latest comes first.
  const kinds = [...new Set(latest.map(({ type }) => type))];
  return kinds.flatMap((kind) => latest.filter(({ type }) => type === kind));
};
