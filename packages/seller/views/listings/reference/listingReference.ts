/*
 * Keeps the choices that listing filters and forms offer: localities by list, languages and new
 * projects. The epics load them and dispatch the actions declared here, the reducer replaces the
 * part concerned, and components read through `ReferenceSelectors`. For languages the state of the
 * request is followed as well, from asking to success or failure. Signing out clears the slice, as
 * the choices belong to one seller.
 */
import { createAction } from '@reduxjs/toolkit';
import { keepRequests, NOT_ASKED, type Asked } from '@tavreno/common/frame/network/requestStatus';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import { fetchLanguages, fetchSellerNewProjectListings } from '../listingActions';
import type { LocalityChoice } from '../ListingFilters';
import { listingKey } from '../listingKeys';

/** Somewhere where the seller has listings, and how many. */
export interface ListingLocality extends LocalityChoice {
  readonly count: number;
}

interface ListingReferenceState {
  /** By the keys of the lists. */
  localities: Readonly<Record<string, readonly ListingLocality[]>>;
  /**
   * Typed as unknown because the entries are kept as they came; the epic checks just that there is
   * a list with something in it.
   */
  languages: readonly unknown[];
  newProjects: readonly object[];
  /**
   * Lets a form tell languages that failed from ones still awaited, which an empty list can't
   * show.
   */
  requests: { languages: Asked };
}

const start: ListingReferenceState = {
  localities: {},
  languages: [],
  newProjects: [],
  requests: { languages: NOT_ASKED },
};

export const getListingLocalitiesInStore = createAction<{
  service: string;
  isCommercial?: boolean;
  localities: readonly ListingLocality[];
}>('GET_LISTING_LOCALITIES_IN_STORE');
export const setLanguageData = createAction<{ languages: readonly unknown[] }>('SET_LANGUAGE_DATA');
export const languagesFailed = createAction('LANGUAGES_FAILED');
/**
 * Hears the success action of `fetchSellerNewProjectListings` by its type, so the projects epic
 * needs no separate action to fill this slice.
 */
const projectsCame = createAction<{ projects: readonly object[] }>(
  fetchSellerNewProjectListings.type.SUCCESS ?? '',
);

/** What filters and forms about listings offer to choose from. */
export const listingReference: Slice<ListingReferenceState> = {
  reducer: keepRequests(
    createImmutableReducer<ListingReferenceState>(start, (on) => {
      // Replaces the list under one key and keeps those under other keys. The selector must build
      // its key from the same service and `isCommercial`, or it finds nothing.
      on(getListingLocalitiesInStore, (state, { service, isCommercial, localities }) => ({
        ...state,
        localities: { ...state.localities, [listingKey(service, isCommercial)]: localities },
      }));
      on(setLanguageData, (state, { languages }) => ({ ...state, languages }));
      on(projectsCame, (state, { projects }) => ({ ...state, newProjects: projects }));
    }),
    { languages: { asked: fetchLanguages, came: setLanguageData, failed: languagesFailed } },
  ),
  onSignOut: 'clear',
};

export const ReferenceSelectors = {
  // The shared empty array is the same object on each call, so a component that selects missing
  // localities isn't rendered again just for that.
  getLocalities: (state: State, service: string, isCommercial?: boolean): readonly ListingLocality[] =>
    state?.listingReference?.localities?.[listingKey(service, isCommercial)] ?? EMPTY_STATE.ARRAY,
  getLanguages: (state: State): readonly unknown[] => state?.listingReference?.languages ?? EMPTY_STATE.ARRAY,
  haveLanguagesFailed: (state: State): boolean =>
    state?.listingReference?.requests?.languages.status === 'error',
  getNewProjects: (state: State): readonly object[] =>
    state?.listingReference?.newProjects ?? EMPTY_STATE.ARRAY,
};
