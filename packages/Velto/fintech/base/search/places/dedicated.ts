/*
 * Keeps one entry for each opened home and gathers in it what separate answers bring. An action
 * names its home by type and id, `getPropertyKey` makes the key, and `change` lays the new fields
 * over the entry, so what came earlier stays unless the same field is told again. Lists that must
 * grow rather than be replaced are first read through `entryOf` and joined by the handler itself.
 * The homes of people with the same taste lie in the same record under a fixed key and are read
 * with a selector.
 */
import { createAction } from '@reduxjs/toolkit';
import { recordsIn } from '@tavreno/common/domain/listings/listingFields';
import { getPropertyKey } from '@tavreno/common/domain/listings/parseListResponse';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { PROPERTY_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';

type Id = string | number;
type Records = readonly AnswerFields[];

interface HomeKey {
  type: string;
  id: Id;
  /** A listing within a project has an entry of its own. */
  isProjectListing?: boolean;
  projectListingId?: Id;
}
type HomeDetails = HomeKey & { [field: string]: unknown };

/** What is known of a home that was opened. The back end's fields stand beside these. */
export interface DedicatedEntry {
  inventory_configs?: Records;
  /** All is there. */
  dedicatedFetched?: boolean;
  /** Only what a list tells is there. */
  forceFetch?: boolean;
  nbhData?: unknown;
  similiar?: Records;
  recomended?: Records;
  /** By the page of results; in it, by service: "buyListings". */
  listings?: Readonly<Record<string, Readonly<Record<string, Records>>>>;
  /** Among them the chosen sizes for each service: "buyConfig". */
  [field: string]: unknown;
}

/** By `getPropertyKey`. */
export interface DedicatedState {
  readonly [key: string]: DedicatedEntry | undefined;
}

interface Found {
  hits?: Records;
}

export const fetchedDedicated = createAction<HomeDetails>('FETCH_DEDICATED');
export const gotNeighbourhood = createAction<HomeKey & { data: unknown }>('GOT_NEIGHBOURHOOD');
export const saveBulkDedicatedData = createAction<{ response?: readonly HomeDetails[] | null }>(
  'SAVE_BULK_DEDICATED_DATA',
);
// Spelled so in what other code sends.
export const fetchedSimiliar = createAction<HomeKey & { response?: Found | null }>('FETCH_SIMILIAR');
export const fetchedRecomended = createAction<HomeKey & { merge?: boolean; response?: Records | null }>(
  'FETCH_RECOMENDED',
);
export const setProjectListings = createAction<
  HomeKey & { response?: Found | null; service: string; serpId: Id }
>('SET_PROJ_LISTINGS');
export const setProjectConfigs = createAction<HomeKey & { bhkIds?: readonly Id[]; service: string }>(
  'SET_PROJECT_CONFIGS',
);
export const removeProjectListings = createAction<{ id: Id; serpId: Id }>('REMOVE_PROJ_LISTINGS');
export const setUserLikeYou = createAction<{ data?: Records }>('SET_USER_LIKE_YOU');

/**
 * Shares the record with the homes, so it must differ from every key of the kind "project-4".
 */
const LIKED = 'user_like_you';

/** Each configuration once, and none that was taken back. */
const cleaned = (told: unknown): Records => {
  // Those taken back have to go before doubles are looked for. Given id 1 taken back, id 1 with
  // area 900, id 1 with area 950 and id 2, the result is area 900 and id 2; the other way round,
  // the first would claim id 1 and then vanish with it.
  const alive = recordsIn(told).filter(({ _destroy: isGone }) => isGone !== true);
  // The first of an id wins. Configurations without an id count as equal to each other, so one of
  // them at most stays.
  return alive.filter(({ id }, index) => alive.findIndex((config) => config.id === id) === index);
};

/**
 * The merge goes one level deep: a nested value such as `listings` replaces the old one whole, so
 * a handler that adds to it must copy the rest itself.
 */
const change = (
  state: DedicatedState,
  { type, id, isProjectListing, projectListingId }: HomeKey,
  told: Partial<DedicatedEntry>,
): DedicatedState => {
  const key = getPropertyKey(type, id, isProjectListing, projectListingId);
  // A home that has no entry yet spreads as nothing, so the first answer creates it.
  return { ...state, [key]: { ...state[key], ...told } };
};

/**
 * An unknown home reads as an empty entry, and reading adds none to the state.
 */
const entryOf = (state: DedicatedState, { type, id }: HomeKey): DedicatedEntry =>
  state[getPropertyKey(type, id)] ?? {};

export const dedicated: Slice<DedicatedState> = {
  reducer: createImmutableReducer<DedicatedState>({}, (on) => {
    // The raw fields go in first, so that the cleaned configurations and the two flags win over
    // fields of the same name.
    on(fetchedDedicated, (state, details) =>
      change(state, details, {
        ...details,
        inventory_configs: cleaned(details.inventory_configs),
        dedicatedFetched: true,
        // Nothing more is to come.
        forceFetch: false,
      }),
    );
    on(gotNeighbourhood, (state, { data, ...home }) => change(state, home, { nbhData: data }));
    // Each step starts from the result of the one before, so all homes of an answer land in one
    // new state. A null response hands back the state itself.
    on(saveBulkDedicatedData, (state, { response }) =>
      (response ?? []).reduce((all, home) => change(all, home, { ...home, forceFetch: true }), state),
    );
    // No response leaves earlier homes alone, while a response without hits puts an empty list in
    // their place.
    on(fetchedSimiliar, (state, { response, ...home }) =>
      response ? change(state, home, { similiar: response.hits ?? [] }) : state,
    );
    // With `merge` the new homes go behind the earlier ones: [8] and then [9] give [8, 9]. Without
    // it they replace them, and a null response then leaves an empty list.
    on(fetchedRecomended, (state, { merge, response, ...home }) => {
      const earlier = merge ? (entryOf(state, home).recomended ?? []) : [];
      return change(state, home, { recomended: [...earlier, ...(response ?? [])] });
    });
    // Both levels are copied here because `change` would drop them: the other pages stay, and so
    // do the other services' lists on the same page.
    on(setProjectListings, (state, { response, service, serpId, ...home }) => {
      if (!response) return state;
      const { listings = {} } = entryOf(state, home);
      const page = { ...listings[serpId], [`${service}Listings`]: response.hits ?? [] };
      return change(state, home, { listings: { ...listings, [serpId]: page } });
    });
    on(setProjectConfigs, (state, { bhkIds = [], service, ...home }) =>
      change(state, home, { [`${service}Config`]: bhkIds }),
    );
    // The action carries just an id, since pages of listings are taken from projects alone. If the
    // project has none, the same state comes back and no empty entry is made.
    on(removeProjectListings, (state, { id, serpId }) => {
      const home = { type: PROPERTY_TYPE.PROJECT_LC, id };
      const { listings } = entryOf(state, home);
      if (!listings) return state;
      const { [serpId]: _removed, ...others } = listings;
      return change(state, home, { listings: others });
    });
    // A list stands here where the type promises an entry, hence the cast; `getUserLikeYou` reads
    // it as records again.
    on(setUserLikeYou, (state, { data = [] }) => ({
      ...state,
      [LIKED]: data as unknown as DedicatedEntry,
    }));
  }),
  onSignOut: 'clear',
};

/** Homes that people with the same taste have looked at. */
export const getUserLikeYou = (state: DedicatedState): Records => recordsIn(state[LIKED]);
