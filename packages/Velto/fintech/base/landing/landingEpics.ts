/*
 * Sends the landing page's requests and turns each answer into actions. An action starts a
 * request, `done` passes the answer's `data` through the readers of landingContent where content
 * is expected, and `failed` wraps the error in the matching failure action. Requests about the
 * person take the token from the state, while the general content goes out with default headers
 * and is marked public. A reset both asks for the services again and clears what LandingDispatcher
 * remembers.
 */
import { createAction } from '@reduxjs/toolkit';
import { ignoreElements, tap } from 'rxjs';
import { ofType } from 'redux-observable';
import { getIsLoggedIn } from '@tavreno/common/domain/accounts/UserSelectors';
import { defaultHeaders } from '@tavreno/common/frame/network/requestOptions';
import { RESET_ALL_REDUCERS, RESET_REDUCER, type FluxAction } from '@tavreno/common/frame/state/action';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { headersWithAuthToken } from '../shared/headersWithAuthToken';
import { suiteRequest } from '../shared/state/suiteRequest';
import type { SuiteState } from '../shared/state/SuiteState';
import { veltoHooksConfig } from '../shared/veltoHooksConfig';
import { LANDING_REQUESTS, landingUpdates, type LandingRequest } from './landingActions';
import { readContent, readServices } from './landingContent';
import {
  instantLoansUrl,
  landingUrl,
  serviceTagUrl,
  tenantDetailsUrl,
  whatsAppStatusUrl,
} from './landingUrls';
import { LandingDispatcher } from './LandingDispatcher';
import { VeltoActions, type TenantDetails } from './VeltoActions';

/**
 * The body may be null or lack its `data`, so `done` reads it as `answer?.data` and leaves the
 * checking to the readers.
 */
type Answer<Data = unknown> = { data?: Data } | null;

/**
 * Gives the reset the form of an action creator, so that it can stand in `on` beside the page's
 * own ask.
 */
const signedOut = createAction(RESET_REDUCER);

/** Their tags depend on what the person has seen. */
const fetchServices = suiteRequest({
  on: [LANDING_REQUESTS.services.ask, signedOut],
  overlap: 'latest',
  request: (_action, state, { ajax }) =>
    ajax.get<Answer>(landingUrl('services'), headersWithAuthToken(state)),
  done: (answer) => {
    // One answer makes two updates: with services A in `tenantServices` and B in `otherServices`,
    // the first action carries A and the second B. A missing `otherServices` is read as an empty
    // list.
    const { tenantServices, otherServices } = readContent.services(answer?.data);
    return [landingUpdates.tenantServices(tenantServices), landingUpdates.otherServices(otherServices)];
  },
  failed: (error) => LANDING_REQUESTS.services.failed(error),
});

/** The newest answer counts. A failed request leaves what the page already shows. */
const fetchContent = (request: LandingRequest, update: (data: unknown) => FluxAction) =>
  suiteRequest({
    on: LANDING_REQUESTS[request].ask,
    overlap: 'latest',
    public: true,
    // The request's name is also the last part of its path, so renaming a key of
    // `LANDING_REQUESTS` changes what is fetched.
    request: (_action, _state, { ajax }) => ajax.get<Answer>(landingUrl(request), defaultHeaders),
    // The reader runs inside `update`. The one for the questions throws when `data` isn't an
    // object, so no update is made from such an answer.
    done: (answer) => update(answer?.data),
    failed: (error) => LANDING_REQUESTS[request].failed(error),
  });

const fetchTenantDetails = suiteRequest({
  on: VeltoActions.fetchTenantDetails,
  request: (_action, state, { ajax }) =>
    ajax.get<Answer<TenantDetails>>(tenantDetailsUrl(), headersWithAuthToken(state)),
  // The callback runs before the success action is returned, so it must use the details it is
  // given and not look for them in the store. It may get undefined, where the action carries an
  // empty object.
  done: (answer, { payload }) => {
    const details = answer?.data;
    payload?.cb?.(details);
    return VeltoActions.fetchTenantDetailsSuccess(details ?? {});
  },
  failed: (error) => VeltoActions.fetchTenantDetailsFailure(error),
});

const updateWhatsAppStatus = suiteRequest({
  on: VeltoActions.updateWhatsAppStatusReq,
  // The new status travels in the address alone; the body stays undefined.
  request: ({ payload: { status } }, state, { ajax }) =>
    ajax.put(whatsAppStatusUrl(status), undefined, headersWithAuthToken(state)),
  done: (answer) => VeltoActions.updateWhatsAppStatusSuccess(answer),
  failed: (error) => VeltoActions.updateWhatsAppStatusFailure(error),
});

const fetchInstantLoanServices = suiteRequest({
  on: VeltoActions.fetchInstantLoanServices,
  overlap: 'latest',
  request: (_action, state, { ajax }) => ajax.get<Answer>(instantLoansUrl(), headersWithAuthToken(state)),
  // Here `data` is the list itself, not an object with two lists as for the services.
  done: (answer) => VeltoActions.fetchInstantLoanServicesSuccess(readServices(answer?.data)),
  failed: (error) => VeltoActions.fetchInstantLoanServicesFailure(error),
});

/** The tag stays away on the person's next phone too. */
const rememberPlTag = suiteRequest({
  on: VeltoActions.togglePlTag,
  // Someone who isn't signed in has no account to keep the tag for, so no call is made. Otherwise
  // a payload of false is sent as `{ show: false }`.
  request: ({ payload }, state, { ajax }) =>
    getIsLoggedIn(state)
      ? ajax.put(
          serviceTagUrl(veltoHooksConfig.PERSONAL_LOAN),
          { show: payload },
          headersWithAuthToken(state),
        )
      : undefined,
});

/** The next user's screens ask anew. */
const forgetAsked: AppEpic = (actions) =>
  actions.pipe(
    ofType(RESET_REDUCER, RESET_ALL_REDUCERS),
    tap(() => LandingDispatcher.reset()),
    ignoreElements(),
  );

export const landingEpics: readonly AppEpic<SuiteState>[] = [
  forgetAsked,
  fetchServices,
  fetchContent('testimonials', (data) => landingUpdates.testimonials(readContent.testimonials(data))),
  fetchContent('articles', (data) => landingUpdates.articles(readContent.articles(data))),
  fetchContent('stats', (data) => landingUpdates.stats(readContent.stats(data))),
  fetchContent('faq', (data) => landingUpdates.faq(readContent.faq(data))),
  fetchTenantDetails,
  updateWhatsAppStatus,
  fetchInstantLoanServices,
  rememberPlTag,
];
