/*
 * Asks whether a rating is due, fetches the options for it and sends what the buyer chose. Each
 * epic ties an action to a request through premiumRequest, and what comes back turns into an
 * action, a toast or a callback. The first two form a chain: when a rating is due, fetchRatingDue
 * returns the action that fetchRatingOptions listens for, and the caller's successCallback travels
 * along in the payload. The dashboard's options are fetched apart from that chain.
 */
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { orderTypes } from '@tavreno/common/shared/constants/orderTypes';
import { otherServicesStrings as strings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import * as Actions from '../premiumPlanActions';
import type { PremiumState } from '../state/PremiumState';
import { setFeedbackOptions } from '../state/feedbackOptions';
import { premiumRequest } from './premiumRequest';
import { fetchTpSuccessFeedbackOptions, fetchUserFeedbackRequired, submitTpNpsFeedback } from './premiumUrls';

const ORDER_TYPE = orderTypes.TENANT_MONETIZATION;

/** What is rated: a purchase, or the plan on its dashboard. */
const PURCHASE = 1;
/**
 * Both numbers go out as feedbackType in the address of the options, so they have to stay as the
 * back end knows them.
 */
const DASHBOARD = 6;

// Nobody expects to be asked later, when the connection returns: each of these questions is put once.

const fetchRatingDue = premiumRequest({
  on: Actions.fetchTPNpsFeedbackRequired,
  once: true,
  request: (_action, state, { ajax }) =>
    ajax.get<unknown>(fetchUserFeedbackRequired({ orderType: ORDER_TYPE }), headersWithAuthToken(state)),
  // Only a real true goes on to the options. With the text "true", the number 1 or a missing field
  // the chain ends here, and successCallback isn't called.
  done: (answer, { payload: { successCallback } }) =>
    fieldsOf(fieldsOf(answer).data).feedbackRequired === true
      ? Actions.fetchTpSuccessFeedbackOptions({ successCallback })
      : undefined,
});

const fetchRatingOptions = premiumRequest({
  on: Actions.fetchTpSuccessFeedbackOptions,
  once: true,
  request: (_action, state, { ajax }) =>
    ajax.get<unknown>(fetchTpSuccessFeedbackOptions(PURCHASE, ORDER_TYPE), headersWithAuthToken(state)),
  done: (answer, { payload: { successCallback } }) => {
    const { data } = fieldsOf(answer);
    // With no list, or an empty one, there is nothing to ask, so neither the options are set nor
    // the callback called.
    if (!Array.isArray(data) || isEmpty(data)) return;
    // The options are set before the callback runs, so that the callback can count on them.
    setFeedbackOptions(data);
    successCallback?.();
  },
});

const SLIP = 800;

const submitRating = premiumRequest({
  on: Actions.submitFeedback,
  debounce: SLIP,
  once: true,
  // The body is posted just as the payload brings it; submitClicked stays out of the request and
  // only matters for the thanks.
  request: ({ payload: { body } }, state, { ajax }) =>
    ajax.post<unknown>(submitTpNpsFeedback(), body, headersWithAuthToken(state)),
  // Who just closes the sheet is told nothing.
  done: (_answer, { payload: { submitClicked } }) =>
    submitClicked ? showNewToast(strings.thanksForSubmittingFeedBack) : undefined,
  failed: () => showNewToast(strings.somethingWentWrongError),
});

const fetchDashboardRatingOptions = premiumRequest({
  on: Actions.getPostPurchageFeedBackOptions,
  once: true,
  request: (_action, state, { ajax }) =>
    ajax.get<unknown>(fetchTpSuccessFeedbackOptions(DASHBOARD, ORDER_TYPE), headersWithAuthToken(state)),
  answer: (answer) => {
    const { data } = fieldsOf(answer);
    // A missing or empty list is raised as an error here, because the next line needs a first
    // entry. Of [a, b] only a is handed on.
    if (!Array.isArray(data) || isEmpty(data)) throw new Error('The answer has no options');
    return data[0] as unknown;
  },
});

/** What buyers think of the plan. */
export const ratingEpics: readonly AppEpic<PremiumState>[] = [
  fetchRatingDue,
  fetchRatingOptions,
  submitRating,
  fetchDashboardRatingOptions,
];
