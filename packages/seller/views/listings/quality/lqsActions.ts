import { createAction } from '@reduxjs/toolkit';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';

/** How good a broker’s listings are, all in all. */
export const fetchLQSSummary = createAction('FETCH_LQS_SUMMARY');
export const setLQSSummary = createAction<AnswerFields>('SET_LQS_SUMMARY');
/** Nothing has come: the earlier summary stays. */
export const lqsSummaryFailed = createAction('LQS_SUMMARY_FAILED');

/** The hints about the score were shown: on the home, and on a listing’s card. */
export const homeCoachmarkShown = createAction('HOME_COACHMARK_SHOWN');
export const listingCardCoachmarkShown = createAction('LISTING_CARD_COACHMARK_SHOWN');
