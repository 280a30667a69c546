/*
 * Keeps listings under the id of their results page: a push adds or replaces one, and a pop or an
 * excluded-owner fetch with the same id drops it.
 */
import { createAction } from '@reduxjs/toolkit';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { popNpoListing, pushNpoListing } from '../premiumPlanActions';
import type { Id } from './planTypes';

/** How listings of owners are shown among the results. */
export const TP_NPO_VARIANTS = { LIST: 'list', STACK: 'stack', DEFAULT: 'default' } as const;

/** Listings, by the page of results that holds them. */
export type NpoListingState = Readonly<Record<string, object>>;

const fetchExcludedFreeOwner = createAction<{ readonly serpId?: Id }>('FETCH_EXCLUDED_FREE_OWNER');

export const npoListing: Slice<NpoListingState> = {
  reducer: createImmutableReducer<NpoListingState>({}, (on) => {
    // A missing id, an id of 0 or missing data leaves the state untouched.
    on(pushNpoListing, (state, { serpId, data }) =>
      serpId && data ? { ...state, [serpId]: { ...data } } : state,
    );
    // Object keys are texts, so a serpId of 4 has to be compared as '4'; unconverted it would
    // match no key and the listing would stay.
    on([popNpoListing, fetchExcludedFreeOwner], (state, { serpId }) =>
      Object.fromEntries(Object.entries(state).filter(([id]) => id !== String(serpId ?? ''))),
    );
  }),
  onSignOut: 'clear',
};
