import type { Landmark } from './UploadForm';

/** One that was only typed is none. One that was found has its place and more. */
export const isLandmarkValid = (landmark: Landmark = {}): boolean =>
  Object.keys(landmark).length > 2 && !landmark.isError;
