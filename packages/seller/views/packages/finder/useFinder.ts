/*
 * Drives the questionnaire: it starts or resumes a run, gets the questions and listings it needs,
 * and gives the screen its current step with the actions to move on, go back, retry or close.
 * Progress lives in the store as a screen index, where 0 is the choice of a listing and n is the
 * nth question for the chosen service. The next and previous steps are worked out from the
 * answers, because some questions are skipped. After the last question the recommendation is
 * requested and its screen opened.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { leaveScreen } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { fetchDashboardProperties } from '../../listings/listingActions';
import { trackEvent } from '../../shared/analytics';
import { getOwnerListingsRequest } from '../../shared/ownerListings';
import { EA, EC } from '../../shared/sellerEvents';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { uploadListing } from '../../shared/uploadListing';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { isOptionSelected } from '../owner/finderAnswers';
import {
  fetchQuestionList,
  fetchRecommendedPackage,
  resetAnswersList,
  setCurrentScreenIndex,
  setIsQuestionnaireFlowStarted,
} from './finderActions';
import type { FinderRoutes } from './finderRoutes';
import { getNextQuestionIndex, getPreviousQuestionIndex, keyOfQuestion, questionsFor } from './finderSteps';
import {
  getAnswerList,
  getCurrentScreenIndex,
  getFreeListings,
  getMultipleChoiceList,
  getQuestionList,
  getQuestionListStatus,
  getQuestionnaireFlow,
  getRecommendedpackage,
  getRuns,
  getSelectedListingData,
  getSelectedService,
} from './ownerRecommendations';

/** Where events say that it began. */
const { OWNER_DASHBOARD, RECOMMENDED_BANNER_COMPLETE, LISTINGS_SELECTION, QUESTIONNAIRE } = EC;

/** Begins with no answers, unless the owner goes on where they stopped. */
const useBeginning = (isCompleteFlow: boolean): boolean => {
  const { dispatch, getState } = useStore<SellerState>();
  // Fixed at the first render. It holds the number of the run to be ended, or undefined when an
  // unfinished run goes on. A run that already has a recommendation is ended even if the caller
  // asked to continue.
  const [endedRun] = useState(() => {
    const state = getState();
    return isCompleteFlow && isEmpty(getRecommendedpackage(state)) ? undefined : getRuns(state);
  });
  const begin = useEffectEvent(() => {
    // With runs at 2, endedRun is 2 and the reset makes it 3, so the hook then reports a
    // beginning. Until then old answers are still in the store, and useFinder shows itself as
    // loading.
    if (endedRun !== undefined) dispatch(resetAnswersList());
    if (getQuestionListStatus(getState()) !== 'success') dispatch(fetchQuestionList());
  });
  useEffect(() => begin(), []);

  // Who comes back may have posted their first one.
  const askForListings = useEffectEvent(() => {
    // Asks only when no free listing is known and no request is under way, so coming back into
    // focus doesn't start a second one.
    const state = getState();
    const isAsked = getOwnerListingsRequest(state).status === 'pending';
    if (!isAsked && !getFreeListings(state).length) dispatch(fetchDashboardProperties());
  });
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) askForListings();
  }, [isFocused]);
  // When a run goes on, endedRun is undefined and no run number equals it, so this is true from
  // the first render.
  return useSellerSelector(getRuns) !== endedRun;
};

/** The way of an owner from their listing over the questions to a package. */
export const useFinder = ({
  isCompleteFlow = false,
}: NonNullable<FinderRoutes['QUESTIONNAIRE_SCREEN']> = {}) => {
  const { dispatch, getState } = useStore<SellerState>();
  const navigation = useSellerNavigation();
  // Read once, before goOn sets the flag to true; otherwise the source would change in the middle
  // of a visit.
  const [originalSource] = useState(() =>
    getQuestionnaireFlow(getState()) ? RECOMMENDED_BANNER_COMPLETE : OWNER_DASHBOARD,
  );
  const isBegun = useBeginning(isCompleteFlow);
  const freeListings = useSellerSelector(getFreeListings);
  const listingsStatus = useSellerSelector(getOwnerListingsRequest).status;
  const questionsStatus = useSellerSelector(getQuestionListStatus);
  const listing = useSellerSelector(getSelectedListingData);
  const isRent = useSellerSelector(getSelectedService) === 'RENT';
  const questions = questionsFor(useSellerSelector(getQuestionList), isRent);
  const answers = useSellerSelector(getAnswerList);
  const multipleChoiceList = useSellerSelector(getMultipleChoiceList);
  const reached = useSellerSelector(getCurrentScreenIndex);
  // A listing may have got its package meanwhile.
  const screenIndex = listing ? Math.min(reached, questions.length) : 0;
  // At screen 0 this is -1, so there is no question, and that is how the code below recognises the
  // choice of a listing.
  const questionIndex = screenIndex - 1;
  const question = questions[questionIndex];
  const answer = question && answers[question.id];

  const show = (index: number): void => void dispatch(setCurrentScreenIndex(index));
  const category = question ? `${QUESTIONNAIRE}_${question.id}` : LISTINGS_SELECTION;
  // Also true at screen 0 while there are no questions (-1 equals -1), so goOn has to look at
  // question before isLast.
  const isLast = questionIndex === questions.length - 1;

  const goOn = (): void => {
    // Without a free listing there is nothing to ask about, so the owner is sent to post one.
    if (!freeListings.length) return uploadListing({ source: category, isRPFlow: true });
    if (!question) {
      dispatch(setIsQuestionnaireFlowStarted(true));
      return show(1);
    }
    // Steps count from 0 and screens from 1, hence the 1 added. If option 2 answers the first
    // question, index 0 leads to index 2, which is screen 3.
    if (!isLast) return show(getNextQuestionIndex(keyOfQuestion(question), answer, questionIndex) + 1);
    dispatch(fetchRecommendedPackage());
    navigation.navigate('PACKAGE_RECOMMENDATION', { originalSource });
  };
  const leave = (): void => leaveScreen(navigation);

  return {
    isLoading:
      !isBegun || (!freeListings.length && listingsStatus !== 'success') || questionsStatus !== 'success',
    tryAgain:
      (!freeListings.length && listingsStatus === 'error') || questionsStatus === 'error'
        ? (): void => {
            // Repeats only what failed, so questions that have already come aren't fetched again.
            if (questionsStatus === 'error') dispatch(fetchQuestionList());
            if (listingsStatus === 'error') dispatch(fetchDashboardProperties());
          }
        : undefined,
    originalSource,
    freeListings,
    listing,
    screenIndex,
    question,
    isLast,
    canGoOn: isOptionSelected({
      screenIndex,
      hasFreeListings: freeListings.length > 0,
      selectedListing: listing,
      answer,
      questionId: question?.id,
      multipleChoiceList,
    }),
    goOn,
    // The previous step is found by replaying the answers from the first question. At index 2,
    // reached by option 2, the replay jumps from 0 to 2 and so returns 0, which is screen 1. From
    // the first question it goes to screen 0, and from there it leaves.
    goBack: (): void => {
      if (!question) leave();
      else show(questionIndex ? getPreviousQuestionIndex(questions, answers, questionIndex) + 1 : 0);
    },
    close: (): void => {
      trackEvent(category, EA.CLICK, { screen: category, cta: EA.CLOSE, original_source: originalSource });
      leave();
    },
  };
};
