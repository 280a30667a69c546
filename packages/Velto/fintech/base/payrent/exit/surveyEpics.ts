import { rentPayUrl } from '@tavreno/common/domain/checkout/rentPayUrl';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { suiteRequest } from '../../shared/state/suiteRequest';
import { surveyActions } from '../profile/surveyActions';

const surveyUrl = (): string => rentPayUrl('v1/survey');

/** The question of these days, with its choices. */
const fetchSurvey = suiteRequest({
  on: surveyActions.fetchUserSurveyOptions,
  request: (_action, state, { ajax }) => ajax.get<unknown>(surveyUrl(), headersWithAuthToken(state)),
  answer: (answer) => fieldsOf(answer).data,
});

/** Whoever answers is gone by then: a failure is nobody's business. */
const sendAnswer = suiteRequest({
  on: surveyActions.submitUserSurveyFeedback,
  once: true,
  request: ({ payload }, state, { ajax }) =>
    ajax.post<unknown>(surveyUrl(), payload, headersWithAuthToken(state)),
});

export const surveyEpics = [fetchSurvey, sendAnswer];
