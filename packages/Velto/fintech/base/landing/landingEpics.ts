import { ignoreElements, tap } from 'rxjs';
import { ofType } from 'redux-observable';
import type { Headers } from '@tavreno/common/frame/network/commonHeaders';
import { requestEpic } from '@tavreno/common/frame/network/requestEpic';
import { defaultHeaders } from '@tavreno/common/frame/network/requestOptions';
import { RESET_ALL_REDUCERS, RESET_REDUCER, type FluxAction } from '@tavreno/common/frame/state/action';
import type { CommonState } from '@tavreno/common/frame/state/common/commonSlice';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { headersWithAuthToken } from '../shared/headersWithAuthToken';
import { getIsLoggedIn } from '../shared/selectors/UserSelectors';
import { veltoHooksConfig } from '../shared/veltoHooksConfig';
import {
  landingRequestFailed,
  LandingRequestTypes,
  updateLanding,
  type LandingRequest,
} from './landingActions';
import { readContent, readServices } from './landingContent';
import {
  instantLoansUrl,
  landingUrl,
  serviceTagUrl,
  tenantDetailsUrl,
  whatsAppStatusUrl,
} from './landingUrls';
import { LandingDispatcher } from './LandingDispatcher';
import {
  VeltoActions,
  VeltoActionsTypes,
  type TenantDetails,
  type TenantDetailsRequest,
  type WhatsAppStatus,
} from './VeltoActions';

interface State {
  common: CommonState;
}

type Answer<Data = unknown> = { data?: Data } | null;

interface ContentOptions {
  headersFor?(state: State): Headers;
  /** What else makes the content out of date. */
  alsoOn?: readonly string[];
}

/** The newest answer counts. A failed request leaves what the page already shows. */
const contentEpic = (
  request: LandingRequest,
  update: (data: unknown) => readonly FluxAction[],
  { headersFor = () => defaultHeaders, alsoOn = [] }: ContentOptions = {},
) =>
  requestEpic<void, Answer, State>({
    on: [LandingRequestTypes[request], ...alsoOn],
    overlap: 'latest',
    request: (_action, state, { ajax }) => ajax.get(landingUrl(request), headersFor(state)),
    done: (answer) => update(answer?.data),
    failed: () => landingRequestFailed(request),
  });

const fetchTenantDetails = requestEpic<TenantDetailsRequest | undefined, Answer<TenantDetails>, State>({
  on: VeltoActionsTypes.FETCH_TENANT_DETAILS,
  personal: true,
  request: (_action, state, { ajax }) => ajax.get(tenantDetailsUrl(), headersWithAuthToken(state)),
  done: (answer, { payload }) => {
    const details = answer?.data;
    payload?.cb?.(details);
    return VeltoActions.fetchTenantDetailsSuccess(details ?? {});
  },
  failed: (error) => VeltoActions.fetchTenantDetailsFailure(error),
});

const updateWhatsAppStatus = requestEpic<WhatsAppStatus, Answer, State>({
  on: VeltoActionsTypes.UPDATE_WHATSAPP_STATUS_REQ,
  personal: true,
  request: ({ payload: { status } }, state, { ajax }) =>
    ajax.put(whatsAppStatusUrl(status), undefined, headersWithAuthToken(state)),
  done: (answer) => VeltoActions.updateWhatsAppStatusSuccess(answer),
  failed: (error) => VeltoActions.updateWhatsAppStatusFailure(error),
});

const fetchInstantLoanServices = requestEpic<void, Answer, State>({
  on: VeltoActionsTypes.FETCH_INSTANT_LOAN_SERVICES,
  personal: true,
  overlap: 'latest',
  request: (_action, state, { ajax }) => ajax.get(instantLoansUrl(), headersWithAuthToken(state)),
  done: (answer) => VeltoActions.fetchInstantLoanServicesSuccess(readServices(answer?.data)),
  failed: (error) => VeltoActions.fetchInstantLoanServicesFailure(error),
});

/** The tag stays away on the person's next phone too. */
const rememberPlTag = requestEpic<boolean, unknown, State>({
  on: VeltoActionsTypes.TOGGLE_PL_TAG,
  request: ({ payload }, state, { ajax }) =>
    getIsLoggedIn(state)
      ? ajax.put(
          serviceTagUrl(veltoHooksConfig.PERSONAL_LOAN),
          { show: payload },
          headersWithAuthToken(state),
        )
      : undefined,
  done: () => {},
});

/** The next user's screens ask anew. */
const forgetAsked: AppEpic<State> = (actions) =>
  actions.pipe(
    ofType(RESET_REDUCER, RESET_ALL_REDUCERS),
    tap(() => LandingDispatcher.reset()),
    ignoreElements(),
  );

export const landingEpics: readonly AppEpic<State>[] = [
  forgetAsked,
  contentEpic(
    'services',
    (data) => {
      const { tenantServices, otherServices } = readContent.services(data);
      return [updateLanding('tenantServices', tenantServices), updateLanding('otherServices', otherServices)];
    },
    // Their tags depend on what the person has seen.
    { headersFor: headersWithAuthToken, alsoOn: [RESET_REDUCER] },
  ),
  contentEpic('testimonials', (data) => [updateLanding('testimonials', readContent.testimonials(data))]),
  contentEpic('articles', (data) => [updateLanding('articles', readContent.articles(data))]),
  contentEpic('stats', (data) => [updateLanding('stats', readContent.stats(data))]),
  contentEpic('faq', (data) => [updateLanding('faq', readContent.faq(data))]),
  fetchTenantDetails,
  updateWhatsAppStatus,
  fetchInstantLoanServices,
  rememberPlTag,
];
