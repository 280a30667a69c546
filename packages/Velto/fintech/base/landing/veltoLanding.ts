import type { Action } from 'redux';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { reqStatus, type RequestStatus } from '@tavreno/common/shared/constants/requestStates';
import {
  LANDING_REQUEST_FAILED,
  LandingRequestTypes,
  LandingUpdateTypes,
  type LandingRequest,
} from './landingActions';
import type { LandingContent, VeltoService } from './landingContent';
import { VeltoActionsTypes as Types, type TenantDetails } from './VeltoActions';

interface ByRequest<Value> {
  tenantDetails?: Value;
  whatsAppOptIn?: Value;
  instantLoanServices?: Value;
}

export interface VeltoLandingState extends LandingContent {
  tenantDetails: TenantDetails;
  instantLoanServices: readonly VeltoService[];
  loaders: ByRequest<boolean>;
  errors: ByRequest<unknown>;
  /** How far the requests of the page's own content have come. */
  requests: Readonly<Record<LandingRequest, RequestStatus>>;
  /** The personal loan's tag goes once its service was looked at. */
  showPlTag: boolean;
}

const START: VeltoLandingState = {
  tenantServices: [],
  otherServices: [],
  testimonials: [],
  articles: [],
  faq: {},
  stats: [],
  tenantDetails: {},
  instantLoanServices: [],
  loaders: { tenantDetails: false, whatsAppOptIn: false, instantLoanServices: false },
  errors: { tenantDetails: null, whatsAppOptIn: null, instantLoanServices: null },
  requests: { services: 'init', articles: 'init', faq: 'init', stats: 'init', testimonials: 'init' },
  showPlTag: true,
};

/** The lending screens' own list came; it holds the same services. */
const LENDING_SERVICES_SUCCESS = 'COMMON_LENDING_ACTION/FETCH_SERVICES_SUCCESS';

type Handle = (state: VeltoLandingState, action: FluxAction<never>) => VeltoLandingState;

const REQUEST_OF: Record<keyof LandingContent, LandingRequest> = {
  tenantServices: 'services',
  otherServices: 'services',
  testimonials: 'testimonials',
  articles: 'articles',
  faq: 'faq',
  stats: 'stats',
};

const reach = (
  state: VeltoLandingState,
  request: LandingRequest,
  status: RequestStatus,
): VeltoLandingState => ({
  ...state,
  requests: { ...state.requests, [request]: status },
});

const contentHandlers = Object.entries(LandingUpdateTypes).map(([name, type]): [string, Handle] => {
  const list = name as keyof LandingContent;
  return [
    type,
    (state, action) =>
      reach(
        { ...state, [list]: (action as Partial<LandingContent>)[list] ?? START[list] },
        REQUEST_OF[list],
        reqStatus.success,
      ),
  ];
});

const requestHandlers = Object.entries(LandingRequestTypes).map(([request, type]): [string, Handle] => [
  type,
  (state) => reach(state, request as LandingRequest, reqStatus.pending),
]);

const instantLoans = (
  state: VeltoLandingState,
  isLoading: boolean,
  error = state.errors.instantLoanServices,
): VeltoLandingState => ({
  ...state,
  loaders: { ...state.loaders, instantLoanServices: isLoading },
  errors: { ...state.errors, instantLoanServices: error },
});

// By hand: the updates carry their list beside the payload, which the usual reducers refuse.
const handlers = new Map<string, Handle>([
  ...contentHandlers,
  ...requestHandlers,
  [
    LANDING_REQUEST_FAILED,
    (state, { payload }: FluxAction<LandingRequest>) =>
      payload ? reach(state, payload, reqStatus.error) : state,
  ],
  [
    Types.FETCH_TENANT_DETAILS,
    (state) => ({
      ...state,
      tenantDetails: {},
      loaders: { tenantDetails: true },
      errors: { tenantDetails: null },
    }),
  ],
  [
    Types.FETCH_TENANT_DETAILS_SUCCESS,
    (state, { payload }: FluxAction<TenantDetails>) => ({
      ...state,
      tenantDetails: payload ?? {},
      loaders: { tenantDetails: false },
    }),
  ],
  [
    Types.FETCH_TENANT_DETAILS_FAILURE,
    (state, { error }) => ({
      ...state,
      errors: { tenantDetails: error ?? null },
      loaders: { tenantDetails: false },
    }),
  ],
  [
    Types.UPDATE_WHATSAPP_STATUS_REQ,
    (state) => ({ ...state, loaders: { whatsAppOptIn: true }, errors: { whatsAppOptIn: null } }),
  ],
  [Types.UPDATE_WHATSAPP_STATUS_SUCCESS, (state) => ({ ...state, loaders: { whatsAppOptIn: false } })],
  [
    Types.UPDATE_WHATSAPP_STATUS_FAILURE,
    (state, { error }) => ({
      ...state,
      errors: { whatsAppOptIn: error ?? null },
      loaders: { whatsAppOptIn: false },
    }),
  ],
  [Types.FETCH_INSTANT_LOAN_SERVICES, (state) => instantLoans(state, true, null)],
  [
    Types.FETCH_INSTANT_LOAN_SERVICES_SUCCESS,
    (state, { payload }: FluxAction<readonly VeltoService[]>) =>
      instantLoans({ ...state, instantLoanServices: payload ?? [] }, false),
  ],
  [
    Types.FETCH_INSTANT_LOAN_SERVICES_FAILURE,
    (state, { error }) => instantLoans(state, false, error ?? null),
  ],
  [LENDING_SERVICES_SUCCESS, (state) => instantLoans(state, false)],
  [
    Types.TOGGLE_PL_TAG,
    (state, { payload }: FluxAction<boolean>) => ({ ...state, showPlTag: payload ?? false }),
  ],
]);

/** What the suite's front page shows. */
export const veltoLanding: Slice<VeltoLandingState> = {
  reducer: (state = START, action: Action<string>) => {
    const handle = handlers.get(action.type);
    return handle ? handle(state, action as FluxAction<never>) : state;
  },
  onSignOut: ({ tenantServices, otherServices, testimonials, articles, faq, stats, requests }) => ({
    ...START,
    tenantServices,
    otherServices,
    testimonials,
    articles,
    faq,
    stats,
    requests,
  }),
};
