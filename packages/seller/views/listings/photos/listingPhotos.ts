import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import { updateImageLoadingState } from '../listingActions';
import {
  ADD_PHOTO,
  listingImageFailed,
  setListingsImgData,
  setRepostImageStatus,
  updateListingImageData,
  uploadListingImage,
  type PhotoEntry,
} from './listingPhotoActions';

interface ListingPhotos {
  photos: readonly PhotoEntry[];
  /** Where those lie on the phone that are on their way up. */
  arriving: readonly string[];
  /** What was sent last with a repost. */
  sent: { files: readonly object[]; status: boolean };
  isListingImgUploading: boolean;
}

const start: ListingPhotos = {
  photos: [ADD_PHOTO],
  arriving: [],
  sent: { files: [], status: false },
  isListingImgUploading: false,
};

/** Without one of them: somebody may add a photo twice. */
const without = (uris: readonly string[], uri: string): readonly string[] => {
  const place = uris.indexOf(uri);
  return place < 0 ? uris : uris.toSpliced(place, 1);
};

/** The photos that a seller adds to a listing, until the services have them. */
export const listingPhotos: Slice<ListingPhotos> = {
  reducer: createImmutableReducer<ListingPhotos>(start, (on) => {
    on(uploadListingImage, (state, { body }) => ({ ...state, arriving: [...state.arriving, body.uri] }));
    on(listingImageFailed, (state, { body }) => ({ ...state, arriving: without(state.arriving, body.uri) }));
    on(setListingsImgData, (state, { data }) => ({
      ...state,
      arriving: without(state.arriving, data.uri),
      photos: [...state.photos, data],
    }));
    // Back to none: what still arrives was meant for another listing.
    on(updateListingImageData, (state, { updatedData }) =>
      updatedData ? { ...state, photos: updatedData } : { ...state, photos: start.photos, arriving: [] },
    );
    on(setRepostImageStatus, (state, { data, status }) => ({ ...state, sent: { files: data, status } }));
    on(updateImageLoadingState, (state, { isVisible }) => ({ ...state, isListingImgUploading: isVisible }));
  }),
  onSignOut: 'clear',
};

export const ListingPhotoSelectors = {
  /** The tile that adds one comes first. */
  getListingImgData: (state: State): readonly PhotoEntry[] =>
    state?.listingPhotos?.photos ?? EMPTY_STATE.ARRAY,
  getArrivingPhotos: (state: State): readonly string[] => state?.listingPhotos?.arriving ?? EMPTY_STATE.ARRAY,
  getIsListingImgUploading: (state: State): boolean => state?.listingPhotos?.isListingImgUploading ?? false,
};
