/*
 * Defines the survey's actions: fetching and setting its data, asking for choices, sending
 * feedback and recording the last showing. That last one is the creator from POCActions passed on,
 * not a copy, so dispatching it from either place is the same action.
 */
import { createAction } from '@reduxjs/toolkit';
import { createWaitingAction } from '../state/createWaitingAction';
import { setLastShownUserSurveyModal } from '../state/POCActions';

const PREFIX = 'POC_SURVEY_ACTIONS/';

/**
 * The last type is read from its creator, so it doesn't take the prefix above and can't drift
 * apart from the action.
 */
export const surveyActionTypes = {
  FETCH_USER_SURVEY_DATA: `${PREFIX}FETCH_USER_SURVEY_DATA`,
  SET_USER_SURVEY_DATA: `${PREFIX}SET_USER_SURVEY_DATA`,
  FETCH_USER_SURVEY_OPTIONS: `${PREFIX}FETCH_USER_SURVEY_OPTIONS`,
  SUBMIT_USER_SURVEY_FEEDBACK: `${PREFIX}SUBMIT_USER_SURVEY_FEEDBACK`,
  SET_LAST_SHOWN_USER_SURVEY_MODAL: setLastShownUserSurveyModal.type,
} as const;

const Types = surveyActionTypes;

/** What payers are asked about paying here. */
export const surveyActions = {
  fetchUserSurveyData: createAction<unknown>(Types.FETCH_USER_SURVEY_DATA),
  setUserSurveyData: createAction<unknown>(Types.SET_USER_SURVEY_DATA),
  /** With the question whose choices are wanted. */
  fetchUserSurveyOptions: createWaitingAction<{ questions?: unknown }, unknown>(
    Types.FETCH_USER_SURVEY_OPTIONS,
  ),
  submitUserSurveyFeedback: createAction<unknown>(Types.SUBMIT_USER_SURVEY_FEEDBACK),
  setLastShownUserSurveyModal,
};
