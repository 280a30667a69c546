/*
 * Registers the suite's pictures and animations by name. Each entry is a function, so its require
 * runs when the function is called and not when the object is made. The paths must be written out,
 * because Metro finds the files by reading them.
 */
import { imageRegistry } from '@tavreno/common/ui/images/imageRegistry';

/** The suite's own copies of the icons that its older screens draw. */
export const FINTECH_BASE_IMAGES = imageRegistry({
  verifiedGreenTick: () => require('../assets/img/payRentRevamp/verifiedGreenTick.webp'),
  tickIcon: () => require('../assets/img/icon_tick.webp'),
  // A Lottie file, like buttonLoader: it needs an animation player, not an Image.
  lottieLoader: () => require('../assets/lottie/loader.lottie'),
  closeWhite: () => require('../assets/img/tag_close_white.webp'),
  closeGrey: () => require('../assets/img/cross_grey.webp'),
  close: () => require('../assets/img/close_black.webp'),
  forwardArrow: () => require('../assets/img/forward_arrow_purple.webp'),
  sliderIcon: () => require('../assets/img/sliderIcon.webp'),
  whiteShareIcon: () => require('../assets/img/share_white.webp'),
  placeholderListView: () => require('../assets/img/placeholder_listview.webp'),
  buttonLoader: () => require('../assets/lottie/ButtonLoader.lottie'),
});
