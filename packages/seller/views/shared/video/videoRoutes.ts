/**
 * Names the video screens and the parameters they can be opened with.
 */
export interface VideoRoutes {
  SELLER_VIDEO_SCREEN: { fromAutoPlay?: boolean } | undefined;
  TRAINING_VIDEO_TOOLTIP: undefined;
}
