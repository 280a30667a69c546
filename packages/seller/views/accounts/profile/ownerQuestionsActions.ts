import { createAction } from '@reduxjs/toolkit';

/** What we ask owners of themselves. */
export interface OwnerQuestion {
  id: string | number;
  text: string;
  options: readonly { id: string | number; text: string }[];
}

export interface QuestionAnswer {
  qId: OwnerQuestion['id'];
  opt: OwnerQuestion['id'];
}

/** Has this owner told already? */
export const getFeedbackData = createAction('GET_FEEDBACK_DATA');
export const shouldShowForm = createAction<boolean>('SHOULD_SHOW_FORM');
export const fetchProfileQuestions = createAction('FETCH_PROFILE_QUESTIONS');
export const setProfileQuestions = createAction<unknown>('SET_PROFILE_QUESTIONS');
/** In place of another answer to the same question. */
export const selectOption = createAction<QuestionAnswer>('SELECT_PROFILE_QUESTION_OPTION');
export const submitFeedbackData = createAction('SUBMIT_FEEDBACK_DATA');
