/*
 * Keeps the state of one walk through the package finder: the picked listing, the answers, the
 * screen reached and the recommended package or error. Actions change it through the reducer,
 * while keepRequests follows how the request for the questions is going. The selectors read single
 * fields and join them with the owner's listings and package details, so that a stored pick is
 * checked against what exists now. Questions, request status and error message are left out of
 * storage and have to be obtained again.
 */
import { createSelector } from '@reduxjs/toolkit';
import { wordOf } from '@tavreno/common/domain/listings/listingFields';
import { keepRequests, NOT_ASKED, type Asked } from '@tavreno/common/frame/network/requestStatus';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { ListingRecord } from '../../listings/ListingRecord';
import { getOwnerListings } from '../../shared/ownerListings';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import type { Answers, Choice } from '../owner/finderAnswers';
import { getOwnerPackageDetails, type PackagePlan } from '../owner/packagePlans';
import { parseFreeListingsData } from '../parseFreeListingsData';
import { planServiceOf } from '../shop/listingsForPlan';
import {
  addSelectedOption,
  fetchQuestionList,
  fetchRecommendedPackage,
  questionListFailed,
  removeSelectedOption,
  resetAnswersList,
  setCurrentScreenIndex,
  setErrorMessage,
  setIsQuestionnaireFlowStarted,
  setOtherService,
  setQuestionList,
  setRecommendedPackage,
  setSelectedListingData,
  updateAnswerList,
  type FinderQuestion,
  type PickedListing,
  type RecommendedPackage,
} from './finderActions';

/**
 * The part that belongs to one set of questions. It is emptied both on a new run and when the
 * picked listing changes its service.
 */
interface AnswersState {
  answersList: Answers;
  /** To the last question there may be several, in the order in which they were picked. */
  multipleChoiceList: readonly Choice[];
  otherService: string;
}

/**
 * All that a new run resets. The run counter, the questions, their request status and the flag for
 * a started flow lie outside it and survive a reset.
 */
interface Run extends AnswersState {
  currentScreenIndex: number;
  selectedListing: PickedListing | null;
  recommendedPackage: RecommendedPackage;
  errorMessage: string;
}

interface OwnerRecommendationsState extends Run {
  /** How often the owner has begun anew. */
  runs: number;
  /**
   * Holds the questions for selling and for letting together; questionsFor splits them later.
   */
  questionList: readonly FinderQuestion[];
  isQuestionnaireFlowStarted: boolean;
  requests: { questions: Asked };
}

/**
 * Spread into the state as it is, so a field added to AnswersState is cleared wherever answers are
 * dropped.
 */
const UNANSWERED: AnswersState = { answersList: {}, multipleChoiceList: [], otherService: '' };
const NO_PACKAGE: RecommendedPackage = {};
const NEW_RUN: Run = {
  ...UNANSWERED,
  currentScreenIndex: 0,
  selectedListing: null,
  recommendedPackage: NO_PACKAGE,
  errorMessage: '',
};
const start: OwnerRecommendationsState = {
  ...NEW_RUN,
  runs: 0,
  questionList: [],
  isQuestionnaireFlowStarted: false,
  requests: { questions: NOT_ASKED },
};

/** How far an owner is on the way to the package that suits them. */
export const ownerRecommendations: Slice<OwnerRecommendationsState> = {
  reducer: keepRequests(
    createImmutableReducer<OwnerRecommendationsState>(start, (on) => {
      on(setQuestionList, (state, { data }) => ({ ...state, questionList: data }));
      on(setIsQuestionnaireFlowStarted, (state, isQuestionnaireFlowStarted) => ({
        ...state,
        isQuestionnaireFlowStarted,
      }));
      on(setCurrentScreenIndex, (state, currentScreenIndex) => ({ ...state, currentScreenIndex }));
      // Changing from a SELL listing to a RENT one empties the answers; changing between two SELL
      // listings keeps them, since spreading false adds nothing. The first pick also takes the
      // clearing branch, as there is no earlier service to match. The screen index is left alone.
      on(setSelectedListingData, (state, selectedListing) => ({
        ...state,
        // Who lets is asked other questions than who sells.
        ...(selectedListing.service !== state.selectedListing?.service && UNANSWERED),
        selectedListing,
      }));
      // The payload replaces the whole record of answers, so whoever dispatches it has to include
      // the earlier ones.
      on(updateAnswerList, (state, answersList) => ({ ...state, answersList }));
      // Appends without looking for duplicates, so the same choice dispatched twice is listed
      // twice.
      on(addSelectedOption, (state, choice) => ({
        ...state,
        multipleChoiceList: [...state.multipleChoiceList, choice],
      }));
      // The payload is the list that remains, not the choice to take out.
      on(removeSelectedOption, (state, multipleChoiceList) => ({ ...state, multipleChoiceList }));
      on(setOtherService, (state, { service }) => ({ ...state, otherService: service }));
      // Besides clearing the run it raises the counter, for instance from 2 to 3. useFinder waits
      // for that change to know that the reset has gone through.
      on(resetAnswersList, (state) => ({ ...state, ...NEW_RUN, runs: state.runs + 1 }));
      // What was recommended for earlier answers counts no more.
      on(fetchRecommendedPackage, (state) => ({
        ...state,
        recommendedPackage: NO_PACKAGE,
        errorMessage: '',
      }));
      on(setRecommendedPackage, (state, recommendedPackage) => ({ ...state, recommendedPackage }));
      on(setErrorMessage, (state, errorMessage) => ({ ...state, errorMessage }));
    }),
    { questions: { asked: fetchQuestionList, came: setQuestionList, failed: questionListFailed } },
  ),
  stored: { key: 'ownerRecommendations', except: ['errorMessage', 'questionList', 'requests'] },
  onSignOut: 'clear',
};

/**
 * Makes a selector for one field that falls back to its starting value while the slice or the
 * field is absent. That lets selectors run on a partial state, and on a stored one that lacks a
 * newer field.
 */
const field =
  <Name extends keyof OwnerRecommendationsState>(name: Name) =>
  (state: State): OwnerRecommendationsState[Name] =>
    state?.ownerRecommendations?.[name] ?? start[name];

export const getQuestionList = field('questionList');
export const getQuestionListStatus = (state: State): Asked['status'] =>
  field('requests')(state).questions.status;
export const getQuestionnaireFlow = field('isQuestionnaireFlowStarted');
export const getRuns = field('runs');
export const getCurrentScreenIndex = field('currentScreenIndex');
export const getAnswerList = field('answersList');
export const getMultipleChoiceList = field('multipleChoiceList');
export const getOtherServiceValue = field('otherService');
export const getRecommendedpackage = field('recommendedPackage');
export const getErrorMessage = field('errorMessage');

/**
 * Compares the service as well as the id, so a listing that has since gone from selling to letting
 * no longer counts as the picked one.
 */
export const isPicked = (listing: ListingRecord, picked: PickedListing | null): boolean =>
  wordOf(listing.id) === wordOf(picked?.id) && planServiceOf(listing) === picked?.service;

/**
 * Memoised: the listings are parsed again only when getOwnerListings returns something new, which
 * also keeps the parsed array stable between renders.
 */
const getFreeListingsData = createSelector([getOwnerListings], parseFreeListingsData);

/** Those for which a package can be found. */
export const getFreeListings = (state: State): readonly ListingRecord[] =>
  getFreeListingsData(state).parsedListings;

/** Nothing once it has a package, or is gone. */
export const getSelectedListingData = (state: State): ListingRecord | undefined =>
  getFreeListings(state).find((listing) => isPicked(listing, field('selectedListing')(state)));

/** Whether the owner sells or lets it. */
export const getSelectedService = (state: State): PickedListing['service'] =>
  field('selectedListing')(state)?.service ?? 'SELL';

/** The recommended package with its price and all that it brings. Nothing until those have come. */
export const getRecommendedPackageDetails = createSelector(
  [getOwnerPackageDetails, getRecommendedpackage, getSelectedService],
  ({ RESIDENTIAL }, { packageId }, service): PackagePlan | undefined =>
    Object.values(RESIDENTIAL[service])
      .flat()
      .find((plan) => wordOf(plan.packageId) === wordOf(packageId)),
);
