/*
 * Decides whether the certificate card is shown and carries an upload through its two requests.
 * `uploadEpic` sends the document and gets back what was read in it; its result is the action that
 * starts `saveEpic`, which stores those details under the broker's profile. Only then do the
 * certificate and the success flag reach the store. A failure of either request ends as a message
 * in the same place.
 */
import { filter, map, mergeMap } from 'rxjs';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { formatTimeStampToDate } from '@tavreno/common/shared/dates/formatDate';
import type { TimeValue } from '@tavreno/common/shared/dates/instant';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { getAPIUrl } from '../../shared/sellerHosts';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { loginCookie } from '../../shared/loginHeader';
import {
  getCheckReraTabVisibility,
  setReraCertificateData,
  setReraUploadFailedMessage,
  setReraUploadSuccess,
  showReraCertificateCard,
  updateBrokersReraDetail,
  uploadReraCertificate,
  type ReraCertificate,
} from './reraActions';
import { ReraSelectors } from './reraCertificate';

/** The one state whose brokers are asked for a certificate. */
const STATE_WITH_OFFER = 'ad438cd0e52e47608b2a';

/**
 * Working in the state is required but not enough: the broker must also be an expert of either
 * kind or have a live visibility package.
 */
const isOffered = (state: SellerState): boolean =>
  UserSelectors.getOperatingStates(state).some(({ id }) => id === STATE_WITH_OFFER) &&
  (UserSelectors.isTavrenoExpert(state) ||
    UserSelectors.isTavrenoExpertPro(state) ||
    // Their new projects stand first right now.
    state.brokerPackages.brokerVisibilityPackage.live.length > 0);

const checkCard = (state: SellerState): readonly FluxAction[] => {
  // The stored profile is older than what was saved since.
  if (ReraSelectors.getReraCertificate(state).profile_uuid) return [showReraCertificateCard(true)];
  // Only the first registration is used, even when the profile lists several.
  const [first] = UserSelectors.getReraIds(state);
  if (!first) return [showReraCertificateCard(isOffered(state))];
  const certificate = {
    absolute_url: textOf(first.verification_link),
    rera_number: textOf(first.rera_id),
    state: textOf(first.polygon_name),
    end_date: formatTimeStampToDate(first.valid_thru as TimeValue),
  };
  // The certificate goes first, so the card doesn't appear with the empty one.
  return [setReraCertificateData(certificate), showReraCertificateCard(true)];
};

const cardEpic: AppEpic<SellerState> = (actions, state) =>
  actions.pipe(
    filter(getCheckReraTabVisibility.match),
    mergeMap(() => checkCard(state.value)),
  );

const uploadUrl = (name: string): string => {
  const query = new URLSearchParams({
    name,
    attr_name: 'broker_rera_certificate',
    app_name: 'NewProjects',
    resource_name: 'Project',
    extension: 'pdf',
  });
  // The template turns the query into text and encodes it, so file names with spaces or ampersands
  // stay whole.
  return `${getAPIUrl('media', 'documents')}?${query}`;
};

/** Throws when nothing was read in the document. */
const readCertificate = (answer: unknown): ReraCertificate => {
  const { absolute_url, rera_number, state, end_date } = fieldsOf(answer);
  // Thrown inside the `map` of the upload, this turns an answer without an address into a failed
  // request. Only the address is required; a missing number or date passes.
  if (!textOf(absolute_url)) throw new Error('The certificate has no address');
  return {
    absolute_url: textOf(absolute_url),
    rera_number: textOf(rera_number),
    state: textOf(state),
    end_date: textOf(end_date),
  };
};

/** Documents take their time where the network is slow. */
const UPLOAD_PATIENCE = 60_000;

const uploadEpic = sellerRequest({
  on: uploadReraCertificate,
  within: UPLOAD_PATIENCE,
  // The form holds just the content, while the file's name goes into the query.
  request: ({ payload: { file } }, _state, { ajax }) => {
    const form = new FormData();
    form.append('media', file.content);
    return ajax
      .post(uploadUrl(file.name), form, { 'Content-Type': 'multipart/form-data' })
      .pipe(map(({ response }) => ({ response: readCertificate(response) })));
  },
  // The document is uploaded but not yet saved, so the callback is passed on and not called here.
  done: (certificate, { payload: { onUploadSuccess } }) =>
    updateBrokersReraDetail({ reraCertificate: certificate, onUploadSuccess }),
  failed: () => setReraUploadFailedMessage(SELLER_CONSTANTS.CERTIFICATE_NOT_UPLOADED),
});

const REFUSED = 422;

const saveEpic = sellerRequest({
  on: updateBrokersReraDetail,
  // The server's answer to the save isn't read. The certificate that was sent becomes the result,
  // now with the `profile_uuid` by which `checkCard` knows that it is newer than the stored
  // profile.
  request: ({ payload }, state, { ajax }) => {
    const profile_uuid = UserSelectors.getProfileUuid(state) ?? '';
    const certificate: ReraCertificate = { ...payload.reraCertificate, profile_uuid };
    return ajax
      .post(getAPIUrl('login', 'rera-certificate'), certificate, loginCookie(state))
      .pipe(map(() => ({ response: certificate })));
  },
  done: (certificate, { payload }) => {
    // Moves the modal to its last view, which stays blank until the success flag below arrives.
    payload.onUploadSuccess();
    return [setReraCertificateData(certificate), setReraUploadSuccess(true)];
  },
  // A 422 with `It has expired` shows that text; a 422 with an empty message, or any other status,
  // shows the general one. An empty text must not get through, as the reducer would take it for no
  // error.
  failed: ({ status, response }) =>
    setReraUploadFailedMessage(
      (status === REFUSED && textOf(fieldsOf(response).error_message)) ||
        SELLER_CONSTANTS.CERTIFICATE_NOT_UPLOADED,
    ),
});

/**
 * All three are needed together: without `saveEpic`, for instance, an upload would never leave the
 * progress view.
 */
export const reraCertificateEpics: readonly AppEpic<SellerState>[] = [cardEpic, uploadEpic, saveEpic];
