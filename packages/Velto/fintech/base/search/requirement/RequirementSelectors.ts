/*
 * Reads the requirement slice for the flow's pages and works out what the form starts with. Most
 * selectors here are memoized with createSelector, so their wrapping objects stay the same until
 * the part they read changes. The starting form draws on other state, namely the current filters
 * and the recent searches.
 */
import { createSelector } from '@reduxjs/toolkit';
import { freshFilters } from '@tavreno/common/domain/search/getFilterConfig';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import type { SuiteState } from '../../shared/state/SuiteState';
import { filtersOf } from '../filters/filterParams';
import { filterParamsToPopulate, isTpRequirementFlow, type Requirement } from './requirementFilters';
import type { Language } from './requirementGatheringConfig';

type State = Pick<SuiteState, 'requirmentGathering'>;

const DEFAULT_SERVICE = SERVICE_TYPE.BUY_LC;
const FIRST_PAGE = 1;

const gathering = ({ requirmentGathering }: State) => requirmentGathering;

/** What was saved last, to edit it. */
const getPreviousRgDataToEdit = (state: State): Requirement | undefined => {
  // An empty record becomes undefined, so callers need a single test for whether anything was
  // saved.
  const { requirementData } = gathering(state);
  return isEmpty(requirementData) ? undefined : requirementData;
};

/**
 * Memoized because it wraps a boolean in an object: a new object at each read would look like a
 * change to a subscriber that compares by reference.
 */
const getRequirmentGatheringData = createSelector([getPreviousRgDataToEdit], (saved) => ({
  isRequirementData: saved !== undefined,
}));

/**
 * Repeats the uuid under a second name. With an empty city, cityUuid is undefined.
 */
const getRgCity = createSelector([(state: State) => gathering(state).selectedCity], (city) => ({
  selectedCity: { ...city, cityUuid: city.uuid },
}));

const getRequiredFilterData = createSelector(
  [(state: State) => gathering(state).requiredFiltersData],
  (requiredFiltersData) => ({ requiredFiltersData: requiredFiltersData as Requirement | null }),
);

/** They are read field by field when they come. */
const getLanguageData = createSelector([(state: State) => gathering(state).language], (language) => ({
  languageData: (language ?? EMPTY_STATE.ARRAY) as readonly Language[],
}));

/** What the form starts with: what is told, or else the last search, as far as a requirement can say it. */
const getRecentMappingServcies = (
  { filterParams, recentSearches }: Pick<SuiteState, 'filterParams' | 'recentSearches'>,
  params: object = {},
): Requirement => {
  // Begins with the fresh filters of the told service and lays over them what was told, so fields
  // left out keep their defaults.
  const fill = (told: Requirement): Requirement =>
    filterParamsToPopulate(freshFilters(told.serviceName), told).filterData;
  // Given params win outright: no search is looked at, and whatsApp isn't forced on as it is
  // below.
  if (!isEmpty(params)) return fill(params);
  // The last search with a place outlasts a restart.
  const searched = recentSearches.list?.[0] ?? filtersOf(filterParams, FIRST_PAGE);
  const { serviceName, isCommercial, isFlatmates } = searched;
  // A rent search in the flow is carried over, but a commercial or flatmate search starts a blank
  // buy form instead. In both cases whatsApp comes last in the spread and so is on, whatever the
  // search held.
  return isTpRequirementFlow(serviceName) && !isCommercial && !isFlatmates
    ? { ...fill(searched), whatsApp: true }
    : { ...freshFilters(DEFAULT_SERVICE), serviceName: DEFAULT_SERVICE, whatsApp: true };
};

/**
 * getRecentMappingServcies is a plain function, not memoized, and builds a new object from a
 * search at each call; it suits a starting value better than a subscription.
 */
export const RequirementSelectors = {
  getRequirmentGatheringData,
  getPreviousRgDataToEdit,
  getIsRgLoader: (state: State): boolean => gathering(state).rgFetching,
  getRgCity,
  getRequiredFilterData,
  getLanguageData,
  getRecentMappingServcies,
};
