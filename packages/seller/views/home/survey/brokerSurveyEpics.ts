/*
 * Talks to the back end for the survey, one epic for each request. The package end comes first,
 * and only an end that is near leads on to asking whether the survey was filled in. Questions and
 * answers are fetched and sent on their own actions. Replies are read field by field through the
 * answerFields helpers before anything reaches the state.
 */
import { ONE_DAY } from '@tavreno/common/shared/dates/timeSpans';
import { fieldsOf, numberOf, recordsOf } from '@tavreno/common/shared/utilities/answerFields';
import { showErrorMessage } from '../../shared/generalActions';
import { loginHeader } from '../../shared/loginHeader';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { getAPIUrl } from '../../shared/sellerHosts';
import { sellerRequest } from '../../shared/state/sellerRequest';
import {
  fetchActivePkgsEndDate,
  fetchSurveyFormFilledStatus,
  fetchSurveyFormQuestions,
  setPkgExpiringFlag,
  setSurveyFormSubmittedFlag,
  setSurveyStatusFlag,
  submitSurveyAnswers,
  surveyAnswersFailed,
  surveyQuestionsFailed,
  updateSurveyQuestions,
} from './brokerSurveyActions';

const SOON = 45 * ONE_DAY;

const surveyUrls = {
  /** `{ data: { end_date } }`, in milliseconds; none without a package. */
  packageEnd: () => getAPIUrl('subscriptions', 'active-package-end'),
  /** `{ data: { is_filled } }` */
  status: () => getAPIUrl('feedback', 'broker-survey/status'),
  /** `{ data: { questions: [{ question_id, question, options: [{ id, value }] }] } }`; in one's own words without options. */
  questions: () => getAPIUrl('feedback', 'broker-survey/questions'),
  answers: () => getAPIUrl('feedback', 'broker-survey/answers'),
};

/**
 * An end 10 days ahead counts as soon, one 46 days ahead doesn't, and exactly 45 days still does.
 * An end that has passed fails the first comparison, as do 0 and NaN.
 */
const endsSoon = (end: number): boolean => end > Date.now() && end - Date.now() <= SOON;

const packageEndEpic = sellerRequest({
  on: fetchActivePkgsEndDate,
  overlap: 'latest',
  request: (_action, state, { ajax }) => ajax.get(surveyUrls.packageEnd(), loginHeader(state)),
  done: (answer) => {
    // The flag is set either way, so a package that has been renewed turns it off again. The
    // status is asked for only when it could matter.
    const isPackageExpiringIn45Days = endsSoon(numberOf(fieldsOf(fieldsOf(answer).data).end_date));
    return [
      setPkgExpiringFlag({ isPackageExpiringIn45Days }),
      ...(isPackageExpiringIn45Days ? [fetchSurveyFormFilledStatus()] : []),
    ];
  },
});

const statusEpic = sellerRequest({
  on: fetchSurveyFormFilledStatus,
  overlap: 'latest',
  request: (_action, state, { ajax }) => ajax.get(surveyUrls.status(), loginHeader(state)),
  done: (answer) => {
    // Anything but a boolean sets no flag, so an odd reply isn't mistaken for "not filled in",
    // which would open the survey.
    const { is_filled: isFilled } = fieldsOf(fieldsOf(answer).data);
    return typeof isFilled === 'boolean'
      ? setSurveyStatusFlag({ surveyFilledStatusFlag: isFilled })
      : undefined;
  },
});

const questionsEpic = sellerRequest({
  on: fetchSurveyFormQuestions,
  overlap: 'first',
  request: (_action, state, { ajax }) => ajax.get(surveyUrls.questions(), loginHeader(state)),
  done: (answer) => {
    const surveyQuestions = recordsOf(fieldsOf(fieldsOf(answer).data).questions);
    // A reply without questions is reported as a failure, so an empty list never counts as
    // questions that have come.
    return surveyQuestions.length ? updateSurveyQuestions({ surveyQuestions }) : surveyQuestionsFailed();
  },
  failed: () => surveyQuestionsFailed(),
});

const answersEpic = sellerRequest({
  on: submitSurveyAnswers,
  overlap: 'first',
  once: true,
  request: ({ payload: { answers } }, state, { ajax }) =>
    ajax.post(surveyUrls.answers(), { answers, source: SELLER_CONSTANTS.SOURCE_NAME }, loginHeader(state)),
  // The sender is told through onSent first, then the flag ends the survey for isBrokerSurveyDue.
  done: (_answer, { payload: { onSent } }) => {
    onSent();
    return setSurveyFormSubmittedFlag({ isSurveySubmitted: true });
  },
  // The answers travel in the action and aren't kept in the state, so whoever sent them has to
  // hold on to them for another try.
  failed: (err) => [surveyAnswersFailed(), showErrorMessage({ err })],
});

export const brokerSurveyEpics = [packageEndEpic, statusEpic, questionsEpic, answersEpic];
