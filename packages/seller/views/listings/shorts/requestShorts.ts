/*
 * Carries a request for a listing's video from check to store, strictly in order: connection and
 * profile, upload of missing photos, the request itself, then the listing's status and the counts.
 * The callback-style actions are wrapped in promises, so a failed upload or request throws and the
 * later steps don't run. Callers tell the outcomes apart by the returned `ShortsAnswer`, by a
 * `ShortsRefusal`, or by a plain `Error` whose message can be shown.
 */
import { createPromise } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { NetInfoSelectors } from '../../shared/NetInfoSelectors';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { UserSelectors } from '../../shared/UserSelectors';
import type { ListingStore } from '../actions/ListingAction';
import {
  createBreviloRequest,
  fetchAdProductsCounts,
  fetchSingleListing,
  multipleImagesSelfUpload,
  updateListingDataForVideoStatus,
} from '../listingActions';
import { isPhoto, type PhotoEntry } from '../photos/listingPhotoActions';
import type { ShortsRoutes } from './shortsRoutes';

const { INTERNET_ERROR_MESSAGE, ERROR_MESSAGE, NAME_AND_PHONE_MISSING, REQUEST_ALREADY_RAISED } =
  SELLER_CONSTANTS;

export type ShortsAnswer = 'submitted' | 'inProgress';

/** Why a video can't be had. All that could be put right is a plain error. */
export class ShortsRefusal extends Error {
  /**
   * This only labels the error when it is printed. `useShortsRequest` recognises it by
   * `instanceof`.
   */
  override name = 'ShortsRefusal';
}

interface AskedVideo extends Omit<ShortsRoutes['LISTING_SHORTS_SHEET'], 'fromDetailScreen'> {
  /** One of `RAISE_REQUEST_KEYS`. */
  requestAction: string;
  /**
   * The name of the language as it is listed, such as "Hindi".
   */
  language: string;
  /** Those that the listing lacks. */
  photos: readonly PhotoEntry[];
  /** They are the listing's from now on, whatever becomes of the video. */
  onPhotosGiven: () => void;
}

/**
 * Throws instead of returning a flag, so that `requestShorts` stops before anything is sent. An
 * empty name or phone counts as missing, and being offline is reported ahead of an incomplete
 * profile.
 */
export const checkConnectionAndProfile = ({ getState }: ListingStore): void => {
  const { name, phone_number: phone } = UserSelectors.getUserData(getState());
  if (NetInfoSelectors.isOffline(getState())) throw new Error(INTERNET_ERROR_MESSAGE);
  if (!name || !phone) throw new Error(NAME_AND_PHONE_MISSING);
};

const givePhotos = async (
  { listing, service, isCommercial, photos, onPhotosGiven }: AskedVideo,
  { dispatch }: ListingStore,
): Promise<void> => {
  // With no real photo among the entries there is nothing to upload, and `onPhotosGiven` isn't
  // called either.
  if (!photos.some(isPhoto)) return;
  await createPromise<void>((resolve, reject) => {
    dispatch(
      multipleImagesSelfUpload({
        flatID: listing.id,
        updatedImgData: photos,
        onSuccess: resolve,
        onFailure: () => reject(new Error('Your photos didn’t arrive. Please try again.')),
      }),
    );
  });
  // Called after the upload has succeeded but before the video is asked for. If that request then
  // fails, the caller already knows not to send the same photos again.
  onPhotosGiven();
  // Not awaited: the video request goes out without waiting for the refreshed listing.
  dispatch(fetchSingleListing(listing.id, false, { service, isCommercial, shouldShowLoader: false }));
};

const askForVideo = (
  { listing, service, requestAction, language }: AskedVideo,
  { dispatch, getState }: ListingStore,
): Promise<string> =>
  createPromise((resolve, reject) => {
    dispatch(
      createBreviloRequest({
        requestAction,
        service,
        listingId: listing.id,
        cityUuid: textOf(listing.city_uuid) || undefined,
        videoStoriesLanguage: language,
        onSuccess: resolve,
        onFailure: (text, isRefused) => {
          // A refusal keeps the text it came with, because that is the reason the seller gets to
          // read. The text of other failures is replaced by a general one.
          if (isRefused) return reject(new ShortsRefusal(text));
          // Read when the failure arrives, so a connection lost after the first check is still
          // named as the cause.
          const isOffline = NetInfoSelectors.isOffline(getState());
          return reject(new Error(isOffline ? INTERNET_ERROR_MESSAGE : ERROR_MESSAGE));
        },
      }),
    );
  });

/** Asks for a short video of a listing, with the photos that it lacks. The card tells of it from then on. */
export const requestShorts = async (asked: AskedVideo, store: ListingStore): Promise<ShortsAnswer> => {
  checkConnectionAndProfile(store);
  await givePhotos(asked, store);
  const answer = await askForVideo(asked, store);
  // An already raised request resolves like a success, but leaves here: the listing's status isn't
  // rewritten and the counts aren't fetched again.
  if (answer === REQUEST_ALREADY_RAISED) return 'inProgress';
  const { listing, service, isCommercial, requestAction: requestRaiseType } = asked;
  store.dispatch(
    updateListingDataForVideoStatus({ service, listingId: listing.id, requestRaiseType, isCommercial }),
  );
  // One video less is left.
  store.dispatch(fetchAdProductsCounts());
  return 'submitted';
};
