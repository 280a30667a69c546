/*
 * Holds the state of the landing page: the content that is the same whoever looks, and what
 * belongs to the person. Each action passes through keepRequests, which is told which actions ask
 * for, deliver or fail each content request. Inside it, withContent handles the content updates
 * and leaves all other actions to forPerson. Signing out keeps the content and its request records
 * and puts the rest back to the start.
 */
import { createAction } from '@reduxjs/toolkit';
import type { Action } from 'redux';
import { keepRequests, NOT_ASKED, type Asked } from '@tavreno/common/frame/network/requestStatus';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { LANDING_REQUESTS, landingUpdates as updates, type LandingRequest } from './landingActions';
import type { LandingContent, VeltoService } from './landingContent';
import { VeltoActions as Actions, type TenantDetails } from './VeltoActions';

/**
 * All keys are optional because some handlers below write a record with a single key. A missing
 * loader reads as undefined, which counts as not loading.
 */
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
  /** How the requests of the page's own content stand. */
  requests: Readonly<Record<LandingRequest, Asked>>;
  /** The personal loan's tag goes once its service was looked at. */
  showPlTag: boolean;
}

/**
 * Serves three times: as the first state, as the fallback for an update without content, and as
 * the base after signing out.
 */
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
  requests: {
    services: NOT_ASKED,
    articles: NOT_ASKED,
    faq: NOT_ASKED,
    stats: NOT_ASKED,
    testimonials: NOT_ASKED,
  },
  showPlTag: true,
};

/** The lending screens' own list came; it holds the same services. */
const lendingServicesCame = createAction<unknown>('COMMON_LENDING_ACTION/FETCH_SERVICES_SUCCESS');

/**
 * Changes the loader and the error of the instant loans and copies those of the other requests.
 * Passing null clears the error, while leaving the argument out, or passing undefined, keeps the
 * one in the state.
 */
const instantLoans = (
  state: VeltoLandingState,
  isLoading: boolean,
  error = state.errors.instantLoanServices,
): VeltoLandingState => ({
  ...state,
  loaders: { ...state.loaders, instantLoanServices: isLoading },
  errors: { ...state.errors, instantLoanServices: error },
});

const forPerson = createImmutableReducer(START, (on) => {
  // Here a request takes the place of what was known of the others.
  on(Actions.fetchTenantDetails, (state) => ({
    ...state,
    tenantDetails: {},
    loaders: { tenantDetails: true },
    errors: { tenantDetails: null },
  }));
  // The errors need no change here, since the request has cleared its own already.
  on(Actions.fetchTenantDetailsSuccess, (state, tenantDetails) => ({
    ...state,
    tenantDetails,
    loaders: { tenantDetails: false },
  }));
  // The error is taken from the third argument, not from the payload.
  on(Actions.fetchTenantDetailsFailure, (state, _payload, { error }) => ({
    ...state,
    errors: { tenantDetails: error },
    loaders: { tenantDetails: false },
  }));
  // After this, loaders is { whatsAppOptIn: true } and nothing else; the keys of the other two
  // requests are gone.
  on(Actions.updateWhatsAppStatusReq, (state) => ({
    ...state,
    loaders: { whatsAppOptIn: true },
    errors: { whatsAppOptIn: null },
  }));
  on(Actions.updateWhatsAppStatusSuccess, (state) => ({ ...state, loaders: { whatsAppOptIn: false } }));
  on(Actions.updateWhatsAppStatusFailure, (state, _payload, { error }) => ({
    ...state,
    errors: { whatsAppOptIn: error },
    loaders: { whatsAppOptIn: false },
  }));

  // Goes through instantLoans, so unlike the requests above it leaves the other loaders and errors
  // in place.
  on(Actions.fetchInstantLoanServices, (state) => instantLoans(state, true, null));
  // The list is put into the state first, then the loader is ended on that new state.
  on(Actions.fetchInstantLoanServicesSuccess, (state, instantLoanServices) =>
    instantLoans({ ...state, instantLoanServices }, false),
  );
  on(Actions.fetchInstantLoanServicesFailure, (state, _payload, { error }) =>
    instantLoans(state, false, error),
  );
  // Ends the loader only. The payload isn't read, and instantLoanServices and its error stay as
  // they are.
  on(lendingServicesCame, (state) => instantLoans(state, false));
  // Sets the flag to the payload; it doesn't flip it.
  on(Actions.togglePlTag, (state, showPlTag) => ({ ...state, showPlTag }));
});

/**
 * Leads from an action's type to the content it updates: the type of updates.articles gives
 * 'articles'.
 */
const listOfUpdate = new Map(
  Object.entries(updates).map(([list, { type }]) => [type, list as keyof LandingContent]),
);

/** Takes the updates by hand: the usual reducers refuse what carries its content beside the payload. */
const withContent = (state: VeltoLandingState = START, action: Action<string>): VeltoLandingState => {
  // An update carries its content under the content's own name, so that of updates.articles is
  // read from action.articles. When it is null or absent, the start value takes its place, which
  // empties the list.
  const list = listOfUpdate.get(action.type);
  if (!list) return forPerson(state, action);
  return { ...state, [list]: (action as Partial<LandingContent>)[list] ?? START[list] };
};

/**
 * Of these five requests, services alone is answered by two updates, and both are listed as its
 * arrival.
 */
const { services, articles, faq, stats, testimonials } = LANDING_REQUESTS;

/** What the suite's front page shows. */
export const veltoLanding: Slice<VeltoLandingState> = {
  reducer: keepRequests(withContent, {
    services: {
      asked: services.ask,
      came: [updates.tenantServices, updates.otherServices],
      failed: services.failed,
    },
    articles: { asked: articles.ask, came: updates.articles, failed: articles.failed },
    faq: { asked: faq.ask, came: updates.faq, failed: faq.failed },
    stats: { asked: stats.ask, came: updates.stats, failed: stats.failed },
    testimonials: { asked: testimonials.ask, came: updates.testimonials, failed: testimonials.failed },
  }),
  // Details, instant loans, loaders, errors and the tag's flag return to the start. The request
  // records stay because they describe content that stays too. New content has to be listed here
  // to outlive a sign-out.
  onSignOut: (state) => ({
    ...START,
    tenantServices: state.tenantServices,
    otherServices: state.otherServices,
    testimonials: state.testimonials,
    articles: state.articles,
    faq: state.faq,
    stats: state.stats,
    requests: state.requests,
  }),
};
