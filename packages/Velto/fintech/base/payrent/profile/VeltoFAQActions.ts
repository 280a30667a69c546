/*
 * Defines the three actions of one load of questions: the request, the success that carries the
 * list, and a failure without a payload. The epic answers the first with one of the others, and
 * the slice follows all three.
 */
import { createAction } from '@reduxjs/toolkit';
import type { FaqItem } from '@tavreno/common/ui/faqs/FaqItem';

const PREFIX = 'VELTO_FAQ/';

export const VeltoFAQActionTypes = {
  FETCH_POC_FAQ: `${PREFIX}FETCH_POC_FAQ`,
  FETCH_POC_FAQ_FAILURE: `${PREFIX}FETCH_POC_FAQ_FAILURE`,
  FETCH_POC_FAQ_SUCCESS: `${PREFIX}FETCH_POC_FAQ_SUCCESS`,
} as const;

export const VeltoFAQActions = {
  fetchFendlowFaq: createAction(VeltoFAQActionTypes.FETCH_POC_FAQ),
  fetchFendlowFaqFailed: createAction(VeltoFAQActionTypes.FETCH_POC_FAQ_FAILURE),
  fetchFendlowFaqSuccess: createAction<readonly FaqItem[]>(VeltoFAQActionTypes.FETCH_POC_FAQ_SUCCESS),
};
