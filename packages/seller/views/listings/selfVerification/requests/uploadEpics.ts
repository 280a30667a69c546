/*
 * Takes a verification from its start through the upload of its photos to the verdict. The upload
 * sends the photos that aren't up yet, and then either finishes the verification or reports that
 * it has stopped. Uploaded photos are remembered in the store, so a new attempt sends only the
 * rest. Since a seller can leave at any moment, answers are checked against the current listing or
 * state before they change it. Another epic deletes the files of photos that are no longer in a
 * room.
 */
import {
  concat,
  defer,
  distinctUntilChanged,
  exhaustMap,
  filter,
  from,
  ignoreElements,
  map,
  mergeMap,
  of,
  pairwise,
  switchMap,
  takeUntil,
  tap,
} from 'rxjs';
import { wordOf } from '@tavreno/common/domain/listings/listingFields';
import { netStatusChanged } from '@tavreno/common/frame/network/netInfo';
import { RESET_ALL_REDUCERS, RESET_REDUCER } from '@tavreno/common/frame/state/action';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { deleteFile } from '@tavreno/common/platform/photoFiles';
import { fieldsOf, numberIn, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { loginHeader } from '../../../shared/loginHeader';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../../shared/state/SellerState';
import { sellerRequest } from '../../../shared/state/sellerRequest';
import { setSelfVerifyData } from '../../../shared/survey/npsActions';
import { UserSelectors } from '../../../shared/UserSelectors';
import { backendSays } from '../../backendSays';
import { editPropertySuccess } from '../../listingActions';
import { SVProgressSelectors, SVSelector } from '../selfVerification';
import {
  changeSVLocation,
  finishVerification,
  leaveVerification,
  selfUploadSVErrorImages,
  startVerification,
  svLocationChanged,
  svPhotoFailed,
  svPhotoUploaded,
  uploadStopped,
  uploadSVPhoto,
  uploadVerification,
  verificationFinished,
  verificationNotStarted,
  verificationStarted,
  type SVPhoto,
} from '../selfVerificationActions';
import { photosOf } from '../svRoomPlan';
import { getSVPhotoFormData, readPlace, readStart } from './selfVerificationBodies';
import { selfVerificationUrls } from './selfVerificationUrls';

/**
 * So many photos are uploaded side by side. The others wait until one of these has ended.
 */
const AT_ONCE = 3;
/** A photo is large, and some places have a weak network. */
const PATIENCE = 120_000;
/**
 * Both are compared with the status in the answer's body. REFUSED is also compared with the HTTP
 * status, as a refusal can come either way.
 */
const TAKEN = 200;
const REFUSED = 400;

const startEpic = sellerRequest({
  on: startVerification,
  overlap: 'latest',
  request: ({ payload: { id, service } }, state, { ajax }) =>
    ajax.post<unknown>(
      selfVerificationUrls.svStart(),
      { listing_id: String(id), service },
      loginHeader(state),
    ),
  done: (answer, { payload }, state) =>
    // Else the seller has left.
    SVProgressSelectors.getStart(state).status === 'pending'
      ? [
          verificationStarted(readStart(answer, payload)),
          setSelfVerifyData({ token: textOf(fieldsOf(answer).link_token) }),
        ]
      : undefined,
  // The back end's own words go first. The general message is used only when there are none.
  failed: ({ response }) =>
    verificationNotStarted({ message: textOf(fieldsOf(response).message) || SELLER_CONSTANTS.ERROR_MESSAGE }),
});

const locationEpic = sellerRequest({
  on: changeSVLocation,
  overlap: 'latest',
  request: ({ payload: { id, service, locality } }, state, { ajax }) =>
    ajax.post<unknown>(
      selfVerificationUrls.svChangeLocation(),
      {
        listing_id: String(id),
        service,
        token: SVSelector.getImageToken(state),
        locality_uuid: locality.uuid,
      },
      loginHeader(state),
    ),
  done: (answer, { payload: { id, locality } }, state) =>
    // Else the seller has left for another listing.
    SVSelector.getListingDetails(state).id === String(id)
      ? svLocationChanged({
          startCoordinates: readPlace(fieldsOf(answer).start_coordinates),
          locationChangeData: locality,
        })
      : undefined,
});

/** Told of each photo on its own; `uploadVerification` sends them. */
const photoRequest = sellerRequest({
  on: uploadSVPhoto,
  within: PATIENCE,
  resumes: false,
  // The form is read from the file first, and the post begins when it is ready. The token ties the
  // photo to the verification that is running.
  request: ({ payload: { photo, id, service } }, state, { ajax }) =>
    from(getSVPhotoFormData(photo, { id, service, token: SVSelector.getImageToken(state) })).pipe(
      switchMap((body) =>
        ajax<unknown>({
          url: selfVerificationUrls.svPhotoUpload(),
          method: 'POST',
          headers: loginHeader(state),
          body,
          timeout: PATIENCE,
        }),
      ),
    ),
  done: (answer, { payload: { photo } }) => {
    // An answer without an image_id counts as a failure, even with a good HTTP status: finishing
    // names the photos by these ids, so the photo couldn't be included.
    const imageId = wordOf(fieldsOf(answer).image_id);
    return imageId ? svPhotoUploaded({ photo, imageId }) : svPhotoFailed({ photo });
  },
  failed: (error, { payload: { photo } }) => svPhotoFailed({ photo, message: backendSays(error) }),
});

/** Those that aren't up yet. */
const photosLeft = (state: SellerState): SVPhoto[] => {
  // Photos are told apart by their path. If 5.jpg of nine has failed, the other eight paths are in
  // this set and only 5.jpg is left.
  const sent = new Set(SVSelector.getImageSuccessData(state).map(({ path }) => path));
  return photosOf(SVSelector.getCameraConfig(state)).filter(({ path }) => !sent.has(path));
};

/**
 * What ends an upload without a word. A new start belongs here as well, as the photos of the
 * earlier verification have no place in it.
 */
const ENDS: ReadonlySet<string> = new Set([
  leaveVerification.type,
  startVerification.type,
  RESET_REDUCER,
  RESET_ALL_REDUCERS,
]);

/**
 * While an upload runs, exhaustMap ignores further calls for one, so a second press doesn't send
 * the photos twice.
 */
const uploadEpic: AppEpic<SellerState> = (actions, state, dependencies) =>
  actions.pipe(
    filter(uploadVerification.match),
    exhaustMap(({ payload }) => {
      // Belongs to one attempt. A failure in the last one doesn't keep this one from finishing.
      let isWhole = true;
      // A phone may take minutes to give up what is on its way then.
      const lost = actions.pipe(
        filter((action) => netStatusChanged.match(action) && action.payload.status === 'offline'),
        tap(() => (isWhole = false)),
      );
      // The list is made once, at the start of the attempt. Each request is run here instead of
      // being dispatched, so that concat knows when the last one has ended. A lost connection
      // first clears isWhole and then ends the photos, which leads straight to the decision below.
      const photos = from(photosLeft(state.value)).pipe(
        mergeMap(
          (photo) => photoRequest.run(uploadSVPhoto({ ...payload, photo }), state, dependencies),
          AT_ONCE,
        ),
        tap((action) => {
          // Only notes the failure. The remaining photos still go up, which leaves less for the
          // next attempt.
          if (svPhotoFailed.match(action)) isWhole = false;
        }),
        takeUntil(lost),
      );
      // Has to wait with defer until the photos have ended: built at once, it would always find
      // isWhole true. If no photo is left, as after a failed finish, the verification is finished
      // right away.
      const last = defer(() => of(isWhole ? finishVerification(payload) : uploadStopped({})));
      // Stands around both parts, so that leaving stops the photos and also keeps the finish from
      // being sent.
      return concat(photos, last).pipe(takeUntil(actions.pipe(filter(({ type }) => ENDS.has(type)))));
    }),
  );
uploadEpic.wakesOn = new Set([uploadVerification.type]);

type Target = Parameters<typeof finishVerification>[0];

/** What follows a verdict. Throws when it is none. */
const follow = (answer: unknown, { id, service }: Target, state: SellerState) => {
  const { status: told, message } = fieldsOf(answer);
  // The status may come as a number or as text: 200 and '200' are the same verdict.
  const status = numberIn(told);
  if (status !== TAKEN && status !== REFUSED) throw new Error('The answer has no verdict');
  // Prepared before the check below, because a listing that was verified has to be renewed even if
  // the seller has left it.
  const renewed = status === TAKEN ? [editPropertySuccess({ flatID: id, service })] : [];
  // Else the seller has left, and may be verifying another one.
  if (SVSelector.getListingDetails(state).id !== String(id)) return renewed;
  const finished = verificationFinished({ status, message: textOf(message) });
  if (status === TAKEN) return [finished, ...renewed];
  const toSupport = selfUploadSVErrorImages({
    id: String(id),
    uuid: UserSelectors.getProfileUuid(state) ?? '',
    token: SVSelector.getImageToken(state),
    data: SVSelector.getImageSuccessData(state),
  });
  // The refusal is told first, and then the uploaded photos go to the support.
  return [finished, toSupport];
};

const finishEpic = sellerRequest({
  on: finishVerification,
  overlap: 'first',
  // Requests are told apart by listing, so one for another listing isn't held back.
  key: ({ payload: { id } }) => id,
  // Names every photo that has been uploaded, including those of earlier attempts.
  request: ({ payload: { id, service } }, state, { ajax }) =>
    ajax.post<unknown>(
      selfVerificationUrls.svFinish(),
      {
        listing_id: String(id),
        service,
        token: SVSelector.getImageToken(state),
        image_ids: SVSelector.getImageSuccessData(state).map(({ imageId }) => imageId),
      },
      loginHeader(state),
    ),
  done: (answer, { payload }, state) => follow(answer, payload, state),
  // An HTTP 400 is a verdict, not a breakdown. The status is put in after the body's fields, so
  // follow sees 400 even if the body says something else or nothing. Any other failure only stops
  // the upload, and the photos stay uploaded for the next attempt.
  failed: ({ status, response }, { payload }, state) =>
    status === REFUSED
      ? follow({ ...fieldsOf(response), status }, payload, state)
      : uploadStopped({ message: backendSays({ response }) }),
});

/** The phone keeps a photo's file only as long as the photo is in one of the rooms. */
const filesEpic: AppEpic<SellerState> = (_actions, state) =>
  state.pipe(
    map((now) => SVSelector.getCameraConfig(now)),
    distinctUntilChanged(),
    pairwise(),
    tap(([before, now]) => {
      // Compares by path, so a photo that has only moved to another room keeps its file. If a.jpg
      // is replaced by b.jpg, a.jpg is deleted. A deletion that fails is ignored, as an error here
      // would end the epic.
      const kept = new Set(photosOf(now).map(({ path }) => path));
      for (const { path } of photosOf(before)) if (!kept.has(path)) deleteFile(path).catch(() => {});
    }),
    ignoreElements(),
  );
filesEpic.wakesOn = new Set([startVerification.type]);

/**
 * photoRequest isn't listed, because uploadEpic runs it itself.
 */
export const svUploadEpics = [startEpic, locationEpic, uploadEpic, finishEpic, filesEpic];
