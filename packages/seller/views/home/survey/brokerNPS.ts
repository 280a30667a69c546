/*
 * Keeps the state of the broker and builder survey and decides whether the survey is due. Actions
 * from the epics fill five plain fields, while keepRequests wraps the reducer and follows three
 * requests by the actions that ask and answer them. isBrokerSurveyDue reads both sides, because a
 * field alone can't tell a reply from its starting value. Only the time of the last showing is
 * listed under stored.
 */
import { isBroker, isBuilder } from '@tavreno/common/domain/accounts/profileFacts';
import { keepRequests, NOT_ASKED, type Asked } from '@tavreno/common/frame/network/requestStatus';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { ONE_HOUR } from '@tavreno/common/shared/dates/timeSpans';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import {
  fetchSurveyFormFilledStatus,
  fetchSurveyFormQuestions,
  setPkgExpiringFlag,
  setSurveyFormSubmittedFlag,
  setSurveyShownTime,
  setSurveyStatusFlag,
  submitSurveyAnswers,
  surveyAnswersFailed,
  surveyQuestionsFailed,
  updateSurveyQuestions,
} from './brokerSurveyActions';

interface BrokerNPS {
  isPackageExpiringIn45Days: boolean;
  surveyFilledStatusFlag: boolean;
  /** As the back end sends them. */
  surveyQuestions: readonly AnswerFields[];
  isSurveySubmitted: boolean;
  /** In milliseconds. */
  lastTimeSurveyShown: number | null;
  /**
   * Kept by keepRequests from the table given beside the reducer; none of the handlers below
   * touches it.
   */
  requests: { filled: Asked; questions: Asked; answers: Asked };
}

const start: BrokerNPS = {
  isPackageExpiringIn45Days: false,
  surveyFilledStatusFlag: false,
  surveyQuestions: [],
  isSurveySubmitted: false,
  lastTimeSurveyShown: null,
  requests: { filled: NOT_ASKED, questions: NOT_ASKED, answers: NOT_ASKED },
};

/** What brokers and builders think of the service, and when they were asked. */
export const brokerNPS: Slice<BrokerNPS> = {
  reducer: keepRequests(
    createImmutableReducer<BrokerNPS>(start, (on) => {
      on(setPkgExpiringFlag, (state, { isPackageExpiringIn45Days }) => ({
        ...state,
        isPackageExpiringIn45Days,
      }));
      on(setSurveyStatusFlag, (state, { surveyFilledStatusFlag }) => ({ ...state, surveyFilledStatusFlag }));
      on(updateSurveyQuestions, (state, { surveyQuestions }) => ({ ...state, surveyQuestions }));
      // Set when the answers have been accepted, so the survey stops being due without the status
      // being fetched again.
      on(setSurveyFormSubmittedFlag, (state, { isSurveySubmitted }) => ({ ...state, isSurveySubmitted }));
      // The payload is the time itself, stamped by the action creator, so the reducer needn't read
      // the clock.
      on(setSurveyShownTime, (state, lastTimeSurveyShown) => ({ ...state, lastTimeSurveyShown }));
    }),
    {
      filled: { asked: fetchSurveyFormFilledStatus, came: setSurveyStatusFlag },
      questions: {
        asked: fetchSurveyFormQuestions,
        came: updateSurveyQuestions,
        failed: surveyQuestionsFailed,
      },
      answers: { asked: submitSurveyAnswers, came: setSurveyFormSubmittedFlag, failed: surveyAnswersFailed },
    },
  ),
  stored: { key: 'brokerNPS', only: ['lastTimeSurveyShown'] },
  onSignOut: 'clear',
};

/**
 * Finds the slice under the name brokerNPS, so the store has to mount it by that name.
 */
const getBrokerSurveyData = ({ brokerNPS: state }: SellerState): BrokerNPS => state;

export const brokerSurveySelectors = {
  getBrokerSurveyData,
  getPackageExpiringIn45DaysFlag: (state: SellerState): boolean =>
    getBrokerSurveyData(state).isPackageExpiringIn45Days,
  getSurveyFilledStatusFlag: (state: SellerState): boolean =>
    getBrokerSurveyData(state).surveyFilledStatusFlag,
  getSurveyQuestions: (state: SellerState): readonly AnswerFields[] =>
    getBrokerSurveyData(state).surveyQuestions,
  getSurveyQuestionsLength: (state: SellerState): number => getBrokerSurveyData(state).surveyQuestions.length,
};

/**
 * In milliseconds, like the stored time. The comparison below is strict: at exactly 12 hours the
 * survey is still held back, one millisecond later it may open.
 */
const GAP = 12 * ONE_HOUR;

/** Whether the survey opens by itself: to whom a package ends, until they have answered. */
export const isBrokerSurveyDue = (state: SellerState): boolean => {
  const userType = UserSelectors.getUserType(state);
  const { requests, ...survey } = getBrokerSurveyData(state);
  // The filled flag starts as false, which looks just like "not answered yet". Requiring the
  // status request to have succeeded keeps the survey shut until that false comes from the back
  // end. A time of null means it was never shown, so there is no gap to wait for.
  return (
    (isBroker(userType) || isBuilder(userType)) &&
    survey.isPackageExpiringIn45Days &&
    requests.filled.status === 'success' &&
    !survey.surveyFilledStatusFlag &&
    !survey.isSurveySubmitted &&
    (survey.lastTimeSurveyShown === null || Date.now() - survey.lastTimeSurveyShown > GAP)
  );
};
