/** The steps of the flow. */
export const SV_SCREEN_MAPPER = {
  entry: 'entry',
  camera: 'camera',
  /** All rooms with their photos. */
  finalGallery: 'finalGallery',
  /** The camera, opened from there … */
  finalGalleryCamera: 'finalGalleryCamera',
  /** … and a single photo. */
  finalGalleryAddPhoto: 'finalGalleryAddPhoto',
  finalReview: 'finalReview',
  upload: 'upload',
  success: 'success',
} as const;

export type SVStep = (typeof SV_SCREEN_MAPPER)[keyof typeof SV_SCREEN_MAPPER];
