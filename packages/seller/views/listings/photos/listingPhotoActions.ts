import { createAction } from '@reduxjs/toolkit';
import type { PickedPhoto } from '@tavreno/common/platform/photoPicker';

/** A photo that the tagging service has seen. */
export interface TaggedPhoto extends PickedPhoto {
  /** Its hash, by which the services know it. */
  coverImgData: string;
  /** The room that it shows. */
  tag: string;
  tagId: string;
  metadata?: unknown;
  /** Of a photo that the listing has already. */
  url?: string;
}

/** Stands first in the list: a press on it adds a photo. */
export const ADD_PHOTO = { isAddTile: true } as const;
export type PhotoEntry = TaggedPhoto | typeof ADD_PHOTO;
export const isPhoto = (entry: PhotoEntry | undefined): entry is TaggedPhoto =>
  entry !== undefined && !('isAddTile' in entry);

export const uploadListingImage = createAction<{ body: PickedPhoto }>('UPLOAD_LISTING_IMAGE');
export const listingImageFailed = createAction<{ body: PickedPhoto }>('LISTING_IMAGE_FAILED');
export const setListingsImgData = createAction<{ data: TaggedPhoto }>('SET_LISTINGS_IMG_DATA');
/** All photos anew, after a change of one. Nothing: back to none. */
export const updateListingImageData = createAction<{ updatedData?: readonly PhotoEntry[] }>(
  'UPDATE_LISTING_IMAGE_DATA',
);
/** The services know to which listing the photos belong. */
export const setRepostImageStatus = createAction<{ data: readonly object[]; status: boolean }>(
  'SET_REPOST_IMAGE_STATUS',
);
