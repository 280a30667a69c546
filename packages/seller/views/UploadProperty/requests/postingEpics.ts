/*
 * Runs the requests around posting a property and turns their answers into further actions. The
 * listing-cap check comes first: an answer that isn't empty becomes postPropertyCreate, which
 * carries the callbacks and the cap answer on to the creation request. When the listing is made,
 * sharing with agents is asked for with the id found in the response. Drafts and price estimates
 * stand outside this chain and start from their own actions. The screen hears the outcome through
 * onSuccess and onError in the payload, while the store is changed by the actions that the
 * handlers return.
 */
import type { FluxAction } from '@tavreno/common/frame/state/action';
import { fieldsOf, numberOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { map } from 'rxjs';
import { trackEvent } from '../../shared/analytics';
import {
  setFomoTimerEligibility,
  setFomoTimerFinished,
  setInsightPageOpenedState,
} from '../../shared/configReducer';
import { hideLoader, syncListings } from '../../shared/generalActions';
import { logNonFatalUIEvent } from '../../shared/nonFatalReports';
import { EA, EC } from '../../shared/sellerEvents';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { flatIdIn } from '../payload/flatIdIn';
import {
  getPayloadForCostEstimation,
  getStableFinalPayload,
  validateTheFinalPayload,
} from '../payload/getStableFinalPayload';
import { BasicDetailsSelectors } from '../state/BasicDetailsSelectors';
import { PropertyDetailsSelectors } from '../state/PropertyDetailsSelectors';
import {
  ALL_ACTIONS,
  fetchEstimatedPrice,
  hitOwnerSelfDraftApi,
  postPropertyCreate,
  prePropertyUploadAction,
  PropertyDetailsActions,
  saveSearchLandmark,
} from '../state/uploadPropertyActions';
import { uploadPropertyConstants } from '../state/uploadPropertyConstants';
import { isPropertyTypeAgriculturedOrPlotUtil } from '../state/uploadPropertySelectors';
import { sliceOf } from '../state/uploadSlice';
import { uploadUrls } from './uploadUrls';

const { LOCALITY_DOES_NOT_EXIST, PROPERTY_MAYBE_POSTED, SOMETHING_WENT_WRONG } = uploadPropertyConstants;

/** A second tap within this time means the first, in milliseconds. */
const TAPS = 800;

/**
 * The token in the store wins. The given one serves while the store has none, or an empty one, so
 * both steps of posting can pass along a token that the store doesn't hold yet.
 */
const tokenFor = (state: SellerState, given = ''): string => UserSelectors.getLoginAuthToken(state) || given;

/** Before a home is posted: may the owner have one more? */
const prePropertyUploadCheck = sellerRequest({
  on: prePropertyUploadAction,
  overlap: 'first',
  debounce: TAPS,
  // Whoever has heard that it failed decides themselves when to post.
  once: true,
  request: ({ payload }, state, { ajax }) =>
    ajax.get(uploadUrls.listingCap(), {
      cookie: `login_auth_token=${tokenFor(state, payload.login_auth_token)}`,
    }),
  // A cap that forbids a free listing doesn't stop the posting. It travels on as allowFree false
  // and reaches onSuccess as isListingNotPayable. Only an empty answer ends here, with onError
  // called without arguments and the loader hidden.
  done: (answer, { payload: { onSuccess, onError, login_auth_token } }, state) => {
    const listingCapResponse = fieldsOf(answer);
    if (isEmpty(listingCapResponse)) {
      onError?.();
      return hideLoader();
    }
    return postPropertyCreate({
      onSuccess,
      onError,
      allowFree: Boolean(listingCapResponse.allow_free_listing),
      loginAuthToken: tokenFor(state, login_auth_token),
      listingCapResponse,
    });
  },
  failed: (error, { payload: { onError } }) => {
    const message = textOf(fieldsOf(fieldsOf(error.response).error).msg) || SOMETHING_WENT_WRONG;
    onError?.(error, message);
    return [showNewToast(message), hideLoader()];
  },
});

/**
 * Clears the typed text, the chosen landmark and the suggestions together. If one were left, the
 * form would still show or send part of a landmark whose place was refused.
 */
const NO_LANDMARK: readonly FluxAction[] = [
  saveSearchLandmark(''),
  ALL_ACTIONS.saveSelectedLandmark({}),
  ALL_ACTIONS.saveLandmarkData({ data: [], error: '' }),
];

/**
 * What request hands to done. The extraEnquiry flag is taken from the payload that was sent, so
 * done needn't build that payload again from a state that may have changed meanwhile.
 */
interface Created {
  response: AnswerFields;
  extraEnquiry: boolean;
}

const postPropertyCreation = sellerRequest({
  on: postPropertyCreate,
  overlap: 'first',
  debounce: TAPS,
  // Else there may be two of it.
  once: true,
  request: ({ payload: { loginAuthToken } }, state, { ajax }) => {
    // The payload is built once, and that same object is validated, sent and read for
    // extraEnquiry. When it doesn't pass, undefined is returned instead of a call, and skipped
    // tells the caller and hides the loader.
    const flat = getStableFinalPayload(state);
    if (!validateTheFinalPayload(flat, isPropertyTypeAgriculturedOrPlotUtil(state))) return undefined;
    const body = { flat, profileType: UserSelectors.getUserType(state) };
    const headers = {
      'Content-Type': 'application/json',
      login_auth_token: tokenFor(state, loginAuthToken),
    };
    return ajax.post(uploadUrls.creation(), body, headers).pipe(
      map(({ response }): { response: Created } => ({
        response: { response: fieldsOf(response), extraEnquiry: Boolean(flat.extraEnquiry) },
      })),
    );
  },
  skipped: ({ payload: { onError } }) => {
    onError?.();
    return hideLoader();
  },
  done: ({ response, extraEnquiry }, { payload }, state) => {
    const { allowFree, listingCapResponse, loginAuthToken, onSuccess } = payload;
    const share_listing_with_agent = PropertyDetailsSelectors.getShareListingWithAgentsPD(state);
    const flat_id = flatIdIn(response);
    onSuccess({
      isListingNotPayable: allowFree,
      response,
      listingCapStatusResponse: listingCapResponse,
      extraEnquiry,
    });
    // The token is worked out anew from the present state, with the one from the payload as
    // fallback. It goes along in the sharing action because shareWithAgents reads no state.
    const login_auth_token = tokenFor(state, loginAuthToken);
    return [
      PropertyDetailsActions.hitShareWithAgentApi({ share_listing_with_agent, login_auth_token, flat_id }),
      setInsightPageOpenedState(false),
      ...(extraEnquiry ? [setFomoTimerEligibility(false), setFomoTimerFinished(true)] : []),
    ];
  },
  failed: (error, { payload: { onError } }) => {
    const { details } = fieldsOf(fieldsOf(error.response).apiErrors);
    // Without a refusal it may be posted all the same.
    const isRefused = error.status >= 400 && error.status < 500;
    // The server's own details come first. Without them the status decides: 422 gives the general
    // message, while 500, or a status below 400, gives the one that says it may be posted.
    const message = textOf(details) || (isRefused ? SOMETHING_WENT_WRONG : PROPERTY_MAYBE_POSTED);
    const isPlaceUnknown = message.includes(LOCALITY_DOES_NOT_EXIST);
    if (isPlaceUnknown) trackEvent(EC.LOCALITY, EA.NOT_FOUND_FOR_COORD);
    onError?.(error, message);
    logNonFatalUIEvent({
      errorMsg: 'Error while posting property',
      extras: {
        url: uploadUrls.creation(),
        exceptionMessage: message,
        methodName: 'postPropertyCreation',
        fileName: 'UploadProperty/requests/postingEpics',
      },
    });
    // An unclear outcome also syncs the listings, so that a home which was created after all can
    // turn up there. A refusal created nothing and needs no sync. The landmark is cleared only
    // when the locality is unknown.
    return [
      showNewToast(message),
      hideLoader(),
      ...(isRefused ? [] : [syncListings()]),
      ...(isPlaceUnknown ? NO_LANDMARK : []),
    ];
  },
});

/** Nobody waits for these two. */
const shareWithAgents = sellerRequest({
  on: PropertyDetailsActions.hitShareWithAgentApi,
  outlivesUser: true,
  // The token is taken out of the payload so that it goes into the headers and not into the body.
  // Without a flat_id there is nothing to share, and no call is made.
  request: ({ payload: { login_auth_token, ...sharing } }, _state, { ajax }) =>
    sharing.flat_id ? ajax.post(uploadUrls.sharing(), sharing, { login_auth_token }) : undefined,
});

const keepDraft = sellerRequest({
  on: hitOwnerSelfDraftApi,
  overlap: 'latest',
  resumes: false,
  // Sends the answers of the named step alone, not the whole form. A draft needs an account to
  // belong to, so nothing is sent before a login.
  request: ({ payload: { draftScreenName } }, state, { ajax }) => {
    const login_auth_token = UserSelectors.getLoginAuthToken(state);
    if (!login_auth_token) return undefined;
    const draft = { step: draftScreenName, details: sliceOf(state).finalPayload[draftScreenName] };
    return ajax.post(uploadUrls.drafts(), draft, { login_auth_token });
  },
});

/**
 * The value -1 marks a bound that isn't known. An answer without an estimate and a failed request
 * both store this pair, which replaces the estimate of an earlier form.
 */
const NO_ESTIMATE = { minPrice: -1, maxPrice: -1 };

/**
 * Zero and NaN are falsy and become -1 too, so a bound is never stored as 0. For example 24999.6
 * gives 25000, while 0.4 rounds to 0 and gives -1.
 */
const boundIn = (bound: unknown): number => Math.round(numberOf(fieldsOf(bound).value)) || -1;

const estimatePrice = sellerRequest({
  on: fetchEstimatedPrice,
  overlap: 'latest',
  public: true,
  request: (_action, state, { ajax }) =>
    ajax.post(uploadUrls.costEstimation(), {
      feature_specifications: [getPayloadForCostEstimation(state)],
      cityId: BasicDetailsSelectors.getSearchCityBD(state)?.city_uuid,
    }),
  done: (answer) => {
    const { noEstimationAvailable: isUnknown, predictions } = fieldsOf(answer);
    const { results } = fieldsOf(predictions);
    // One property is sent, so the first result is the one that counts. When results isn't a list,
    // both bounds are missing and end as -1.
    const { min_value: min, max_value: max } = fieldsOf(Array.isArray(results) ? results[0] : undefined);
    return ALL_ACTIONS.saveEstimatedCostForProperty(
      isUnknown ? NO_ESTIMATE : { minPrice: boundIn(min), maxPrice: boundIn(max) },
    );
  },
  failed: () => ALL_ACTIONS.saveEstimatedCostForProperty(NO_ESTIMATE),
});

/** From the last press to the listing. */
export const postingEpics = [
  prePropertyUploadCheck,
  postPropertyCreation,
  shareWithAgents,
  keepDraft,
  estimatePrice,
];
