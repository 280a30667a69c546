/*
 * Keeps what a broker has chosen and been shown while pinning new projects: the places, the
 * recommended projects, the usage and the counts of the current package. The reducer is not a
 * slice of its own; the one in brokerPackages runs it on its `npPinningDetails`, and the selectors
 * here read from that same spot. Choices depend on one another, so changing the package or the
 * city drops what belonged to the old one.
 */
import { keepRequests, NOT_ASKED, type Asked } from '@tavreno/common/frame/network/requestStatus';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { PinningPlace, PinningProject, PinningUsage } from '../../broker/pinning/PinningProject';
import {
  fetchRecommendedProjects,
  recommendedProjectsFailed,
  setCurrentOpportunityId,
  setHasLatestPinning,
  setHasSelectedPreferredLocation,
  setNpPinningUsageCount,
  setPinningStatusWiseCount,
  setRecommendedProjectsForPinning,
  setSelectedNpPinningCity,
  setSelectedNpPinningLocality,
  setSelectedProjectDetails,
} from '../../broker/pinning/pinningActions';
import { getNpPinningUsage } from '../../shared/npPinningUsage';
import type { PartialSellerState as State } from '../../shared/state/SellerState';

export interface NpPinningDetails {
  selectedCity?: PinningPlace;
  /**
   * Belongs to `selectedCity` and is dropped whenever a city is set.
   */
  selectedLocality?: PinningPlace;
  /** The places are those of the package’s latest pinning … */
  hasLatestPinning: boolean;
  /** … or the broker has chosen them. */
  selectedPreferredLocation: boolean;
  recommendedProjects: readonly PinningProject[];
  selectedProjectDetails?: PinningProject;
  npPinningUsage: PinningUsage;
  /**
   * Counts for the package in `currentOpportunityId` only.
   */
  npPinningStatusCounts: Readonly<Record<string, number>>;
  /**
   * An empty text until a package is set.
   */
  currentOpportunityId: number | string;
  requests: { recommendations: Asked };
}

/**
 * Serves both as the first state and as what the selectors read while the slice is missing.
 */
export const NO_PINNING_DETAILS: NpPinningDetails = {
  hasLatestPinning: false,
  selectedPreferredLocation: false,
  recommendedProjects: [],
  npPinningUsage: {},
  npPinningStatusCounts: {},
  currentOpportunityId: '',
  requests: { recommendations: NOT_ASKED },
};

/** New projects that a broker puts first, as a part of their packages. */
export const reduceNpPinningDetails = keepRequests(
  createImmutableReducer<NpPinningDetails>(NO_PINNING_DETAILS, (on) => {
    // The counts of another package would stand over this one's list.
    on(setCurrentOpportunityId, (state, id) => ({
      ...state,
      currentOpportunityId: id,
      npPinningStatusCounts: id === state.currentOpportunityId ? state.npPinningStatusCounts : {},
    }));
    // The city has to be set before the locality: the other way round, the locality just chosen is
    // lost.
    on(setSelectedNpPinningCity, (state, selectedCity) => ({
      ...state,
      selectedCity,
      selectedLocality: undefined,
    }));
    on(setSelectedNpPinningLocality, (state, selectedLocality) => ({ ...state, selectedLocality }));
    // Sets the flag alone and leaves the places. It has to come after
    // setHasSelectedPreferredLocation, which turns this flag off whichever value it is given.
    on(setHasLatestPinning, (state, hasLatestPinning) => ({ ...state, hasLatestPinning }));
    // A package that is opened begins without the places of the last one.
    on(setHasSelectedPreferredLocation, (state, isChosen) => ({
      ...state,
      ...(!isChosen && { selectedCity: undefined, selectedLocality: undefined }),
      hasLatestPinning: false,
      selectedPreferredLocation: isChosen,
    }));
    // The same action is named as `came` below, so storing the projects also settles the request.
    on(setRecommendedProjectsForPinning, (state, recommendedProjects) => ({ ...state, recommendedProjects }));
    on(setSelectedProjectDetails, (state, selectedProjectDetails) => ({ ...state, selectedProjectDetails }));
    on(setNpPinningUsageCount, (state, npPinningUsage) => ({ ...state, npPinningUsage }));
    // Replaces all counts, so a status absent from the new ones is gone.
    on(setPinningStatusWiseCount, (state, npPinningStatusCounts) => ({ ...state, npPinningStatusCounts }));
  }),
  {
    recommendations: {
      asked: fetchRecommendedProjects,
      came: setRecommendedProjectsForPinning,
      failed: recommendedProjectsFailed,
    },
  },
);

/**
 * Falls back on NO_PINNING_DETAILS as a whole, not field by field: once the details exist, a field
 * that is undefined in them stays undefined.
 */
const field =
  <Name extends keyof NpPinningDetails>(name: Name) =>
  (state: State): NpPinningDetails[Name] =>
    (state?.brokerPackages?.npPinningDetails ?? NO_PINNING_DETAILS)[name];

/**
 * The usage count comes from a shared selector, the others here from `field`.
 */
export const NPPinningSelector = {
  getPinningSelectedCity: field('selectedCity'),
  getPinningSelectedLocality: field('selectedLocality'),
  getPinningRecommendedProjects: field('recommendedProjects'),
  getSelectedProjectDetails: field('selectedProjectDetails'),
  getNpPinningUsageCount: getNpPinningUsage,
  getNpPinningStatusCounts: field('npPinningStatusCounts'),
  getHasLatestPinning: field('hasLatestPinning'),
  hasSelectedPreferredLocation: field('selectedPreferredLocation'),
  getCurrentOpportunityId: field('currentOpportunityId'),
  getRequests: field('requests'),
};
