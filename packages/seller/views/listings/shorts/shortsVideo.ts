import { mainPage } from '@tavreno/common/domain/accounts/SELLER_URLS';
import { checkIsPhotoUnderReview } from '@tavreno/common/domain/listings/galleries';
import { buildConfig } from '@tavreno/common/platform/buildConfig';
import { recordsOf } from '@tavreno/common/shared/utilities/answerFields';
import type { ListingRecord } from '../ListingRecord';
import { isPhoto, type PhotoEntry } from '../photos/listingPhotoActions';
import { setCoverImage } from '../photos/photoLists';

/** A video is made of this many photos. */
export const PHOTOS_FOR_VIDEO = 5;

/** The page of a finished video. Empty without one. */
export const shortsCreatedLink = ({
  listingId = '',
  service = 'rent',
  viewShortsAvailable,
}: {
  listingId?: number | string;
  service?: string;
  viewShortsAvailable?: boolean;
}): string =>
  viewShortsAvailable && listingId && service
    ? mainPage(`/shorts/${encodeURIComponent(listingId)}?service=${encodeURIComponent(service)}`)
    : '';

/** What such a video looks like. */
export const getSampleShortsVideoUrl = (): string => buildConfig.SAMPLE_SHORTS_VIDEO;

/** The picture of a video that isn't there yet: the listing's cover, or the first photo that was added. */
export const getCoverImageData = ({
  selectedImgList = [],
  coverImgUrlData,
}: {
  selectedImgList?: readonly PhotoEntry[];
  coverImgUrlData?: { url: string };
}): { cover_image_url: string } => {
  const [, first] = selectedImgList;
  return {
    cover_image_url: coverImgUrlData?.url ?? setCoverImage(isPhoto(first) ? first.coverImgData : ''),
  };
};

/** Whether photos are missing, and whether they still are with those that were added. */
export const getBtnConfig = ({
  selectedImgList = [],
  approvedImageTagCount = 0,
}: {
  /** The tile that adds one counts along. */
  selectedImgList?: readonly PhotoEntry[];
  approvedImageTagCount?: number;
}): { isDisabled: boolean; btnDisabled: boolean } => {
  const isDisabled = approvedImageTagCount < PHOTOS_FOR_VIDEO;
  return { isDisabled, btnDisabled: isDisabled && selectedImgList.length <= PHOTOS_FOR_VIDEO };
};

/** The photos of a listing that somebody has looked through. */
export const countApprovedPhotos = (listing: Partial<ListingRecord>): number => {
  const { images, photo_under_review: photoUnderReview, total_images_count: total = 0 } = listing;
  if (!Array.isArray(images)) return total;
  return recordsOf(images).filter(
    ({ caption, is_private: isPrivate }) =>
      !isPrivate && !checkIsPhotoUnderReview({ photoUnderReview, caption }),
  ).length;
};
