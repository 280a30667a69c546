/*
 * Reads and updates the payer's consent, and reports both results through setIsUserConsentGiven.
 * The two requests share one address and carry the auth token: a GET reads, a POST sends the
 * action's payload.
 */
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { suiteRequest } from '../../shared/state/suiteRequest';
import { POCActions } from '../state/POCActions';
import { fetchUserConsent } from './setupUrls';

type Answer = { data?: unknown } | null;

const getIsUserConsent = suiteRequest({
  on: POCActions.fetchUserConsentGiven,
  request: (_action, state, { ajax }) => ajax.get<Answer>(fetchUserConsent(), headersWithAuthToken(state)),
  // Passes the data on as it came, without turning it into a boolean.
  done: (answer) => POCActions.setIsUserConsentGiven(answer?.data),
  failed: () => POCActions.setIsUserConsentGiven(false),
});

const updateIsUserConsent = suiteRequest({
  on: POCActions.updateIsUserConsentGiven,
  request: ({ payload }, state, { ajax }) =>
    ajax.post<Answer>(fetchUserConsent(), payload, headersWithAuthToken(state)),
  // Here the data only counts as present or not: anything that isn't empty means consent.
  done: (answer) => POCActions.setIsUserConsentGiven(!isEmpty(answer?.data)),
  // A failed update also sets false, whatever the store held before.
  failed: () => POCActions.setIsUserConsentGiven(false),
});

/** What the payer has agreed to. */
export const consentEpics = [getIsUserConsent, updateIsUserConsent];
