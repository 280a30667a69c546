import { addShortlistToLocal } from '@tavreno/common/domain/accounts/accountActions';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import {
  addToShortlist,
  removeFromLocalShortlist,
  removeRejectedProperties,
  resetFavourites,
  type SavedHome,
  type SavedIds,
} from './shortlistActions';

const MOST = 50;
/** Of what the back end knows: older than anything saved on the phone. */
const SYNCED = 1;

export const SHORTLIST_KINDS = ['resale', 'project', 'rent', 'projectListingIds'] as const;
type Kind = (typeof SHORTLIST_KINDS)[number];

/** Ids, with the time at which they were saved. */
type Times = Readonly<Record<string, number>>;
type Lengths = Record<`${Kind}Length`, number>;

/** The shortlist. The lengths are those that it had when it was last emptied. */
export type FavouritesState = Readonly<Record<Kind, Times> & Lengths>;

const EMPTY: Readonly<Record<Kind, Times>> = { resale: {}, project: {}, rent: {}, projectListingIds: {} };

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

export const latestFirst = (times: Times): string[] =>
  oldestFirst(times)
    .map(([id]) => id)
    .toReversed();

const without = (times: Times, ids: readonly unknown[]): Times => {
  const gone = new Set(ids.map(String));
  return Object.fromEntries(Object.entries(times).filter(([id]) => !gone.has(id)));
};

const synced = (ids: unknown): Times => {
  const known = new Set(
    (Array.isArray(ids) ? ids : [])
      .filter((id) => typeof id === 'string' || typeof id === 'number')
      .map(String),
  );
  return Object.fromEntries([...known].slice(-MOST).map((id) => [id, SYNCED]));
};

export const favourites: Slice<FavouritesState> = {
  reducer: createImmutableReducer<FavouritesState>(
    { ...EMPTY, resaleLength: 0, projectLength: 0, rentLength: 0, projectListingIdsLength: 0 },
    (on) => {
      on(addToShortlist, (state, { timestamp = Date.now(), ...home }) => {
        const [kind, id] = placeOf(home, Boolean(home.isProjectListing && home.projectListingId));
        if (!isKind(kind)) return state;
        const held = oldestFirst(state[kind]);
        const kept = held.length >= MOST && !(id in state[kind]) ? held.slice(1) : held;
        return { ...state, [kind]: { ...Object.fromEntries(kept), [id]: timestamp } };
      });
      on(removeFromLocalShortlist, (state, home) => {
        const [kind, id] = placeOf(home, Boolean(home.isProjectListing));
        return isKind(kind) && id in state[kind] ? { ...state, [kind]: without(state[kind], [id]) } : state;
      });
      on(addShortlistToLocal, (state, answer) => {
        const { resale, project, rent, project_listing: listings } = fieldsOf(answer);
        return {
          ...state,
          resale: synced(resale),
          project: synced(project),
          rent: synced(rent),
          projectListingIds: synced(listings),
        };
      });
      on(removeRejectedProperties, (state, { resale = [], project = [], projectListingIds = [] }) => ({
        ...state,
        resale: without(state.resale, resale),
        project: without(state.project, project),
        projectListingIds: without(state.projectListingIds, projectListingIds),
      }));
      on(resetFavourites, (state) => ({
        ...EMPTY,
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
  const inProject = home.isProjectListing && home.projectListingId;
  if (!inProject && !isKind(home.type)) return {};
  return { [inProject ? 'project_listing' : home.type]: [inProject ? home.projectListingId : home.id] };
};

/** What was saved on this phone since the back end last told its list. */
export const savedHere = (state: FavouritesState): SavedIds => {
  const ids = (kind: Kind): string[] =>
    oldestFirst(state[kind]).flatMap(([id, time]) => (time === SYNCED ? [] : id));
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
  const latest = Object.entries(shortlist)
    .flatMap(([type, times]) => Object.entries(times).map(([id, timestamp]) => ({ id, timestamp, type })))
    .toSorted((one, other) => other.timestamp - one.timestamp)
    .slice(0, RECENT);
  const kinds = [...new Set(latest.map(({ type }) => type))];
  return kinds.flatMap((kind) => latest.filter(({ type }) => type === kind));
};
