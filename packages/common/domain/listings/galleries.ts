/*
 * Builds the picture lists of a home from the different fields in which a listing can carry
 * pictures. Each parser gathers plain `Picture` records in its own order, and `galleryOf` then
 * turns them into sized links with positions. Filtering therefore has to happen before that call.
 * Floor plans take another path, from the configurations of the listing through `floorPlansOf`.
 * The parsers differ in which fields they read and in whether they mark photos under review.
 */
import { fieldsOf, textOf, type AnswerFields } from '../../shared/utilities/answerFields';
import { getImageUrlWithSize } from '../../shared/utilities/imageLinks';
import { getAreaUnit } from './areaUnits';
import { configsOf, isProject, recordsIn, textsIn, wordOf, type Listing } from './listingFields';

/** A picture of a home. */
export interface GalleryImage {
  lowResSrc: string;
  src: string;
  /** The tab that it belongs to. */
  category: string | null;
  caption: string | null;
  /**
   * The position in the finished list, as is `id`. Neither identifies a picture across two
   * galleries.
   */
  index: number;
  id: number;
  isPhotoUnderReview?: boolean;
  isFloorPlan?: boolean;
}

interface Picture {
  /** With the word "version" in place of a size. */
  url: string;
  category: string | null;
  caption: string | null;
  isPhotoUnderReview?: boolean;
  isFloorPlan?: boolean;
}

const DEFAULT_CATEGORY = 'Photos';
const PLAN_KINDS = ['2D', '3D'];
/** Stands beside the tag of a floor plan that has fewer than its neighbours. */
const FILLER_TAG = 'Typical';

/**
 * `url` is taken out before the rest is spread, so the link without a size never reaches a
 * `GalleryImage`.
 */
const galleryOf = (pictures: readonly Picture[], resolution: string): GalleryImage[] =>
  pictures.map(({ url, ...picture }, index) => ({
    ...picture,
    lowResSrc: getImageUrlWithSize(url, '_p'),
    src: getImageUrlWithSize(url, resolution),
    index,
    id: index,
  }));

const plain = (url: string): Picture => ({ url, category: DEFAULT_CATEGORY, caption: null });

/** The marker names the captions of the photos that nobody has looked through yet. */
export const checkIsPhotoUnderReview = ({
  photoUnderReview,
  caption,
}: {
  /**
   * Either a list of captions or a record keyed by them: `['Kitchen']` and `{ Kitchen: true }`
   * both mark "Kitchen".
   */
  photoUnderReview: unknown;
  caption: unknown;
}): boolean => {
  const name = textOf(caption);
  // A photo without a caption can't be named by the marker.
  if (!name) return false;
  return Array.isArray(photoUnderReview)
    ? photoUnderReview.includes(name)
    : Boolean(fieldsOf(photoUnderReview)[name]);
};

/** "3 BHK, 1200 sq.ft." */
export const getApartmentAreaLabel = (config: AnswerFields = {}, unit = ''): string => {
  const area = wordOf(recordsIn(config.area_information)[0]?.value);
  // `area &&` keeps a lone unit from showing: without an area only the name of the configuration
  // remains, with no comma.
  return [textOf(config.apartment_group_name), area && `${area} ${unit}`].filter(Boolean).join(', ');
};

const planOrder = (tags: readonly string[]): number => {
  const kind = PLAN_KINDS.findIndex((known) => tags.includes(known));
  // "2D" gives 0 and "3D" gives 1. Plans with neither get 2 and go last.
  return kind < 0 ? PLAN_KINDS.length : kind;
};

const floorPlansOf = (config: AnswerFields, unit: string): Picture[] => {
  const plans = recordsIn(config.floor_plan_urls).map((plan) => ({
    url: textOf(plan.floor_plan_url),
    tags: textsIn(plan.tags),
  }));
  // One plan with two tags makes the set detailed. Beside `['2D', 'Ground']` a bare `['2D']` then
  // reads "2D - Typical floor plan"; if all have one tag, it stays "2D floor plan".
  const isDetailed = plans.some(({ tags }) => tags.length > 1);
  return plans
    .map(({ url, tags }) => ({ url, tags: isDetailed && tags.length < 2 ? [...tags, FILLER_TAG] : tags }))
    .toSorted((one, other) => planOrder(one.tags) - planOrder(other.tags))
    .map(({ url, tags }) => ({
      url,
      category: getApartmentAreaLabel(config, unit),
      caption: `${tags.join(' - ')} floor plan`.trim(),
      isFloorPlan: true,
    }));
};

/**
 * Flattens groups of images and gives each image the tag of its group. Empty tags and captions
 * become null, so that callers can use `??` on them.
 */
const imagesOf = (groups: unknown): { category: string | null; url: string; caption: string | null }[] =>
  recordsIn(groups).flatMap(({ master_tag: tag, images }) =>
    recordsIn(images).map(({ absolute_url: url, caption }) => ({
      category: textOf(tag) || null,
      url: textOf(url),
      caption: textOf(caption) || null,
    })),
  );

/**
 * Also the order in which the groups appear in a gallery.
 */
const HASHES = ['flat_images', 'project_images', 'building_images'] as const;

export const parseGalleryWithFloorPlans = (listing: Listing, resolution: string): GalleryImage[] => {
  const cover = textOf(listing.cover_photo_url);
  const images = Array.isArray(listing.gallery_images) ? listing.gallery_images : [];
  // An entry may be the link itself or a record that holds it. The cover goes first, and empty
  // links are filtered out below.
  const urls = [cover, ...images.map((image) => textOf(image) || textOf(fieldsOf(image).absolute_url))];
  const plans = configsOf(listing).flatMap((config) => floorPlansOf(config, getAreaUnit(listing)));
  return galleryOf([...urls.filter(Boolean).map(plain), ...plans], resolution);
};

export const parseFlatImages = (listing: Listing, resolution: string): GalleryImage[] => {
  const { images_hash: hash, gallery_images: gallery, thumb_image_url: thumbnail } = listing;
  // If there is a hash, `gallery_images` is not looked at, even when the hash has no flat images.
  const source = recordsIn(hash ? fieldsOf(hash).flat_images : gallery);
  // An entry is either a group with `images` or a single image. A single one is wrapped in a group
  // of its own, so `imagesOf` can read both.
  const pictures = source.flatMap((item) =>
    imagesOf([item.images ? item : { master_tag: item.master_tag, images: [item] }]),
  );
  if (source.length)
    return galleryOf(
      pictures.filter(({ url }) => url),
      resolution,
    );
  // The thumbnail is used only if the source had no entries at all.
  const url = textOf(thumbnail);
  return galleryOf(url ? [{ url, category: 'Property Images', caption: null }] : [], resolution);
};

export const parseImagesHash = (listing: Listing, resolution: string): GalleryImage[] => {
  const hash = fieldsOf(listing.images_hash);
  // The marker is checked against the caption as it was sent, because the shown one may be
  // replaced by the tag or dropped.
  const pictures = HASHES.flatMap((name) =>
    imagesOf(hash[name]).map(({ caption, ...picture }) => ({
      ...picture,
      caption: name === 'flat_images' ? (caption ?? picture.category) : null,
      isPhotoUnderReview: checkIsPhotoUnderReview({ photoUnderReview: listing.photo_under_review, caption }),
    })),
  );
  return galleryOf(pictures, resolution);
};

/** Every picture once: the thumbnail and the cover first, then the others, and the floor plans if they are wanted. */
export const parseFullGallery = (
  listing: Listing,
  resolution: string,
  withFloorPlans = false,
): GalleryImage[] => {
  const { photo_under_review: photoUnderReview } = listing;
  const thumbnail = textOf(listing.thumb_image_url);
  const cover = textOf(listing.cover_photo_url);
  const hash = fieldsOf(listing.images_hash);
  const images = HASHES.flatMap((name) => imagesOf(hash[name])).map((image) => ({
    ...image,
    isPhotoUnderReview: checkIsPhotoUnderReview({ photoUnderReview, caption: image.caption }),
  }));

  // The set removes the cover if it is the same link as the thumbnail, and the filter removes
  // missing ones.
  const heads = [...new Set([thumbnail, cover])].filter(Boolean);
  const first = heads.map((url): Picture => {
    // `plain` drops the caption that the marker needs, so the mark is looked up on the image with
    // the same link.
    const isReviewed = images.some((image) => image.url === url && image.isPhotoUnderReview);
    return { ...plain(url), ...(isReviewed && { isPhotoUnderReview: true }) };
  });
  // Images already shown as heads are skipped. For a project all the rest go under one tab,
  // without captions.
  const others = images
    .filter(({ url }) => !heads.includes(url))
    .map((image) => (isProject(listing) ? { ...image, category: DEFAULT_CATEGORY, caption: null } : image));

  const withPlans = configsOf(listing).filter((config) => recordsIn(config.floor_plan_urls).length);
  // Keeps the first configuration of each id: 7, 7, 9 becomes 7, 9. Those without plans are gone
  // by then, so they can't displace one with the same id that has plans.
  const onlyOnce = withPlans.filter(
    ({ id }, index) => withPlans.findIndex((config) => config.id === id) === index,
  );
  const plans = withFloorPlans
    ? onlyOnce.flatMap((config) => floorPlansOf(config, getAreaUnit(listing)))
    : [];

  const gallery = galleryOf([...first, ...others, ...plans], resolution);
  // A lone picture is marked as soon as the listing has a marker, whether or not its caption
  // matches.
  return photoUnderReview && gallery.length === 1
    ? gallery.map((image) => ({ ...image, isPhotoUnderReview: true }))
    : gallery;
};
