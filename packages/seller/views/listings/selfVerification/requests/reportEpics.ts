/*
 * Turns the actions around a verification into requests: reports of problems with their pictures,
 * refused photos, reminders, nearby listings and the lead summary. Every request is described to
 * sellerRequest by the action it answers, the call it makes, and what follows an answer or a
 * failure. A request that returns undefined sends nothing, and an answer with nothing useful leads
 * to no action. Picture uploads have an epic around them, so that closing a report can cut them
 * off.
 */
import { filter, from, mergeMap, switchMap, takeUntil } from 'rxjs';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { addDefaultQueryParams } from '../../../shared/addDefaultQueryParams';
import { loginHeader } from '../../../shared/loginHeader';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../../shared/state/SellerState';
import { sellerRequest } from '../../../shared/state/sellerRequest';
import { UserSelectors } from '../../../shared/UserSelectors';
import { SVSelector } from '../selfVerification';
import {
  fetchLeadSummary,
  fetchNearbySVProperties,
  resetErrorImages,
  scheduleReminder,
  selfUploadSVErrorImages,
  setErrorQuestions,
  setLeadSummary,
  setNearbyPropertiesData,
  setReportErrorImages,
  submitSVFeedback,
  updateErrorQuestions,
  uploadErrorImage,
} from '../selfVerificationActions';
import {
  getErorImageFormData,
  getSVErrorSelfUploadData,
  parseNearbyPropertiesData,
  readQuestions,
} from './selfVerificationBodies';
import { selfVerificationUrls } from './selfVerificationUrls';

const { ERROR_MESSAGE, ERROR_MSG, VALIDATION_ERROR, OK } = SELLER_CONSTANTS;
const FORM = 'sv_report_feedback_form';
/**
 * Compared strictly with a number inside the answer's body. A reminder answered with 201 or with
 * the text '200' counts as failed.
 */
const DONE = 200;

/**
 * Not in the list of epics below: errorImageEpic runs it for each picture.
 */
const errorImageRequest = sellerRequest({
  on: uploadErrorImage,
  // The form is built asynchronously, as the file has to be read first, and the post starts when
  // it is ready. If the reading fails, there is no post.
  request: ({ payload: { body } }, _state, { ajax }) =>
    from(getErorImageFormData(body)).pipe(
      switchMap((form) =>
        ajax.post<unknown>(selfVerificationUrls.svErrorUpload(), form, {
          'Content-Type': 'multipart/form-data',
        }),
      ),
    ),
  // Stores the very body that was sent, not the answer. A picture gets into the store only here,
  // so a thumbnail means that its upload was accepted.
  done: (_answer, { payload: { body } }) => setReportErrorImages(body),
  failed: () => showNewToast(ERROR_MESSAGE),
});

/** Once a report is closed, what is on its way is given up: it would turn up in the next one. */
const errorImageEpic: AppEpic<SellerState> = (actions, state, dependencies) =>
  actions.pipe(
    filter(uploadErrorImage.match),
    mergeMap((action) =>
      errorImageRequest
        .run(action, state, dependencies)
        .pipe(takeUntil(actions.pipe(filter(resetErrorImages.match)))),
    ),
  );
// The reset isn't named here, since it matters only to an upload that is already running.
errorImageEpic.wakesOn = new Set([uploadErrorImage.type]);

const questionsEpic = sellerRequest({
  on: updateErrorQuestions,
  // The slug chooses the form whose questions are wanted.
  request: (_action, _state, { ajax }) =>
    ajax.get<unknown>(
      addDefaultQueryParams(`${selfVerificationUrls.svErrorQuestions()}?feedback_form_slug=${FORM}`),
    ),
  // An empty message leaves the questions in the store as they were. The form can also be sent
  // with a text alone, so missing questions don't block a report.
  done: (answer) => {
    const { message } = fieldsOf(answer);
    return isEmpty(message) ? undefined : setErrorQuestions(readQuestions(message));
  },
});

const feedbackEpic = sellerRequest({
  on: submitSVFeedback,
  request: ({ payload: { body = {} } }, _state, { ajax }) =>
    ajax.post<unknown>(addDefaultQueryParams(selfVerificationUrls.svSubmitFeedback()), body),
  done: (answer, { payload: { onSuccess, onFailure } }) => {
    // An answer without an error isn't enough: its message has to be the agreed OK. Anything else
    // takes the same way as a failed request.
    if (textOf(fieldsOf(answer).message) === OK) return onSuccess?.();
    onFailure?.();
    return showNewToast(ERROR_MESSAGE);
  },
  failed: (_error, { payload: { onFailure } }) => {
    // Tells the form first, so that its submit button can be used again, and then shows the toast.
    onFailure?.();
    return showNewToast(ERROR_MESSAGE);
  },
});

const refusedImagesEpic = sellerRequest({
  on: selfUploadSVErrorImages,
  // Sends the numbers of photos that are already uploaded, after a verification was refused.
  // Without any there is nothing to tell the support.
  request: ({ payload: { data, id, uuid, token } }, _state, { ajax }) =>
    isEmpty(data)
      ? undefined
      : ajax.post<unknown>(
          selfVerificationUrls.svMultipleErrorUpload(),
          getSVErrorSelfUploadData(data, id, uuid, token),
        ),
  failed: () => showNewToast(VALIDATION_ERROR),
});

const reminderEpic = sellerRequest({
  on: scheduleReminder,
  // An empty body sends no request, and then neither callback is called.
  request: ({ payload: { body } }, state, { ajax }) =>
    isEmpty(body)
      ? undefined
      : ajax.post<unknown>(
          addDefaultQueryParams(selfVerificationUrls.svReminderLink()),
          body,
          loginHeader(state),
        ),
  done: (answer, { payload: { onSuccess, onFailure } }) => {
    // The verdict is nested: { data: { status: 200 } } succeeds. A missing data or status ends in
    // onFailure and the toast.
    if (fieldsOf(fieldsOf(answer).data).status === DONE) return onSuccess?.();
    onFailure?.();
    return showNewToast(ERROR_MSG);
  },
  failed: (_error, { payload: { onFailure } }) => {
    onFailure?.();
    return showNewToast(ERROR_MSG);
  },
});

const nearbyEpic = sellerRequest({
  on: fetchNearbySVProperties,
  overlap: 'latest',
  request: ({ payload: { id, service } }, state, { ajax }) => {
    // The search is made around the start coordinates of the verification, under the shorter names
    // that the service takes.
    const { latitude: lat, longitude: lon } = SVSelector.getStartCoordinates(state);
    return ajax.post<unknown>(addDefaultQueryParams(selfVerificationUrls.fetchNearbySVProperties()), {
      listing_id: id,
      service,
      lat,
      lon,
    });
  },
  done: (answer) => {
    const { listings, range } = fieldsOf(answer);
    // No listings means no action, so earlier ones stay. The check is on the raw list: if it has
    // entries but none with an id, an empty list is stored.
    return isEmpty(listings)
      ? undefined
      : setNearbyPropertiesData({ listings: parseNearbyPropertiesData(listings), range });
  },
});

const leadSummaryEpic = sellerRequest({
  on: fetchLeadSummary,
  // Without a login token no request is made, as the summary is asked for with the login header.
  request: (_action, state, { ajax }) =>
    UserSelectors.getLoginAuthToken(state)
      ? ajax.get<unknown>(selfVerificationUrls.fetchLeadSummary(), loginHeader(state))
      : undefined,
  done: (answer) => {
    const { data } = fieldsOf(answer);
    return isEmpty(data) ? undefined : setLeadSummary(fieldsOf(data));
  },
});

/**
 * The order has no meaning. errorImageRequest must stay out: it answers the same action as
 * errorImageEpic, so each picture would be uploaded twice.
 */
export const svReportEpics = [
  errorImageEpic,
  questionsEpic,
  feedbackEpic,
  refusedImagesEpic,
  reminderEpic,
  nearbyEpic,
  leadSummaryEpic,
];
