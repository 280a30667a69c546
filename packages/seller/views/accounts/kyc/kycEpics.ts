/*
 * Talks to the back end about a seller's verification in three steps: getting the page to open,
 * asking how it ended, and asking whether the seller is or must be verified. The first step stores
 * the request id that the second one sends, unless a listing from the web site brings its own.
 * Answers return as actions for the reducer, and a settled outcome also opens a page.
 */
import { map } from 'rxjs';
import { triggerCallback } from '@tavreno/common/frame/state/callbackEpics';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import {
  MODALS_POST_UPLOAD_LISTING,
  setModalToShowPostUploadListing,
  showErrorMessage,
} from '../../shared/generalActions';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { getAPIUrl } from '../../shared/sellerHosts';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { loginCookie } from '../../shared/loginHeader';
import {
  fetchDigioUrl,
  fetchKycDoneStatus,
  fetchKycStatus,
  fetchKycUrlSuccess,
  fetchSellerKycFailure,
  fetchSellerKycSuccess,
  savehomecard,
  saveKycStatus,
  type DigioRequest,
  type DoneCheck,
} from './kycActions';
import { SELLER_E_KYC } from './SELLER_E_KYC';
import { KycSellerSelectors } from './sellerEKyc';
import { showKycOutcome } from './showKycOutcome';

const { EKYC_MODAL, FRAUD_MODAL } = MODALS_POST_UPLOAD_LISTING;
const NOT_CHECKED = 'We couldn’t check your verification. Please try again later.';
const CHECKED_LATER = 'We couldn’t check your verification. We’ll do it once you’re online.';

/** Throws when there is no page to open. */
const readDigioRequest = (answer: unknown): DigioRequest => {
  // The fields lie one level down, in data. If data is null there is no address either, so this
  // throws and the request ends as failed.
  const { url, requestId } = fieldsOf(fieldsOf(answer).data);
  if (!textOf(url)) throw new Error('The verification has no page');
  return { url: textOf(url), requestId: textOf(requestId) };
};

const digioUrlEpic = sellerRequest({
  on: fetchDigioUrl,
  // Reading the answer inside the stream turns an answer without a page into the same failure as a
  // refused request.
  request: ({ payload: { userUUid, profileUUid, redirectionURL } }, state, { ajax }) =>
    ajax
      .post(
        getAPIUrl('supply', 'kyc/requests'),
        { userUUid, profileUUid, redirectionURL },
        headersWithAuthToken(state),
      )
      .pipe(map(({ response }) => ({ response: readDigioRequest(response) }))),
  // The page that opens next finds its address in the store.
  done: (request, { payload: { callback } }) => [
    fetchKycUrlSuccess(request),
    triggerCallback({ callback: () => callback(null, request) }),
  ],
  failed: (error, { payload: { callback } }) => {
    callback(error);
    return showErrorMessage({ err: error });
  },
});

/** A listing that was posted on the web site brings its own. */
const requestIdOf = ({ source, requestIdWeb }: DoneCheck, state: SellerState): string =>
  (source === SELLER_E_KYC.UPLOAD_LISTING
    ? requestIdWeb
    : KycSellerSelectors.getSellerEKyc(state).requestId) ?? '';

/**
 * Opens the outcome page at once and returns the action for the store. It reads showKyc from the
 * state it is given, because the success action will set that flag to false.
 */
const endCheck = (isDone: boolean, state: SellerState): FluxAction => {
  showKycOutcome(isDone, KycSellerSelectors.getShowKyc(state));
  return isDone ? fetchSellerKycSuccess(true) : fetchSellerKycFailure();
};

const doneCheckEpic = sellerRequest({
  on: fetchKycDoneStatus,
  // Asking twice changes nothing, and who has just been verified mustn’t hear that they aren’t.
  retry: { times: 2, delay: 1500 },
  once: false,
  // Returning undefined sends nothing and leads to skipped, which ends the loading state that the
  // reducer began with this same action.
  request: ({ payload }, state, { ajax }) => {
    const id = requestIdOf(payload, state);
    return id
      ? ajax.post(
          `${getAPIUrl('supply', 'kyc/done')}?id=${encodeURIComponent(id)}`,
          payload,
          headersWithAuthToken(state),
        )
      : undefined;
  },
  // Compared in lower case and as a whole: "Success" passes, "successful" doesn't.
  done: (answer, _action, state) =>
    endCheck(textOf(fieldsOf(answer).data).toLowerCase() === otherServicesStrings.success, state),
  // The failure action is needed here as well, or loaders would stay true.
  skipped: () => [fetchSellerKycFailure(), showErrorMessage({ errorMessage: NOT_CHECKED })],
  // A service in trouble doesn't say that they failed.
  failed: ({ status }, _action, state) =>
    status === 0 || status >= 500
      ? [
          fetchSellerKycFailure(),
          showErrorMessage({ errorMessage: status === 0 ? CHECKED_LATER : NOT_CHECKED }),
        ]
      : endCheck(false, state),
});

const statusEpic = sellerRequest({
  on: fetchKycStatus,
  request: (_action, state, { ajax }) =>
    ajax.get(
      `${getAPIUrl('supply', 'kyc/status')}?user_uuid=${encodeURIComponent(UserSelectors.getUserUuid(state) ?? '')}`,
      loginCookie(state),
    ),
  // An answer of isUserVerified false and isKycRequired true shows the home card and sets showKyc
  // to true. If verification isn't required, the card still shows but showKyc is false.
  done: (answer, { payload: { fromWebview } }) => {
    const { isUserVerified, isKycRequired } = fieldsOf(answer);
    // Only a real true counts; a missing field or the text "true" means not verified.
    const isVerified = isUserVerified === true;
    const card = savehomecard({ homeCard: !isVerified });
    // After a listing was posted, a verified seller gets the fraud modal next and anybody else the
    // verification modal.
    const next = fromWebview ? [setModalToShowPostUploadListing(isVerified ? FRAUD_MODAL : EKYC_MODAL)] : [];
    return isVerified
      ? [saveKycStatus({ showKyc: false }), card, ...next]
      : [card, ...next, saveKycStatus({ showKyc: isKycRequired === true })];
  },
  // Without a showKyc the reducer falls back to false, so a failed request demands nothing. The
  // home card keeps its last value.
  failed: (error) => saveKycStatus({ error }),
});

export const sellerEKycEpics = [digioUrlEpic, doneCheckEpic, statusEpic];
