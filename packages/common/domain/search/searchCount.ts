/*
 * Holds the count for a search and the count for nearby homes, each with a loading flag of its
 * own. A fetch raises the flag, and an answer, a failure or a stop lowers it. The last total stays
 * in place meanwhile.
 */
import type { Slice } from '../../frame/state/createBundleStore';
import { createImmutableReducer } from '../../frame/state/createImmutableReducer';
import {
  fetchSearchCount,
  searchCountFailed,
  setNearbyCount,
  setNearbyFetching,
  setSearchCount,
  stopSearchCountLoader,
} from './searchActions';

/** How many homes match the search. */
export interface SearchCountState {
  total: number;
  fetching: boolean;
  error: boolean;
  nearbyFetching: boolean;
  nearByTotal: number;
}

export const searchCount: Slice<SearchCountState> = {
  reducer: createImmutableReducer<SearchCountState>(
    { total: 0, fetching: false, error: false, nearbyFetching: false, nearByTotal: 0 },
    (on) => {
      on(setSearchCount, (state, total) => ({ ...state, total, fetching: false, error: false }));
      // An earlier error stays set until a count arrives.
      on(fetchSearchCount, (state) => ({ ...state, fetching: true }));
      on(searchCountFailed, (state) => ({ ...state, error: true, fetching: false }));
      on(stopSearchCountLoader, (state) => ({ ...state, fetching: false }));
      // Adds up the hits of all parts: two hits beside a null give 2, and no response gives 0.
      on(setNearbyCount, (state, { response = [] }) => ({
        ...state,
        nearByTotal: response.reduce((sum, { hits }) => sum + (hits?.length ?? 0), 0),
        nearbyFetching: false,
      }));
      on(setNearbyFetching, (state, { value }) => ({ ...state, nearbyFetching: value }));
    },
  ),
  onSignOut: 'clear',
};
