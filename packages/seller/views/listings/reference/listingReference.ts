import { createAction } from '@reduxjs/toolkit';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import { fetchSellerNewProjectListings } from '../listingActions';
import type { LocalityChoice } from '../ListingFilters';
import { listingKey } from '../listingKeys';

/** Somewhere where the seller has listings, and how many. */
export interface ListingLocality extends LocalityChoice {
  readonly count: number;
}

interface ListingReferenceState {
  /** By the keys of the lists. */
  localities: Readonly<Record<string, readonly ListingLocality[]>>;
  languages: readonly unknown[];
  newProjects: readonly object[];
}

export const getListingLocalitiesInStore = createAction<{
  service: string;
  isCommercial?: boolean;
  localities: readonly ListingLocality[];
}>('GET_LISTING_LOCALITIES_IN_STORE');
export const setLanguageData = createAction<{ languages: readonly unknown[] }>('SET_LANGUAGE_DATA');
const projectsCame = createAction<{ projects: readonly object[] }>(
  fetchSellerNewProjectListings.type.SUCCESS ?? '',
);

/** What filters and forms about listings offer to choose from. */
export const listingReference: Slice<ListingReferenceState> = {
  reducer: createImmutableReducer<ListingReferenceState>(
    { localities: {}, languages: [], newProjects: [] },
    (on) => {
      on(getListingLocalitiesInStore, (state, { service, isCommercial, localities }) => ({
        ...state,
        localities: { ...state.localities, [listingKey(service, isCommercial)]: localities },
      }));
      on(setLanguageData, (state, { languages }) => ({ ...state, languages }));
      on(projectsCame, (state, { projects }) => ({ ...state, newProjects: projects }));
    },
  ),
  onSignOut: 'clear',
};

export const ReferenceSelectors = {
  getLocalities: (state: State, service: string, isCommercial?: boolean): readonly ListingLocality[] =>
    state?.listingReference?.localities?.[listingKey(service, isCommercial)] ?? EMPTY_STATE.ARRAY,
  getLanguages: (state: State): readonly unknown[] => state?.listingReference?.languages ?? EMPTY_STATE.ARRAY,
  getNewProjects: (state: State): readonly object[] =>
    state?.listingReference?.newProjects ?? EMPTY_STATE.ARRAY,
};
