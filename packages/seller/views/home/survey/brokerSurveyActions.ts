/*
 * Names the messages between the survey's sheet, epics and state. Each fetch or submit action
 * starts a request, and a set, update or failed action reports how it ended. Apart from the time
 * of showing, payloads are objects with named fields.
 */
import { createAction } from '@reduxjs/toolkit';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';

/** What somebody has chosen, or written. */
export interface SurveyAnswer {
  /**
   * Names the question answered; a choice goes with option_ids, a written answer with text.
   */
  question_id: string;
  option_ids?: readonly (number | string)[];
  text?: string;
}

export const fetchActivePkgsEndDate = createAction('FETCH_ACTIVE_PKG_END_DATE');
export const setPkgExpiringFlag = createAction<{ isPackageExpiringIn45Days: boolean }>(
  'SET_PACKAGE_EXPIRING_FLAG',
);

export const fetchSurveyFormFilledStatus = createAction('FETCH_SURVEY_FILLED_STATUS');
export const setSurveyStatusFlag = createAction<{ surveyFilledStatusFlag: boolean }>(
  'SET_SURVEY_STATUS_FILLED_FLAG',
);

export const fetchSurveyFormQuestions = createAction('FETCH_SELLER_SURVEY_QUESTIONS');
export const updateSurveyQuestions = createAction<{ surveyQuestions: readonly AnswerFields[] }>(
  'UPDATE_SELLER_SURVEY_QUESTIONS',
);
export const surveyQuestionsFailed = createAction('SELLER_SURVEY_QUESTIONS_FAILED');

/** `onSent`: they have arrived. */
export const submitSurveyAnswers = createAction<{ answers: readonly SurveyAnswer[]; onSent: () => void }>(
  'SUBMIT_SELLER_SURVEY_ANSWERS',
);
export const setSurveyFormSubmittedFlag = createAction<{ isSurveySubmitted: boolean }>(
  'SET_SURVEY_FORM_SUBMITTED_FLAG',
);
export const surveyAnswersFailed = createAction('SELLER_SURVEY_ANSWERS_FAILED');

/**
 * Takes no argument: the clock is read when the action is created, and the payload is the bare
 * number of milliseconds.
 */
export const setSurveyShownTime = createAction('SET_LAST_TIME_SURVEY_SHOWN', () => ({ payload: Date.now() }));
