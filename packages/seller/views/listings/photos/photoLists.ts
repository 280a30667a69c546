import { getAPIUrl } from '../../shared/sellerHosts';
import { isPhoto, type PhotoEntry, type TaggedPhoto } from './listingPhotoActions';

/** Where the services show a photo by its hash. Empty for one that they haven’t got. */
export const setCoverImage = (hash: string): string =>
  hash && getAPIUrl('media', `photos/${encodeURIComponent(hash)}.jpg`, '', false);

/** A new list, in which the photo at that place shows another room. What the service thought of it is forgotten. */
export const updateTagData = (photos: readonly PhotoEntry[], tag: string, location: number): PhotoEntry[] =>
  photos.map((photo, index) => (index === location && isPhoto(photo) ? { ...photo, tag, tagId: '' } : photo));

/** Tells to which listing photos belong, and what they show. */
export const generateSelfUploadPayload = (photos: readonly PhotoEntry[], id: string) => ({
  flat_id: id,
  files: photos
    .filter(isPhoto)
    .flatMap(({ coverImgData, tag, tagId }: TaggedPhoto) =>
      coverImgData ? [{ md5_hash: coverImgData, tag, ...(tagId && { tag_id: tagId }) }] : [],
    ),
});

/** What a repost brings besides: the date from which the home is free, and the photo that stands for it. */
export const getRepostExtraData = (
  photos: readonly PhotoEntry[],
  cover: Partial<Pick<TaggedPhoto, 'url' | 'coverImgData'>> | undefined,
  availableFrom: string | number | undefined,
  count: number,
): { available_from?: string | number; cover_image_url?: string } => {
  const [, first] = photos;
  if (count > 0 || !isPhoto(first)) return { available_from: availableFrom };
  const hash = cover?.coverImgData || first.coverImgData;
  return { available_from: availableFrom, cover_image_url: cover?.url || setCoverImage(hash) };
};
