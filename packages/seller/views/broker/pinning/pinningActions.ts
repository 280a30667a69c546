import { createAction } from '@reduxjs/toolkit';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { Answering } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import type { FoundPlace } from '../../shared/places/placesRoutes';
import type { NewProjectForm } from './pinningBodies';
import type { PinningPlace, PinningProject, PinningUsage } from './PinningProject';

type Id = number | string;

/** Where a package has pinned last: there the next projects are looked for. */
export const getNpPinningSlotDetails = createAction<{ opportunityId: Id; intent: string }>(
  'GET_NP_PINNING_SLOT_DETAILS',
);
export const setHasLatestPinning = createAction<boolean>('SET_HAS_LATEST_PINNING');

/** How many there are of each status. */
export const getPinningStatusWiseCount = createAction<{ opportunityId: Id }>('GET_PINNING_STATUS_WISE_COUNT');
export const setPinningStatusWiseCount = createAction<Readonly<Record<string, number>>>(
  'SET_PINNING_STATUS_WISE_COUNT',
);

/** Of all packages. */
export const getNpPinningUsageCount = createAction('GET_NP_PINNING_USAGE_COUNT');
export const setNpPinningUsageCount = createAction<PinningUsage>('SET_NP_PINNING_USAGE_COUNT');

/** The package whose pinnings are shown, and used. */
export const setCurrentOpportunityId = createAction<Id>('SET_CURRENT_OPPORTUNITY_ID');

export const setSelectedNpPinningCity = createAction<PinningPlace>('SET_SELECTED_NP_PINNING_CITY');
export const setSelectedNpPinningLocality = createAction<PinningPlace>('SET_SELECTED_NP_PINNING_LOCALITY');
/** Whether the broker has chosen city and locality themselves. */
export const setHasSelectedPreferredLocation = createAction<boolean>('SET_HAS_SELECTED_PREFERRED_LOCATION');

/** Of a city, or of a locality. */
export const fetchRecommendedProjects = createAction<{ polygonUuid: string }>('FETCH_RECOMMENDED_PROJECTS');
export const setRecommendedProjectsForPinning = createAction<readonly PinningProject[]>(
  'SET_RECOMMENDED_PROJECTS_FOR_PINNING',
);
export const recommendedProjectsFailed = createAction('RECOMMENDED_PROJECTS_FAILED');

interface ProjectSearch extends Answering<readonly FoundPlace[]> {
  query: string;
  /** In which city. */
  cityUuid: string;
}
/** Projects by name. Whoever types on drops the search before. */
export const searchPinningProjects = createAction<ProjectSearch>('SEARCH_PINNING_PROJECTS');

interface FoundProject extends Answering<PinningProject> {
  project: AnswerFields;
}
/** What was found is read with its units. */
export const readPinningProject = createAction<FoundProject>('READ_PINNING_PROJECT');

/** The project that is being pinned, as the broker has changed it. */
export const setSelectedProjectDetails = createAction<PinningProject>('SET_SELECTED_PROJECT_DETAILS');

/** How a pinning has ended, as the back end says it. */
export interface PinningResult {
  readonly header: string;
  readonly subHeader: string;
  readonly status: boolean;
}

export interface NewPinning {
  /** Its first midnight, in seconds. */
  startDate: number;
  promotedDays: number;
  /** Whom buyers reach: "primary" is the broker. */
  pocType: string;
  subBrokerUuid?: string;
  fromRecommendedSection: boolean;
  onSubmit: (result: PinningResult) => void;
}
export const createNpPinningSlot = createAction<NewPinning>('CREATE_NP_PINNING_SLOT');

interface ProjectRequest extends Answering<unknown> {
  form: NewProjectForm;
}
/** Asks for a project that can't be found. */
export const requestNewProject = createAction<ProjectRequest>('REQUEST_NEW_PROJECT');
