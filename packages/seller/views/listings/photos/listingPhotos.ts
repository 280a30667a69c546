import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import { updateImageLoadingState } from '../listingActions';
import {
  ADD_PHOTO,
  setListingsImgData,
  setRepostImageStatus,
  updateListingImageData,
  type PhotoEntry,
} from './listingPhotoActions';

interface ListingPhotos {
  photos: readonly PhotoEntry[];
  /** What was sent last with a repost. */
  sent: { files: readonly object[]; status: boolean };
  isListingImgUploading: boolean;
}

const start: ListingPhotos = {
  photos: [ADD_PHOTO],
  sent: { files: [], status: false },
  isListingImgUploading: false,
};

/** The photos that a seller adds to a listing, until the services have them. */
export const listingPhotos: Slice<ListingPhotos> = {
  reducer: createImmutableReducer<ListingPhotos>(start, (on) => {
    on(setListingsImgData, (state, { data }) => ({ ...state, photos: [...state.photos, data] }));
    on(updateListingImageData, (state, { updatedData }) => ({
      ...state,
      photos: updatedData ?? start.photos,
    }));
    on(setRepostImageStatus, (state, { data, status }) => ({ ...state, sent: { files: data, status } }));
    on(updateImageLoadingState, (state, { isVisible }) => ({ ...state, isListingImgUploading: isVisible }));
  }),
  onSignOut: 'clear',
};

export const ListingPhotoSelectors = {
  /** The tile that adds one comes first. */
  getListingImgData: (state: State): readonly PhotoEntry[] =>
    state?.listingPhotos?.photos ?? EMPTY_STATE.ARRAY,
  getIsListingImgUploading: (state: State): boolean => state?.listingPhotos?.isListingImgUploading ?? false,
};
