/*
 * Reads the exit offer's state and its remote configuration, and decides from both whether the
 * offer may be shown. Each part of the state may be absent, in which case the plain selectors give
 * undefined and don't throw.
 */
import { createSelector } from '@reduxjs/toolkit';
import { getIsLoggedIn } from '@tavreno/common/domain/accounts/UserSelectors';
import { fieldsOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { ReferralSelectors } from '../../rewards/referral/ReferralSelectors';
import type { PartialSuiteState } from '../../shared/state/SuiteState';
import type { ExitIntentState } from './exitIntentReducer';

type State = PartialSuiteState & { readonly exitIntentReducer?: Partial<ExitIntentState> };

/**
 * Builds a selector for one field, typed by that field's name.
 */
const offer =
  <Name extends keyof ExitIntentState>(name: Name) =>
  (state?: State): ExitIntentState[Name] | undefined =>
    state?.exitIntentReducer?.[name];

/**
 * The configuration comes from outside and has no fixed shape, so its values stay unknown until
 * they are used.
 */
const configured = (state?: State): AnswerFields =>
  fieldsOf(state?.configData?.configGroupData?.Discount?.LimitedTimeOffer);

const getExitIntentCurrentSession = offer('exitIntentCurrentSession');
const getExitIntentSessionShown = offer('exitIntentSessionsShown');
const getExitIntentTimerVisibility = offer('offerTimerVisibility');
const getMaxExitIntentLimit = (state?: State): unknown => configured(state).maxLimit;

/**
 * Eligibility needs all five conditions: not referred by a link, not shown in this run, below the
 * limit, logged out and no timer. A missing count is 0. With a limit of 3, a count of 2 passes and
 * 3 does not; a missing limit becomes NaN, and as no number is less than NaN, the offer stays
 * closed.
 */
export const ExitIntentSelectors = {
  getExitIntentModalVisibility: offer('exitIntentModalVisibility'),
  getExitIntentCurrentSession,
  getExitIntentSessionShown,
  getExitIntentTimerVisibility,
  getDiscountStartTime: offer('discountStartTime'),
  getDiscountEligibility: offer('discountEligibility'),
  /** How often a phone may see the offer. */
  getMaxExitIntentLimit,
  getExitIntentDiscountAmount: (state?: State): unknown => fieldsOf(configured(state).discount).value,
  getPocExitIntentPaymentTime: (state?: State): unknown =>
    fieldsOf(state?.abTesting).pocExitIntentPaymentTime,
  getIsExitIntentEligible: createSelector(
    [
      ReferralSelectors.getFromDeeplink,
      getExitIntentCurrentSession,
      getExitIntentSessionShown,
      getMaxExitIntentLimit,
      getIsLoggedIn,
      getExitIntentTimerVisibility,
    ],
    (isReferred, isShownNow, timesShown = 0, limit, isLoggedIn, hasTimer): boolean =>
      !isReferred && !isShownNow && timesShown < Number(limit ?? NaN) && !isLoggedIn && !hasTimer,
  ),
};
