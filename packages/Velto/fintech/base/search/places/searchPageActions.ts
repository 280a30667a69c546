/*
 * Defines the actions that the result pages send; it holds no state and starts no request.
 * Reducers and epics recognise an action by its type string, so those strings must stay as they
 * are even where a creator's name is spelled differently. Creators with a function as second
 * argument shape the payload from what the caller passes.
 */
import { createAction } from '@reduxjs/toolkit';

type Id = string | number;

/**
 * `as const` keeps each value a literal type, so it can serve as an action's exact type.
 */
export const ACTIONS = {
  SET_SPOTLIGHT_DATA: 'SET_SPOTLIGHT_DATA',
  SET_REGISTRY_RECORDS_NEW_TAG_STATUS: 'SET_REGISTRY_RECORDS_NEW_TAG_STATUS',
} as const;

// What the pages of results send beside the filters' and the places' actions.

export const addToRatedProperties = createAction(
  'ADD_TO_RATED_PROJECTS',
  (projectId: Id, type: string, resetRating = false) => ({ payload: { projectId, type, resetRating } }),
);
export const displayRatingLoader = createAction('DISPLAY_RATING_LOADER', (value: boolean) => ({
  payload: { value },
}));
/**
 * A `reset` that is left out arrives as false, never as undefined.
 */
export const resetCurrenttProjectToRate = createAction(
  'RESET_CURRENT_PROJECT_TO_RATE',
  ({ type, id, reset }: { type: string; id: Id; reset?: boolean }) => ({
    payload: { id, type, reset: Boolean(reset) },
  }),
);
export const submitRating = createAction<{ rating: number; id: Id; feedbackPress?: boolean }>(
  'SUBMIT_RATING',
);
export const updateProjectsToRate = createAction<{
  rent?: readonly unknown[];
  resale?: readonly unknown[];
  project?: readonly unknown[];
}>('UPDATE_PROJECTS_TO_RATE');

/** A choice of the plot search, whose type the caller knows. */
export const applyPlotFilter = <Payload>(type: string, payload: Payload) => ({ type, payload });

/**
 * Called without an argument it still carries an empty object, so a reader can take fields from
 * the payload.
 */
export const fetchAllianceData = createAction('FETCH_ALLIANCE_SLOT_DATA', (payload: object = {}) => ({
  payload,
}));
/** Of the search's home page. */
export const fetchHpData = createAction('INIT_FETCH_HP_DATA');
export const hideLoginTray = createAction<unknown>('HIDE_LOGIN_TRAY');
export const setRegistryRecordsNewTagStatus = createAction(ACTIONS.SET_REGISTRY_RECORDS_NEW_TAG_STATUS);
export const showIntermediateFeedbackBannerFunc = createAction(
  'SHOW_INTERMEDIATE_FEEDBACK_BANNER',
  (value: boolean) => ({ payload: { value } }),
);
