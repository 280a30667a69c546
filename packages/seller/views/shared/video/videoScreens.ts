/*
 * Ties the routes of the video to their screens and options. The components are handed over
 * through functions, so they are looked up when asked for.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { transparentModalScreenOption } from '../screenOptions';
import { SellerVideoScreen } from './SellerVideoScreen';
import { TrainingVideoTooltip } from './TrainingVideoTooltip';
import type { VideoRoutes } from './videoRoutes';

export const videoScreens: ScreenRows<VideoRoutes> = {
  // A swipe would leave it without its ado.
  SELLER_VIDEO_SCREEN: { getComponent: () => SellerVideoScreen, options: { gestureEnabled: false } },
  TRAINING_VIDEO_TOOLTIP: {
    getComponent: () => TrainingVideoTooltip,
    // The fade stands after the spread so that it wins over an animation in the shared options.
    options: () => ({ ...transparentModalScreenOption, animation: 'fade' }),
  },
};
