import { createAction } from '@reduxjs/toolkit';
import type { Answers, Choice } from '../owner/finderAnswers';
import type { PlanService } from '../shop/ownerShop';

// An owner answers a few questions, and gets the package that suits them.

type Id = number | string;

export interface FinderOption {
  readonly id: number;
  readonly option: string;
  /** The key of its icon. */
  readonly imgKey: string;
}

export interface FinderQuestion {
  readonly id: number;
  /** With what it is about in front: "Your plans - When do you want to sell?" */
  readonly question: string;
  readonly optionList: readonly FinderOption[];
}

/** A flat for sale and for rent has one number for both. */
export interface PickedListing {
  readonly id: Id;
  readonly service: PlanService;
}

/** Empty without one. */
export interface RecommendedPackage {
  readonly packageId?: Id;
}

export const fetchQuestionList = createAction('FETCH_QUESTION_LIST');
export const setQuestionList = createAction<{ data: readonly FinderQuestion[] }>('SET_QUESTION_LIST');
export const questionListFailed = createAction('QUESTION_LIST_FAILED');

export const setIsQuestionnaireFlowStarted = createAction<boolean>('SET_IS_QUESTIONNAIRE_FLOW_STARTED');
/** The first one is that of the listing, each question has its own. */
export const setCurrentScreenIndex = createAction<number>('SET_CURRENT_SCREEN_INDEX');
export const setSelectedListingData = createAction<PickedListing>('SET_SELECTED_LISTING_DATA');
export const updateAnswerList = createAction<Answers>('UPDATE_ANSWERS_LIST');
export const addSelectedOption = createAction<Choice>('SET_MULTIPLE_CHOICE_DATA');
/** Takes those that stay. */
export const removeSelectedOption = createAction<readonly Choice[]>('REMOVE_SELECTED_OPTION');
/** What the option "other" stands for. */
export const setOtherService = createAction<{ service: string }>('SET_OTHER_SERVICE');
/** Begins anew. The questions stay. */
export const resetAnswersList = createAction('RESET_ANSWERS_LIST');

/** Sends all answers. */
export const fetchRecommendedPackage = createAction('FETCH_RECOMMENDED_PACKAGE');
export const setRecommendedPackage = createAction<RecommendedPackage>('SET_RECOMMENDED_PACKAGE');
/** Why there is none. An empty text clears it. */
export const setErrorMessage = createAction<string>('SET_ERROR_MESSAGE');
