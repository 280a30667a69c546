/*
 * Sends a picked photo to be stored and tagged, and later ties photos to a listing by their
 * hashes. The upload action also puts the uri among the arriving ones in the reducer; the answer
 * turns it into a TaggedPhoto there, and a failure takes it out again. The second request posts
 * the hashes under the listing's id and tells its caller the outcome through onSuccess or
 * onFailure. Both look for a login token in the state and have nothing to send without one.
 */
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { uploadPhoto } from '../../shared/photos/uploadPhoto';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerRequest } from '../../shared/state/sellerRequest';
import { UserSelectors } from '../../shared/UserSelectors';
import {
  multipleImagesSelfUpload,
  updateImageLoadingState,
  updateListingRepostStatus,
} from '../listingActions';
import { listingUrls } from '../listingUrls';
import { loginHeader } from '../../shared/loginHeader';
import {
  listingImageFailed,
  setListingsImgData,
  setRepostImageStatus,
  uploadListingImage,
} from './listingPhotoActions';
import { ListingPhotoSelectors } from './listingPhotos';
import { generateSelfUploadPayload } from './photoLists';

const { ERROR_MESSAGE, OTHERS, DUPLICATE_IMG } = SELLER_CONSTANTS;

/** The service that keeps photos also sees which room they show. */
const tagPhoto = sellerRequest({
  on: uploadListingImage,
  once: true,
  request: ({ payload: { body } }, state, { ajax }) => {
    const loginAuthToken = UserSelectors.getLoginAuthToken(state);
    return loginAuthToken ? uploadPhoto(body, { ajax, loginAuthToken }) : undefined;
  },
  // No toast here, unlike in failed, but the uri still has to leave the arriving list.
  skipped: ({ payload }) => listingImageFailed(payload),
  // The answer may come after updateListingImageData has emptied the arriving uris; it then yields
  // no action, so the photo stays out of the list. An empty tag becomes OTHERS.
  done: ({ md5_hash: hash, tag, tag_id: tagId }, { payload: { body } }, state) =>
    // Else whoever asked for it has gone on to something else.
    ListingPhotoSelectors.getArrivingPhotos(state).includes(body.uri)
      ? setListingsImgData({ data: { ...body, coverImgData: hash, tag: tag || OTHERS, tagId } })
      : [],
  failed: (_error, { payload }) => [listingImageFailed(payload), showNewToast(ERROR_MESSAGE)],
});

/**
 * Messages may be a text, a list or an object, so the search runs over their JSON: ['Photo already
 * added'] contains "already" and leads to DUPLICATE_IMG.
 */
const isDuplicate = (messages: unknown): boolean => /duplicate|already/i.test(JSON.stringify(messages ?? ''));

const refusalOf = (messages: unknown) => [
  updateImageLoadingState({ isVisible: false }),
  showNewToast(isDuplicate(messages) ? DUPLICATE_IMG : ERROR_MESSAGE),
];

/** Says to which listing photos belong. Only a repost that sent them goes on with them. */
const giveToListing = sellerRequest({
  on: multipleImagesSelfUpload,
  once: true,
  request: ({ payload: { flatID, updatedImgData = [] } }, state, { ajax }) => {
    // An empty updatedImgData counts as none given here: the stored photos go up in its place.
    const photos = updatedImgData.length ? updatedImgData : ListingPhotoSelectors.getListingImgData(state);
    return UserSelectors.getLoginAuthToken(state)
      ? ajax.post(
          listingUrls.notifyBackend(),
          generateSelfUploadPayload(photos, String(flatID)),
          loginHeader(state),
        )
      : undefined;
  },
  skipped: ({ payload }) => payload.onFailure?.(),
  done: (answer, { payload }, state) => {
    const { err_msgs: messages } = fieldsOf(answer);
    // An answer that counts as done can still carry err_msgs. This check must come before
    // onSuccess, or the caller would hear of a success that was refused.
    if (!isEmpty(messages)) {
      payload.onFailure?.();
      return refusalOf(messages);
    }
    payload.onSuccess?.();
    const photos = payload.updatedImgData ?? ListingPhotoSelectors.getListingImgData(state);
    const { files } = generateSelfUploadPayload(photos, String(payload.flatID));
    return [
      setRepostImageStatus({ data: files, status: true }),
      ...(payload.repost ? [updateListingRepostStatus(payload)] : []),
    ];
  },
  failed: ({ response }, { payload }) => {
    payload.onFailure?.();
    return refusalOf(textOf(fieldsOf(response).message));
  },
});

export const photoEpics = [tagPhoto, giveToListing];
